# A new player's way into level 1, the map in both languages with the way from it into a level, and the views that nothing opens.
try start --shot "$pictures/loading.png@LoadingText+0.05" --shot "$pictures/curtain.png@Curtain+1"
try map --scene map --level 25 --shot "$pictures/map.png@Map+0.7" \
  --tap PlayButton@Map+0.8 --tap XQ_StartLevelView/UI_Common_Play@Map+1.5 --shot "$pictures/curtain-opening.png@HUD+0.62"
try map-id --scene map --level 25 --language id --country ID --shot "$pictures/map-id.png@Map+0.7"
try levelmap --scene levelmap --level 34 --shot "$pictures/levelmap.png@DefaultLoading+2"
try countdown --scene countdown --shot "$pictures/countdown.png@XQ_CountDownView+0.8"
