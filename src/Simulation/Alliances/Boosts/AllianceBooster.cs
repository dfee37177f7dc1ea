using Simulation.Model;

namespace Simulation.Alliances.Boosts;

/// <summary>A booster that an alliance may have bought, and may have switched on.</summary>
public sealed partial class AllianceBooster<TLevel>(string id, List<TLevel> levelInfos) : IAllianceBooster where TLevel : AllianceBoosterLevelInfo
{
    public string ID { get; } = id;
    public List<TLevel> LevelInfos { get; } = levelInfos;

    /// <summary>The highest level bought; 0 for none.</summary>
    public int Level { get; set; }

    /// <summary>When it switches itself off.</summary>
    public Timestamp End { get; set; }

    public bool IsActive => End > Timekeeper.CurrentPhysicsStamp;
    public TLevel? LevelInfo => Level > 0 ? LevelInfos[Level - 1] : null;
}
