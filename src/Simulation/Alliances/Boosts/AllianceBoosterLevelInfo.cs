using Newtonsoft.Json;
using Simulation.Localization;

namespace Simulation.Alliances.Boosts;

/// <summary>A level of a booster. Its place in the list is its level; the links are made when the configuration loads.</summary>
public abstract class AllianceBoosterLevelInfo
{
    [JsonIgnore] public AllianceBoosterBaseInfo BaseInfo = null!;

    /// <summary>How long one activation runs.</summary>
    public QelTimespan Duration;

    [JsonIgnore] public int Level;
    [JsonIgnore] public AllianceBoosterLevelInfo? NextLevel;
    [JsonIgnore] public AllianceBoosterLevelInfo? PreviousLevel;

    /// <summary>The worth in notes of one activation; any mix of the alliance's supplies may pay it.</summary>
    public int PriceActivationNotesValue;

    public AlliancePriceTriple PriceUpgrade;

    /// <summary>The amount by which the booster changes its figure.</summary>
    protected abstract decimal Effect { get; }

    public string GetDescriptionTranslation() => Texts.Format(BaseInfo.DescriptionLocalization, Effect, Duration.ToStringLocalizedReadableShortPartial());
    public string GetShortDescriptionTranslation() => Texts.Format(BaseInfo.ShortDescriptionLocalization, Effect);
    public string GetBoostedParameterAmount() => Effect.ToString("0.##", LocalizationHelper.LanguageCulture);
}
