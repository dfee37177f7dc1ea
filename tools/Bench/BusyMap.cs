using System.Diagnostics;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Routes;
using Client.Samples;
using Client.Views;
using Client.Widgets;
using Player.Piloting;

namespace Bench;

/// <summary>The real game of a large company, seen from farthest away, where most overlays are in sight.</summary>
public sealed class BusyMap : IDisposable
{
    private const int Vehicles = 200, Turns = 8, FramesInATurn = 18;

    private readonly Pilot _pilot = new(new()
    {
        Company = 40,
        Arrange = world => new BusyCompany(world).SendVehicles(Vehicles - world.VehicleList.Count),
    });

    public BusyMap()
    {
        _pilot.Hurry(TimeSpan.FromMinutes(2));
        _pilot.Play(20);
        var picture = Path.Combine(Path.GetTempPath(), $"{Path.GetRandomFileName()}.png");
        _pilot.Shot(picture);
        File.Delete(picture);
    }

    /// <summary>Milliseconds of the pass that follows each click on the map.</summary>
    public static double MeasureSelecting() => Stopclock.Measure(static () => UIOverlayManager.Instance.ClearSelection());

    /// <summary>Milliseconds of the middle frame, in turns so that a busy machine slows both alike.</summary>
    public (double With, double Without) MeasureFrames()
    {
        List<double> with = [], without = [];
        for (var turn = 0; turn < 2 * Turns; turn++)
        {
            var isShown = turn % 2 == 1;
            ShowInterface(isShown);
            (isShown ? with : without).AddRange(TimeFrames(null));
        }
        return (with.Order().ElementAt(with.Count / 2), without.Order().ElementAt(without.Count / 2));
    }

    /// <summary>Mean bytes of a frame while the world runs, in turns so that both see the same traffic.</summary>
    public (long With, long Without) MeasureRunningGarbage()
    {
        const int settling = 60, counted = 300;
        long with = 0, without = 0;
        for (var turn = 0; turn < Turns; turn++)
        {
            var isShown = turn % 2 == 1;
            ShowInterface(isShown);
            CountGarbage(settling);
            if (isShown) with += CountGarbage(counted);
            else without += CountGarbage(counted);
        }
        return (with / (counted * Turns / 2), without / (counted * Turns / 2));
    }

    /// <summary>The garbage of the middle frame, once the world stands still and the counters have come to rest. Clocks tick in some.</summary>
    public long MeasureGarbage()
    {
        _pilot.World.StopSimulation = true;
        _pilot.Host.Frame(count: 300);
        var bytes = new long[Turns * FramesInATurn];
        for (var i = 0; i < bytes.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            _pilot.Host.Frame();
            _pilot.Draw();
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return bytes.Order().ElementAt(bytes.Length / 2);
    }

    /// <summary>The slowest frame from a click on a town's bubble until the tray stands, in middle frames: for the first time, and later.</summary>
    public (double First, double Later) MeasureOpeningARoute()
    {
        var town = _pilot.World.Cities.First(city => city.RoadConnections.Count > 0);
        var bubbles = UIOverlayManager.Instance.Get(town.ClientScript!)!.OverlaySubElements.OfType<UIOverlaySubRequestCity>();
        var bubble = bubbles.First(icon => icon.CurrentTransportableData is { IsNone: false, IsCompleted: false });
        return (Open(), Enumerable.Range(0, 5).Select(_ => Open()).Order().ElementAt(2));

        double Open()
        {
            _pilot.LookAt(town.Position);
            var usual = TimeFrames(null).Order().ElementAt(FramesInATurn / 2);
            var slowest = TimeFrames(bubble.OnClick).Max();
            if (UIRouteCreatorPanel.Instance is not { IsVisible: true, Route: not null }) throw _pilot.Fail("The click has opened no route");
            _pilot.Press("Escape");
            return slowest / usual;
        }
    }

    public void Dispose() => _pilot.Dispose();

    /// <summary>Milliseconds of each frame; what starts something counts to the first.</summary>
    private double[] TimeFrames(Action? start)
    {
        var times = new double[FramesInATurn];
        for (var i = 0; i < times.Length; i++)
        {
            var since = Stopwatch.GetTimestamp();
            if (i == 0) start?.Invoke();
            _pilot.Play(0);
            _pilot.Draw();
            times[i] = Stopwatch.GetElapsedTime(since).TotalMilliseconds;
        }
        return times;
    }

    private long CountGarbage(int frames)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < frames; i++) _pilot.Play(0);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private static void ShowInterface(bool isShown)
    {
        var overlays = UIOverlayManager.Instance;
        overlays.Enabled = isShown;
        overlays.Canvas.SetActive(isShown);
        Client.Widgets.Canvases.For(ScreenOrder.Hud).SetActive(isShown);
    }
}
