/*
 * Prepares a flight on an attractor of its own and starts it in a second step. One of the two
 * SetupEventReward overloads picks destination, picture and number of icons, and Setup writes them
 * to Core and marks it as set up. SpawnEventReward then starts that flight once, and does nothing
 * when no setup came before it. The icons still come from the overlay pool of
 * ParticleAttractorGlobal, so that singleton has to exist when a flight starts.
 */
using Client.Boosters;
using Client.Widgets;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Players;
using Simulation.Rewards;
using static Simulation.Configuration.Parameters;

namespace Client.Rewards.Flights;

/// <summary>Sets up the flight of an event's reward when it is asked for, and starts it when it has come.</summary>
public sealed class ParticleAttractorEvents : Component
{
    private const int ResourceIcons = 20;

    /// <summary>The counter of tickets, on the screens that have one.</summary>
    [Optional] public SceneObject? EventTicketIcon;

    /// <summary>
    /// Looked up on first use and then kept. It has to sit on the same object, which Create sees to
    /// by adding this component to the attractor's object.
    /// </summary>
    private ParticleAttractor Core => field ??= Get<ParticleAttractor>()!;

    /// <param name="parent">Something that stays active while the screen closes, such as the dialog itself.</param>
    public static ParticleAttractorEvents Create(Spot parent) =>
        ParticleAttractorGlobal.CreateScreenAttractor(parent).Object.Add<ParticleAttractorEvents>();

    /// <summary>
    /// Resources get a fixed 20 icons however large the gain: 5000 coins send 20, while 3 vehicles
    /// with isResource false send 3.
    /// </summary>
    public static int GetAmountByIsResource(int amount, bool isResource) => isResource ? ResourceIcons : amount;

    public void SetupEventReward(SceneObject source, PlayerRewardType type, Sprite? image, int amount, bool isResource)
    {
        // Turns a value in notes into coins; without a client player the amount stays as it came.
        if (type == PlayerRewardType.CoinsByNoteValue && PlayerData.Client is { } player) amount = player.GetCoinsEquivalent(amount);
        Setup(source, GetDestinationByRewardType(type, null), image, GetAmountByIsResource(amount, isResource));
    }

    /// <summary>Here a booster goes into the inventory.</summary>
    public void SetupEventReward(
        SceneObject sourceItem, SceneObject? sourceIcon, Reward reward, PlayerRewardType type, Sprite? image, int amount, bool isResource)
    {
        if (type == PlayerRewardType.Booster) Setup(sourceItem, FlightTarget.Find(HudTarget.Inventory), reward.GetImage(), 1);
        else Setup(sourceItem, GetDestinationByRewardType(type, null), image, GetAmountByIsResource(amount, isResource));
    }

    public SceneObject? GetDestinationByRewardType(PlayerRewardType type, SceneObject? boosterDestinationEffect) => type switch
    {
        PlayerRewardType.DriverCount => FlightTarget.Find(HudTarget.Drivers),
        PlayerRewardType.FuelPoolCapacity or PlayerRewardType.Fuel => FlightTarget.Find(HudTarget.Fuel),
        PlayerRewardType.GarageCapacity or PlayerRewardType.Vehicle => FlightTarget.Find(HudTarget.Garage),
        PlayerRewardType.Coins or PlayerRewardType.CoinsByNoteValue => FlightTarget.Find(HudTarget.Coins),
        PlayerRewardType.EventTickets => EventTicketIcon,
        PlayerRewardType.Notes => FlightTarget.Find(HudTarget.Notes),
        PlayerRewardType.PlayerXP => FlightTarget.Find(HudTarget.Level),
        PlayerRewardType.Building => FlightTarget.Find(HudTarget.Build),
        PlayerRewardType.Booster => boosterDestinationEffect,
        PlayerRewardType.Token => FlightTarget.Find(HudTarget.Tokens),
        _ => null,
    };

    public void SpawnEventReward() => Core.InvokeSafeSpawn();

    public void InvokeAdditionalBoosterHUDEffect(PurchasedCurrencyConversion.CustomType customType) => StartRoutine(BoosterFlight.Run(Core, customType));

    /// <summary>
    /// A second setup before the start replaces the first, as there is only one set of settings.
    /// </summary>
    private void Setup(SceneObject source, SceneObject? destination, Sprite? image, int amount) =>
        Core.SetSourceTransform(source).SetDestinationTransform(destination).SetSpawnImage(image).SetSpawnAmount(amount).SetAttractorSetupState(true);
}
