try coin-shop --scene coin-shop --speed 3 --tap Pack@XQ_DiamondView+1.2 --tap StandIn_Take@StandInSheet+0.8 --after 20 \
  --shot "$pictures/coin-shop-1.png@XQ_DiamondView+1" --shot "$pictures/coin-shop-2-sheet.png@StandInSheet+0.6" --shot "$pictures/coin-shop-3-goods.png@XQ_RewardView+1.2"
try ad-shop --scene ad-shop --speed 3 --ads reward --tap Watch@AdShop+1.2 --tap UI_Button_Claim@XQ_RewardView+1 --after 20 \
  --shot "$pictures/ad-shop-1.png@AdShop+1" --shot "$pictures/ad-shop-2-waiting.png@XQ_RewardView+2.5"
