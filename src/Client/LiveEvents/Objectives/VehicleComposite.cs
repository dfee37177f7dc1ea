/*
 * Composite of objectives that share one vehicle type, matched by the type of the first entry.
 * Name, target and icon are read from Contents[0], while each entry's own points and level go into
 * its description.
 */
using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.LiveEvents.Objectives;

/// <summary>The levels of one type of vehicle.</summary>
public sealed class VehicleComposite(ObjectiveContents first) : ObjectiveComposite(first, new ObjectiveMatchRule.TypeMatchRule(first.Type))
{
    public string Type => Contents[0].Type;
    public int MinLevel => Contents[0].Level;

    public override string GetName() => Texts.Translate(UpgradeTerm);
    public override string GetTarget() => LocalizationHelper.GetLocalizedName(Parameters.Current.VehicleInfos[Type]);
    public override string GetTitle() => GetTarget();
    /// <summary>
    /// Levels count from 1 and sprites from 0, so a composite that starts at level 3 asks for
    /// sprite 2.
    /// </summary>
    public override Sprite? GetMainIcon() => ObjectParams.Current.GetVehicleSprite(Type, MinLevel - 1);

    protected override string Describe(ObjectiveContents contents) => Term.Of(PerLevelTerm, contents.Points, contents.Level).Text;
}
