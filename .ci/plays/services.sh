try advert --level lost --country DE --speed 2 --after 60 --shot "$pictures/consent.png@Consent+0.8" --tap Agree@Consent+1 \
  --tap 360,600@HUD+5 --tap 360,720@HUD+7 --tap 360,840@HUD+9 --tap XQ_PlusStepRequest/UI_Button_FreeMoves@XQ_PlusStepRequest+1 \
  --shot "$pictures/advert.png@Advert+2.2" --shot "$pictures/advert-paid.png@Advert+6.5"
