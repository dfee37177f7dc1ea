using Engine.Storage;
using Simulation.Configuration;

namespace Bench;

/// <summary>The reading of the rules, for which the game waits before anything else can begin.</summary>
public static class Rules
{
    /// <summary>
    /// Milliseconds of work, with all that happens only once, as at the start of the game.
    /// It can't be repeated, so the time that other programs take is left out.
    /// </summary>
    public static double MeasureFirstReading()
    {
        Resources.Sources.Add(AssetFolder.Find()!);
        var before = Environment.CpuUsage.TotalTime;
        Parameters.GetFromJsonAsset();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }
}
