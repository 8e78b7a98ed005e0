try login-bonus --scene login-bonus --tap "day 5@1" --shot "$pictures/login-bonus.png@XQ_LoginBonusView+1"
try level-gift --scene level-gift --level 4 --tap LevelGiftIcon@1 --shot "$pictures/level-gift.png@XQ_LevelGiftClaimView+1.2"
try cash-page --scene cash-page --country ID --language id --shot "$pictures/cash-page.png@CashPage+1"
