using Simulation.Configuration;
using Simulation.LiveEvents;

namespace World;

/// <summary>All that the tables make, before it becomes files.</summary>
public sealed class GameData
{
    public Parameters Configuration { get; } = new();
    public DailyRewardsParameters DailyRewards { get; } = new();
    public EventParameters Events { get; } = new();

    /// <summary>For each language the names and descriptions by their terms.</summary>
    public SortedDictionary<string, SortedDictionary<string, string>> Texts { get; set; } = [];
}
