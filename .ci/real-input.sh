# The run that xdotool plays with the X server's own mouse and keyboard. All other runs tap from inside the game.
#
# Nothing here waits for the wall clock. The game stands still at a screenshot whose file is a pipe, until that is read. What is
# clicked or typed meanwhile begins and ends between two frames, however fast or slow the machine is.

# stop_at NAME MOMENT: adds to $steps a place where the game stands still. The first screenshot tells that it has come there.
stop_at() {
  mkfifo "$1-pipe.png"
  steps+=(--shot "$1.png@$2" --shot "$1-pipe.png@+0")
}

# start_steps OPTIONS: in the background, and without --step, with which the game would read no input.
start_steps() {
  timeout -k 5 600 "$published/FairgroundBlast" --data . --seed 1 --language en --after 90 "$@" "${steps[@]}" &
  playing=$!
}

await_stop() {
  until [ -e "$1.png" ]; do
    kill -0 $playing 2>/dev/null || give_up "The game ended before $1."
    sleep 0.1
  done
}

# input_at NAME XDOTOOL-COMMANDS: gives the input at that stop, and lets the game go on.
input_at() {
  await_stop "$1"
  xdotool "${@:2}" && timeout 600 cat "$1-pipe.png" >/dev/null || give_up "The input at $1 could not be given."
}

give_up() {
  echo "$1"
  kill $playing 2>/dev/null
  exit 1
}

# The level has three moves: the third click uses them up, and no earlier one.
clicks_cost_moves() {
  local steps=()
  stop_at row-1 XQ_GameTargeting+8
  stop_at row-2 +5
  stop_at row-3 +5
  start_steps --level lost --country US --shot out-of-moves.png@XQ_PlusStepRequest
  input_at row-1 mousemove 80 207 click 1
  input_at row-2 mousemove 80 248 click 1
  await_stop row-3
  [ ! -e out-of-moves.png ] || give_up "Two short clicks cost three moves."
  input_at row-3 mousemove 80 289 click 1
  wait $playing || give_up "Three short clicks did not cost three moves."
}

# Only an address with an @ leads on to the next step.
email_arrives() {
  local steps=(--tap Email@Chosen+1)
  stop_at email +1
  steps+=(--tap UI_Button_Continue@+1 --shot phone.png@+XQ_PhoneVerifyView)
  start_steps --scene cash/e-mail --country US
  input_at email type fox@fair.org
  wait $playing || give_up "The e-mail address did not arrive."
}

# A wallet's order needs no code from the screen, and keeps its address letter for letter. Backspace takes the 9 back; after Enter the 7 is not taken.
account_arrives() {
  local steps=(--tap "get money@1" --tap balance@+1 --tap UI_Button_CashOut@+0 --tap Account@+0)
  stop_at account +1
  steps+=(--tap Again@+1)
  stop_at again +1
  steps+=(--tap UI_Button_Verify@+1 --shot ordered.png@+3)
  start_steps --scene cash --country ID
  input_at account key 8 1 9 BackSpace 2 Return 7
  input_at again type 812
  wait $playing && grep -qs '"812_812"' outside/coupon.json || give_up "The wallet's address did not arrive as typed."
}

# On a screen of its own, where a pixel is three points. Each part is a new player.
real_input() (
  DISPLAY= && need_screen 360x640 2>/dev/null
  for part in clicks_cost_moves email_arrives account_arrives; do
    rm -rf "$runs/$name" && mkdir "$runs/$name" && cd "$runs/$name" && $part || exit
  done
)
