using System.Diagnostics;
using Client.Overlays;
using Client.Samples;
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
            for (var i = 0; i < FramesInATurn; i++)
            {
                var since = Stopwatch.GetTimestamp();
                _pilot.Play(0);
                _pilot.Draw();
                (isShown ? with : without).Add(Stopwatch.GetElapsedTime(since).TotalMilliseconds);
            }
        }
        return (with.Order().ElementAt(with.Count / 2), without.Order().ElementAt(without.Count / 2));
    }

    /// <summary>Of the middle frame, once the world stands still and the counters have come to rest. Clocks tick in some.</summary>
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

    public void Dispose() => _pilot.Dispose();

    private static void ShowInterface(bool isShown)
    {
        var overlays = UIOverlayManager.Instance;
        overlays.Enabled = isShown;
        overlays.Canvas.SetActive(isShown);
        Client.Widgets.Canvases.For(ScreenOrder.Hud).SetActive(isShown);
    }
}
