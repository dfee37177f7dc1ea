/*
 * Offers new orders for one town: endless ones that renew or last for a period, a refresh for
 * notes or for a video, and subscriptions from the store. SetRequests builds the rows and passes
 * them to Fill, which draws them; their delegates run later, on drawing or on a tap. Both
 * refreshes first mark the town's inactive requests as pending, then send CityRequestRefreshAll
 * and hide the prompt. While the player has endless requests, the refreshes and the period are
 * closed.
 */
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Services.Ads;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Views;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;
using Simulation.Sounds;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;

namespace Client.Shopping;

// New orders for the empty slots of a town.
public sealed partial class PurchasePrompt
{
    private const string Source = "ProductPanel", RequestCollection = "CollectionRequestPrompt";
    /// <summary>
    /// RefreshForAd is also the key of the cooldown: RefreshAfterAd records it, and CreateAdRefresh
    /// asks for it. Both have to use the same one.
    /// </summary>
    private const string RefreshForNotes = "product_hc_refresh_city_request", RefreshForAd = "product_ad_refresh_city_request";
    private const string FormerRequestSubscription = "veloramax.subscription.requests";

    /// <param name="city">The town of the request; without one it's never refreshed.</param>
    /// <param name="DEBUG_SKIP">However many orders the town has.</param>
    public static bool IsRequestRefreshPurchaseAllowed(CityData? city, bool DEBUG_SKIP) =>
        IsUnlimitedRequestPurchaseAllowed() && (DEBUG_SKIP || city?.HasEnoughRequests() == true);

    public static bool IsUnlimitedRequestPurchaseAllowed() => !Player.HasInfiniteRequestGeneration;

    public void SetRequests(int cityId, string title, bool DEBUG_SKIP)
    {
        // An unknown ID gives null. The forecast is then blank, and without DEBUG_SKIP both
        // refreshes stay closed, so that their actions, which need a town, aren't offered.
        var city = Sandbox.Cities.Find(town => town.ID == cityId);
        // The order in the catalog matters: the first of these is sold as the period, and the
        // first with RepeatPurchase as the one that renews. Both have to exist.
        var unlimited = Parameters.Current.CurrencyShopItems.FindAll(item => item.Custom == CustomType.InfiniteRequestGeneration);
        var subscriptions = Parameters.Current.InAppProducts
            .Where(product => product is { ContentType: "UnlimitedRequests", ID: not FormerRequestSubscription });

        NextOrder.Text = city is null ? "" : OrderForecast.Describe(city);
        // The rows stand as they are listed here. Unlike SetContents, this doesn't sort them by
        // OrderIndex.
        Fill(Form.Requests, title, "Phone",
        [
            new PurchaseProduct.PCCProduct(unlimited.Find(item => item.RepeatPurchase)!, RequestCollection)
            {
                TooltipText = Texts.Translate("Shopping/ORDERS_UNTIL_CANCELLED"),
            },
            CreateNotesRefresh(city, DEBUG_SKIP),
            CreatePeriod(unlimited[0]),
            CreateAdRefresh(city, DEBUG_SKIP),
            .. subscriptions.Select(product => new PurchaseProduct.IAPProduct(product, RequestCollection)),
        ]);
    }

    private static PurchaseProduct.PCCProduct CreateRefresh(string id) => new()
    {
        ID = id,
        Target = PurchaseProduct.PurchaseTarget.request,
        Title = Texts.Translate("General/REQUEST_REFRESH_THIS_CITY_DISPLAY_NAME"),
        TooltipText = Texts.Translate("General/REQUEST_REFRESH_THIS_CITY_TOOLTIP"),
        Icon = ObjectParams.Current.GetSprite("NewCityRequest"),
    };

    /// <summary>Its slots wait, empty, for what the server puts into them.</summary>
    private static void EmptyWaitingSlots(CityData city)
    {
        // Active requests keep their goods. The others change here on the client, before the
        // caller sends its event.
        foreach (var request in city.Requests.Where(request => !request.IsActive))
            (request.IsPending, request.TransportableInfo) = (true, HardCodedTransportable.NoTransportable);
        // The overlay is told after the data has changed. A town whose script is no overlay data
        // is passed over, as is a missing overlay manager.
        if (city.GetClientScript() is IOverlayData view) UIOverlayManager.Current?.DoElementActions(view, true, true, true);
    }

    private PurchaseProduct.PCCProduct CreateNotesRefresh(CityData? city, bool DEBUG_SKIP)
    {
        var product = CreateRefresh(RefreshForNotes);
        (product.CurrencyType, product.Price) = (Currency.Notes, static () => Parameters.Current.RequestCrateHCCost);
        product.IsPurchaseable = () => IsRequestRefreshPurchaseAllowed(city, DEBUG_SKIP);
        // The price is read on the tap and handed on, so the notes that are paid and the notes
        // that the event reports are the same number.
        product.PurchaseAction = () => RefreshForPrice(city!, product.Price());
        return product;
    }

    private PurchaseProduct.PCCProduct CreateAdRefresh(CityData? city, bool DEBUG_SKIP)
    {
        var product = CreateRefresh(RefreshForAd);
        (product.Type, product.IsAdPurchase) = (PurchaseProduct.PurchaseType.ad, true);
        // it stands beside its twin that costs notes
        (product.Title, product.Icon) = (Texts.Translate("Shopping/ORDERS_FOR_A_LOOK"), new($"solid/{Signs.Extra}/gold"));
        // A running cooldown closes it even when a video is ready. Without a video it can still be
        // open, if the player holds the no-ads subscription and the other tests pass.
        product.IsPurchaseable = () => !Player.IsAdProductOnCooldown(RefreshForAd) && IsRequestRefreshPurchaseAllowed(city, DEBUG_SKIP)
            && (Player.HasNoAdsSubscription || AdManager.IsRewardedAvailable(RewardedPlacement.GetRequests));
        product.PurchaseAction = () => AdManager.Watch(RewardedPlacement.GetRequests, () => RefreshAfterAd(city!));
        return product;
    }

    /// <summary>
    /// The initializer runs after the constructor and replaces the IsPurchaseable set there, so
    /// this row asks neither AllowPurchasing nor the cooldown. ShowsPriceButton still asks
    /// CanPurchase. BuyPeriod takes the place of the item's own purchase, because the prompt has to
    /// close as well.
    /// </summary>
    private PurchaseProduct.PCCProduct CreatePeriod(ShopItem item) => new(item, RequestCollection, () => BuyPeriod(item))
    {
        IsPurchaseable = IsUnlimitedRequestPurchaseAllowed,
        TooltipText = Texts.Format("General/REQUEST_24H_TOOLTIP_PARAM_0", item.GetPurchaseDurationInterval().ToStringLocalizedReadableShortPartial()),
    };

    private void BuyPeriod(ShopItem item)
    {
        Sandbox.SendEvent.PlayerProductPackTryPurchase(item, Player.HasInfiniteRequestGeneration, CardType.Boost, Source, null);
        Hide();
    }

    private void RefreshForPrice(CityData city, int notes)
    {
        // Payment comes first: if it fails, no slot is emptied, no event is sent and the prompt
        // stays open.
        if (!Player.TryPayNotes(notes, "")) return;

        IsPending = true;
        EmptyWaitingSlots(city);
        Sandbox.SendEvent.CityRequestRefreshAll(new() { ID = city.ID, NotesPrice = notes });
        AnalyticsManager.RequestPurchase(notes);
        Hide();
    }

    private void RefreshAfterAd(CityData city)
    {
        EmptyWaitingSlots(city);
        Sandbox.SendEvent.ApplyAdCooldown(new() { Type = RefreshForAd, Timestamp = Timestamp.Now + Parameters.Current.CityRequestRefreshAdCooldown });
        AudioManager.Current?.PlayOneShot(UIAudioTypes.RequestAppear);
        // AdAsPrice stands in for NotesPrice, as no notes were taken on this path.
        Sandbox.SendEvent.CityRequestRefreshAll(new() { ID = city.ID, AdAsPrice = true });
        Hide();
    }
}
