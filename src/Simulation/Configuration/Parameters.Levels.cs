using Newtonsoft.Json;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A save may come from a time when there were more levels. Then the last one holds.</summary>
    /// <param name="levels">In their order.</param>
    /// <param name="level">Counted from 1.</param>
    public static TLevel FindLevel<TLevel>(List<TLevel> levels, int level) => levels[Math.Clamp(level, 1, levels.Count) - 1];

    /// <summary>A row of a level table. Its place in the list is its level; the links are made when the configuration loads.</summary>
    public abstract class LevelInfo<TLevel> where TLevel : LevelInfo<TLevel>
    {
        [JsonIgnore] public int Level;
        [JsonIgnore] public TLevel? NextLevel;
    }

    /// <summary>A row of a level table that belongs to one kind of thing: a vehicle type, a warehouse category.</summary>
    public abstract class BaseAndLevelInfo<TBase, TLevel> : LevelInfo<TLevel> where TLevel : BaseAndLevelInfo<TBase, TLevel>
    {
        [JsonIgnore] public TBase BaseInfo = default!;
    }
}
