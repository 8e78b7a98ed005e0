pages=()
time=2
for page in Items Level Numbers Server Lottery System; do
  pages+=(--tap "Pages/$page@HUD+$time" --shot "$pictures/developer-${page,,}.png@HUD+$time.6")
  time=$((time + 1))
done
try developer --developer --level 3 --step 0.2 --tap DEV@HUD+1 "${pages[@]}"
