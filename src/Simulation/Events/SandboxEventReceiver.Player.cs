/*
 * Handles the company's name and info, news about other players' profiles, and reminders. Session
 * and level messages are only read. New company info goes to _processor on both sides, while
 * profile news, name tests and reminders act on the client alone. The single-value profile
 * handlers share UpdateProfile, which writes the news and then notifies the alliance code.
 */
using Simulation.Alliances;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Events;

/// <summary>The company's progress, name and logo, and what is known of other players.</summary>
public sealed partial class SandboxEventReceiver
{
    public void GamePlayStart(SimulationDataPacket packet) => Read<GamePlayStartParam>(packet);
    public void PlayerSessionStart(SimulationDataPacket packet) => Read<DateParam<string>>(packet);
    public void PlayerLevelUpCompleted(SimulationDataPacket packet) => Read<LevelParam>(packet);
    public void PlayerNamingDialogSeen(SimulationDataPacket packet) => Read<NoDataParam>(packet);

    /// <summary>A name that was refused comes back empty.</summary>
    public void PlayerCompanyNameTest(SimulationDataPacket packet)
    {
        // A null name counts as refused too.
        if (IsClient) Presenters.Orders.CompanyNameTested(isAccepted: !string.IsNullOrEmpty(packet.GetData<NameParam>().Name));
    }

    /// <summary>Changes nothing when the player can't pay. The server confirms what it has applied.</summary>
    public void PlayerAcceptNewCompanyInfo(SimulationDataPacket packet) => _processor.TryApplyCompanyInfo(packet.GetData<CompanyInfoParam>());

    /// <summary>
    /// The payload holds both the profile to change and the new value, so the lambda needs nothing
    /// from outside and can be static.
    /// </summary>
    public void ProfileCompanyName(SimulationDataPacket packet) =>
        UpdateProfile<ProfileCompanyNameParam>(packet, static news => news.ProfileInfo.CompanyName = news.CompanyName);

    public void ProfileCompanyValue(SimulationDataPacket packet) =>
        UpdateProfile<ProfileCompanyValueParam>(packet, static news => news.ProfileInfo.CompanyValue = news.CompanyValue);

    public void ProfileLevel(SimulationDataPacket packet) => UpdateProfile<ProfileLevelParam>(packet, static news => news.ProfileInfo.Level = news.Level);
    public void ProfileBorder(SimulationDataPacket packet) => UpdateProfile<ProfileBorderParam>(packet, static news => news.ProfileInfo.Border = news.Border);

    /// <summary>
    /// Sets name and logo directly instead of through UpdateProfile, so no alliance notification is
    /// raised from here.
    /// </summary>
    public void ProfileCompanyInfo(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var news = packet.GetData<ProfileCompanyInfoParam>();
        news.ProfileInfo.CompanyName = news.CompanyName;
        // Builds a new logo from the payload's data rather than changing the one in place.
        news.ProfileInfo.CompanyLogo = new(news.CompanyLogo);
    }

    public void UIReminderStart(SimulationDataPacket packet)
    {
        // Start and end make the same call, so the presenter isn't told which of them happened.
        if (IsClient) Presenters.Account.RemindersChanged();
    }

    public void UIReminderEnd(SimulationDataPacket packet)
    {
        if (IsClient) Presenters.Account.RemindersChanged();
    }

    /// <summary>
    /// The constraint to ProfileParam fits the payloads that carry a ProfileInfo. The update must
    /// come before the notification, so that whoever reacts to it reads the new value.
    /// </summary>
    private void UpdateProfile<T>(SimulationDataPacket packet, Action<T> update) where T : ProfileParam
    {
        if (!IsClient) return;
        update(packet.GetData<T>());
        AllianceEventHandling.NotifyAllianceMemberInfoChanged();
    }
}
