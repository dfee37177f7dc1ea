/*
 * Makes the factories of an area visible at short intervals, each growing from nothing with a
 * bounce. CreateFacility gives the same bounce to a single factory that it creates first.
 */
using Client.Views;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Model;
using Simulation.Places;
using Simulation.Protocol.Payloads.Places;
using Simulation.Sounds;

namespace Client.Sequences.Areas;

/// <summary>The area's factories pop up one after the other.</summary>
public sealed class CreateSandboxChildFacilities(SandboxAreaData area) : SequenceStep
{
    private const float EnableInterval = 0.25f, PopSeconds = 0.5f;

    public override void ExecuteActions()
    {
        var popping = Tweens.Sequence();
        // The bounces aren't part of this chain: three factories start at 0, 0.25 and 0.5 seconds
        // and the chain ends at 0.75, while the last one bounces until 1.
        foreach (var facility in area.Facilities.OfType<FacilityData>().Where(facility => facility.ClientScript is not null))
            popping.AppendCallback(() => EnableFacility(facility)).AppendInterval(EnableInterval);
        PlayToEnd(popping);
    }

    /// <summary>One that the area didn't have, with the same bounce.</summary>
    public void CreateFacility(FactoryCreationParam param)
    {
        if (FacilityData.Create(area.Sandbox, param).ClientScript is { } view) AnimateFacility(view.Object);
    }

    private static void EnableFacility(FacilityData facility)
    {
        // Asked again, because this runs later than the filter and the view may have gone
        // meanwhile.
        if (facility.ClientScript is not { } view) return;

        view.SetVisible(true);
        view.ResetRenderers();
        facility.RemoveSurroundings();
        AnimateFacility(view.Object);
    }

    /// <summary>
    /// The present scale is read before it is set to zero and becomes the target, so the building
    /// must come in at its full size.
    /// </summary>
    private static void AnimateFacility(SceneObject building)
    {
        (var scale, building.LocalScale) = (building.LocalScale, Vector3.Zero);
        building.ScaleTo(scale, PopSeconds).SetEase(Ease.OutBounce).OnComplete(static () => Sound(UIAudioTypes.BuildingPopUp));
    }
}
