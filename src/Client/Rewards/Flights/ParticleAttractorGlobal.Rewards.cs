/*
 * Turns each kind of gain into a source, a destination, a picture and a number of icons, and hands
 * these to Core or World. Inventory, subscription, calendar and collect-all flights go through
 * Fly, which starts at once. Shop cards that bring no item go through ConfigureShopCard, so that
 * SpawnShopCard can start them now and SetupShopCard can leave them waiting. The two collect
 * requests pass plain positions instead of objects. Flights on Core share one set of settings, so
 * one must have launched its icons before the next is configured.
 */
using Client.Boosters;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;
using static Client.Rewards.Flights.ParticleAttractorHelper;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Rewards.Flights;

// Which icon flies where, and how many of it, for each kind of gain.
public sealed partial class ParticleAttractorGlobal
{
    private const int UsualAmount = 10;

    private static GraphicAssetManager Graphics => AssetManager.Instance.Graphic;

    public void SpawnToInventory(SceneObject source, CustomType customType, int targetAmount) =>
        Fly(source, FlightTarget.Find(HudTarget.Inventory), Graphics.GetIconFromCustomType(customType), 1);

    public void SpawnShopCard(SceneObject source, CardType cardType, string productID, int targetAmount)
    {
        // An item is one icon to the inventory whatever the amount, and the method ends here, so
        // neither the card's own configuration nor the booster effect runs.
        if (Parameters.Current.FindShopItem(productID) is { BringsItem: true } item)
        {
            Fly(source, FlightTarget.Find(HudTarget.Inventory), item.GetIconSprite(), 1);
            return;
        }

        ConfigureShopCard(source, cardType, productID, targetAmount).InvokeSpawn();
        if (cardType == CardType.Boost) InvokeAdditionalBoosterHUDEffect(MapBoosterKeyToType(productID));
    }

    /// <summary>Announces the flight; <see cref="Spawn(SceneObject)"/> starts it.</summary>
    public void SetupShopCard(SceneObject source, CardType cardType, string productID, int targetAmount) =>
        ConfigureShopCard(source, cardType, productID, targetAmount).SetAttractorSetupState(true).SetAsActive();

    public void SpawnShopSubscriptionCard(SceneObject source, Parameters.InAppProduct product)
    {
        // Sends as many icons as the product's ContentAmount. The booster effect is started right
        // after the flight, without waiting for a landing.
        Fly(source, FlightTarget.Find(HudTarget.Drivers), Graphics.GetIcon(IconNames.Driver), product.ContentAmount);
        InvokeAdditionalBoosterHUDEffect(MapBoosterKeyToType(product.ID));
    }

    public void SpawnCalendarBooster(SceneObject source, CustomType customType, int targetAmount)
    {
        Fly(source, FlightTarget.Find(HudTarget.Drivers), Graphics.GetIconFromCustomType(customType), targetAmount);
        InvokeAdditionalBoosterHUDEffect(customType);
    }

    public void SpawnCalendarVehicle(SceneObject source, Sprite? sprite, int targetAmount) =>
        Fly(source, FlightTarget.Find(HudTarget.Garage), sprite, targetAmount);

    public void SpawnCalendarDecoration(SceneObject source, Sprite? sprite, int targetAmount) =>
        Fly(source, FlightTarget.Find(HudTarget.Build), sprite, targetAmount);

    /// <summary>
    /// The amount given doesn't matter here: 10 icons are asked for whatever the gain.
    /// </summary>
    public void SpawnCalendarResource(SceneObject source, CardType cardType, Sprite? image, int targetAmount) =>
        Fly(source, GetHUDTransform(cardType), image, UsualAmount);

    public void SpawnCollectAllRequest(SceneObject coinsSource, SceneObject playerXPSource, long coinsAmount, long playerXP)
    {
        var looks = ObjectParams.Current;
        // Both flights use Core in turn, and the second overwrites source, destination and
        // picture. This relies on the first routine having run up to its first yield, before which
        // a one-frame flight launches its icons.
        Fly(coinsSource, FlightTarget.Find(HudTarget.Coins), looks.GetRewardSprite(Parameters.PlayerRewardType.Coins), CountIcons(coinsAmount));
        Fly(playerXPSource, FlightTarget.Find(HudTarget.Level), looks.GetRewardSprite(Parameters.PlayerRewardType.PlayerXP), CountIcons(playerXP));
    }

    /// <summary>From one pixel to another.</summary>
    public void SpawnCollectRequest(Vector3 source, Vector3 destination, Sprite? image) =>
        Core.SetSourcePosition(source).SetDestinationPosition(destination).SetSpawnImage(image).SetSpawnAmount(UsualAmount).InvokeSpawn();

    /// <summary>From one place of the world to another.</summary>
    public void SpawnCollectRequestWorld(Vector3 source, Vector3 destination, Sprite? image) =>
        World.SetSourcePosition(source).SetDestinationPosition(destination).SetSpawnImage(image).SetSpawnAmount(UsualAmount).InvokeSpawnWorld();

    public void InvokeAdditionalBoosterHUDEffect(CustomType customType) => StartRoutine(BoosterFlight.Run(Core, customType));

    /// <summary>
    /// The natural logarithm, cut to a whole number, keeps big gains small: 1000 gives 6.9 and so 6
    /// icons, 2 gives 0.69 and so none. Zero and less are caught first, as they have no logarithm.
    /// </summary>
    private static int CountIcons(long amount) => amount > 0 ? (int)Math.Log(amount) : 0;

    private void Fly(SceneObject source, SceneObject? destination, Sprite? image, int amount) =>
        Core.SetSourceTransform(source).SetDestinationTransform(destination).SetSpawnImage(image).SetSpawnAmount(Math.Max(0, amount)).InvokeSpawn();

    /// <summary>
    /// Does more than fill in settings: for a subscription to notes, NotesConfig also hides a badge
    /// and sets OnAfterPlay. Call it only when a flight is being started or announced.
    /// </summary>
    private ParticleAttractor ConfigureShopCard(SceneObject source, CardType cardType, string productID, int targetAmount)
    {
        var (image, amount) = AttractorConfigByCardType(cardType, productID, targetAmount);
        return Core.SetSourceTransform(source).SetDestinationTransform(GetHUDTransform(cardType)).SetSpawnImage(image).SetSpawnAmount(amount);
    }

    private (Sprite? Image, int Amount) AttractorConfigByCardType(CardType cardType, string productID, int targetAmount) => cardType switch
    {
        CardType.SC => (Graphics.GetIcon(IconNames.CoinStack), CoinsConfig(productID)),
        CardType.HC => (Graphics.GetIcon(IconNames.NoteStack), NotesConfig(productID)),
        CardType.Fuel => (Graphics.GetIcon(IconNames.Fuel), FuelConfig(productID, targetAmount)),
        CardType.Boost => (Graphics.GetIconFromCustomType(MapBoosterKeyToType(productID)), BoostersConfig(productID, targetAmount)),
        CardType.Token => (ObjectParams.Current.GetTokenSprite(PlayerToken.TokenType.Voyage), UsualAmount),

        // Nothing is seen, but its landing releases the counters.
        _ => (null, 1),
    };

    private static int CoinsConfig(string productID) => GetCoinsAmountByProductID(productID);

    /// <summary>
    /// A present is one icon, whatever amount comes with it.
    /// </summary>
    private static int BoostersConfig(string productID, int targetAmount) => IsFreeReward(productID) ? 1 : targetAmount;

    /// <summary>
    /// A present gives 10 / 2 = 5 icons; otherwise it is one per unit up to 100, so 250 fuel ask
    /// for 100.
    /// </summary>
    private static int FuelConfig(string productID, int targetAmount) =>
        IsFreeReward(productID) ? GetFreeResourceCollectAmount() / 2 : Math.Min(targetAmount, CLAMPED_PARTICLE_AMOUNT_MAX);

    /// <summary>The badge of a subscription shows only when an icon has brought it.</summary>
    private int NotesConfig(string productID)
    {
        var amount = GetNotesAmountByProductID(productID, out var isSubscription);
        if (!isSubscription) return amount;

        var booster = MapBoosterKeyToType(productID);
        PlayerBoostHolder.Current?.GetBoosterByType(booster)?.SetIconActive(false);
        // Replaces whatever OnAfterPlay held. EndPlay runs it once, when the icons are under way,
        // and then clears it; CallOff drops it for an announced flight. It has to be set before
        // the flight starts.
        Core.OnAfterPlay = () => InvokeAdditionalBoosterHUDEffect(booster);
        return amount;
    }
}
