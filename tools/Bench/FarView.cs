using Client.Cameras;
using Player.Piloting;

namespace Bench;

/// <summary>The most that the map ever shows, beside what a new player sees.</summary>
public static class FarView
{
    private const int Turns = 3, Settling = 40, FramesInATurn = 60;

    private static readonly Vector3 FirstTowns = new(617, 0, 790), Heartland = new(560, 0, 640);

    /// <summary>A process holds one game at a time, so the two take turns. Other programs can only lengthen a turn: the shortest counts.</summary>
    public static (Cost Farthest, Cost Middle) Measure()
    {
        List<Cost> farthest = [], middle = [];
        for (var turn = 0; turn < Turns; turn++)
        {
            farthest.Add(TimeFrame(new() { Company = 60 }, Heartland, zoom: 1));
            middle.Add(TimeFrame(new() { DisableTutorial = true }, FirstTowns, zoom: 0.5f));
        }
        return (Least(farthest), Least(middle));

        static Cost Least(List<Cost> turns) => new(turns.Min(cost => cost.Work), turns.Min(cost => cost.Wait));
    }

    private static Cost TimeFrame(PilotOptions options, Vector3 place, float zoom)
    {
        using var pilot = new Pilot(options);
        CameraScript.Instance.SetZoomRelative(zoom);
        CameraScript.Instance.SetPosition(place);
        pilot.Play(30);
        var picture = Path.Combine(Path.GetTempPath(), $"{Path.GetRandomFileName()}.png");
        pilot.Shot(picture);
        File.Delete(picture);

        for (var i = 0; i < Settling; i++) RunFrame();
        var (before, frames) = (Environment.CpuUsage.TotalTime, 0);
        var wait = Stopclock.Measure(() =>
        {
            RunFrame();
            frames++;
        }, FramesInATurn);
        return new((Environment.CpuUsage.TotalTime - before).TotalMilliseconds / frames, wait);

        void RunFrame()
        {
            pilot.Play(0);
            pilot.Draw();
        }
    }

    /// <summary>Milliseconds of a frame.</summary>
    /// <param name="Work">The time of all cores together, which a busy machine hardly changes.</param>
    /// <param name="Wait">The time by the clock, which tells something on a quiet machine only.</param>
    public readonly record struct Cost(double Work, double Wait);
}
