try login-bonus --scene login-bonus --step 0.1 --tap "day 5@1" --shot "$pictures/login-bonus.png@XQ_LoginBonusView+1"
try level-gift --scene level-gift --level 4 --step 0.1 --tap LevelGiftIcon@1 --shot "$pictures/level-gift.png@XQ_LevelGiftClaimView+1.2"
try cash-page --scene cash-page --country ID --language id --step 0.1 --shot "$pictures/cash-page.png@CashPage+1"
