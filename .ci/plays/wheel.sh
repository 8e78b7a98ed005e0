# The prize wheel and the level rush.
try wheel --scene wheel --level 2 --ads reward --speed 8 --tap round-info@XQ_SpinGame+1.2 --tap XQ_TurnableAdRatio/round-close@XQ_SpinGame+2 --tap Spin@XQ_SpinGame+2.6 \
  --shot "$pictures/wheel.png@XQ_SpinGame+1" --shot "$pictures/wheel-odds.png@XQ_SpinGame+1.9" \
  --shot "$pictures/wheel-spin.png@XQ_SpinGame+6" --shot "$pictures/wheel-prize.png@XQ_SpinGame+9.5"
try free-wheel --scene free-wheel --language id --country ID --speed 4 --shot "$pictures/free-wheel.png@XQ_SpinGame+1"
try rush --scene rush --speed 4 --tap climb@0.5 --tap UI_Common_Play@2.2 --tap warning@3 \
  --shot "$pictures/rush.png@2" --shot "$pictures/rush-warning.png@XQ_LevelRushWarningView+0.6"
