/*
 * Measures the game and its engine in named groups and prints the results as lines of text. The
 * first argument picks the group; without one, the program starts itself again for one group after
 * another. A group lets its helper class build and time something, then judges the number through
 * Report or Print, which add the aim to a line that misses it. A miss changes only that line: it
 * neither stops the run nor sets an exit code. The word "watched" is for Installation, which
 * starts this program as the game to be measured.
 */
using System.Diagnostics;
using Bench;
using Desktop.Previews;
using Desktop.Shell;
using Engine.Storage;

// The order of a full run, and the list shown for an unknown name. A new group needs an entry here
// as well as a case below, or a full run leaves it out. "watched" is not listed because it needs
// further arguments.
string[] groups = ["interface", "screens", "overlays", "far", "scene", "country", "traffic", "building", "celebration",
    "engine", "start", "reloads", "monkey", "library", "pilot", "crowd", "world", "sound", "hour"];
switch (args.FirstOrDefault())
{
    case null:
        // each in a process of its own: none shall draw what another has left behind
        foreach (var group in groups)
        {
            // The running executable is given this assembly and the group's name, so the child
            // finds the name as its first argument. Waiting for its end keeps two groups from
            // competing for the machine.
            using var process = Process.Start(Environment.ProcessPath!, [typeof(Stopclock).Assembly.Location, group]);
            process.WaitForExit();
        }
        break;
    case "interface": MeasureInterface(); break;
    case "screens": MeasureScreens(); break;
    case "overlays": MeasureOverlays(); break;
    case "far": MeasureFarView(); break;
    case "scene": MeasureScene(); break;
    case "country": MeasureCountry(); break;
    case "traffic": MeasureTraffic(); break;
    case "building": MeasureBuilding(); break;
    case "celebration": MeasureCelebration(); break;
    case "engine": MeasureEngine(); break;
    case "start": MeasureStarts(); break;
    case "reloads": MeasureReloads(); break;
    case "monkey": PrintGrowth("an hour of the monkey", Heap.MeasureAnHourOfTheMonkey()); break;
    case "watched":
        // The order of the arguments is set by Installation.Start: the errand, the folder for the
        // art, then the options passed on to the game. The folder is set before the game runs, so
        // that it applies from the beginning.
        Art.Workshop.Folder = args[2];
        WatchedGame.Run(Enum.Parse<WatchedGame.Errand>(args[1]), args[3..]);
        break;
    case "pilot": MeasurePilot(); break;
    case "crowd": MeasureCrowd(); break;
    case "library": MeasureLibrary(); break;
    case "sound": MeasureSound(); break;
    case "hour": CountSounds(); break;
    case "world": MeasureAll(Worlds.Benches()); break;
    default: Console.WriteLine($"There is {string.Join(", ", groups)}; without a name all of them run."); break;
}

static void MeasureEngine()
{
    Report("1,000 idle components", EngineParts.IdleComponents(), 0.2);
    Report("500 running tweens", EngineParts.RunningTweens(), 0.5);
    // Without a third argument there is no limit, so the time is printed for information only.
    Report("copy of a template of 60 objects", EngineParts.CopyOfATemplate());
}

static void MeasureAll(IEnumerable<(string Name, Action Run)> benches)
{
    foreach (var (name, run) in benches) Report(name, Stopclock.Measure(run));
}

static void MeasurePilot()
{
    var (start, speed) = Piloted.Measure();
    Report("start of a pilot with a grown company", start);
    // A speed of 20 means that the 600 seconds played took at most 30 by the clock.
    Print("pilot without pictures", $"{speed:F0} times real time", "", speed >= 20, "20 times");
}

static void MeasureCrowd()
{
    using var crowd = new Crowd();
    var (cores, median, slow) = crowd.Measure();
    Print("server with 200 players who chat", $"{cores:F2} cores", "", cores < 1, "less than 1");
    // Judged against the median and not in milliseconds, so that a slower machine alone does not
    // miss the aim: with a median of 2 ms, up to 20 ms pass.
    Print("99 of 100 lines are answered within", $"{slow:F1} ms", $"{slow / median:F1} times the middle one's {median:F1} ms", slow <= 10 * median, "10 times");
}

static void MeasureLibrary()
{
    Report("the whole configuration, read for the first time", Rules.MeasureFirstReading(), 500);
    // 20 ms for 10,000 numbers leaves 2 microseconds for one.
    foreach (var (name, run) in Numbers.Benches()) Report(name, Stopclock.Measure(run), 20);
    MeasureAll(CoreLibrary.Benches());
    var garbage = Stopclock.Garbage(CoreLibrary.AskingForPoints());
    Print("points, directions and places of a road", $"{garbage} bytes of garbage", "", garbage == 0, "none");
}

static void MeasureSound()
{
    using var mix = new SoundMix();
    var town = mix.WatchATown(120).Overall;
    // Adding 21 gives the distance from the aim, so -22.5 to -19.5 passes.
    Print("a town is watched", $"{town:F1} LUFS", "", Math.Abs(town + 21) <= 1.5, "-21 LUFS");
    var country = mix.WatchWithoutMusic(30).Overall;
    Print("the same between two pieces of music", $"{country:F1} LUFS", "", country is >= -28 and <= -22, "-28 to -22 LUFS");
    var slider = mix.DragASlider(8).Overall;
    Print("a slider is dragged", $"{slider:F1} LUFS", "", slider <= -19, "-20 LUFS");
    var play = mix.PlayByClicks(300);
    Print("five minutes of clicks", $"{play.Overall:F1} LUFS", "", play.Overall is >= -20 and <= -18, "-20 to -18 LUFS");
    // Between the 5th and the 95th percentile lie nine tenths of the moments; the rare extremes do
    // not count towards the spread.
    var (soft, loud) = (play.Percentile(0.05), play.Percentile(0.95));
    Print("", $"{loud - soft:F1} dB apart", $"nine of ten moments from {soft:F1} to {loud:F1}", loud - soft <= 8, "8 dB");
    Print("", $"{play.Loudest:F1} LUFS at the loudest moment", "", play.Loudest <= -15, "-15 LUFS");
    Print("", $"{play.Peak:F1} dB at the peak", "", play.Peak <= -2, "-2 dB");
}

static void CountSounds()
{
    // 3,600 seconds are played, so the counts are already per hour. The most frequent sound comes
    // first.
    foreach (var (name, count) in SoundMix.CountSounds(3600).OrderByDescending(sound => sound.Value)) Console.WriteLine($"{count,6} times an hour  {name}");
}

static void MeasureInterface()
{
    // a window brings real letters and pictures; what it costs to show them is not measured here
    new GameHost(1920, 1080, hidden: true).Dispose();
    // The same action is timed and then checked for garbage, so both results are about one screen.
    var still = Canvases.StillScreen();
    Report("screen of 1,000 elements that changes nothing", Stopclock.Measure(still), 1);
    var garbage = Stopclock.Garbage(still);
    Print("", $"{garbage} bytes of garbage", "", garbage == 0, "none");
    Report("opening a dialog of 200 elements", Stopclock.Measure(Canvases.OpeningDialog()), 5);
    Report("draw list of 5,000 quads", Stopclock.Measure(Canvases.DrawListOf5000()));
    Report("layout of 1,000 new labels", Stopclock.Measure(Canvases.LayoutOf1000Labels()));
    var uneven = Canvases.MeasureScrolling();
    Print("scrolling a list of 1,000 rows", $"slowest frame {uneven:F1} times the middle one", "", uneven <= 2, "2 times");
    Canvases.Clear();
}

static void MeasureScreens()
{
    using var screens = new Screens();
    var (first, later) = screens.MeasureOpening();
    Print("first opening of a screen", $"stalls for {first:F1} frames", "", first <= 6, "6");
    Print("later openings", $"stall for {later:F1} frames", "", later <= 2, "2");
    var flight = screens.MeasureFlight();
    Print("frame with 150 flying coins", $"{flight:F2} frames", "", flight <= 1.2, "1.2");
}

static void MeasureOverlays()
{
    using var map = new BusyMap();
    var (with, without) = map.MeasureFrames();
    Print("frame with HUD and overlays, 200 vehicles",
        $"{with:F1} ms", $"{with / without:F2} times the bare view's {without:F1} ms", with / without <= 1.25, "1.25 times");
    var (running, bare) = map.MeasureRunningGarbage();
    // Declared good whatever the number, so this line never shows an aim; the bare view's garbage
    // stands beside it for comparison.
    Print("frame while the world runs", $"{running} bytes of garbage", $"{bare} without HUD and overlays", isGood: true, aim: "");
    var garbage = map.MeasureGarbage();
    Print("frame in which nothing changes", $"{garbage} bytes of garbage", "", garbage == 0, "none");
    Report("showing a selection on all overlays", BusyMap.MeasureSelecting());
    var (first, later) = map.MeasureOpeningARoute();
    Print("first click on a bubble", $"slowest frame {first:F1} times the middle one", "", first <= 3, "3 times");
    Print("later clicks", $"{later:F1} times", "", later <= 3, "3 times");
}

static void MeasureFarView()
{
    var (farthest, middle) = FarView.Measure();
    // Both costs from FarView are judged by the same ratio: the processor time of all cores, then
    // the time by the clock.
    Compare("farthest view of a company of level 60", farthest.Work, middle.Work, "of all cores");
    Compare("", farthest.Wait, middle.Wait, "by the clock");

    // The usual view is the measure, so the limit moves with the machine: if it takes 10 ms, the
    // far one may take 15.
    static void Compare(string name, double far, double usual, string how) =>
        Print(name, $"{far:F1} ms {how}", $"{far / usual:F2} times the start world's middle view's {usual:F1} ms", far / usual <= 1.5, "1.5 times");
}

static void MeasureScene()
{
    using var host = new GameHost(1280, 720, hidden: true);
    var scene = ReferenceScene.Build();
    // Runs at least one frame, then goes on until the host waits for nothing more, so that loading
    // does not fall into the measured frames.
    do host.RunFrame(1 / 60.0);
    while (host.IsWaiting);

    var triangles = host.Triangles;
    // Both sides end with the same host.Finish, so they differ only in RunFrame against Repeat. A
    // ratio of 1.2 lets the whole frame cost a fifth more than the repeated drawing.
    var (frame, bare) = Stopclock.Compare(() => Finish(() => host.RunFrame(1 / 60.0)), () => Finish(host.Repeat), 80);
    Print("frame of the reference scene", $"{frame:F1} ms", $"{frame / bare:F2} times the bare renderer's {bare:F1} ms", frame / bare <= 1.2, "1.2 times");
    // 40 frames a second are the same as 25 ms a frame.
    Print("", $"{1000 / frame:F0} frames a second at 1280x720 and {triangles:N0} triangles", "", 1000 / frame >= 40, "40");

    // Only after the timing, which needs the vehicles on the move; the check for garbage needs
    // them at rest.
    ReferenceScene.Halt(scene);
    var garbage = Stopclock.Garbage(() => host.RunFrame(1 / 60.0));
    Print("frame that changes nothing", $"{garbage} bytes of garbage", "", garbage == 0, "none");

    void Finish(Action draw)
    {
        draw();
        host.Finish();
    }
}

static void MeasureCountry()
{
    using var host = new GameHost(1280, 720, hidden: true);
    // Has to come before the preview is built, so that the preview can load from the folder.
    // Without such a folder the measurement goes on with the sources already there.
    if (AssetFolder.Find() is { } assets) Resources.Sources.Add(assets);
    // Taken after the window is open, so opening it does not count.
    var since = Stopwatch.GetTimestamp();
    PreviewList.All["quillow"]();
    Report("Quillow and its start world, made and loaded", Stopwatch.GetElapsedTime(since).TotalMilliseconds, 2000);
    do host.RunFrame(1 / 60.0);
    while (host.IsWaiting);

    Report("frame of the land", Stopclock.Measure(Draw, 80), 25);
    Print("", $"{host.Triangles:N0} triangles", "", true, "");
    var garbage = Stopclock.Garbage(Draw, 50);
    Print("", $"{garbage} bytes of garbage", "", garbage == 0, "none");

    void Draw()
    {
        host.RunFrame(1 / 60.0);
        host.Finish();
    }
}

static void MeasureTraffic()
{
    const int frames = 600;
    using var host = new GameHost(1280, 720, hidden: true);
    if (AssetFolder.Find() is { } assets) Resources.Sources.Add(assets);
    PreviewList.All["world"]();
    // At least 100 frames, and more for as long as the host is still waiting.
    for (var i = 0; i < 100 || host.IsWaiting; i++) host.RunFrame(1 / 60.0);

    var (times, garbage) = (new double[frames], new long[frames]);
    for (var i = 0; i < frames; i++)
    {
        // The garbage is read before host.Finish and covers RunFrame on this thread alone; the
        // time covers both calls.
        var (since, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        host.RunFrame(1 / 60.0);
        garbage[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        host.Finish();
        times[i] = Stopwatch.GetElapsedTime(since).TotalMilliseconds;
    }
    Array.Sort(times);
    Array.Sort(garbage);
    // The arrays are sorted separately, so an index no longer means the same frame in both. Of 600
    // frames, index 300 is the middle one and index 594 has only five after it.
    var (middle, slow) = (times[frames / 2], times[frames * 99 / 100]);
    Print("frame of the start world with 100 vehicles",
        $"{middle:F1} ms", $"{1000 / middle:F0} frames a second, {host.Triangles:N0} triangles", 1000 / middle >= 40, "25 ms");
    Print("", $"99 of 100 take less than {slow / middle:F1} times as long", "", slow < 3 * middle, "3 times");
    // A zero at index 300 of the sorted array means that at least 301 of the 600 frames made no
    // garbage; the busiest ones are shown but not judged.
    Print("", $"{garbage[frames / 2]} bytes of garbage, {garbage[frames * 99 / 100]} in the busiest frames", "", garbage[frames / 2] == 0, "none");
}

static void MeasureCelebration()
{
    using var celebration = new Celebration();
    PrintLongest("a level-up", celebration.MeasureLevelUp());
    PrintLongest("an area's unlocking", celebration.MeasureAreaUnlock());

    static void PrintLongest(string what, List<double> frames)
    {
        // Order gives a sorted sequence and leaves the list as it was, so IndexOf still finds the
        // place of the longest frame, counted from 0. The list must not be empty, or Max throws.
        var (longest, median) = (frames.Max(), frames.Order().ElementAt(frames.Count / 2));
        var where = $"{longest / median:F1} times the median of {median:F1} ms, frame {frames.IndexOf(longest)} of {frames.Count}";
        Print($"longest frame of {what}", $"{longest:F1} ms", where, longest <= 4 * median, "4 times");
    }
}

static void MeasureBuilding()
{
    using var building = new Building();
    var drag = building.MeasureDrag();
    Print($"frame while a road is dragged, {Building.NodeCount} nodes", $"{drag:F2} frames", "", drag <= 1.3, "1.3");
    var valid = Building.MeasureAutomaticRoads();
    Print("sites near a road that get a valid one", $"{valid:P0}", "", valid >= 0.9, "90 %");
}

static void MeasureStarts()
{
    // One installation serves all three starts, which share its data and art folders. So the
    // second start finds what the first has left there, and the order of the calls matters. The
    // folder is deleted at the end.
    using var machine = new Installation();
    var first = machine.Start(WatchedGame.Errand.Start);
    // The largest double stands for no limit: the first start is shown but not judged by its time.
    PrintStart("first start to a clickable world", first, double.MaxValue);
    PrintMemory("", first);
    var second = machine.Start(WatchedGame.Errand.Start);
    PrintStart("second start to a clickable world", second, 6);
    PrintMemory("", second);
    PrintMemory("after the main screens of level 60", machine.Start(WatchedGame.Errand.Screens));

    static void PrintStart(string name, WatchedGame.Readings start, double most)
    {
        var work = $"work of the main thread {start.MainThreadSeconds:F1} s, of all {start.AllThreadsSeconds:F1} s";
        Print(name, $"{start.Seconds:F1} s", work, start.Seconds < most, $"{most} s");
        Print("", $"{start.Alarms} warnings and errors", "", start.Alarms == 0, "none");
    }
}

static void MeasureReloads()
{
    using var machine = new Installation();
    var end = machine.Start(WatchedGame.Errand.Reloads);
    PrintGrowth($"{WatchedGame.Reloads} reloads", (end.WarmHeap, end.Heap));
    PrintMemory("", end);
}

static void PrintMemory(string name, WatchedGame.Readings game) =>
    Print(name, $"{game.Resident >> 20} MB", $"{game.Peak >> 20} at the peak, {game.Heap >> 20} in the heap", game.Peak >> 20 < 800, "800 MB");

static void PrintGrowth(string what, (long Warm, long End) heap)
{
    // The cast comes before the division, which would otherwise drop the fraction. From 200 to 215
    // gives 0.075, printed as 7.5 percent; a shrunken heap gives a negative number and passes.
    var growth = (double)heap.End / heap.Warm - 1;
    Print($"heap after {what}", $"{heap.End >> 20} MB", $"{growth:P1} more than the warm {heap.Warm >> 20} MB", growth <= 0.1, "a tenth");
}

// A limit of 0 means none: the ratio stays empty and the line counts as good. With a limit, 3 ms
// of 5 prints 0.60, and exactly 5 still passes.
static void Report(string name, double milliseconds, double most = 0) =>
    Print(name, $"{milliseconds:G3} ms", most == 0 ? "" : $"{milliseconds / most:F2} of what it may take", most == 0 || milliseconds <= most, $"{most:G3} ms");

// The name is padded to 44 characters, so an empty one sets a further result under the line
// before. A longer name is not cut and pushes its value to the right.
static void Print(string name, string value, string ratio, bool isGood, string aim) =>
    Console.WriteLine($"{name,-44} {value}{(ratio.Length > 0 ? ", " + ratio : "")}{(isGood ? "" : $"   <- aim: {aim}")}");
