/*
 * Finishes a factory's construction or upgrade at no cost once its time is over. While the upgrade
 * status is pending, the key shows that instead of its text, and further clicks send nothing.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Places;

namespace Client.Overlays.Buttons;

/// <summary>Ends the work on a factory when its time is over.</summary>
public sealed class UIOverlaySubFacilityLevelUp : UIOverlaySubFinishKey<UIOverlayFacility>
{
    public override bool IsComplete => Facility.IsUpgrading && Facility.GetIsUpgradeComplete();

    private FacilityData Facility => Overlay.OverlayData.Data;

    public override void UpdateVisibility(bool hasContext)
    {
        Key.IsPending = Facility.UpgradeStatus.IsPending;
        CompleteText.SetActive(!Key.IsPending);
        base.UpdateVisibility(hasContext);
    }

    public void CompleteLevelUp()
    {
        if (Facility.UpgradeStatus.IsPending || !IsComplete) return;

        // A first construction and a later upgrade end with different events, so the status must
        // be asked before sending.
        if (Facility.UpgradeStatus.IsPlacement) Facility.Sandbox.SendEvent.FacilityBuildCompleted(Facility, cost: 0);
        else Facility.Sandbox.SendEvent.FacilityUpgradeComplete(Facility, cost: 0);
    }
}
