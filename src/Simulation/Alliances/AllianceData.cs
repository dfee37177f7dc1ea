using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;

namespace Simulation.Alliances;

/// <summary>The alliance that a player belongs to.</summary>
public sealed partial class AllianceData
{
    public AllianceBoostersData Boosters { get; } = new();
    public AlliancePerksData Perks { get; } = new();
}
