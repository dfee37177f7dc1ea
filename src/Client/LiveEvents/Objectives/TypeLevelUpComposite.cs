using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;

namespace Client.LiveEvents.Objectives;

/// <summary>Levels of towns, facilities or roads.</summary>
public sealed class TypeLevelUpComposite(ObjectiveContents first, int countLimit, string spriteName, string targetTerm)
    : ObjectiveComposite(first, new ObjectiveMatchRule.TypeMatchRule(first.Type), new ObjectiveMatchRule.CountMatchRule(countLimit))
{
    public string SpriteName { get; } = spriteName;
    public string NameTerm { get; init; } = UpgradeTerm;
    public string PointsTerm { get; init; } = PerLevelTerm;

    public override string GetName() => Texts.Translate(NameTerm);
    public override string GetTarget() => Texts.Translate(targetTerm);
    public override Sprite? GetMainIcon() => ObjectParams.Current.GetSprite(SpriteName);

    protected override string Describe(ObjectiveContents contents) =>
        Term.Of(PointsTerm, LocalizationHelper.Format(contents.Points), contents.Level, contents.MaxLevel).Text;
}
