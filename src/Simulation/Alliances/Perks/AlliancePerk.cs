namespace Simulation.Alliances.Perks;

/// <summary>A lasting advantage that an alliance may have bought.</summary>
public sealed partial class AlliancePerk<TLevel>(string id, List<TLevel> levelInfos) where TLevel : AlliancePerkLevelInfo
{
    public string ID { get; } = id;
    public List<TLevel> LevelInfos { get; } = levelInfos;

    /// <summary>The highest level bought; 0 for none.</summary>
    public int Level { get; set; }

    public TLevel? LevelInfo => Level > 0 ? LevelInfos[Level - 1] : null;
}
