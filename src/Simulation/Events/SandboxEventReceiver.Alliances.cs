/*
 * Applies alliance news to the client's copy of the player, the alliance and the caches of
 * profiles and alliance infos; on the server these handlers change no alliance. A handler checks
 * that the news concerns an alliance the player is in, changes the data, and then notifies the
 * listeners and, for the player's own deeds, the analytics. Creating and joining enter through
 * BeginMembership, and leaving or being kicked ends in EndMembership. Between the two,
 * Player.Alliance and AllianceData.Client are meant to stand for the same alliance, so a change of
 * membership should go through these helpers.
 */
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;

namespace Simulation.Events;

/// <summary>The server's decisions about alliances. News of one that the player has left meanwhile is passed over.</summary>
public sealed partial class SandboxEventReceiver
{
    /// <summary>The player's alliance; none on the server, which changes an alliance once for all its members.</summary>
    private AllianceData? ClientAlliance => IsClient ? Player.Alliance : null;

    public void AllianceCreate(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceCreationResultParam>();
        // The founder's profile goes into the cache first, because the alliance and the join
        // message are both built from the cached object.
        var ceo = ProfileInfoManager.Client.Update(data.Profile);
        var alliance = new AllianceData(data, ceo);
        // Membership is in place before the message and the notice, so whoever reacts to them
        // finds the new alliance.
        BeginMembership(alliance, data.Tasks);
        alliance.Announce(new ChatSystemMessageData.Join(ceo));
        AllianceEventHandling.NotifyAllianceInfoChanged();
        Presenters.Analytics.AllianceCreated(data.CostNotesCreate, data.CostNotesLogo);
    }

    public void AllianceJoin(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceJoinParam>();
        // The members' profiles are cached before the alliance is built and announced, so
        // listeners can look them up by ID.
        foreach (var profile in data.Profiles) ProfileInfoManager.Client.Update(profile);
        var alliance = new AllianceData(data.Alliance, isClient: true);
        BeginMembership(alliance, data.Tasks);
        // Boosters that were running before the player joined get their timed event here, set to
        // the end of each one.
        foreach (var booster in alliance.Boosters.GetActiveBoosters()) AllianceBoosterTimedEvent.Create(Sandbox, booster.End);
        AllianceEventHandling.NotifyClientJoinedAlliance();
        NotifyBenefitsChanged();
        Presenters.Analytics.AllianceJoined();
    }

    // These two are answered by the news that a member has left or joined.
    public void AllianceLeave(SimulationDataPacket packet) { }
    public void AllianceMemberApplicationAccept(SimulationDataPacket packet) { }

    public void AllianceMemberApplication(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceMemberApplicationResultParam>();
        var applicant = ProfileInfoManager.Client.Update(data.Profile);
        // The same news reaches the applicant and the members of the alliance. This line serves
        // the applicant, whose list is extended only if the client knows the alliance; the next
        // serves the members, who also get the letter.
        if (applicant.ID == Player.ID && AllianceInfoManager.Client.Find(data.Alliance) is { } asked) Player.AllianceApplications.Add(asked);
        if (Player.Alliance?.ID == data.Alliance) Player.Alliance.Applications.Add(new(applicant, data.Letter));
        AllianceEventHandling.NotifyApplicationsChanged(applicant.ID);
    }

    public void AllianceMemberApplicationReject(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceTargetParam>();
        // Only members of the alliance in question hold its applications; for others this step is
        // skipped.
        if (Player.Alliance?.ID == data.Alliance) Player.Alliance.RemoveApplications(data.Target);
        // Where there was no application, this is the answer to one that never became any, or to joining at once.
        var isTurnedAway = data.Target == Player.ID && Player.AllianceApplications.RemoveAll(asked => asked.ID == data.Alliance) == 0;
        // If one pending application was removed, the count is 1 and no message appears. If the
        // count is 0, the player is told, unless the player is in that very alliance by now.
        if (isTurnedAway && Player.Alliance?.ID != data.Alliance) Presenters.Alliances.TurnedAway();
        AllianceEventHandling.NotifyApplicationsChanged(data.Target);
    }

    public void AllianceMemberJoin(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<ProfileInfoRoleParam>();
        var id = ProfileInfoManager.Client.Update(data.Profile).ID;
        // The member count in the info is kept by hand beside the member list, so joining, leaving
        // and kicking must each change both.
        AllianceInfo.Client?.MembersCount += 1;
        alliance.AddMember(id, data.Role);
        AllianceEventHandling.NotifyAllianceMemberJoined(id);
        AllianceEventHandling.NotifyApplicationsChanged(id);
    }

    public void AllianceMemberKick(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<ProfileTargetParam>();
        // Someone who is no longer a member is passed over before the count is lowered, so a
        // repeated packet can't lower it twice.
        if (!alliance.Members.ContainsKey(data.Target)) return;

        AllianceInfo.Client?.MembersCount -= 1;
        alliance.RemoveMember(data.Target, kickedBy: data.Profile);
        // If the player is the one kicked, the membership ends too. The local variable keeps the
        // alliance at hand, though the client's reference to it is cleared.
        if (data.Target == Player.ID)
        {
            EndMembership();
            _processor.RevertToDefaultChannel();
            NotifyBenefitsChanged();
        }
        AllianceEventHandling.NotifyAllianceMemberLeft(data.Target);
    }

    /// <summary>If it names no member, it only ends the wait for a booster or a perk that the server has refused.</summary>
    public void AllianceMemberLeave(SimulationDataPacket packet)
    {
        var id = packet.GetData<IDParam<string>>().ID;
        // The check for membership also covers the packet that names nobody: everything in this
        // block is skipped, and only the notice at the end remains.
        if (ClientAlliance is { } alliance && alliance.Members.ContainsKey(id))
        {
            // Lowers the count and tests the new value: from 5 to 4 the info stays, from 1 to 0 it
            // is deleted with the last member.
            if (AllianceInfo.Client is { } info && --info.MembersCount == 0) AllianceInfoManager.Client.Delete(info);
            // The member is removed while the membership still stands; for the player's own
            // departure, the clean-up follows.
            alliance.RemoveMember(id);
            if (id == Player.ID)
            {
                EndMembership();
                AllianceEventHandling.NotifyAllianceCurrenciesChanged();
                _processor.RevertToDefaultChannel();
            }
            AllianceEventHandling.NotifyAllianceMemberLeft(id);
        }
        // Stands outside the block on purpose, since a refusal has to reach the listeners even
        // when nobody left.
        NotifyBenefitsChanged();
    }

    public void AllianceMemberRoleChange(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<AllianceRoleChangeResultParam>();
        if (!alliance.Members.ContainsKey(data.Target)) return;

        // Only a change to plain Member sends the player back to the default channel; other roles,
        // and changes to other members, leave the selected channel alone.
        if (data.Target == Player.ID && data.Role == AllianceRole.Member) _processor.RevertToDefaultChannel();
        alliance.ChangeRole(data);
        AllianceEventHandling.NotifyAllianceMemberInfoChanged();
    }

    public void AllianceSettingsEdit(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        alliance.Edit(packet.GetData<AllianceSettingsParam>());
        AllianceEventHandling.NotifyAllianceInfoChanged();
    }

    public void AllianceProfanityCheck(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceProfanityCheckParam>();
        // The answer carries the checked text; null or empty means that it didn't pass. The type
        // then picks the one listener that waits for it.
        var isValid = !string.IsNullOrEmpty(data.Content);
        switch (data.Type)
        {
            case AllianceEventHandling.ProfanityCheckType.Application: AllianceEventHandling.ReceiveApplicationCheckResult(isValid); break;
            case AllianceEventHandling.ProfanityCheckType.Description: AllianceEventHandling.ReceiveDescriptionCheckResult(isValid); break;
            case AllianceEventHandling.ProfanityCheckType.Name: AllianceEventHandling.ReceiveNameCheckResult(isValid); break;
        }
    }

    public void AllianceSearch(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceSearchResultParam>();
        // Both lists go through the client's cache, so the listeners receive cached infos and not
        // the raw payload.
        AllianceEventHandling.ReceiveSearchResult(AllianceInfoManager.Client.Update(data.All),
            AllianceInfoManager.Client.Update(data.Suggested));
    }

    /// <summary>A donation that was refused comes back as one of nothing.</summary>
    public void AllianceCurrencyPurchase(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceCurrencyPurchaseParam>();
        // The value is added to the public info and the donation to the alliance itself; each is
        // skipped where it is missing. The notices go out regardless, so the wait for a refused
        // donation ends as well.
        AllianceInfo.Client?.Value += data.Value;
        Player.Alliance?.Donate(data);
        AllianceEventHandling.NotifyAllianceCurrenciesChanged(data.Profile, data.Amount);
        AllianceEventHandling.NotifyAllianceMemberInfoChanged();
        // Other members' donations arrive here too. Only the player's own is reported, and only if
        // it cost notes, which leaves out the refused ones.
        if (data.Profile == Player.ID && data.Notes > 0) Presenters.Analytics.AllianceSuppliesDonated(data.Notes, data.Amount);
    }

    /// <summary>A purchase that was refused comes back without any part.</summary>
    public void AllianceLogoPurchase(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        var data = packet.GetData<AllianceProfileLogoPriceParam>();
        Player.Alliance?.BuyLogoParts(data);
        AllianceEventHandling.NotifyAllianceCurrenciesChanged("", data.Price);
        AllianceEventHandling.NotifyAllianceOwnedLogoPartsChanged(data.Profile);
        // Needs a price above zero in notes, so neither a refusal nor another member's purchase is
        // reported.
        if (data.Profile == Player.ID && data.Price.GetNotesValue() > 0) Presenters.Analytics.AllianceLogoBought(data.Price);
    }

    public void AllianceBoosterActivate(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<ProfileIDPriceEndParam>();
        var booster = alliance.ActivateBooster(data);
        // The booster and the sandbox go along here, unlike in the other calls, because one
        // particular booster has just started.
        AllianceEventHandling.NotifyBoostersChanged(booster, Sandbox);
        if (data.Profile == Player.ID) Presenters.Analytics.AllianceBoosterActivated(data.ID, booster.Level, data.Price);
    }

    public void AllianceBoosterUpgrade(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<ProfileIDPriceParam>();
        alliance.UpgradeBooster(data);
        AllianceEventHandling.NotifyBoostersChanged();
        // The level is read after the upgrade, so the report names the new level and not the one
        // that was paid to leave.
        if (data.Profile == Player.ID) Presenters.Analytics.AllianceBoosterUpgraded(data.ID, alliance.Boosters[data.ID].Level, data.Price);
    }

    public void AlliancePerkUpgrade(SimulationDataPacket packet)
    {
        if (ClientAlliance is not { } alliance) return;
        var data = packet.GetData<ProfileIDPriceParam>();
        alliance.UpgradePerk(data);
        AllianceEventHandling.NotifyPerksChanged();
        if (data.Profile == Player.ID) Presenters.Analytics.AlliancePerkUpgraded(data.ID, alliance.Perks[data.ID].Level, data.Price);
    }

    /// <summary>
    /// For events that may change all benefits at once, such as joining or being kicked: listeners
    /// of perks and of boosters are both told to look again.
    /// </summary>
    private static void NotifyBenefitsChanged()
    {
        AllianceEventHandling.NotifyPerksChanged();
        AllianceEventHandling.NotifyBoostersChanged();
    }

    /// <summary>
    /// The order matters: the info and the client's alliance are set first, then the processor
    /// starts the membership, and the project is looked at last. If its running task is one for the
    /// office, the office gets a request that starts from the progress already made.
    /// </summary>
    private void BeginMembership(AllianceData alliance, List<TaskData.Serialized> tasks)
    {
        AllianceInfoManager.Client.Update(alliance);
        AllianceData.Client = alliance;
        _processor.BeginMembership(alliance, tasks);
        if (Player.AllianceProject?.TaskInProgress is { IsForOffice: true } task) Sandbox.AllianceOffice?.CreateRequest(task.CurrentProgress);
    }

    /// <summary>
    /// The processor goes first, while AllianceData.Client is still set; the reference is cleared
    /// only afterwards.
    /// </summary>
    private void EndMembership()
    {
        _processor.EndMembership();
        AllianceData.Client = null;
    }
}
