/*
 * Plays purchases, subscriptions, offerwall payments and surveys, and names the answers expected
 * from the server. BuyPack and AnswerSurvey hold the calls that several rows share. The
 * subscription rows work on the player's first booster subscription, so the row that subscribes
 * must come before them.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Protocol.Payloads;
using Simulation.Shopping;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    /// <summary>
    /// Taken from the enum with nameof, so a renamed packet type also changes the expected answers.
    /// </summary>
    private const string Bought = nameof(Types.PlayerProductPackPurchase);

    /// <summary>
    /// Cancelling comes twice with an activation between, so that both changes of state are played
    /// and the subscription ends up cancelled.
    /// </summary>
    private static Row[] ShoppingRows() =>
    [
        new(Types.PlayerProductPackPurchase, world => BuyPack(world, "drivers_1h"), Bought),
        new(Types.PlayerProductPackPurchase, world => BuyPack(world, "roads_3h"), Bought),
        new(Types.PlayerProductPackPurchase, world => BuyPack(world, "FuelAd"), Bought),
        // with the present for a first purchase
        new(Types.PlayerProductPackPurchase, _ => Store.BuyConfirmed(Parameters.Current.FindProduct("notes_once_1")!, "test"), $"{Bought} {nameof(Types.VehicleCreate)}"),
        new(Types.PlayerProductPackSubscription, world =>
            world.SendEvent.PlayerProductPackTrySub(Parameters.Current.FindShopItem("InfiniteFuelHS")!, false, CardType.Fuel, "test", null)),
        new(Types.CancelSubscription, world => world.Player!.SubBoosters[0].Booster!.CancelSubscription()),
        new(Types.ActivateSubscription, world => world.Player!.SubBoosters[0].Booster!.ActivateSubscription()),
        new(Types.CancelSubscription, world => world.Player!.SubBoosters[0].Booster!.CancelSubscription()),
        // A screen waits, also for one that has ended meanwhile.
        new(Types.CancelSubscription, world => world.SendEvent.CancelSubscription("requests_7d")),
        new(Types.OfferwallCompletion, world => world.SendEvent.OfferwallCompletion([5, 5])),
        // Nobody owes the player this one.
        new(Types.OfferwallCompletion, world => world.SendEvent.Send(Types.OfferwallCompletion, new AmountParam<List<int>> { Amount = [5, 900] })),
        new(Types.ShowBundlePopup, world => world.SendEvent.ShowBundlePopup()),
        new(Types.SupportMessage, AnswerSurvey, nameof(Types.PlayerSurveyCompletion)),
        // A survey pays once.
        new(Types.SupportMessage, AnswerSurvey),
    ];

    /// <summary>
    /// Used by two rows: the first expects a PlayerSurveyCompletion, the second sends the same
    /// answer and expects none.
    /// </summary>
    private static void AnswerSurvey(SandboxData world) => Parameters.Current.PlayerSurveys[0].Send(world.Player!, "More lorries.");

    /// <summary>
    /// The id must exist in the current shop, as the lookup's result is used without a null check.
    /// </summary>
    private static void BuyPack(SandboxData world, string id) =>
        world.SendEvent.PlayerProductPackTryPurchase(Parameters.Current.FindShopItem(id)!, false, CardType.Boost, "test", null);
}
