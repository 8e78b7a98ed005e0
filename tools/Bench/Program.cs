using System.Diagnostics;
using Bench;
using Engine;
using Engine.Desktop;

// Measures the pace of the puzzle, and the engine with a full board and 200 flying sprites. tools/Bench/run prints the table;
// "tools/Bench/run pace" only the pace, which needs no window.

var assets = ContentSource.BesideProgram();
var failed = 0;
if (args is ["pace"])
    return PaceRows();

var host = new Host(new HostOptions { Assets = assets });
host.Scenes.Register("Board", CrowdedScene.Build);
host.Scenes.Load("Board");
using var window = new GameWindow(host, new WindowOptions { Title = "Bench", Unlimited = true });
host.Step(1 / 60f);
window.Draw();
var start = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;

var painter = new Painter(host);
var drawn = Measure.ProcessorTime(() =>
{
    host.Step(1 / 60f);
    window.Draw();
});
painter.Paint();
using var bare = new BareLoop(assets, painter.Vertices);
var compared = Measure.ProcessorTime(bare.Draw);
var speed = Measure.PerSecond(() => host.Step(1 / 60f));
CrowdedScene.StartTweens(host, 500);
var moving = Measure.Allocation(Frame);
host.Tweens.StopAll();
var resting = Measure.Allocation(Frame);
var rushTick = RushTick.Garbage(assets);

Row("processor time, against a bare loop", drawn / compared, "times", drawn / compared <= 1.5, "at most 1.5");
Row("garbage of a frame with 700 tweens", moving, "bytes", moving == 0, "none");
Row("garbage of a frame at rest", resting, "bytes", resting == 0, "none");
Row("garbage of the level rush's tick", rushTick, "bytes", rushTick == 0, "none");
Row("without a window", speed, "frames/s", speed >= 5000, "at least 5000");
Row("draw calls", window.DrawCalls, "", window.DrawCalls <= 12, "at most 12");
Row("from process start to the first picture", start, "s", start <= 1.5, "at most 1.5");

var map = MapTimes.Take(assets);
Row("from the first frame to the map", map.Start, "s", map.Start <= 1, "at most 1");
Row("a switch from the map into a level", map.IntoLevel, "s", map.IntoLevel <= 2.5, "at most 2.5");
Row("a switch from a level to the map", map.ToMap, "s", map.ToMap <= 2.5, "at most 2.5");
Row("a frame of the map, up to its quads", map.Frame * 1000, "ms", map.Frame <= 0.001, "at most 1");

var services = IdleServices.Garbage(assets);
Row("garbage of a frame of the idle services", services, "bytes", services == 0, "none");

var lottery = LotteryFrames.Take(assets);
Row("the lottery scrolling, against a level", lottery.Scrolling, "times", lottery.Scrolling <= 1, "at most 1");
Row("the lottery spinning, against a level", lottery.Spinning, "times", lottery.Spinning <= 1, "at most 1");
Row("garbage of a frame of the lottery at rest", lottery.Garbage, "bytes", lottery.Garbage == 0, "none");

var network = NetworkCost.Take();
Row("garbage of the idle command pump", network.IdleGarbage, "bytes", network.IdleGarbage == 0, "none");
Row("upload of an unchanged record", network.Upload, "ms", network.Upload < 1, "under 1");
Row("restore of a cloud save", network.Restore, "ms", network.Restore < 10, "under 10");
Row("left over after 10,000 commands", network.LeftOver, "entries", network.LeftOver == 0, "none");
return PaceRows();

int PaceRows()
{
    foreach (var (what, seconds, most) in new Pace(assets).Take())
        Row(what, seconds, "s", seconds <= most, $"at most {most}");
    return failed;
}

void Frame()
{
    host.Step(1 / 60f);
    painter.Paint();
}

void Row(string what, double value, string unit, bool good, string allowed)
{
    Console.WriteLine($"{what,-42}{value,10:0.##} {unit,-9} {allowed,-14} {(good ? "ok" : "MISSED")}");
    failed += good ? 0 : 1;
}
