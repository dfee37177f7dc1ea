using Client.Overlays.Elements;
using Client.Placement.Roads;
using Engine.Interface;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Labels;

/// <summary>Marks a factory that vehicles can't reach, unload at or load at.</summary>
public sealed class UIOverlaySubFacilityProblem : UIOverlaySubElement<UIOverlayFacility>
{
    public FactoryProblem Problem;
    public Touchable Touchable = null!;

    private readonly PooledEffect _effectObject = new();

    public override bool AllowContinuousUpdate => true;

    private bool HasProblem => Overlay.OverlayData.Data.CheckProblem(Problem);

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        // the road tool needs the clicks on the ground below
        Touchable.TakesHits = !RoadBuildNodeTappingScript.IsActive;
        ContextActive = !Overlay.IsSelected && data.Type == ElementSourceType.Undefined;
    }

    public override void UpdateVisibility(bool hasContext) =>
        SetVisibility(HasProblem && (Problem != FactoryProblem.MissingRoad || IsZoomedIn || RoadBuildNodeTappingScript.IsActive));

    public override void SetVisibility(bool state)
    {
        base.SetVisibility(state);
        UpdateEffect(state);
    }

    public void UpdateEffect(bool isOn) => _effectObject.ShowWarning(isOn, UIOverlayManager.GetEffectSprite(Problem, HasProblem), Object);
}
