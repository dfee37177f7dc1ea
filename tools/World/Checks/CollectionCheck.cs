/*
 * Looks for at least one way to get each vehicle, building, inventory item and store product, and
 * reports those that have none. The constructor first flattens the nested tables of gifts, event
 * shops, packs, boxes and bundles into three lists; Run then walks through the things and asks a
 * Has method about each, which searches these lists and the configuration. A new way of giving
 * things away must be added to a list or a Has method, or what comes only that way will be
 * reported.
 */
using Simulation.Configuration;
using Simulation.Inventories;
using Simulation.Rewards;
using Simulation.Shopping;

namespace World.Checks;

/// <summary>Somebody can get each thing that the tables hold.</summary>
public sealed class CollectionCheck
{
    /// <summary>Products that players bought once and may still hold, and the one whose price is struck out.</summary>
    private static readonly string[] Former =
    [
        SubscriptionIDs.Drivers, SubscriptionIDs.Fuel, SubscriptionIDs.FormerSilver, SubscriptionIDs.FormerGold,
        "veloramax.subscription.requests", "subscription_no_ads", "vrg.starterpack.new1",
    ];

    private readonly Parameters _configuration;
    /// <summary>
    /// Rewards from the calendar, the two kinds of daily chains and the event shops, in one list
    /// whatever their kind.
    /// </summary>
    private readonly List<Reward> _rewards;
    private readonly List<InventoryEntity> _packed;
    private readonly List<Parameters.PlayerBundleReward> _bundled;

    private CollectionCheck(Parameters configuration)
    {
        var gifts = configuration.dailyRewardsParameters;
        _configuration = configuration;
        _rewards =
        [
            .. gifts.CalendarRewards.Months.SelectMany(month => month.Rewards).Select(gift => gift.Reward),
            .. gifts.ConsecutiveRewards.Chains.SelectMany(chain => chain.Rewards).Select(gift => gift.Reward),
            .. gifts.ProgressiveRewards.Chains.SelectMany(chain => chain.Rewards).Select(gift => gift.Reward),
            .. configuration.EventParameters.Events.SelectMany(info => info.Leagues).SelectMany(league => league.Shop).Select(offer => offer.Item.Reward),
        ];
        // OfType keeps only the packs that hold an inventory entity; a pack with anything else, or
        // with nothing, drops out.
        _packed =
        [
            .. configuration.CurrencyShopItems.Select(pack => pack.FindThing()).OfType<InventoryEntity>(),
            .. configuration.GlobalInventoryData.Boxes.SelectMany(box => box.Items).Select(item => item.InnerType!),
        ];
        // A theme bundle has a single product where the others have a list of variants, so it
        // joins only after those lists are flattened.
        _bundled =
        [
            .. configuration.StarterBundles.Concat(configuration.Bundles).SelectMany(bundle => bundle.Variants)
                .Concat(configuration.ThemeBundles.Select(bundle => bundle.BundleProduct)).SelectMany(variant => variant.Rewards).Select(proxy => proxy.BundleReward),
        ];
    }

    public static void Run(Parameters configuration, Finding finding)
    {
        var check = new CollectionCheck(configuration);
        foreach (var type in configuration.VehicleInfos.Values)
            finding.Want(check.HasVehicle(type), type, "ExcludeFromShop", $"nobody can ever get a {type.Type}");
        // A building that can be bought needs no further source, so the rewards are searched only
        // for the rest.
        foreach (var type in configuration.PlaceableBuildingInfos.Values)
            finding.Want(type.IsPurchasable || check.HasDecoration(type.Type), type, "IsPurchasable", $"nobody can ever get a {type.Type}");
        // Items are compared by hash ID in HasItem, so a separate object for the same item still
        // counts as its source.
        foreach (var item in configuration.GlobalInventoryData.Items.Select(item => item.InnerType!))
            finding.Want(check.HasItem(item), item, "Name", "nothing gives or sells this; a pack in shop.csv can bring it");
        foreach (var product in configuration.InAppProducts)
            finding.Want(check.HasProduct(product), "products.json", $"\"{product.ID}\" stands on no card and in no bundle");
    }

    /// <summary>
    /// Being in the shop is enough, at whatever level or price. A vehicle kept out of it needs a
    /// reward, a wreck that turns into it, or a bundle.
    /// </summary>
    private bool HasVehicle(Parameters.VehicleInfo type) =>
        !type.ExcludeFromShop
        || _rewards.Exists(reward => reward is VehicleReward vehicle && vehicle.Value.Type == type.Type)
        || _configuration.BrokenVehicleConfigurations.Exists(wreck => wreck.RewardedVehicleType == type.Type)
        || _bundled.Exists(reward => reward is Parameters.VehicleBundleReward vehicle && vehicle.VehicleType == type.Type);

    /// <summary>
    /// Only the reward lists count for decorations; packs and bundles aren't searched.
    /// </summary>
    private bool HasDecoration(string type) => _rewards.Exists(reward => reward is DecorationReward decoration && decoration.Value.Type == type);

    /// <summary>A second farm of a kind can't be placed, but a save may hold one.</summary>
    private bool HasItem(InventoryEntity item) =>
        item is FacilityItem
        || _packed.Exists(thing => thing.GetHashID() == item.GetHashID())
        || _rewards.Exists(reward => reward is BoosterReward && reward.GetRewardAsItem()?.GetHashID() == item.GetHashID());

    /// <summary>
    /// A bundle product must belong to a bundle. Other products pass unless they are subscriptions,
    /// which must be regular or stand in Former.
    /// </summary>
    private bool HasProduct(Parameters.InAppProduct product) =>
        Former.Contains(product.ID) || product.IsRegularSubscription()
        || (product.Type == Parameters.InAppProduct.IAPType.Bundle ? IsInBundle(product.ID) : product.ProductType != StoreProductType.Subscription);

    /// <summary>
    /// The cast gives both kinds of bundle a common element type, without which Concat couldn't
    /// join them.
    /// </summary>
    private bool IsInBundle(string product) =>
        _configuration.StarterBundles.Concat(_configuration.Bundles).Cast<Parameters.BundleBase>().Concat(_configuration.ThemeBundles)
            .Any(bundle => bundle.GetVariant(product) is not null);
}
