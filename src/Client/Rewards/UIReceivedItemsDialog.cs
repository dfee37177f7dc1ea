using Client.Hud;
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Rewards;

namespace Client.Rewards;

/// <summary>Shell: reveals what the player has earned, and grants it as it does. A caller fills it, then shows it.</summary>
public sealed partial class UIReceivedItemsDialog : SceneSingleton<UIReceivedItemsDialog>
{
    /// <summary>Runs once, when it has closed.</summary>
    public Action? OnHide { get; set; }

    public void SetData(
        Parameters.InAppProduct product, Action? rewardAct, bool doublePurchaseValue, Parameters.BundleBase? bundle,
        RewardParameters.RewardContainer? bonusReward)
    { }

    public void SetData(List<Item> items) { }
    public void SetData(int playerLevel, Reward reward, Action? act) { }
    public void SetData(string title, List<Reward> rewards, Action? act, HUDFlags visibleUI = HUDFlags.TopPanel) { }
    public void SetData(string title, string? desc, Reward reward, Action? act) { }
    public void SetGrantedData(string title, Reward reward, Action? act) { }
    public void GiveNotesDialog(int notes, Action? rewardAct) { }

    /// <summary>This one shows the dialog itself.</summary>
    public void SetBonusData(RewardParameters.RewardContainer bonusReward) { }

    public void Show(bool visualize = true) { }
    public void RefreshOffer() { }
}
