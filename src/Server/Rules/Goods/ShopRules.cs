/*
 * Sells packs for the game's own currencies and keeps watch over the boosters that come of them.
 * Purchases whose type is a store product are passed on to StoreRules, which charges and answers
 * by itself; all others are looked up as packs, paid for, granted and answered here. FindPack is
 * the common gate for buying and subscribing, so an unknown pack or a lack of room is refused
 * before anything is charged.
 */
using Server.Worlds;
using Simulation.Configuration;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using ShopItem = Simulation.Configuration.Parameters.PurchasedCurrencyConversion;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Goods;

/// <summary>Packs and boosters.</summary>
internal static class ShopRules
{
    private const int MostBoosters = 500;
    private const int LongestBoosterID = 64;
    private static readonly QelTimespan LongestBooster = QelTimespan.FromDays(366);

    /// <summary>The price comes first, for it grows with the boosters that the player holds.</summary>
    public static void Buy(World world, StorePurchaseParam data)
    {
        if (Parameters.Current.FindProduct(data.Type) is { } product)
        {
            StoreRules.Sell(world, product, data);
            return;
        }

        var pack = FindPack(world, data);
        // Settled once and used for both the grant and the answer, so that client and server date
        // the pack alike.
        var stamp = world.Accept(data.Stamp, world.Stamp);
        if (!pack.AdAsPrice) world.Player.PayPrice(pack.GetProgressivePrice(world.Player));
        world.Processor.GrantPack(pack, stamp);
        world.Sandbox.SendEvent.Send(Types.PlayerProductPackPurchase, new TypeStampParam { Type = pack.ID, Stamp = stamp });
    }

    public static bool Subscribe(World world, TypeStampParam data)
    {
        var pack = FindPack(world, data);
        if (!pack.RepeatPurchase) throw new RefusalException("that doesn't renew");
        // Renewal costs the plain price, not the progressive one that Buy asks.
        world.Player.PayPrice(pack.Price);
        return true;
    }

    /// <summary>One that has ended meanwhile is answered all the same: a screen waits.</summary>
    public static void SwitchRenewal(World world, IDTimestampParam<string> data, bool isOn)
    {
        if (world.Player.FindSubBooster(data.ID) is { } booster) booster.Reactivate = isOn;
    }

    /// <summary>Rewards are worked out by the client, but no reward is like these.</summary>
    public static bool CheckBooster(World world, BoosterCreationParam data)
    {
        RequireRoom(world);
        // A missing ID fails here too, since a comparison with null is false. An amount of zero
        // passes, a timespan of zero doesn't, and exactly 366 days is still allowed.
        var isPossible = data.ID?.Length <= LongestBoosterID
            && data.Amount >= 0 && data.Amount <= Parameters.Current.MaxAllowedDrivers
            && data.Timespan.IsPositive && data.Timespan <= LongestBooster
            && data.Type is not (CustomType.Undefined or CustomType.BoostNotes) && Enum.IsDefined(data.Type);
        return isPossible ? true : throw new RefusalException("there is no such booster");
    }

    /// <summary>Only what the player is owed.</summary>
    public static void CollectOfferwall(World world, AmountParam<List<int>> data)
    {
        // Each amount is struck off the debts as it is paid, so one that is sent twice brings
        // notes twice only if it was owed twice.
        foreach (var amount in data.Amount)
            if (world.Player.OfferwallCompletions.Remove(amount)) world.Player.Notes += amount;
    }

    private static ShopItem FindPack(World world, TypeStampParam data)
    {
        var pack = Parameters.Current.FindShopItem(data.Type) ?? throw new RefusalException("nobody sells that");
        // Only packs that work over time need room; the others can be bought however many boosters
        // are held.
        if (pack.PurchasedType == ShopItem.PurchaseType.Overtime) RequireRoom(world);
        return pack;
    }

    private static void RequireRoom(World world)
    {
        // Both kinds share one limit: 300 boosters and 200 from subscriptions make 500, and the
        // next is refused.
        if (world.Player.Boosters.Count + world.Player.SubBoosters.Count >= MostBoosters) throw new RefusalException("the player has too many boosters");
    }
}
