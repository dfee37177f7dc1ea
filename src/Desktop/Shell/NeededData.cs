using Engine.Storage;
using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Model;

namespace Desktop.Shell;

/// <summary>The data files without which the game would never get past its loading screen.</summary>
internal static class NeededData
{
    private static readonly string[] Names =
    [
        Parameters.AssetName, DailyRewardsParameters.AssetName, EventParameters.AssetName, ObjectParams.AssetName, AssetManager.AssetName, BuildableAssets.AssetName,
        Landscape.AssetName, Colliders.WorldCollidersAssetName, Parameters.SceneBootstrapAssetPrefix + SandboxData.SandboxSceneName,
    ];

    /// <summary>What to tell the player; none when all are there.</summary>
    public static string? FindGap(IResourceSource? assets) => Array.Find(Names, name => assets?.Load(name, typeof(TextAsset)) is null) is { } missing
        ? $"The game can't start without its file assets/data/{missing}.json; install the game anew."
        : null;
}
