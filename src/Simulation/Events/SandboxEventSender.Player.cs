/*
 * Reports the start of play, level-ups, naming and interface reminders, and passes on news about
 * other players' profiles. Questions about the company's name and logo are only sent, and change
 * nothing until the server answers. The naming dialog's flag is set locally at once, while
 * reminders change locally only when IsClient holds. The profile methods keep no state: they wrap
 * the profile's key and one piece of news into a payload.
 */
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Profiles;

namespace Simulation.Events;

/// <summary>The company's progress, name and logo, and what other players see of it.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>The experiments that are over are told once.</summary>
    public void GamePlayStart()
    {
        // The list is kept in a local and the property gets a new one. Clearing the old list
        // instead would also empty the payload, which holds the same object. With no expired
        // experiments an empty list is sent, and a second call sends one too unless more have
        // expired in between.
        var expired = Player.Experiments.ParticipationsExpired;
        if (expired.Count > 0) Player.Experiments.ParticipationsExpired = [];
        Send(SimulatonDataPacketTypes.GamePlayStart, new GamePlayStartParam { ExpireExperiments = expired });
    }

    /// <param name="todayString">The player's day, as in 2031-12-31.</param>
    public void PlayerSessionStart(string todayString) => Send(SimulatonDataPacketTypes.PlayerSessionStart, new DateParam<string> { Date = todayString });

    /// <summary>
    /// The time comes from the player's own record and not from the clock, so the level must have
    /// been recorded before this is called.
    /// </summary>
    public void PlayerLevelUpCompleted(int level) =>
        Send(SimulatonDataPacketTypes.PlayerLevelUpCompleted, new LevelUpParam { Level = level, Reached = Player.GetTimeReached(level) });

    /// <summary>Asks whether the company may have the name.</summary>
    public void PlayerTestCompanyName(string name) => Send(SimulatonDataPacketTypes.PlayerCompanyNameTest, new NameParam { Name = name });

    public void PlayerNamingDialogSeen()
    {
        // Set without waiting for an answer, and on either end.
        Player.OldPlayerCustomNameSeen = true;
        Send(SimulatonDataPacketTypes.PlayerNamingDialogSeen);
    }

    /// <summary>Paid and applied when the server confirms it.</summary>
    public void PlayerAcceptNewCompanyInfo(string companyName, CompanyLogoData companyLogo) =>
        Send(SimulatonDataPacketTypes.PlayerCompanyInfoApply, new CompanyInfoParam { CompanyName = companyName, CompanyLogo = new(companyLogo) });

    // News of other players; only a server sends them.
    public void ProfileCompanyName(string profile, string companyName) =>
        Send(SimulatonDataPacketTypes.ProfileCompanyName, new ProfileCompanyNameParam { Profile = profile, CompanyName = companyName });

    /// <summary>
    /// Takes the logo already serialized, whereas PlayerAcceptNewCompanyInfo converts it from the
    /// live object.
    /// </summary>
    public void ProfileCompanyInfo(string profile, string companyName, CompanyLogoData.Serialized companyLogo) =>
        Send(SimulatonDataPacketTypes.ProfileCompanyInfo, new ProfileCompanyInfoParam { Profile = profile, CompanyName = companyName, CompanyLogo = companyLogo });

    public void ProfileCompanyValue(string profile, long companyValue) =>
        Send(SimulatonDataPacketTypes.ProfileCompanyValue, new ProfileCompanyValueParam { Profile = profile, CompanyValue = companyValue });

    public void ProfileLevel(string profile, int level) =>
        Send(SimulatonDataPacketTypes.ProfileLevel, new ProfileLevelParam { Profile = profile, Level = level });

    public void ProfileBorder(string profile, ProfileBorder border) =>
        Send(SimulatonDataPacketTypes.ProfileBorder, new ProfileBorderParam { Profile = profile, Border = border });

    public void UIReminderStart(Parameters.UIReminderType type, string id)
    {
        // The client changes its own reminders here; elsewhere the method only sends.
        if (IsClient) Player.UIReminders.Start(type, id);
        Send(SimulatonDataPacketTypes.UIReminderStart, new UIReminderParam { ID = id, UIReminderType = type });
    }

    public void UIReminderEnd(Parameters.UIReminderType type, string id)
    {
        // Type and id together name the reminder, so both must match those given to
        // UIReminderStart.
        if (IsClient) Player.UIReminders.End(type, id);
        Send(SimulatonDataPacketTypes.UIReminderEnd, new UIReminderParam { ID = id, UIReminderType = type });
    }
}
