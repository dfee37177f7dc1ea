using Engine.Pictures;

namespace Simulation.Alliances.Boosts;

/// <summary>A booster of an alliance, whatever it changes.</summary>
public interface IAllianceBooster
{
    AllianceBoosterBaseInfo BoosterBaseInfo { get; }

    /// <summary>The level that was bought; none before the first.</summary>
    AllianceBoosterLevelInfo? BoosterLevelInfo { get; }

    /// <summary>When it switches itself off.</summary>
    Timestamp End { get; set; }

    string ID { get; }
    bool IsActive { get; }

    /// <summary>The highest level bought; 0 for none.</summary>
    int Level { get; set; }

    int LevelCap { get; }

    AllianceBoosterLevelInfo GetLevelInfo(int level);
    Sprite? GetSprite();
}
