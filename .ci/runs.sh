# What .ci/play plays. "@+..." counts from the tap or screenshot before it, and a tap by name waits until a hand could reach the object.

# A new player's first two days, and a later one with the lottery open, all on one data folder.
first_days() {
  game --autoplay --shot start-01-loading.png@LoadingText+0.05 --shot start-02-curtain.png@+Curtain+1 \
    --shot start-03-lesson.png@+XQ_T_Arrow2+0.6 --tap 540,960@+0.1 \
    --shot start-04-lesson-note.png@+XQ_TutorialInvisibleButton+0.6 --tap 540,960@+0.1 --shot start-05-level.png@+3 \
    --shot start-06-win.png@+XQ_LevelPassPrize+1.2 \
    --shot start-07-wheel.png@+XQ_SpinGame+1.2 --tap XQ_SpinGame/Spin@+0 --shot start-08-advert.png@+Advert+2 \
    --shot start-09-wheel-spins.png@+5 --shot start-10-wheel-prize.png@+4 --shot start-11-map.png@+Map+0.95 &&
  game --date 2026-05-05T10:00 --shot start-12-second-start.png@Map+0.7 --shot start-13-login-bonus.png@+XQ_LoginBonusView+1 \
    --tap UI_Button_Claim@+0 --tap StoreTab@+4 --shot start-14-store-page.png@+1 --tap CashTab@+0 --shot start-15-cash-page.png@+1 \
    --tap HomeTab@+0 --tap PlayButton@+1 --shot start-16-start-view.png@+1 &&
  game --date 2026-05-05T11:00 --scene map --level 25 --tap LotteryIcon/icon-lottery@Map+0.5 --shot start-17-lottery.png@+Lottery+1 \
    --tap Wagon/Spin@+2 --shot start-18-lottery-stops.png@+lottery-slot-chosen+0.2 --shot start-19-lottery-result.png@+LotteryResultView+1
}
run first-days first_days

. .ci/real-input.sh
run real-input real_input

for language in en id; do
  country=US
  [ $language = id ] && country=ID
  speaks=(--language $language --country $country)

  run map-$language game "${speaks[@]}" --scene map --level 3 --shot map-$language.png@Map+0.7 --tap UI_Button_Claim@+XQ_LoginBonusView+1 \
    --tap StoreTab@+3 --shot map-store-page-$language.png@+1 --tap CashTab@+0 --shot map-cash-page-$language.png@+1

  run map-icons-$language game "${speaks[@]}" --scene map --level 25 --shot map-icons-$language.png@Map+0.7

  run lesson-tap-$language game "${speaks[@]}" --level 2 --lessons --shot lesson-tap-$language.png@XQ_T_Arrow2+0.6
  run lesson-note-$language game "${speaks[@]}" --level 3 --lessons --shot lesson-note-$language.png@XQ_TutorialInvisibleButton+0.6
  run lesson-power-$language game "${speaks[@]}" --level 4 --lessons --shot lesson-power-$language.png@XQ_T_Arrow2+0.6
  run lesson-boost-$language game "${speaks[@]}" --level 6 --lessons --shot lesson-boost-$language.png@XQ_T_TextBg3+0.6 \
    --tap Booster0@+0.4 --shot lesson-boost-chosen-$language.png@+1

  run power-$language game "${speaks[@]}" --level 20 --stock 1 --tap power-hammer@HUD+6 --shot level-power-armed-$language.png@+0.7

  run win-$language game "${speaks[@]}" --level 1 --autoplay --shot win-1-logo-$language.png@XQ_WinLogo+1 \
    --shot win-2-finale-$language.png@+XQ_GlimvaleBlast+1.5

  run loss-$language game "${speaks[@]}" --level lost --autoplay --shot loss-1-goals-$language.png@XQ_GameTargeting+1 \
    --shot loss-2-out-of-moves-$language.png@+XQ_PlusStepRequest+1 --tap XQ_PlusStepRequest/round-close@+0 \
    --shot loss-3-failed-$language.png@+XQ_FailLevelView+1

  run wheel-$language game "${speaks[@]}" --scene wheel --level 2 --tap round-info@XQ_SpinGame+1.2 --shot wheel-odds-$language.png@+0.8

  run lottery-$language game "${speaks[@]}" --scene lottery --ads none \
    --tap Lottery/Rules@Lottery+3 --shot lottery-rules-$language.png@+0.7 --tap LotteryRules/OK@+0 \
    --tap Wagon/Odds@+0.5 --shot lottery-odds-$language.png@+0.7 --tap round-close@+0 \
    --tap Bubble/Body@+0.5 --shot lottery-no-video-$language.png@+LotteryNoVideo+0.6

  run login-$language game "${speaks[@]}" --scene login/lives --tap UI_Button_Connect@Chosen+1 --shot login-1-sheet-$language.png@+StandInSheet+0.6 \
    --tap Fox@+0.2 --shot login-2-reward-$language.png@+XQ_CommonPopUpView+0.7

  # Every scene of the gallery, or each button of its column.
  while read -r view; do
    file=view-$(tr -cs a-z0-9 - <<<"$view")$language
    moment=4
    [[ $view == */* ]] && moment=Chosen+1.3
    run "$file" game "${speaks[@]}" --scene "$view" --shot "$file.png@$moment"
  done <build/views
done

run boosts game --level 20 --stock 1 --boosts 501,502,503 --shot level-boosts.png@HUD+7

run advert game --level lost --country DE --autoplay --shot advert-1-consent.png@Consent+0.8 --tap Agree@+0.2 \
  --tap XQ_PlusStepRequest/UI_Button_FreeMoves@+XQ_PlusStepRequest+1 --shot advert-2-video.png@+Advert+2.2 --shot advert-3-paid.png@+3.6

run coin-shop game --scene coin-shop --tap Pack@XQ_DiamondView+1.2 --shot coin-shop-1-sheet.png@+StandInSheet+0.6 \
  --tap StandIn_Take@+0.2 --shot coin-shop-2-goods.png@+XQ_RewardView+1.2

run ad-shop game --scene ad-shop --ads reward --tap Watch@AdShop+1.2 --tap UI_Button_Claim@+XQ_RewardView+1 --shot ad-shop-waiting.png@+1.5

run lotto game --scene lotto/numbers --tap QuickPick@Chosen+0.6 --shot lotto-red-ball.png@+0.8

# --developer prints the rest of the log to the standard output; its errors go where they always go.
developer_panel() {
  local page steps=()
  for page in Items Level Numbers Server Lottery System; do
    steps+=(--tap "Pages/$page@+0.5" --shot "developer-${page,,}.png@+0.6")
  done
  game --developer --level 3 --tap DEV@HUD+2 "${steps[@]}" --tap "Open the log@+0" --shot developer-log.png@+0.6 >/dev/null
}
run developer developer_panel
