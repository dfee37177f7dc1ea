using Engine.Pictures;

namespace Simulation.Alliances.Perks;

/// <summary>A perk of an alliance, whatever it changes.</summary>
public interface IAlliancePerk
{
    AlliancePerkBaseInfo PerkBaseInfo { get; }

    /// <summary>Only once a level is bought.</summary>
    AlliancePerkLevelInfo PerkLevelInfo { get; }

    string ID { get; }

    /// <summary>The highest level bought; 0 for none.</summary>
    int Level { get; set; }

    int LevelCap { get; }

    AlliancePerkLevelInfo GetLevelInfo(int level);
    Sprite? GetSprite();
}
