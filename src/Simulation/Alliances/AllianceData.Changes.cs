/*
 * Applies decided changes to an alliance's state, mostly as one change to the fields followed by
 * one line in the channel. The methods don't ask whether the actor may do it or whether the price
 * is covered; that must be settled before the call. IsClient selects the chat and the profile
 * manager, so the same code serves both ends, and both must apply the same changes in the same
 * order to stay equal. Gains of experience come in through Progress, which alone leads on to
 * TryLevelUp.
 */
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Projects;
using Simulation.Chat;
using Simulation.Players;
using Simulation.Protocol.Payloads.Alliances;

namespace Simulation.Alliances;

/// <summary>The server's decisions as they change an alliance and its channel: there once, and here in each member's mirror.</summary>
public sealed partial class AllianceData
{
    private ChatData Chat => ChatManager.Of(IsClient).GetChat(this, isManagement: false);

    /// <summary>
    /// Replaces all of these settings at once, so the sender must also fill in those that stay as
    /// they are. Nothing is announced.
    /// </summary>
    public void Edit(AllianceSettingsParam data)
    {
        (Name, Description, LanguageID, RegionID) = (data.Name, data.Description, data.Language, data.Region);
        (EnlistmentMode, EnlistmentLevelRequirement) = (data.EnlistmentMode, data.EnlistmentLevelRequirement);
        (Tags, Logo) = (AllianceInfo.FindTags(data.Tags), new(data.Logo));
    }

    public void RemoveApplications(string applicant) => Applications.RemoveAll(application => application.Profile.ID == applicant);

    public void AddMember(string id, AllianceRole role)
    {
        // Whoever is in can't be waiting to get in, so his applications go, however many there
        // are.
        RemoveApplications(id);
        // Set through the indexer, so an ID that is already there gets a fresh record instead of
        // an exception, and loses its donations and project points.
        Members[id] = new(GetProfile(id), role);
        Announce(new ChatSystemMessageData.Join(GetProfile(id)));
    }

    /// <param name="id">The member who goes.</param>
    /// <param name="kickedBy">None if he wants to.</param>
    public void RemoveMember(string id, string? kickedBy = null)
    {
        Members.Remove(id);
        // The profile comes from the manager and not from the member's record, which is already
        // gone here. An unknown ID is ignored by Remove, but still announced.
        var member = GetProfile(id);
        Announce(kickedBy is null ? new ChatSystemMessageData.Leave(member) : new ChatSystemMessageData.Kick(GetProfile(kickedBy), member));
    }

    public void ChangeRole(AllianceRoleChangeResultParam data)
    {
        // A target who is no member throws here, before anything has changed. The actor needs only
        // a profile.
        var (actor, target) = (GetProfile(data.Profile), Members[data.Target]);
        // Compared before the role is overwritten below. Higher roles have higher values, and an
        // equal one is announced as a promotion.
        var isDemoted = data.Role < target.Role;
        target.Role = data.Role;
        // There is one CEO: whoever hands the role on becomes Director himself. If he is no longer
        // a member, this does nothing.
        if (data.Role == AllianceRole.CEO) Members.GetValueOrDefault(data.Profile)?.Role = AllianceRole.Director;
        Announce(isDemoted
            ? new ChatSystemMessageData.Demote(actor, target.Profile, data.Role)
            : new ChatSystemMessageData.Promote(actor, target.Profile, data.Role));
    }

    public void Donate(AllianceCurrencyPurchaseParam data)
    {
        // If the donor has left in the meantime, only his personal tally is skipped; the alliance
        // still gets the currencies and the points.
        Members.GetValueOrDefault(data.Profile)?.DonationAmount += data.Notes;
        Currencies += data.Amount;
        Value += data.Value;
        // One line for each price that the triple is split into.
        foreach (var donation in data.Amount.AsAlliancePrices()) Announce(new ChatSystemMessageData.Donate(GetProfile(data.Profile), donation));
    }

    /// <summary>
    /// Adds to the parts that the alliance owns. The logo it shows changes only through Edit.
    /// </summary>
    public void BuyLogoParts(AllianceProfileLogoPriceParam data)
    {
        Pay(data.Price);
        LogoOwnedParts.Append(new(data.Logo));
    }

    public IAllianceBooster ActivateBooster(ProfileIDPriceEndParam data)
    {
        // Looked up before paying, so a lookup that throws costs nothing.
        var booster = Boosters[data.ID];
        Pay(data.Price);
        booster.End = data.End;
        Announce(new ChatSystemMessageData.BoosterActivate(GetProfile(data.Profile), booster.BoosterBaseInfo));
        return booster;
    }

    public void UpgradeBooster(ProfileIDPriceParam data)
    {
        var booster = Boosters[data.ID];
        Pay(data.Price);
        booster.Level++;
        Announce(new ChatSystemMessageData.BoosterUpgrade(GetProfile(data.Profile), booster.BoosterBaseInfo));
    }

    public void UpgradePerk(ProfileIDPriceParam data)
    {
        var perk = Perks[data.ID];
        Pay(data.Price);
        perk.Level++;
        Announce(new ChatSystemMessageData.PerkUpgrade(GetProfile(data.Profile), perk.PerkBaseInfo));
    }

    public void Progress(AllianceProjectProgressParam data)
    {
        Experience += data.Experience;
        Currencies += data.Currencies;
        Value += data.Value;
        Project.Points += data.Points;
        Project.ExperienceGained += data.Experience;
        Project.CurrenciesGained += data.Currencies;
        // The alliance keeps the gain even if the one who earned it is no member any more.
        if (Members.TryGetValue(data.Profile, out var member))
        {
            member.ProjectPoints += data.Points;
            member.ProjectPointsCurrent += data.Points;
        }
        if (data.Experience > 0) TryLevelUp();
    }

    public void StartProject(int id)
    {
        // The new project is given the number of members at its start, and its points and gains
        // start afresh. Members lose only their current points; ProjectPoints goes on adding up.
        Project = new(Members.Count);
        foreach (var member in Members.Values) member.ProjectPointsCurrent = 0;
        if (AllianceProjectData.DidProjectStartASeason(id)) Value = 0;
    }

    /// <summary>Writes a line into the members' channel.</summary>
    public void Announce(ChatSystemMessageData line)
    {
        // Both ends write the line into their own chat, but only the client has listeners to
        // notify.
        Chat.Append(line, IsClient);
        if (IsClient) AllianceEventHandling.NotifyAllianceChatSystemMessageReceived();
    }

    /// <summary>One level at a time: what is left over waits for the next gain.</summary>
    private void TryLevelUp()
    {
        // At the last level there is no next one, and experience just piles up. Otherwise, with
        // 240 points and a requirement of 100, one level is gained and 140 stay, even if they
        // would do for another level.
        if (LevelInfo.NextLevel is not { } next || Experience < next.ExperienceRequirement) return;

        LevelInfo = next;
        Experience -= next.ExperienceRequirement;
        // LevelInfo is already the new level here. Each booster or perk that unlocks at exactly
        // this level gets a line of its own.
        foreach (var booster in Boosters)
            if (booster.BoosterBaseInfo.UnlockLevel == next.Level) Announce(new ChatSystemMessageData.LevelUpBooster());
        foreach (var perk in Perks)
            if (perk.PerkBaseInfo.UnlockLevel == next.Level) Announce(new ChatSystemMessageData.LevelUpPerk());
    }

    private ProfileInfo GetProfile(string id) => ProfileInfoManager.Of(IsClient).Get(id);
}
