using Client.Placement.Roads;
using Client.Tutorial;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

/// <summary>Marks a building that vehicles can't reach, unload at or load at.</summary>
public abstract class UIOverlaySubProblem<T> : UIOverlaySubElement<T> where T : UIOverlayElementBase
{
    public Graphic Touchable = null!;

    private readonly PooledEffect _effectObject = new();

    public override bool AllowContinuousUpdate => true;

    protected abstract bool HasProblem { get; }
    protected abstract bool IsAboutRoad { get; }
    protected abstract Sprite? Warning { get; }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        // the road tool needs the clicks on the ground below
        Touchable.TakesHits = !RoadBuildNodeTappingScript.IsActive;
        ContextActive = !Overlay.IsSelected && data.Type == ElementSourceType.Undefined;
    }

    /// <summary>A lesson builds the road in its own way: there the sign would only invite to a click that does nothing.</summary>
    public override void UpdateVisibility(bool hasContext)
    {
        var isShown = HasProblem && Overlay.IsAreaUnlocked
            && (!IsAboutRoad || RoadBuildNodeTappingScript.IsActive || IsZoomedIn && !TutorialTrigger.IsActive);
        SetVisibility(isShown);
        // the cargo beside it goes while something else is selected, but not the sign
        if (isShown) Object.GetAbove<UIOverlayPositionParent<T>>()?.SetVisibility(true);
    }

    public override void SetVisibility(bool state)
    {
        base.SetVisibility(state);
        UpdateEffect(state);
    }

    public void UpdateEffect(bool isOn) => _effectObject.ShowWarning(isOn, Warning, Object);
}
