try login --scene login --tap lives@1 --tap UI_Button_Connect@2 --shot "$pictures/login-1-sheet.png@StandInSheet+0.6" \
  --tap Fox@StandInSheet+0.8 --shot "$pictures/login-2-reward.png@XQ_CommonPopUpView+0.7"
