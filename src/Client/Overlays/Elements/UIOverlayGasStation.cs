/*
 * Overlay of a gas station, built directly on UIOverlayElement, so it has no FacilityNode.
 * Selecting or deselecting sets the flag, then tells the view, then the sub-elements. The
 * visibility check also switches a separate icon, and WorldSelect passes a click on to the view.
 */
using Client.Placement;
using Client.Views.Buildings;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayGasStation : UIOverlayElement<GasStation>
{
    /// <summary>Marks it while no station is selected.</summary>
    public SceneObject IconObject = null!;

    public override string Name => OverlayData.Data.GetLocalizedName();
    public override int Level => OverlayData.Data.Level;

    /// <summary>
    /// Selection or a collision highlight gives context even when no part has any.
    /// </summary>
    public override bool HasContext() => IsSelected || IsCollisionHighlighted || base.HasContext();

    public override void Select()
    {
        // Runs first, so that the view and the parts already find IsSelected true when they are
        // told.
        base.Select();
        OverlayData.Selected();
        TellSubElements(isSelected: true);
    }

    public override void Deselect()
    {
        base.Deselect();
        OverlayData.Deselected();
        TellSubElements(isSelected: false);
    }

    public override void CheckVisibility(UIOverlayElementVisibilityData data)
    {
        base.CheckVisibility(data);
        // The icon is also hidden while this very station is being placed.
        IconObject.SetActive(data.Type != ElementSourceType.GasStation && !PlacementController.IsBeingPlaced(OverlayData));
    }

    public override void PlaySelectSound() => Play(UIAudioTypes.SelectGeneric);
    public override void DoHighlight() => KeepColors(HasContext());
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.GasStation;
    /// <summary>
    /// One entry, NoTransportable, rather than an empty array.
    /// </summary>
    public override Parameters.TransportableInfo[] GetRelatedTransportableInfos() => [HardCodedTransportable.NoTransportable];

    /// <summary>As if the station itself had been clicked.</summary>
    public void WorldSelect() => OverlayData.OnPointerClick(null!);
}
