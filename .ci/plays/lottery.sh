# The lottery and the lotto. The second run is Indonesian and has no video.
try lottery --scene lottery --speed 3 --ads reward --tap Wagon/Spin@Lottery+3 --after 60 \
  --shot "$pictures/lottery-1-booth.png@Lottery+0.3" --shot "$pictures/lottery-2-stop.png@lottery-slot-chosen+0.2" \
  --shot "$pictures/lottery-3-result.png@LotteryResultView+1"
try lottery-popups --scene lottery --speed 3 --language id --ads none --after 30 \
  --tap Lottery/Rules@Lottery+3 --shot "$pictures/lottery-4-rules.png@LotteryRules+0.6" --tap LotteryRules/OK@LotteryRules+0.7 \
  --tap Wagon/Odds@LotteryRules+1.2 --shot "$pictures/lottery-5-odds.png@LotterySpinTipView+0.6" --tap round-close@LotterySpinTipView+0.7 \
  --tap Bubble/Body@LotterySpinTipView+1.2 --shot "$pictures/lottery-6-no-video.png@LotteryNoVideo+0.6" --tap LotteryNoVideo/OK@LotteryNoVideo+0.7 \
  --tap Lottery/Exit@LotteryNoVideo+1.2 --tap banners@LotteryNoVideo+1.6 --shot "$pictures/lottery-7-lucky.png@LuckyTimeBanner+2.1"
try lotto --scene lotto --speed 3 --after 20 --tap numbers@1 --shot "$pictures/lotto-1-numbers.png@LotteryChoose+0.5" \
  --tap QuickPick@LotteryChoose+0.6 --shot "$pictures/lotto-2-red.png@LotteryChoose+1.4"
