/*
 * Joins the configured levels of one kind of booster with what a single alliance has of it: a
 * bought level and an end time. Levels count from 1 while the list counts from 0, so level 3 reads
 * LevelInfos[2]. Whether it is active is worked out from End at each read and is not stored.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Model;

namespace Simulation.Alliances.Boosts;

/// <summary>A booster that an alliance may have bought, and may have switched on.</summary>
public sealed class AllianceBooster<TLevel>(AllianceBoosterBaseInfo baseInfo, List<TLevel> levelInfos) : IAllianceBooster
    where TLevel : AllianceBoosterLevelInfo
{
    public AllianceBoosterBaseInfo BaseInfo { get; } = baseInfo;
    public List<TLevel> LevelInfos { get; } = levelInfos;

    /// <summary>No more than there are, whatever a save says.</summary>
    public int Level { get; set => field = Math.Min(value, LevelCap); }

    public Timestamp End { get; set; }

    public string ID => BaseInfo.GetTypeID();
    public bool IsActive => End > Timekeeper.CurrentPhysicsStamp;
    public TLevel? LevelInfo => Level > 0 ? LevelInfos[Level - 1] : null;
    public int LevelCap => LevelInfos.Count;
    public AllianceBoosterBaseInfo BoosterBaseInfo => BaseInfo;
    public AllianceBoosterLevelInfo? BoosterLevelInfo => LevelInfo;

    /// <summary>
    /// Takes 1 to LevelCap; 0 throws, while LevelInfo gives null for it.
    /// </summary>
    public AllianceBoosterLevelInfo GetLevelInfo(int level) => LevelInfos[level - 1];
    public Sprite? GetSprite() => ObjectParams.Current.AllianceBoosters.First(look => look.ID == ID).Sprite;
}
