using Newtonsoft.Json;
using Simulation.Localization;

namespace Simulation.Alliances.Perks;

/// <summary>A level of a perk. Its place in the list is its level; the links are made when the configuration loads.</summary>
public abstract class AlliancePerkLevelInfo
{
    [JsonIgnore] public AlliancePerkBaseInfo BaseInfo = null!;
    [JsonIgnore] public int Level;
    [JsonIgnore] public AlliancePerkLevelInfo? NextLevel;
    [JsonIgnore] public AlliancePerkLevelInfo? PreviousLevel;
    public AlliancePriceTriple Price;

    /// <summary>The numbers of the description. What gets cheaper is told as a positive number.</summary>
    protected abstract object[] Effects { get; }

    public string GetDescriptionTranslation() => Texts.Format(BaseInfo.DescriptionLocalization, Effects);
}
