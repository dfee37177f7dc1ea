/*
 * Loads the configuration and hands out one shared instance through Current. GetFromJsonAsset
 * reads the main data, attaches the daily rewards and events, and only then calls Initialize.
 */
using Newtonsoft.Json;
using Simulation.LiveEvents;

namespace Simulation.Configuration;

/// <summary>The rules, prices, level tables and catalogs of the game. Read once, then only looked at.</summary>
public partial class Parameters
{
    public const string AssetName = "Parameters";
    public const string CargoTemplates = "CargoTemplates";
    public const string SceneBootstrapAssetPrefix = "Bootstrap_";

    private static Parameters? _current;

    /// <summary>
    /// Ignored in the main JSON, as is EventParameters; both stay null until GetFromJsonAsset fills
    /// them from their own assets.
    /// </summary>
    [JsonIgnore] public DailyRewardsParameters dailyRewardsParameters = null!;
    [JsonIgnore] public EventParameters EventParameters = null!;

    public static Parameters Current
    {
        // The first access loads the data and later ones return the same instance. Setting Current
        // beforehand avoids that load.
        get => _current ??= GetFromJsonAsset();
        set => _current = value;
    }

    public static Parameters GetFromJsonAsset()
    {
        var parameters = DataFile.Read<Parameters>(AssetName);
        parameters.dailyRewardsParameters = DailyRewardsParameters.GetFromJsonAsset();
        parameters.EventParameters = EventParameters.GetFromJsonAsset();

        // Only Initialize is timed here, not the reading before it.
        RunTimeTracker.BeginSample($"{nameof(Parameters)}.{nameof(GetFromJsonAsset)} init");
        parameters.Initialize();
        RunTimeTracker.EndSample();
        return parameters;
    }

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace([AssetName, .. values]);
    public static void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace([AssetName, .. values]);
}
