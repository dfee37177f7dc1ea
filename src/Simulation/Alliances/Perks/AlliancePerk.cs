/*
 * Joins the configured levels of one kind of perk with the level that an alliance has bought.
 * Levels count from 1 and places in the list from 0, so level 2 reads LevelInfos[1]. Unlike a
 * booster, it has no end time.
 */
using Engine.Pictures;
using Simulation.Catalog;

namespace Simulation.Alliances.Perks;

/// <summary>A lasting advantage that an alliance may have bought.</summary>
public sealed class AlliancePerk<TLevel>(AlliancePerkBaseInfo baseInfo, List<TLevel> levelInfos) : IAlliancePerk
    where TLevel : AlliancePerkLevelInfo
{
    public AlliancePerkBaseInfo BaseInfo { get; } = baseInfo;
    public List<TLevel> LevelInfos { get; } = levelInfos;

    /// <summary>No more than there are, whatever a save says.</summary>
    public int Level { get; set => field = Math.Min(value, LevelCap); }

    public string ID => BaseInfo.GetTypeID();
    public TLevel? LevelInfo => Level > 0 ? LevelInfos[Level - 1] : null;
    public int LevelCap => LevelInfos.Count;
    public AlliancePerkBaseInfo PerkBaseInfo => BaseInfo;
    /// <summary>
    /// Throws at level 0, as it then asks for place -1; LevelInfo gives null there.
    /// </summary>
    public AlliancePerkLevelInfo PerkLevelInfo => GetLevelInfo(Level);

    public AlliancePerkLevelInfo GetLevelInfo(int level) => LevelInfos[level - 1];
    public Sprite? GetSprite() => ObjectParams.Current.AlliancePerks.First(look => look.ID == ID).Sprite;
}
