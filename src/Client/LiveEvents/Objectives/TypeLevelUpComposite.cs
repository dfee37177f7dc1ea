/*
 * Shows upgrades of one type in a tile, with the picture and terms handed in by
 * ObjectiveComposing. The count limit splits long series over several tiles.
 */
using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;

namespace Client.LiveEvents.Objectives;

/// <summary>Levels of towns, facilities or roads.</summary>
public sealed class TypeLevelUpComposite(ObjectiveContents first, int countLimit, string spriteName, string targetTerm)
    : ObjectiveComposite(first, new ObjectiveMatchRule.TypeMatchRule(first.Type), new ObjectiveMatchRule.CountMatchRule(countLimit))
{
    public string SpriteName { get; } = spriteName;
    public string NameTerm { get; init; } = UpgradeTerm;
    public string PointsTerm { get; init; } = PerLevelTerm;

    /// <summary>Below it the player couldn't do it.</summary>
    public int FromPlayerLevel { get; init; }

    /// <summary>Tells tiles apart that share their picture.</summary>
    public Sprite? ExtraIcon { get; init; }

    /// <summary>
    /// Written as a negated "less than" so that a missing player counts as valid: comparing null
    /// gives false. With FromPlayerLevel 10, level 9 is invalid and level 10 valid.
    /// </summary>
    public override bool IsValid => !(PlayerData.Client?.LevelInfo.Level < FromPlayerLevel);

    public override string GetName() => Texts.Translate(NameTerm);
    public override string GetTarget() => Texts.Translate(targetTerm);
    public override Sprite? GetMainIcon() => ObjectParams.Current.GetSprite(SpriteName);

    public override bool HasExtraIcon(out Sprite? sprite) => (sprite = ExtraIcon) is not null;

    /// <summary>
    /// GetContents fills MaxLevel only for towns, whose PointsTerm speaks of a range; for the
    /// others it is 0.
    /// </summary>
    protected override string Describe(ObjectiveContents contents) =>
        Term.Of(PointsTerm, LocalizationHelper.Format(contents.Points), contents.Level, contents.MaxLevel).Text;
}
