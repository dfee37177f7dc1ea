using Client.Flows;
using Client.Harbour;
using Client.Hud;
using Client.Overlays;
using Client.Rewards;
using Client.Shopping.Bundles;
using Simulation.Shopping;

namespace Client.Shopping;

/// <summary>Lets the screens follow the shop's offers and purchases.</summary>
internal sealed partial class ShopPresenter : IShopPresenter
{
    public bool IsScreenWaiting =>
        UIOverlayManager.Current?.OverlayRequestRewardHandler is { IsPaying: true }
        || BackButtonManager.Current?.Handlers.Any(static screen => screen is not (UIGameShop or UIBundleView or IAPConfirmationWindow)) == true;

    public void OffersChanged() => ResourceUIHandler.Current?.DynamicHUD.Refresh();

    public void CardsChanged() => UIGameShop.Current?.Refresh();

    public void CardListChanged()
    {
        UIGameShop.Current?.HardRefresh();
        ResourceUIHandler.Current?.UpdateShopBadge();
    }

    public void PromptChanged()
    {
        if (PurchasePrompt.Current is { IsVisible: true } prompt) prompt.Refresh();
    }

    public void ProductGranted()
    {
        PromptChanged();
        CardsChanged();
        UISeaportPanel.Current?.RefreshLater();
        ResourceUIHandler.Current?.EventIcon.Initalize();
        RefreshHud();
    }

    public void SubscriptionGranted()
    {
        PromptChanged();
        UIReceivedItemsDialog.Current?.RefreshOffer();
        PurchaseFinished();
        RefreshHud();
        UIOverlayManager.Current?.RefreshAll();
    }

    private static void RefreshHud()
    {
        ResourceUIHandler.Current?.UpdateData();
        ResourceUIHandler.Current?.Refresh();
    }
}
