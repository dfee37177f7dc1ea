/*
 * Puts the shared AllBooster on the selected road and feeds it a single offer taken from the
 * parameters. ShowBooster hands over functions, not values, so the booster rereads state and time
 * while it stands. Buy sends the purchase through the road's sandbox.
 */
using Client.Overlays.Elements;
using Client.Widgets;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Overlays.Buttons;

/// <summary>Where the booster for all roads stands while one of them is selected.</summary>
public sealed class UIOverlaySubAllRoadBooster : UIOverlaySubRoadBooster
{
    /// <summary>
    /// First throws if the parameters hold no such item.
    /// </summary>
    public static Parameters.PurchasedCurrencyConversion Product =>
        Parameters.Current.CurrencyShopItems.First(item => item.Custom == Parameters.PurchasedCurrencyConversion.CustomType.BoostAllRoads);

    public override UIOverlayGenericBooster.BoosterDataElements[] Datas =>
        [new(Product.GetPurchaseDurationInterval(), static () => Parameters.Current.RoadSpeedBoosterNotesPriceAll, Buy)];

    private PlayerData Player => Road.Sandbox.Player!;

    protected override void ShowBooster(UIOverlayManager overlays)
    {
        if (overlays.AllBooster.IsAskingAt(this)) return;

        var player = Player;
        // The boost that ends last sets the time left; with none, MaxBy gives null and so does the
        // time. It's chosen once per call.
        var last = player.Boosters.Select(proxy => proxy.Booster).OfType<Booster.BoostAllRoads>().MaxBy(booster => booster.EndStamp);
        overlays.AllBooster.SetData(
            Datas, () => player.HasBoostAllRoads, () => (last?.EndStamp - Timekeeper.CurrentPhysicsStamp)?.ToStringLocalizedReadable(),
            static () => Texts.Translate("Parameters/BOOST_ALL_ROADS_NAME"), Describe);
        // Show closes the list without touching LastState; left true, that would make the next tap
        // close a closed list.
        overlays.AllBooster.ToggleElements(false, force: true);
        overlays.AllBooster.Show(this);
    }

    private static string Describe() =>
        Term.Of("General/TOOLTIP_BOOST_ALL_ROADS_TEXT_PARAM_0", Product.GetPurchaseDurationInterval().ToStringLocalizedReadableShortPartial()).Text;

    private void Buy() =>
        Road.Sandbox.SendEvent.PlayerProductPackTryPurchase(Product, Player.HasBoostAllRoads, CardType.Boost, nameof(UIOverlayRoad), null);
}
