/*
 * Ties one kind of warehouse problem to a warning sign with a tooltip. The base class works from
 * the three overrides, which all follow from Problem, so an overlay needs one of these parts for
 * each problem it is to report.
 */
using Client.Interface.Tooltips;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>Warns that no road leads to a warehouse, or that vehicles can't unload or load there.</summary>
public sealed class UIOverlaySubWarehouseProblem : UIOverlaySubProblem<UIOverlayWarehouse>
{
    public WarehouseProblem Problem;

    protected override bool HasProblem => Overlay.OverlayData.Data.CheckProblem(Problem);
    protected override bool IsAboutRoad => Problem == WarehouseProblem.MissingRoad;
    protected override Sprite? Warning => UIOverlayManager.GetEffectSprite(Problem, HasProblem);

    public static UIOverlaySubWarehouseProblem Create(Spot parent, WarehouseProblem problem, Term explanation)
    {
        // The sign is touchable so that the tooltip has something to answer to.
        var place = Part.Add<Touchable>(parent, $"{problem}").Sized(44, 44).WithTooltip(explanation);
        return place.Object.Add(new UIOverlaySubWarehouseProblem { Problem = problem, Touchable = place });
    }
}
