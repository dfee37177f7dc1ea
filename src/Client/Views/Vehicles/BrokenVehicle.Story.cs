/*
 * Answers a tap on a wreck by its state: words and then the start of the repair, a tooltip while
 * it runs, words and then the claim of the vehicles. Tell holds the HUD back during the dialogue
 * and runs StartRepair or Claim only once it has ended.
 */
using Client.Flows;
using Client.Hud;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.PanelKit;
using Client.Rewards;
using Engine.Pointing;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Vehicles;

namespace Client.Views.Vehicles;

// The story behind a click on a wreck: Mira's words before and after the repair, and the vehicles that come of it.
public sealed partial class BrokenVehicle
{
    public override void OnPointerClick(PointerEvent e)
    {
        if (TakesTap()) PointerSelect();
    }

    public override void PointerSelect()
    {
        switch (Data.State)
        {
            case BrokenVehicleState.NotStarted:
                Tell(ObjectConfiguration.StartRepairingDialogueEntries, StartRepair);
                break;
            case BrokenVehicleState.Repairing:
                // The tooltip hangs on the wreck's overlay; without one it is left out, but the
                // wreck is still reported as selected.
                if (UIOverlayManager.Current?.Get(this)?.Object.GetFirstBelow<UITooltipTarget>() is { } target)
                    UITooltipManager.ShowConfirm(Texts.Translate(ObjectConfiguration.RepairOngoingTooltipText), target, isWorld: true, UITooltipManager.Hide);
                UIManager.Current?.BrokenVehicleSelected(this);
                break;
            case BrokenVehicleState.Completed:
                Tell(ObjectConfiguration.RepairingDoneDialogueEntries, Claim);
                break;
        }
    }

    private void Tell(List<ObjectParams.BrokenVehicleDialogueEntry> entries, Action afterwards)
    {
        // With no speaker the follow-up doesn't run either, so the wreck keeps its state.
        if (QelLibUIManager.Instance?.DialogPanel.RightDialog is not { } speaker) return;

        UIGameState.IsHudHeldBack = true;
        ResourceUIHandler.Current?.ToHideHUD(HUDFlags.All);
        // Set before ShowDialog, so that the end of the dialogue can't be missed.
        speaker.OnEndDialog = () =>
        {
            // Released before the check below, or a wreck destroyed during the dialogue would
            // leave the HUD held back.
            UIGameState.IsHudHeldBack = false;
            // A reload ends her words too.
            if (IsDestroyed) return;
            ResourceUIHandler.Current?.ToShowHUD(HUDFlags.All);
            afterwards();
        };
        // The three lists run in step: each text has its character and pose at the same index.
        speaker.ShowDialog(
            entries.ConvertAll(entry => Texts.Translate(entry.Text)), entries.ConvertAll(_ => Character.Amy), entries.ConvertAll(entry => entry.Pose),
            new() { RequireInput = true }, new(IsRight: true));
    }

    private void StartRepair()
    {
        Data.Sandbox.SendEvent.StartRepairingBrokenVehicle(Data);
        // Shows the new state at once, not at the next periodic refresh.
        RefreshState();
    }

    /// <summary>The vehicles are granted before they are shown, so that quitting meanwhile loses nothing.</summary>
    private void Claim()
    {
        var wreck = Data.Configuration!;
        var item = new VehicleItem { VehicleType = wreck.RewardedVehicleType, Amount = wreck.RewardedVehicleAmount };
        item.InitDataWithLevel(1);
        var title = Texts.Translate(ObjectConfiguration.ClaimVehicleTitleText);
        Data.Claim();
        // Without a dialog only the display is skipped; the claim has already been made.
        if (UIReceivedItemsDialog.Current is not { } dialog) return;

        dialog.SetGrantedData(title, item.RewardContainer!.Reward, static () => ResourceUIHandler.Current?.DynamicHUD.RefreshFeedback());
        dialog.Show();
    }
}
