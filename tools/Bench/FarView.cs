using Client.Cameras;
using Engine.Values;
using Player.Piloting;

namespace Bench;

/// <summary>The most that the map ever shows, beside what a new player sees.</summary>
public static class FarView
{
    private const int Turns = 3, Settling = 40, FramesInATurn = 60;

    private static readonly Vector3 FirstTowns = new(617, 0, 790), Heartland = new(560, 0, 640);

    /// <summary>
    /// Milliseconds of a frame. A process holds one game at a time, so the two take turns; what counts is the work of all cores,
    /// which other programs don't lengthen.
    /// </summary>
    public static (double Farthest, double Middle) Measure()
    {
        List<double> farthest = [], middle = [];
        for (var turn = 0; turn < Turns; turn++)
        {
            farthest.Add(TimeFrame(new() { Company = 60 }, Heartland, zoom: 1));
            middle.Add(TimeFrame(new() { DisableTutorial = true }, FirstTowns, zoom: 0.5f));
        }
        return (farthest.Min(), middle.Min());
    }

    private static double TimeFrame(PilotOptions options, Vector3 place, float zoom)
    {
        using var pilot = new Pilot(options);
        CameraScript.Instance.SetZoomRelative(zoom);
        CameraScript.Instance.SetPosition(place);
        pilot.Play(30);
        var picture = Path.Combine(Path.GetTempPath(), $"{Path.GetRandomFileName()}.png");
        pilot.Shot(picture);
        File.Delete(picture);

        Run(Settling);
        var before = Environment.CpuUsage.TotalTime;
        Run(FramesInATurn);
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / FramesInATurn;

        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                pilot.Play(0);
                pilot.Draw();
            }
        }
    }
}
