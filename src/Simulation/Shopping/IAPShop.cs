/*
 * Keeps the player's ordinary, theme and starter offers in step with the bundles that are
 * eligible. Each check filters a list from Parameters.Current, writes its choice into the player's
 * record and, on the client, tells the presenter; without a player it does nothing. The timed
 * events for an offer's end and for a cooldown's end call back into these checks. Only the
 * ordinary offer gets an end event here, so the two must be replaced together.
 */
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;

namespace Simulation.Shopping;

/// <summary>Decides which offers the player gets to see. Of the eligible bundles the first in its list wins.</summary>
public static partial class IAPShop
{
    /// <summary>Whoever reaches it is done with the first starter bundle.</summary>
    private const int LevelAfterFirstStarter = 2;

    /// <summary>
    /// Only the presence of the key is asked for, not its value.
    /// </summary>
    private static readonly PrefsEntry<int> FirstBundleDiscount = new("FirstBundleDiscount");

    public static List<Parameters.IAPBundle> GetEligibleBundles(SandboxData sandbox, PlayerData player) =>
        Parameters.Current.Bundles.FindAll(bundle => bundle.IsEligible(sandbox, player));

    public static List<Parameters.ThemeBundle> GetEligibleThemeBundles(SandboxData sandbox, PlayerData player) =>
        Parameters.Current.ThemeBundles.FindAll(bundle => bundle.IsEligible(sandbox, player));

    public static List<Parameters.IAPBundle> GetEligibleStarterBundles(SandboxData sandbox, PlayerData player) =>
        Parameters.Current.StarterBundles.FindAll(bundle => bundle.IsEligible(sandbox, player));

    /// <param name="sandbox">The player's world.</param>
    /// <param name="isReplace">A running offer gives way to a bundle that has come first in line.</param>
    public static void CheckPlayerBundles(SandboxData sandbox, bool isReplace)
    {
        if (sandbox.Player is not { } player) return;

        var first = GetEligibleBundles(sandbox, player).FirstOrDefault();
        var offered = player.SimpleBundleOffer?.Bundle;
        // A missing offer and an offer whose bundle the game no longer has both count as none.
        // With B and A eligible in this order and A on offer, isReplace true brings B, while false
        // keeps A. When nothing is eligible, even a running offer goes.
        if (first is null || offered is null || (isReplace && first != offered))
        {
            // The old event must go first: it ends whatever offer the player has when it runs, and
            // would cut the new one short.
            IAPBundleTimedEvent.Withdraw(sandbox);
            player.SimpleBundleOffer = first is null ? null : IAPSimpleBundleOffer.Create(first, Timekeeper.CurrentPhysicsStamp);
            if (player.SimpleBundleOffer is { } offer && offer.GetRemainingTime().IsPositive) IAPBundleTimedEvent.Create(sandbox, offer.EndStamp);
        }
        ShowOffers(sandbox);
    }

    public static void CheckThemeBundles(SandboxData sandbox)
    {
        if (sandbox.Player is not { } player) return;

        // The list is built anew at each check. That doesn't prolong an offer by itself, since its
        // end is that of the season and not a span counted from now.
        player.ThemeBundleOffers = GetEligibleThemeBundles(sandbox, player).ConvertAll(bundle => IAPThemeBundleOffer.Create(bundle, Timekeeper.CurrentPhysicsStamp));
        ShowOffers(sandbox);
    }

    /// <summary>When the player comes: what has run out meanwhile gives way.</summary>
    public static void CheckAllBundles(SandboxData sandbox)
    {
        CheckPlayerBundles(sandbox, true);
        CheckThemeBundles(sandbox);
        CheckStarterBundles(sandbox, isReplace: true, levelUp: false);
    }

    public static void CheckStarterBundles(SandboxData sandbox, bool isReplace, bool levelUp)
    {
        if (sandbox.Player is not { } player) return;

        var eligible = GetEligibleStarterBundles(sandbox, player);
        if (levelUp && player.LevelInfo.Level == LevelAfterFirstStarter && eligible.Count > 0)
        {
            eligible[0].CreatePlayerCooldown(sandbox);
            // The list was filtered before the cooldown began, so the bundle has to be taken out
            // by hand for the next one to win. FindAll made this list, so the parameters keep
            // theirs.
            eligible.RemoveAt(0);
        }

        if (eligible is not [var first, ..]) player.StarterBundleOffer = null;
        else
        {
            // Kept only if its bundle still exists, it isn't to give way to another first one, and
            // its time isn't negative; with exactly zero left it stays.
            var isKept = player.StarterBundleOffer is { Bundle: { } offered } offer && !(isReplace && offered != first) && !offer.GetRemainingTime().IsNegative;
            if (!isKept) player.StarterBundleOffer = IAPStarterBundleOffer.Create(first, Timekeeper.CurrentPhysicsStamp);
            if (sandbox.IsClient && first.discountValue > 0) PresentFirstDiscount(sandbox, first);
        }
        ShowOffers(sandbox);
    }

    /// <summary>Whether a bundle rests, by the wall clock.</summary>
    public static bool IsBundleOnCooldown(PlayerData player, Parameters.BundleBase bundle)
    {
        // An entry that has ended counts as no rest even while it is still in the record, so the
        // answer doesn't wait for the cooldown event to remove it.
        if (!player.IAPBundleCooldowns.TryGetValue(bundle.BundleID, out var end) || end <= Timestamp.Now) return false;
        player.LogNoTrace($"Bundle is on cooldown {bundle.BundleID}");
        return true;
    }

    /// <summary>Once on each device.</summary>
    private static void PresentFirstDiscount(SandboxData sandbox, Parameters.IAPBundle bundle)
    {
        if (FirstBundleDiscount.HasKey()) return;

        FirstBundleDiscount.Value = 1;
        Presenters.Shop.FirstDiscountOffered();
        sandbox.SendEvent.UIReminderStart(Parameters.UIReminderType.Glow, bundle.BundleID);
    }

    private static void ShowOffers(SandboxData sandbox)
    {
        if (sandbox.IsClient) Presenters.Shop.OffersChanged();
    }
}
