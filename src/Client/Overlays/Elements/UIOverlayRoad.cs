/*
 * Drives the look of a road when it is selected or deselected and while something is being placed.
 * Both selection changes go through DoHighlight, which sets the grayout of the road and its
 * junctions, and then switch the road's own highlight.
 */
using Client.Flows;
using Client.Views;
using Client.Views.Roads;
using Simulation.Roads;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

public sealed class UIOverlayRoad : UIOverlayElement<RoadSpline>
{
    public override int Level => OverlayData.Data.Level;

    public override bool HasContext() => IsSelected;

    public override void Select()
    {
        base.Select();
        // Follows the base call because DoHighlight reads IsSelected through HasContext.
        DoHighlight();
        OverlayData.EnableHighlight();
    }

    public override void Deselect()
    {
        base.Deselect();
        DoHighlight();
        OverlayData.DisableHighlight();
    }

    public override void DoHighlight()
    {
        var isPlacing = UIManager.IsPlacementActive;
        // During placement the road leaves the grayout whether selected or not; otherwise it keeps
        // its colours only while selected.
        if (isPlacing) OverlayData.ExcludeGrayout();
        else KeepColors(HasContext());

        // crossings have no overlay, and would be grey blots on coloured roads
        foreach (var node in OverlayData.Data.Nodes)
        {
            // Skips nodes that are no junctions and junctions without a client script.
            if (node is not RoadJunctionData { ClientScript: { } junction }) continue;
            if (isPlacing) junction.ExcludeGrayout();
            else junction.IncludeGrayout();
        }
    }

    public override void PlaySelectSound() => Play(UIAudioTypes.SelectRoad);
    public override ElementSourceType GetTransportableSourceType() => ElementSourceType.Road;
}
