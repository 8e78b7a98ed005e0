# One screenshot of each kind of lesson.
try lesson-tap --level 2 --lessons --speed 4 --shot "$pictures/lesson-tap.png@XQ_T_Arrow2+0.6"
try lesson-note --level 3 --lessons --speed 4 --shot "$pictures/lesson-note.png@XQ_TutorialInvisibleButton+0.3"
try lesson-power --level 4 --lessons --speed 4 --shot "$pictures/lesson-power.png@XQ_T_Arrow2+0.6"
try lesson-boost --level 6 --lessons --speed 4 --tap Booster0@XQ_T_TextBg3+1 \
  --shot "$pictures/lesson-boost.png@XQ_T_TextBg3+0.6" --shot "$pictures/start-view.png@XQ_T_TextBg3+2"
