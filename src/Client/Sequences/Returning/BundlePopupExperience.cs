/*
 * Opens the bundle view for a returning player, or passes the turn on when the settings, the
 * cooldown or a lack of offers forbid it.
 */
using Client.Interface.Dialogs;
using Client.Shopping.Bundles;
using Simulation.Configuration;
using Simulation.Players;

namespace Client.Sequences.Returning;

/// <summary>Shows the offers, but not at every start.</summary>
public sealed class BundlePopupExperience : DialogExperience
{
    /// <summary>
    /// No player counts as cooling down. Shown at 100 with a cooldown of 50, it blocks until 150.
    /// </summary>
    public static bool IsOnCooldown() => PlayerData.Client is not { } player
        || Parameters.Current.UseShowCooldown && player.BundleLastShown + Parameters.Current.ShowBundleCooldown > Timestamp.Now;

    public override bool IsSequenceValid() => Parameters.Current.ShowAvailableBundleOnSessionStart && !IsOnCooldown()
        && (Player.SimpleBundleOffer is not null || Player.IAPBundleOffers.Count > 0 || Player.StarterBundleOffer is not null);

    protected override UIDialog? Open()
    {
        // A debug start skips the validity check, so an empty view must end the element here.
        if (UIBundleView.Current is not { } view || view.GetActiveBundleCount() == 0) return null;

        World.SendEvent.ShowBundlePopup();
        view.Show();
        return view;
    }
}
