using Simulation.Configuration;

namespace Player.Clicking;

/// <summary>How often each feature was used. A use is noted when the world shows its result, not at the click.</summary>
public sealed class Tally
{
    private readonly SortedDictionary<Feature, int> _uses = [];

    public int this[Feature feature] => _uses.GetValueOrDefault(feature);

    /// <summary>The unused ones of all features that open below a level.</summary>
    public IEnumerable<Feature> ListUnused(int level) => Enum.GetValues<Feature>().Where(feature => OpensAt(feature) < level && this[feature] == 0);

    public void Note(Feature feature) => _uses[feature] = this[feature] + 1;

    public override string ToString() => string.Join(", ", _uses.Select(use => $"{use.Key} {use.Value}"));

    public static int OpensAt(Feature feature) => feature switch
    {
        Feature.GuidedStart or Feature.Lorries or Feature.Orders => 1,
        Feature.Chains or Feature.Jobs => 2,
        Feature.DailyGifts => 3,
        // The first road and the first factory are Mira's; the first tanks last until then.
        Feature.Roads => 4,
        Feature.Factories or Feature.Fuel => 5,
        Feature.Contracts => Parameters.Current.ContractUnlockLevels[0],
        Feature.Event => 8,
        Feature.Alliance => Parameters.Current.AllianceOfficeLevelInfos[0].UnlockPlayerLevel,
        _ => 15,
    };
}
