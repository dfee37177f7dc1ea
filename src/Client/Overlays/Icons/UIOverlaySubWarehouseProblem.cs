using Client.Interface.Tooltips;
using Client.Overlays.Elements;
using Client.Placement.Roads;
using Client.Widgets;
using Engine.Interface;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Icons;

/// <summary>Warns that no road leads to a warehouse, or that vehicles can't unload or load there.</summary>
public sealed class UIOverlaySubWarehouseProblem : UIOverlaySubElement<UIOverlayWarehouse>
{
    public WarehouseProblem Problem;
    public Graphic Touchable = null!;

    private readonly PooledEffect _effectObject = new();

    public override bool AllowContinuousUpdate => true;

    private bool HasProblem => Overlay.OverlayData.Data.CheckProblem(Problem);

    public static UIOverlaySubWarehouseProblem Create(Spot parent, WarehouseProblem problem, Term explanation)
    {
        var place = Part.Add<Touchable>(parent, $"{problem}").Sized(44, 44).WithTooltip(explanation);
        return place.Object.Add(new UIOverlaySubWarehouseProblem { Problem = problem, Touchable = place });
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        Touchable.TakesHits = !RoadBuildNodeTappingScript.IsActive;
        ContextActive = !Overlay.IsSelected && data.Type == ElementSourceType.Undefined;
    }

    public override void UpdateVisibility(bool hasContext) => SetVisibility(
        HasProblem && (Problem != WarehouseProblem.MissingRoad || IsZoomedIn || RoadBuildNodeTappingScript.IsActive));

    public override void SetVisibility(bool state)
    {
        base.SetVisibility(state);
        UpdateEffect(state);
    }

    public void UpdateEffect(bool isOn) => _effectObject.ShowWarning(isOn, UIOverlayManager.GetEffectSprite(Problem, HasProblem), Object);
}
