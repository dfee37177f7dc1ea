using System.Text.Json;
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
        "data/" + Parameters.AssetName, "data/" + DailyRewardsParameters.AssetName, "data/" + EventParameters.AssetName, "data/" + ObjectParams.AssetName,
        "data/" + BuildableAssets.AssetName, "data/" + Landscape.AssetName, "data/" + Colliders.WorldCollidersAssetName,
        "data/" + Parameters.SceneBootstrapAssetPrefix + SandboxData.SandboxSceneName, "settings/" + AssetManager.AssetName,
    ];

    /// <summary>Words for the player about what is missing or broken; none when all files are there and whole.</summary>
    public static string? FindGap(IResourceSource? assets)
    {
        foreach (var name in Names)
        {
            if (assets?.Load(name, typeof(TextAsset)) is not TextAsset file)
                return $"The game can't start without its file assets/{name}.json; install the game anew.";
            if (!IsWhole(file)) return $"The game can't start because its file assets/{name}.json is damaged; install the game anew.";
        }
        return null;
    }

    /// <summary>Only the form, which takes no time. What the values mean is checked by whoever reads them.</summary>
    private static bool IsWhole(TextAsset file)
    {
        try
        {
            JsonDocument.Parse(file.Text, new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip }).Dispose();
            return true;
        }
        catch (JsonException) { return false; }
    }
}
