/*
 * Checks whether the garage has room for another vehicle and, if not, asks the player to pay notes
 * for a larger one. HasRoomOrOffer finds the level and its price, ShowPanel fills the shared info
 * panel, and Buy pays and raises the level. While the question is open the panel carries its own
 * display state, which RestoreState resets on hiding.
 */
using Client.Flows;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Routes;
using Client.Widgets;
using Simulation.Catalog.Designs;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Client.Garage;

/// <summary>The question whether the garage shall grow.</summary>
public static class GarageUpgradeOffer
{
    private static QelLibUIInfoPanel Panel => QelLibUIManager.Instance.InfoPanel;

    extension(GarageUpgrade)
    {
        // Level and price are captured by the upgrade key, so the player pays exactly the price
        // shown.
        public static void ShowPanel(Parameters.GarageLevelInfo nextLevel, int price, Term title, Term text1, Term? text2)
        {
            // At the highest level, or without player data, no question appears.
            if (PlayerData.Client?.GarageLevelInfo.NextLevel is null) return;

            Panel.SetData(new()
            {
                Title = title,
                Icon = new("solid/Garage/blue"),
                Content1 = text1,
                Content2 = text2,
                IsHideCloseButtonActive = true,
                Buttons =
                [
                    QelLibUIParamButtons.GetUIButton_Cancel(static () => Panel.Hide(), UniversalButtonType.Yellow),
                    QelLibUIParamButtons.GetUIButton_Upgrade(() => Buy(nextLevel, price), price, UniversalButtonType.Green),
                ],
            });
            ShowOver(isRouteCreator: UIRouteCreatorPanel.Current is { IsVisible: true });
        }
    }

    /// <summary>Whether one more vehicle fits. If not, the player is offered as many levels as that takes.</summary>
    public static bool HasRoomOrOffer()
    {
        var (count, garage) = (SandboxData.Client!.VehicleList.Count, PlayerData.Client!.GarageLevelInfo);
        // A garage with 10 spaces and 9 vehicles passes; with 10 vehicles, or more, it is full.
        if (count < garage.Capacity) return true;

        var filling = $"{count}/{garage.Capacity}";
        if (garage.NextLevel is null)
        {
            UIManager.GenericDialog.Show("General/GARAGE_FULL_TITLE", Term.Of("General/GARAGE_FULL_MAX_PARAM_0", filling));
            return false;
        }

        var level = GarageUpgrade.GetLevelWithRoom(count);
        // The second text names the spaces gained over the present capacity: from 10 to a level
        // with 15 it says 5.
        GarageUpgrade.ShowPanel(
            level, GarageUpgrade.GetPrice(garage, level), "General/GARAGE_FULL_TITLE", Term.Of("General/GARAGE_UPGRADE_FULL_1_PARAM_0", filling),
            Term.Of("General/GARAGE_UPGRADE_FULL_2_PARAM_0", level.Capacity - garage.Capacity));
        return false;
    }

    private static void ShowOver(bool isRouteCreator)
    {
        // A reference, so the assignments change the panel's own state. They come before Show,
        // which opens the panel with them.
        ref var state = ref Panel.GameUIState;
        (state.HideWorldCanvas, state.GrayoutWorld, state.VisibleUI) = (true, isRouteCreator, HUDFlags.Resources);
        state.HUDPosition = isRouteCreator ? HUDDisplayInfo.State.Compact : HUDDisplayInfo.State.ShownAlt;
        Panel.OnHide += RestoreState;
        Panel.Show();
    }

    private static void RestoreState(UIDialog panel)
    {
        ref var state = ref panel.GameUIState;
        (state.HideWorldCanvas, state.GrayoutWorld, state.HUDPosition, state.VisibleUI) = (true, false, HUDDisplayInfo.State.Shown, HUDFlags.TopPanel);
    }

    private static void Buy(Parameters.GarageLevelInfo level, int price)
    {
        // The level rises only after the notes are paid. Otherwise the garage closes, and the
        // question closes in both cases.
        if (PlayerData.Client!.TryPayNotes(price, "GarageUpgrade"))
        {
            GarageUpgrade.GarageLevelUpgrade(level, price);
            UIGaragePanel.Current?.LoopList.Refresh();
        }
        else UIGaragePanel.Current?.Hide();
        Panel.Hide();
    }
}
