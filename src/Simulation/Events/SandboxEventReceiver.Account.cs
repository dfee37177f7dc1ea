/*
 * Handles packets about the player's account, at whichever end they arrive. Methods that hold
 * IsClient split the work: the server keeps its own counts or answers, while the client changes
 * its copy of the player and then tells the presenters. The others do the same at both ends.
 * Several only pass the packet to Read with the type of its payload, which must match what the
 * sender wrote.
 */
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Shopping;

namespace Simulation.Events;

/// <summary>The player's settings, sign-in, advertisements and support, and what only testers do.</summary>
public sealed partial class SandboxEventReceiver
{
    public void PlayerChangeLanguage(SimulationDataPacket packet)
    {
        var data = packet.GetData<CodeNameParam>();
        Player.LocalizationLanguageCode = data.Code;
        Player.LocalizationLanguageName = data.Name;
    }

    public void NotificationSetting(SimulationDataPacket packet) => Read<IsOnParam>(packet);
    public void NotificationToken(SimulationDataPacket packet) => Read<IDParam<string>>(packet);

    public void PlayerAdConsentUseTargeted(SimulationDataPacket packet)
    {
        // Set for a yes and a no alike, so a refusal can be told from a question that was never
        // answered.
        Player.AdTargetingAnswered = true;
        Player.ShowTargetedAds = packet.GetData<IsOnParam>().IsOn;
    }

    /// <summary>
    /// One packet type serves as question and answer: the server replies with the state of the
    /// subscription, and the client shows the value it gets.
    /// </summary>
    public void CheckNoAds(SimulationDataPacket packet)
    {
        LogNoTrace("Check for NoAds");
        if (IsClient) Presenters.Account.NoAdsAnswered(packet.GetData<BoolParam>().value);
        else Sandbox.SendEvent.AdsCheckServer(Player.HasNoAdsSubscription);
    }

    public void PlayerRewardedAdWatched(SimulationDataPacket packet) => Read<RewardedAdPlacementParam>(packet);
    public void PlayerRewardedAdFallback(SimulationDataPacket packet) => Read<RewardedAdPlacementParam>(packet);
    public void PlayerRewardedAdRevenue(SimulationDataPacket packet) => Read<AmountParam<decimal>>(packet);
    public void ApplyAdCooldown(SimulationDataPacket packet) => Read<TypeTimestampParam>(packet);
    public void ClearAdCooldowns(SimulationDataPacket packet) => Player.ProductAdCooldowns.Clear();

    public void AppReviewPrompted(SimulationDataPacket packet)
    {
        // Only the server's player is counted up here; on the client the packet changes nothing.
        if (!IsClient) Player.AppReviewPromptedCount++;
    }

    public void AppReviewRateSelected(SimulationDataPacket packet)
    {
        if (!IsClient) Player.AppReviewPromptedRateSelected = true;
    }

    public void AccountAppleLogin(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<LoginAppleResultParam>();
        // When the profile is switched, the current player's sign-in stays as it is: the method
        // returns before the user is stored.
        if (data.SwitchProfile)
        {
            Presenters.Account.ProfileSwitched();
            return;
        }
        Player.UserApple = data.User;
        Presenters.Account.SignInChanged();
    }

    public void AccountAppleLogout(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        // Cleared before the presenters are told, so that they find the player signed out.
        Player.UserApple = null;
        Presenters.Account.SignInChanged();
    }

    public void SupportMessage(SimulationDataPacket packet) => Read<SupportParam>(packet);
    public void JoinDiscord(SimulationDataPacket packet) => Read<NoDataParam>(packet);
    public void PlayerResetOrEnableCheats(SimulationDataPacket packet) => Read<FromParam>(packet);
    public void PlayerResetProgressCheat(SimulationDataPacket packet) => Read<ResetDataParam>(packet);
    public void PlayerCheatResources(SimulationDataPacket packet) => Read<AssetsParam>(packet);

    /// <summary>The server confirms that nothing of the player is left.</summary>
    public void DeletePlayer(SimulationDataPacket packet)
    {
        // The packet is read at both ends, but only the client has something to show.
        Read<FromParam>(packet);
        if (IsClient) Presenters.Account.Deleted();
    }

    /// <summary>The server has begun the player's company anew.</summary>
    public void PlayerResetProgress(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var reason = packet.GetData<FromParam>().From;
        // Raised before the report, so the analytics count includes this reset: the first one,
        // from 0, is reported as 1.
        Player.ProgressResetCounter++;
        Presenters.Analytics.ProgressReset(reason, Player.ProgressResetCounter);
        Presenters.Account.ProgressReset();
    }

    public void ConsoleActivate(SimulationDataPacket packet)
    {
        if (IsClient) Presenters.Account.ConsoleActivated();
    }

    public void CheatStatusChanged(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        // The presenters get no value with the call, so the new state has to be in place before
        // it.
        Player.CheatConsoleEnabled = packet.GetData<IsOnParam>().IsOn;
        Presenters.Account.CheatStatusChanged();
    }

    /// <summary>
    /// The flag is turned round: the packet says whether the simulation is on, the sandbox whether
    /// it is stopped. IsOn true therefore gives StopSimulation false.
    /// </summary>
    public void SandboxSimulationState(SimulationDataPacket packet) => Sandbox.StopSimulation = !packet.GetData<IsOnParam>().IsOn;
    public void SetFasterSimulationState(SimulationDataPacket packet) => _processor.SetFasterSimulationState(packet.GetData<IsOnParam>().IsOn);
}
