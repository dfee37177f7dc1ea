using Newtonsoft.Json;

namespace Simulation.Alliances;

/// <summary>A level of a perk. Its place in the list is its level; the links are made when the configuration loads.</summary>
public abstract class AlliancePerkLevelInfo
{
    [JsonIgnore] public AlliancePerkBaseInfo BaseInfo = null!;
    [JsonIgnore] public int Level;
    [JsonIgnore] public AlliancePerkLevelInfo? NextLevel;
    [JsonIgnore] public AlliancePerkLevelInfo? PreviousLevel;
    public AlliancePriceTriple Price;
}
