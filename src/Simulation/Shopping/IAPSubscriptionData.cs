using System.Globalization;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Shopping;

/// <summary>A subscription that the player holds, or held: it stays in the record when it is over.</summary>
public partial class IAPSubscriptionData(Parameters.InAppProduct info, Timestamp validUntil)
{
    public Parameters.InAppProduct Info = info;
    public Timestamp ValidUntil = validUntil;

    public bool IsActive => ValidUntil > Timekeeper.CurrentPhysicsStamp;

    /// <summary>A product that is no longer sold keeps its name and brings nothing.</summary>
    public static IAPSubscriptionData Create(Serialized data) =>
        new(Parameters.Current.FindProduct(data.ProductID) ?? new() { ID = data.ProductID }, data.ValidUntil);

    /// <summary>Takes word that a subscription was renewed, until so many milliseconds of Unix time.</summary>
    public static void SubscriptionCheckResult(SandboxData sandbox, bool renewed, string productID, string expiration)
    {
        if (!renewed || sandbox.Player!.Subscriptions.Find(held => held.Info.ID == productID) is not { } subscription) return;

        SubscriptionEndTimedEvent.ExtendValidity(sandbox, subscription, new(long.Parse(expiration, CultureInfo.InvariantCulture)));
    }

    /// <summary>Whether the new one is better: of two with the same period the dearer one, otherwise the metal decides.</summary>
    public static bool IsSubscriptionUpgrade(Parameters.InAppProduct oldSub, Parameters.InAppProduct newSub)
    {
        if (oldSub.Length == newSub.Length) return newSub.ReferencePriceEUR > oldSub.ReferencePriceEUR;
        return Is(oldSub, "bronzeweekly")
            || (Is(oldSub, "bronze") && !Is(newSub, "bronze"))
            || (Is(oldSub, "silver") && Is(newSub, "gold"))
            || (oldSub.ID, newSub.ID) is (SubscriptionIDs.GoldWeekly, SubscriptionIDs.GoldMonthly);

        static bool Is(Parameters.InAppProduct product, string tier) => product.ID.Contains(tier, StringComparison.Ordinal);
    }

    public ProfileBorder GetProfileBorder()
    {
        if (Brings("GoldProfile")) return ProfileBorder.Gold;
        return Brings("SilverProfile") ? ProfileBorder.Silver : ProfileBorder.Bronze;
    }

    /// <summary>How much it brings of something, alone or among others; none if it doesn't.</summary>
    public int? GetAmountOf(string? type) =>
        Info.ContentType == type ? Info.ContentAmount : Info.BundleSubscriptions.Find(content => content.Type == type)?.Value;

    /// <summary>The text of its tooltip while it runs.</summary>
    public string GetText() => GetText(Info.ContentType);

    /// <summary>The same of one thing among those that it brings.</summary>
    public string GetText(string? type) => type switch
    {
        "Drivers" => string.Format(LocalizedTerms.General.DRIVER_SUBSCRIPTION_ACTIVE_TOOLTIP_PARAM_0, LocalizationHelper.FormatInt(GetAmountOf(type) ?? 0)),
        "InfiniteFuel" => LocalizedTerms.General.FUEL_SUBSCRIPTION_TOOLTIP_ACTIVE,
        "UnlimitedRequests" => LocalizedTerms.General.REQUEST_SUBSCRIPTION_ACTIVE_TOOLTIP,
        _ => "",
    };

    private bool Brings(string type) => GetAmountOf(type) is not null;
}
