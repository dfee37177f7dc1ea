/*
 * Describes deliveries that share a target and a number of points, and works out which of their
 * cargo the player can use now. Every cargo becomes a cell of the tooltip, whose state comes from
 * the sandbox and decides what a click does. The same cells supply the small extra picture on the
 * tile. States are worked out anew on each call, so they follow the country as it changes.
 */
using Client.Flows;
using Client.Hud.Prompts;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Vehicles;
using CellState = Client.LiveEvents.Objectives.UIEventObjectiveTooltip.GridData.State;
using TargetType = Simulation.LiveEvents.EventObjectiveTransportInfo.TargetType;

namespace Client.LiveEvents.Objectives;

/// <summary>Deliveries to one kind of place that bring the same points.</summary>
public sealed class TransportComposite(ObjectiveContents first, TargetType targetType)
    : ObjectiveComposite(first, new ObjectiveMatchRule.PointMatchRule(first.Points), new ObjectiveMatchRule.TypeMatchRule(first.Type))
{
    /// <summary>
    /// One exported cargo is enough; a delivery without cargo is invalid. Compose asks this while
    /// the tile holds only its first objective.
    /// </summary>
    public override bool IsValid => Cargo.Any(IsExported);

    /// <summary>
    /// Joins the lists of all objectives in the tile. A cargo named by two of them appears twice
    /// and gets two cells.
    /// </summary>
    private IEnumerable<string> Cargo => Contents.SelectMany(static contents => contents.Resources ?? []);

    public override string GetName() => Texts.Translate("General/OBJECTIVE_TRANSPORT_ANY_TARGET_TEXT");
    public override string GetTitle() => Texts.Translate("General/OBJECTIVE_TRANSPORT_TOOLTIP_TAP_INFO_VAR2");
    public override Sprite? GetMainIcon() => ObjectParams.Current.GetSprite("EventObjectiveTransport");
    public override UIEventObjectiveTooltip.GridData[] GetGridDatas() => [.. Cargo.Select(CreateCell)];

    public override string GetTarget() => Texts.Translate(targetType switch
    {
        TargetType.City => "General/OBJECTIVE_TARGET_CITIES_TEXT",
        TargetType.Facility => "General/OBJECTIVE_TARGET_FACILITIES_TEXT",
        TargetType.Warehouse => "General/OBJECTIVE_TARGET_WAREHOUSES_TEXT",
        _ => "General/OBJECTIVE_TARGET_ANYWHERE_TEXT",
    });

    /// <summary>
    /// Picks at random among the cells that aren't NotAvailable, so two calls may give different
    /// pictures. The result is false when no cell remains or the chosen one has no sprite.
    /// </summary>
    public override bool HasExtraIcon(out Sprite? sprite)
    {
        var shown = GetGridDatas().Where(static cell => cell.GridState != CellState.NotAvailable).ToList();
        sprite = shown.Count > 0 ? shown.GetRandomElement().GridSprite : null;
        return sprite is not null;
    }

    protected override string Describe(ObjectiveContents contents) =>
        Term.Of("General/OBJECTIVE_POINTS_PER_DELIVERY_PARAM_0", LocalizationHelper.Format(contents.Points), contents.Level).Text;

    private static bool IsExported(string cargo) =>
        TransportableUtility.HasTransportableInSandbox(cargo, asCityRequest: false, asFacilityRequest: false, asExport: true, asStorable: false);

    /// <summary>
    /// Given to JumpToResource as a callback, it clears the event panel and the tooltip off the
    /// screen.
    /// </summary>
    private static void MakeWay()
    {
        UIEventPanel.Current?.InstantHide();
        UITooltipManager.Hide();
    }

    private static void SayThatNobodyOrdersIt() => UIPromptManager.Prompt(
        Texts.Translate("LiveEvents/NOBODY_ORDERS_IT"), updatePos: false, UIPromptBase.MoveDirection.Up, showDuration: 2, fadeDuration: 0.25f, new(0, 15), fontSize: 30);

    /// <summary>
    /// A cargo missing from the catalog still gets a cell, only without a picture. Just the Normal
    /// state leads to the resource; the others answer a click with the prompt.
    /// </summary>
    private UIEventObjectiveTooltip.GridData CreateCell(string cargo)
    {
        var state = GetState(cargo);
        return new()
        {
            GridState = state,
            GridSprite = Parameters.Current.TransportableInfos.GetValueOrDefault(cargo)?.GetObjectInfo()?.IconAndBackgroundSprite,
            GridAction = state == CellState.Normal ? () => UIManager.JumpToResource(cargo, targetType, MakeWay) : SayThatNobodyOrdersIt,
        };
    }

    /// <summary>
    /// Cargo that suits the target now is Normal, cargo that is merely exported is NotActive, and
    /// the rest is NotAvailable. For the target City, an exported cargo that no town takes is
    /// NotActive; for Warehouse, a stored one is Normal even if it isn't exported. With the default
    /// target only export counts, so NotActive can't come up.
    /// </summary>
    private CellState GetState(string cargo)
    {
        bool inCity = false, inFacility = false, isExported = false, isStored = false;
        TransportableUtility.HasTransportableInSandbox(cargo, ref inCity, ref inFacility, ref isExported, ref isStored);
        var counts = targetType switch
        {
            TargetType.City => inCity,
            TargetType.Facility => inFacility || isExported,
            TargetType.Warehouse => isStored,
            _ => isExported,
        };
        return counts ? CellState.Normal : isExported ? CellState.NotActive : CellState.NotAvailable;
    }
}
