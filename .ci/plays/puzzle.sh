# Taps all over the upper half of the board, where the panels that follow have no buttons. They count from the start of
# the level, because loading takes as long as it takes.
taps=()
time=5
for round in 1 2 3 4 5; do
  for y in 930 810 690 570; do
    for x in 540 660 420 780 300; do
      taps+=(--tap "$x,$y@HUD+$time")
      time=$((time + 1))
    done
  done
done

try demo --scene demo --tap 540,1660@1 --shot "$pictures/demo.png@2"
try boosts --stock 1 --boosts 501 --ads reward --tap 540,960@HUD+6 --shot "$pictures/boosts.png@HUD+9"
try win --level 1 --speed 8 "${taps[@]}" --after 150 \
  --shot "$pictures/win-1-start.png@HUD+4.6" --shot "$pictures/win-2-middle.png@HUD+10.8" --shot "$pictures/win-3-panel.png@XQ_LevelPassPrize+1.8"
try loss --level lost --speed 4 --tap 360,600@HUD+6 --tap 360,720@HUD+8 --tap 360,840@HUD+10 --tap 976,662@XQ_PlusStepRequest+1 --after 60 \
  --shot "$pictures/loss-1-start.png@HUD+4.6" --shot "$pictures/loss-2-middle.png@HUD+7.5" --shot "$pictures/loss-3-panel.png@XQ_FailLevelView+0.8"
