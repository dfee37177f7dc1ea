/*
 * Sends what concerns the player's account: language, notifications, advertisements, reviews,
 * sign-in, invitations and the testers' commands. A method that has local state to change does so
 * itself, on Player, Sandbox or through _processor, and sends a packet with the same values for
 * the other end to follow. Nothing here waits for an answer. Methods that merely forward a command
 * leave its effect to the receiver.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Protocol.Payloads.Shopping;
using Simulation.Rewards;

namespace Simulation.Events;

/// <summary>The player's settings, sign-in, advertisements and support, and what only testers do.</summary>
public sealed partial class SandboxEventSender
{
    public void PlayerChangeLanguage(string languageCode, string languageName)
    {
        Player.LocalizationLanguageCode = languageCode;
        Player.LocalizationLanguageName = languageName;
        // Notifications are reported as outdated once the new language is set. Those already
        // scheduled aren't cancelled here, whereas NotificationSetting asks for that.
        Presenters.Account.NotificationsOutdated(cancelScheduled: false);
        Send(SimulatonDataPacketTypes.PlayerChangeLanguage, new CodeNameParam { Code = languageCode, Name = languageName });
    }

    public void NotificationSetting(bool isOn)
    {
        Player.NotificationsEnabled = isOn;
        Presenters.Account.NotificationsOutdated(cancelScheduled: true);
        Presenters.Analytics.NotificationsSwitched(isOn);
        Send(SimulatonDataPacketTypes.NotificationSetting, new IsOnParam { IsOn = isOn });
    }

    public void NotificationToken(string token)
    {
        Player.FirebaseToken = token;
        Send(SimulatonDataPacketTypes.NotificationToken, new IDParam<string> { ID = token });
    }

    public void PlayerAdConsentUseTargeted(bool targeted)
    {
        Player.ShowTargetedAds = targeted;
        // Records that the question was answered, which ShowTargetedAds alone can't tell: false
        // there could also mean that nobody has asked yet.
        Player.AdTargetingAnswered = true;
        Send(SimulatonDataPacketTypes.PlayerAdConsentUseTargeted, new IsOnParam { IsOn = targeted });
        Presenters.Account.AdConsentGiven();
    }

    /// <summary>Asks whether the player has paid for a game without advertisements.</summary>
    public void CheckHasNoAdsSubscription(string playerID) => Send(SimulatonDataPacketTypes.CheckNoAds, new IDParam<string> { ID = playerID });

    /// <summary>
    /// Uses the same packet type as CheckHasNoAdsSubscription but carries a bool in place of the
    /// player's ID, so a reader must know which of the two payloads to expect.
    /// </summary>
    public void AdsCheckServer(bool hasNoAdsSubscription) => Send(SimulatonDataPacketTypes.CheckNoAds, new BoolParam { value = hasNoAdsSubscription });

    public void PlayerRewardedAdWatched(RewardedPlacement placement)
    {
        _processor.TrackWatchAd(placement);
        Send(SimulatonDataPacketTypes.PlayerRewardedAdWatched, new RewardedAdPlacementParam { Placement = placement });
        // The task and the packet are due in any case, but a player with the subscription isn't
        // counted as having completed an advertisement.
        if (Player.HasNoAdsSubscription) return;
        Player.RewardedAdCompletedCounter++;
        Presenters.Analytics.AdsCompleted(Player.RewardedAdCompletedCounter);
    }

    /// <summary>There was no advertisement to show, and the player gets the reward all the same.</summary>
    public void PlayerRewardedAdFallback(RewardedPlacement placement)
    {
        // Tracked like a watched advertisement, so tasks advance as well.
        // RewardedAdCompletedCounter stays as it is, since none was shown.
        _processor.TrackWatchAd(placement);
        Send(SimulatonDataPacketTypes.PlayerRewardedAdFallback, new RewardedAdPlacementParam { Placement = placement });
        Presenters.Analytics.AdFallbackRewarded();
    }

    public void PlayerRewardedAdRevenue(decimal revenueEUR)
    {
        // Adds to a running total, while the packet carries just this one revenue, so the receiver
        // has to add it too.
        Player.RewardedAdRevenueEUR += revenueEUR;
        Send(SimulatonDataPacketTypes.PlayerRewardedAdRevenue, new AmountParam<decimal> { Amount = revenueEUR });
    }

    public void ApplyAdCooldown(TypeTimestampParam data)
    {
        // Setting the entry by type replaces an earlier cooldown of the same product type.
        Player.ProductAdCooldowns[data.Type] = data.Timestamp;
        Send(SimulatonDataPacketTypes.ApplyAdCooldown, data);
    }

    public void ClearAdCooldowns() => Send(SimulatonDataPacketTypes.ClearAdCooldowns);

    public void AppReviewPrompted()
    {
        // The count rises on a client only, but the packet is sent from either end.
        if (IsClient) Player.AppReviewPromptedCount++;
        Send(SimulatonDataPacketTypes.AppReviewPrompted);
    }

    public void AppReviewRateSelected()
    {
        if (IsClient) Player.AppReviewPromptedRateSelected = true;
        Send(SimulatonDataPacketTypes.AppReviewRateSelected);
    }

    public void AccountAppleLogin(SignInWithAppleManager.User user, string identityToken, string authorizationCode) =>
        Send(SimulatonDataPacketTypes.AccountAppleLogin, new LoginAppleParam { User = user, IdentityToken = identityToken, AuthorizationCode = authorizationCode });

    public void AccountAppleLogout() => Send(SimulatonDataPacketTypes.AccountAppleLogout);
    public void SupportMessage(SupportParam data) => Send(SimulatonDataPacketTypes.SupportMessage, data);

    /// <summary>Shows where the players meet. Only the first visit is rewarded and told.</summary>
    public void JoinDiscord()
    {
        Presenters.Account.CommunityOpened();
        if (Player.Discord) return;

        // The flag is set before the reward is handed out, so a second call while the callback is
        // still pending stops at the check above.
        Player.Discord = true;
        _processor.TrackTaskAction(GoalSystem.HardCoded.Actions.JoinDiscord);
        // Player and reward are held in locals because the callback may run later: the notes then
        // go to the record that joined, in the amount shown to the presenter.
        var (player, notes) = (Player, Parameters.Current.DiscordReward);
        Presenters.Account.CommunityJoined(notes, () =>
        {
            player.Notes += notes;
            Presenters.Analytics.CommunityRewardGiven(notes);
        });
        // Sent as soon as CommunityJoined returns, whether or not the callback has run by then.
        Send(SimulatonDataPacketTypes.JoinDiscord);
    }

    /// <summary>The player has come by somebody's link.</summary>
    public void InvitationReceived(string fromPlayerID, string source)
    {
        // Both fields are set together on a client; on the server the packet goes out without
        // touching the player.
        if (IsClient) (Player.Invite.FromPlayerID, Player.Invite.Source) = (fromPlayerID, source);
        Send(SimulatonDataPacketTypes.InvitationReceived, new InvitationReceivedParam { FromPlayerID = fromPlayerID, Source = source });
    }

    public void DeletePlayer(string code) => Send(SimulatonDataPacketTypes.DeletePlayer, new FromParam { From = code });
    public void PlayerResetOrEnableCheats(string code) => Send(SimulatonDataPacketTypes.PlayerResetOrEnableCheats, new FromParam { From = code });

    public void PlayerResetProgressCheat(string from, int level, int coins, int fuel, int notes)
    {
        // The values aren't applied here: the client asks for the reset, and a call on the server
        // does nothing.
        if (!IsClient) return;
        Send(SimulatonDataPacketTypes.PlayerResetProgressCheat, new ResetDataParam { From = from, Level = level, Coins = coins, Fuel = fuel, Notes = notes });
    }

    public void PlayerCheatResources(long amount, Currency currency, int experience)
    {
        // The same Price is booked here and put in the packet, so both ends add an equal amount.
        // Experience is added to what the player has and doesn't replace it.
        var price = new Price(amount, currency);
        Player.AddPrice(price);
        Player.Experience += experience;
        Send(SimulatonDataPacketTypes.PlayerCheatResources, new AssetsParam { Amount = price, Experience = experience });
    }

    // Only a server sends these two.
    public void ConsoleActivate() => Send(SimulatonDataPacketTypes.ConsoleActivate);
    public void CheatStatusChanged(bool state) => Send(SimulatonDataPacketTypes.CheatStatusChanged, new IsOnParam { IsOn = state });

    /// <summary>Lets the vehicles drive, or stops them all.</summary>
    public void SandboxSimulationState(bool isOn)
    {
        // The field holds the opposite of the argument: isOn true gives StopSimulation false,
        // while the packet carries isOn unchanged.
        Sandbox.StopSimulation = !isOn;
        Send(SimulatonDataPacketTypes.SandboxSimulationState, new IsOnParam { IsOn = isOn });
    }

    public void SetFasterSimulationState(bool state)
    {
        // The processor switches the speed on this end first, and the packet then carries the same
        // state to the other.
        _processor.SetFasterSimulationState(state);
        Send(SimulatonDataPacketTypes.SetFasterSimulationState, new IsOnParam { IsOn = state });
    }
}
