using Engine.Storage;
using Simulation.Configuration;

namespace Bench;

/// <summary>What the game waits for before anything else can begin.</summary>
public static class Rules
{
    /// <summary>Each runs the same amount of work whenever it is called.</summary>
    public static IEnumerable<(string Name, Action Run)> Benches()
    {
        Resources.Sources.Add(AssetFolder.Find()!);

        yield return ("the whole configuration", () => Parameters.GetFromJsonAsset());
    }
}
