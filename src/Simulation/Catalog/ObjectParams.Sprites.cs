/*
 * Answers which picture stands for a thing, so that callers needn't know the lists behind it. Enum
 * values are turned into string keys or list positions and looked up there. Currencies and rewards
 * come together in GetResourceSprite for IAPType, which chooses a picture by amount or gives the
 * default one. GetAnchorMin and GetAnchorMax belong to it and should be called with the same type,
 * amount and forceDefault. Depending on the method, a miss gives null, a fallback picture or an
 * exception.
 */
using Engine.Pictures;
using Simulation.Catalog.Designs;
using Simulation.Goals;
using Simulation.Players;
using Simulation.Shopping;
using static Simulation.Configuration.Parameters;
using static Simulation.Configuration.Parameters.InAppProduct;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    /// <summary>
    /// Null when the name is unknown, without a log line.
    /// </summary>
    public Sprite? GetSprite(string spriteName) => Sprites.Find(sprite => sprite.Type == spriteName)?.Sprite;

    /// <summary>
    /// A new buildable needs an arm here and an entry of that name in Sprites. Without the arm it
    /// throws; without the entry the result is null.
    /// </summary>
    public Sprite? GetSprite(GoalSystem.HardCoded.Buildables type) => GetSprite(type switch
    {
        GoalSystem.HardCoded.Buildables.GasStation => "GasStation",
        GoalSystem.HardCoded.Buildables.BusStop => "BusStop",
        GoalSystem.HardCoded.Buildables.Warehouse => "Warehouse",
        GoalSystem.HardCoded.Buildables.Facility => "Facility",
        GoalSystem.HardCoded.Buildables.Decoration => "Decoration",
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    });

    /// <summary>
    /// Consecutive and Progressive share one picture, and the key for Ad is "Ads", so the enum name
    /// can't serve as the key.
    /// </summary>
    public Sprite? GetSprite(GoalSystem.HardCoded.Collectibles collectibles) => GetSprite(collectibles switch
    {
        GoalSystem.HardCoded.Collectibles.Calendar => "Calendar",
        GoalSystem.HardCoded.Collectibles.Consecutive or GoalSystem.HardCoded.Collectibles.Progressive => "Reward",
        GoalSystem.HardCoded.Collectibles.Ad => "Ads",
        GoalSystem.HardCoded.Collectibles.Shop => "Shop",
        _ => throw new ArgumentOutOfRangeException(nameof(collectibles), collectibles, null),
    });

    /// <summary>
    /// The index counts from zero: with three levels, 2 is the last and 3 gives the default icon,
    /// as does an unknown type. It must not be negative, since only the upper end is checked.
    /// </summary>
    public Sprite? GetVehicleSprite(string type, int levelIndex = 0) =>
        VehicleInfos.Find(vehicle => vehicle.Type == type) is { } found && levelIndex < found.LevelInfos.Count
            ? found.LevelInfos[levelIndex].Sprite
            : AssetManager.Instance.Graphic.GetIcon(IconNames.DefaultVehicleIcon);

    /// <summary>
    /// The general picture steps in only for an unknown good; a known one without a sprite gives
    /// null.
    /// </summary>
    public Sprite? GetTransportableSprite(string type) =>
        TransportableInfos.Find(transportable => transportable.Type == type) is { } found ? found.IconAndBackgroundSprite : GetSprite("Resource");

    /// <summary>
    /// Voyage is the one token type handled; others throw.
    /// </summary>
    public Sprite? GetTokenSprite(PlayerToken.TokenType type) => type == PlayerToken.TokenType.Voyage
        ? Tokens.Find(token => token.Type == nameof(PlayerToken.TokenType.Voyage))?.Sprite
        : throw new ArgumentOutOfRangeException(nameof(type), type, null);

    /// <summary>
    /// The enum's number is the position in the list, so the order of the data must follow the
    /// enum, and a value beyond the list throws.
    /// </summary>
    public AnimationController GetButtonAnimator(UniversalButtonType type) => ButtonsAnimatorControllers[(int)type];
    public Sprite GetButtonSliderPaddle(UniversalButtonType type) => ButtonsPaddleSlider[(int)type];

    public Inventory_ActiveTest GetABInventoryActive() => inventoryCurrentActiveTest;

    /// <summary>The larger the amount, the more there is on the picture.</summary>
    public Sprite? GetResourceSprite(IAPType type, int value, bool forceDefault = false)
    {
        if (FindResource(type) is not { } resource) return null;
        if (forceDefault) return resource.DefaultSprite;
        // Takes the first picture whose value reaches the amount, so the list must rise. With
        // pictures at 10, 50 and 100, an amount of 10 gives the first, 11 the second, and 500
        // falls back to the last. An empty list gives null.
        return (resource.ValuedSprites.Find(sprite => sprite.Value >= value) ?? resource.ValuedSprites.LastOrDefault())?.Sprite;
    }

    /// <summary>
    /// Zero is the lower corner of the full frame, used for the default picture and where no
    /// anchors are found.
    /// </summary>
    public Vector2 GetAnchorMin(IAPType type, int value, bool forceDefault = false) =>
        forceDefault ? Vector2.Zero : FindAnchors(FindResource(type), value)?.AnchorMin ?? Vector2.Zero;

    public Vector2 GetAnchorMax(IAPType type, int value, bool forceDefault = false)
    {
        // An unknown resource has no picture, so both anchors are zero and the frame has no size.
        // A known one without valued pictures fills the whole frame instead.
        if (FindResource(type) is not { } resource) return Vector2.Zero;
        return forceDefault ? Vector2.One : FindAnchors(resource, value)?.AnchorMax ?? Vector2.One;
    }

    /// <summary>
    /// Only these two can be bought by conversion here; other types give null.
    /// </summary>
    public Sprite? GetResourceSprite(PurchasedCurrencyConversion.Type type, int value, bool forceDefault = false) => type switch
    {
        PurchasedCurrencyConversion.Type.SC => GetResourceSprite(IAPType.SC, value, forceDefault),
        PurchasedCurrencyConversion.Type.Fuel => GetResourceSprite(IAPType.Fuel, value, forceDefault),
        _ => null,
    };

    public Sprite? GetResourceSprite(CardPrice type, int value) => type switch
    {
        CardPrice.HC => GetResourceSprite(IAPType.HC, value),
        CardPrice.SC => GetResourceSprite(IAPType.SC, value),
        _ => null,
    };

    /// <summary>
    /// With forceDefault set, the default picture comes back whatever the value.
    /// </summary>
    public Sprite? GetResourceSprite(CardType type, int value = 0) => type switch
    {
        CardType.SC => GetResourceSprite(IAPType.SC, value, forceDefault: true),
        CardType.HC => GetResourceSprite(IAPType.HC, value, forceDefault: true),
        CardType.Fuel => GetResourceSprite(IAPType.Fuel, value, forceDefault: true),
        CardType.Boost => GetResourceSprite(IAPType.Boost, value, forceDefault: true),
        CardType.Token => GetResourceSprite(IAPType.Token, value, forceDefault: true),
        CardType.EventTickets => GetResourceSprite(IAPType.EventTickets, value, forceDefault: true),
        _ => null,
    };

    /// <summary>
    /// The first three have pictures among the resources but aren't currencies, so they are caught
    /// before GetCurrencyOf. The rest try the currency first, then PlayerRewardSprites by name.
    /// </summary>
    public Sprite? GetRewardSprite(PlayerRewardType type) => type switch
    {
        PlayerRewardType.DriverCount => GetResourceSprite(IAPType.DriverCount, 0, forceDefault: true),
        PlayerRewardType.FuelPoolCapacity => GetResourceSprite(IAPType.FuelCapacity, 0, forceDefault: true),
        PlayerRewardType.GarageCapacity => GetResourceSprite(IAPType.GarageCapacity, 0, forceDefault: true),
        _ => GetCurrencyOf(type) is { } currency ? GetResourceSprite(currency, 0, forceDefault: true) : FindRewardSprite(type),
    };

    /// <summary>
    /// Picks a currency's picture by amount. All else, including the driver, fuel pool and garage
    /// rewards, is looked up in PlayerRewardSprites, where the amount has no effect.
    /// </summary>
    public Sprite? GetRewardSprite(PlayerRewardType type, int value) =>
        GetCurrencyOf(type) is { } currency ? GetResourceSprite(currency, value) : FindRewardSprite(type);

    /// <summary>
    /// Null means that the reward isn't a currency, and sends the callers on to
    /// PlayerRewardSprites.
    /// </summary>
    private static IAPType? GetCurrencyOf(PlayerRewardType type) => type switch
    {
        PlayerRewardType.Coins or PlayerRewardType.CoinsByNoteValue => IAPType.SC,
        PlayerRewardType.EventTickets => IAPType.EventTickets,
        PlayerRewardType.Fuel => IAPType.Fuel,
        PlayerRewardType.Notes => IAPType.HC,
        PlayerRewardType.Token => IAPType.Token,
        _ => null,
    };

    /// <summary>
    /// The enum member's name is the key in the data, so renaming a member breaks the link without
    /// an error.
    /// </summary>
    private Sprite? FindRewardSprite(PlayerRewardType type) => PlayerRewardSprites.Find(reward => reward.Type == type.ToString())?.Sprite;

    private ResourceSprite? FindResource(IAPType type) => ResourceSprites.Find(resource => resource.Type == type.ToString());

    // at an exact amount these are the anchors of the next picture, although the picture is still the former one
    private static ValuedSprite? FindAnchors(ResourceSprite? resource, int value) =>
        resource?.ValuedSprites.Find(sprite => sprite.Value > value) ?? resource?.ValuedSprites.LastOrDefault();
}
