/*
 * Carries out orders for store products, which are paid with coins. Sell builds the purchase and
 * its answer together, notes the click, and stops at a refusal before any coins are taken. After
 * payment the product type decides the path: a subscription gets an end date, while other products
 * have their rewards given here around the sending of the player's record. Every path sends
 * exactly one answer of the same packet type, and IsRefused tells a no from a yes.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Protocol.Payloads.Harbour;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Rewards;
using Simulation.Shopping;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Goods;

/// <summary>Bundles, packs of notes and subscriptions. The client waits for the answer, so a no is one as well.</summary>
internal static class StoreRules
{
    public static void Sell(World world, Parameters.InAppProduct product, StorePurchaseParam order)
    {
        // Null means either that no bundle was asked for or that the one named is unknown. The
        // answer below tells them apart: an unknown name is refused, an empty one leaves a plain
        // product for Store.Sells to judge.
        var bundle = Parameters.Current.FindBundle(order.BundleID);
        var purchase = new StorePurchase(product, bundle, order.Source ?? "", world.Stamp, world.Processor.IsDoubled(product));
        var answer = new StorePurchaseParam
        {
            Type = product.ID,
            BundleID = bundle?.BundleID,
            Source = order.Source,
            CoinsPaid = order.CoinsPaid,
            Stamp = purchase.Stamp,
            IsDoubled = purchase.IsDoubled,
            IsRefused = (bundle is null && !string.IsNullOrEmpty(order.BundleID)) || !Store.Sells(world.Sandbox, product, bundle),
        };
        // Noted before the refusal is looked at, so orders that are turned down count as clicks
        // too.
        world.Player.AddClick(product, purchase.Source, bundle);
        if (answer.IsRefused)
        {
            Journal.Write($"{world} can't have {product.ID} now");
            Send(world, answer);
            return;
        }

        world.Player.PayWithCoins(Store.GetPrice(world.Player, product));
        if (product.ProductType == StoreProductType.Subscription) GrantSubscription(world, purchase, answer);
        else GrantProduct(world, purchase, answer);
    }

    /// <summary>A subscription runs for one period, and never renews.</summary>
    private static void GrantSubscription(World world, StorePurchase purchase, StorePurchaseParam answer)
    {
        answer.ValidUntil = purchase.Stamp + purchase.Product.GetInterval(purchase.Stamp);
        world.Processor.PlayerIAPSubscribed(purchase, answer.ValidUntil);
        Send(world, answer);
    }

    /// <summary>The record goes out without what the client adds by itself as it reveals it.</summary>
    private static void GrantProduct(World world, StorePurchase purchase, StorePurchaseParam answer)
    {
        // The order matters: what this call changes belongs in the record sent next, while the
        // rewards below must come after the sending, or the client would add them a second time.
        var bonus = world.Processor.PlayerIAPComplete(purchase);
        answer.Player = new(world.Player);
        Send(world, answer);

        purchase.GiveOtherRewards(world.Sandbox);
        if (bonus is not null) StorePurchase.GiveBonus(world.Sandbox, bonus);
        world.Processor.PlayerIAPCompleteAfter(purchase);
        foreach (var thing in purchase.Rewards.OfType<Parameters.ThingBundleReward>())
            for (var i = 0; i < thing.IntValue; i++) Create(world.Sandbox, thing);
    }

    private static void Create(SandboxData sandbox, Parameters.ThingBundleReward thing)
    {
        // Ships get their ID here, and the same data creates and announces them, so both sides
        // know the ship by one ID. A kind of thing without a case is passed over silently.
        switch (thing)
        {
            case Parameters.VehicleBundleReward vehicle:
                sandbox.SendEvent.VehicleCreate(vehicle.VehicleType, vehicle.VariantName, vehicle.LevelValue);
                break;
            case Parameters.ShipBundleReward ship:
                var data = new ShipCreationParam { ID = sandbox.AllocateUniqueNodeID(), Type = ship.ShipType, Level = ship.LevelValue };
                ShipData.Create(sandbox, data);
                sandbox.SendEvent.ShipCreate(data);
                break;
            case Parameters.BuildingBundleReward decoration:
                new DecorationRewardData { Type = decoration.BuildingType }.Create(sandbox);
                break;
        }
    }

    private static void Send(World world, StorePurchaseParam answer) => world.Sandbox.SendEvent.Send(Types.PlayerProductPackPurchase, answer);
}
