/*
 * Spends notes and supplies for an alliance: gifts that fill its supplies, and logo parts,
 * boosters and perks paid from them. Each method finds the player's own alliance through
 * MembershipRules.FindOwn, checks the request against the current state, and only then changes
 * anything. A purchase applies its news to the alliance and hands the same news to TellAll, which
 * sends it to the members and asks for a save. A refusal is told to the asking player's world
 * alone, except for a gift beyond the limits, which throws.
 */
using Server.Society.Alliances;
using Server.Worlds;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Configuration;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Alliances;

/// <summary>Gifts to an alliance's supplies, and what is bought with them. A screen waits for each, so a no is told too.</summary>
internal static class TreasuryRules
{
    private static Parameters Rules => Parameters.Current;

    /// <summary>The client has paid for all. What there is no room for, since another has given first, is paid back.</summary>
    public static bool TryDonate(World world, AlliancePriceAmountParam data)
    {
        var most = new AlliancePriceTriple(Rules.AllianceCurrencyNotebook.MaxPurchase, Rules.AllianceCurrencyPhone.MaxPurchase,
            Rules.AllianceCurrencyLaptop.MaxPurchase);
        if (!(data.Amount >= default(AlliancePriceTriple) && data.Amount <= most)) throw new RefusalException("nobody can give that at once");

        var alliance = MembershipRules.FindOwn(world, data.Alliance);
        // The notes must cover the whole gift, not just the part that fits. If they don't, or
        // there is no alliance, nothing is taken and all of it counts as rest. When a gift worth
        // 50 notes finds room for 30, 20 go back to the client and the player pays 30 here.
        var taken = alliance is not null && world.Player.Notes >= data.Amount.GetNotesValue() ? alliance.Fit(data.Amount) : default;
        if ((data.Amount - taken).GetNotesValue() is > 0 and var rest) world.Sandbox.SendEvent.AddNotes(rest);
        if (alliance is null || taken.GetNotesValue() == 0)
        {
            // An answer without an amount, so that the screen stops waiting though nothing was
            // given.
            world.PassOn(Types.AllianceCurrencyPurchase, new AllianceCurrencyPurchaseParam { Profile = world.ID });
            return false;
        }

        world.Player.PayWithNotes(taken.GetNotesValue());
        world.Society.Projects.Donate(alliance, world.ID, taken);
        // A gift changes both the player's notes and the alliance, so this world is named for the
        // save. The purchases below touch only the alliance and make do with SaveSoon.
        world.Society.SaveWith(world);
        return true;
    }

    public static bool TryBuyLogo(World world, AllianceLogoParam data)
    {
        var alliance = MembershipRules.FindOwn(world, data.Alliance, Rules.AlliancePermissions.AdjustSettings);
        // Only parts that the alliance lacks are charged, at a price worked out here. If it owns
        // them all, the cost is 0 and the request is refused.
        var parts = alliance is null ? new() : new AllianceLogoData(data.Logo).GetUnownedPremiumParts(alliance);
        var news = new AllianceProfileLogoPriceParam { Alliance = data.Alliance, Profile = world.ID, Logo = new() };
        if (alliance is null || parts.GetCostNotes() == 0 || !alliance.CanPay(parts.GetPrice()))
        {
            // The logo in the news is still empty here; it gets its parts and price only once the
            // purchase is certain.
            world.PassOn(Types.AllianceLogoPurchase, news);
            return false;
        }

        (news.Logo, news.Price) = (new(parts), parts.GetPrice());
        alliance.BuyLogoParts(news);
        return TellAll(world, alliance, Types.AllianceLogoPurchase, news);
    }

    /// <summary>Any mix of supplies will do that is worth the price.</summary>
    public static bool TryActivateBooster(World world, IDLevelPriceParam data)
    {
        // The booster runs for all members, so it can't begin at a time that only this world has yet to live through.
        world.StopWaiting();
        // The client picks the mix, so it is checked for negative amounts, for cover by the
        // supplies and for its worth. Worth above the price is accepted and spent too: at a price
        // of 100, a mix worth 110 is taken whole.
        if (FindSupplies(world) is not { } alliance || !alliance.Boosters.TryGetValue(data.ID, out var booster)
            || booster.BoosterLevelInfo is not { } level || IsRunning(world, booster)
            || !(data.Price >= default(AlliancePriceTriple)) || !alliance.CanPay(data.Price)
            || data.Price.GetNotesValue() < level.PriceActivationNotesValue)
        {
            return TurnDown(world);
        }

        var news = new ProfileIDPriceEndParam { Profile = world.ID, ID = data.ID, Price = data.Price, End = world.Stamp + level.Duration };
        alliance.ActivateBooster(news);
        return TellAll(world, alliance, Types.AllianceBoosterActivate, news);
    }

    public static bool TryUpgradeBooster(World world, IDLevelParam data)
    {
        // Only the very next level can be bought, so a repeated request doesn't pay twice: at
        // level 2 a request for 3 passes, and the same one again finds level 3 and fails. The cap
        // is checked before GetLevelInfo is asked for that level.
        if (FindSupplies(world) is not { } alliance || !alliance.Boosters.TryGetValue(data.ID, out var booster)
            || alliance.LevelInfo.Level < booster.BoosterBaseInfo.UnlockLevel || data.Level != booster.Level + 1 || data.Level > booster.LevelCap
            || IsRunning(world, booster) || !alliance.CanPay(booster.GetLevelInfo(data.Level).PriceUpgrade))
        {
            return TurnDown(world);
        }

        var news = new ProfileIDPriceParam { Profile = world.ID, ID = data.ID, Price = booster.GetLevelInfo(data.Level).PriceUpgrade };
        alliance.UpgradeBooster(news);
        return TellAll(world, alliance, Types.AllianceBoosterUpgrade, news);
    }

    public static bool TryUpgradePerk(World world, IDLevelParam data)
    {
        // The same single step as for boosters, but a perk has no running time that could stand in
        // the way.
        if (FindSupplies(world) is not { } alliance || !alliance.Perks.TryGetValue(data.ID, out var perk)
            || alliance.LevelInfo.Level < perk.PerkBaseInfo.UnlockLevel || data.Level != perk.Level + 1 || data.Level > perk.LevelCap
            || !alliance.CanPay(perk.GetLevelInfo(data.Level).Price))
        {
            return TurnDown(world);
        }

        var news = new ProfileIDPriceParam { Profile = world.ID, ID = data.ID, Price = perk.GetLevelInfo(data.Level).Price };
        alliance.UpgradePerk(news);
        return TellAll(world, alliance, Types.AlliancePerkUpgrade, news);
    }

    /// <summary>
    /// A booster with no more than the tolerance left counts as over, since the client's clock may
    /// be a little ahead.
    /// </summary>
    private static bool IsRunning(World world, IAllianceBooster booster) => booster.End > world.Stamp + World.Tolerance;

    /// <summary>
    /// Without an ID, FindOwn takes whichever alliance the player is in now, and still asks for the
    /// permission.
    /// </summary>
    private static AllianceData? FindSupplies(World world) => MembershipRules.FindOwn(world, id: null, Rules.AlliancePermissions.UseSupplies);

    /// <summary>
    /// Call it after the alliance has changed. The actor is a member too, so this is also his
    /// answer.
    /// </summary>
    private static bool TellAll(World world, AllianceData alliance, Types type, ParamBase news)
    {
        world.Society.Post.Tell(alliance.Members.Keys, type, news);
        world.Society.SaveSoon();
        return true;
    }

    /// <summary>The news that nobody has left changes nothing, but has the screens look at boosters and perks again.</summary>
    private static bool TurnDown(World world)
    {
        world.PassOn(Types.AllianceMemberLeave, new IDParam<string> { ID = "" });
        return false;
    }
}
