using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.LiveEvents;
using Simulation.Model;

namespace World;

/// <summary>All that the tables make, before it becomes files.</summary>
public sealed class GameData
{
    public Parameters Configuration { get; } = new();
    public DailyRewardsParameters DailyRewards { get; } = new();
    public EventParameters Events { get; } = new();

    public Landscape Landscape { get; set; } = new();
    public List<Shape> Borders { get; set; } = [];
    public SandboxData.Serialized Start { get; set; } = null!;

    /// <summary>The groups of cargo types that look alike on a lorry, by template.</summary>
    public Dictionary<string, Dictionary<string, ObjectParams.CargoSpecialData>> CargoTemplates { get; } = [];

    /// <summary>How everything in the configuration looks.</summary>
    public ObjectParams Objects { get; set; } = null!;
    public BuildableAssets Buildables { get; set; } = null!;

    /// <summary>The amount of each currency that a euro buys.</summary>
    public SortedDictionary<string, decimal> Rates { get; } = new(StringComparer.Ordinal);

    /// <summary>The names and descriptions of each language, by their terms.</summary>
    public SortedDictionary<string, SortedDictionary<string, string>> Texts { get; set; } = [];
}
