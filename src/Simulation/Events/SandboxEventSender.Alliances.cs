/*
 * Packs alliance requests into payload objects and hands them to Send under a packet type, without
 * touching the player or the alliance on this end. The methods return nothing, so an answer has to
 * reach the caller by another path. Where a request concerns the player's own alliance, the ID
 * usually comes from OwnAlliance at the moment of the call; requests that may concern another
 * alliance take the ID or the alliance as an argument. The booster and perk requests carry no
 * alliance ID.
 */
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Alliances.Perks;
using Simulation.Configuration;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;

namespace Simulation.Events;

/// <summary>
/// What the player asks of alliances. Nothing changes before the server has answered; where notes are due, the screen has
/// paid them already.
/// </summary>
public sealed partial class SandboxEventSender
{
    /// <summary>
    /// Read anew at each use, so it follows Player.Alliance as it stands then. In alliance 57 it
    /// gives 57; without an alliance it gives 0, and the methods here send that 0 like any other
    /// ID.
    /// </summary>
    private int OwnAlliance => Player.Alliance?.ID ?? 0;

    /// <summary>
    /// The tags arrive as localization entries, but the packet carries just their IDs, gathered in
    /// a new list. The list must exist, as ConvertAll cannot run on null; an empty one gives an
    /// empty list.
    /// </summary>
    public void AllianceCreate(
        string name, string description, string language, string region, int enlistmentLevelRequirement, AllianceEnlistmentMode enlistmentMode,
        List<Parameters.IDLocalization> tags, AllianceLogoData logo) => Send(SimulatonDataPacketTypes.AllianceCreate, new AllianceCreationParam
        {
            Name = name,
            Description = description,
            Language = language,
            Region = region,
            EnlistmentLevelRequirement = enlistmentLevelRequirement,
            EnlistmentMode = enlistmentMode,
            Tags = tags.ConvertAll(tag => tag.ID),
            Logo = new(logo),
        });

    /// <summary>
    /// Here the tags are plain strings already, unlike in AllianceCreate. The payload has no mark
    /// for a setting left alone, so the caller passes the current value of whatever is not edited.
    /// </summary>
    public void AllianceSettingsEdit(
        int allianceID, string name, string description, string language, string region, int enlistmentLevelRequirement,
        AllianceEnlistmentMode enlistmentMode, List<string> tags,
        AllianceLogoData logo) => Send(SimulatonDataPacketTypes.AllianceSettingsEdit, new AllianceSettingsParam
        {
            Alliance = allianceID,
            Name = name,
            Description = description,
            Language = language,
            Region = region,
            EnlistmentLevelRequirement = enlistmentLevelRequirement,
            EnlistmentMode = enlistmentMode,
            Tags = tags,
            Logo = new(logo),
        });

    /// <summary>Arguments that are 0, empty or without a value set no limit.</summary>
    public void AllianceSearch(
        int levelMin = 0, string? name = null, string? language = null, string? region = null, int enlistmentLevelRequirement = 0,
        AllianceEnlistmentMode enlistmentMode = default, List<string>? tags = null, int membersCountMin = 0, int membersCountMax = 0) =>
        Send(SimulatonDataPacketTypes.AllianceSearch, new AllianceSearchParam
        {
            LevelMin = levelMin,
            Name = name,
            Language = language,
            Region = region,
            EnlistmentLevelRequirement = enlistmentLevelRequirement,
            EnlistmentMode = enlistmentMode,
            Tags = tags,
            MembersCountMin = membersCountMin,
            MembersCountMax = membersCountMax,
        });

    /// <summary>
    /// The type travels with the text, so one packet type serves the different kinds of check. The
    /// verdict is not known when this returns.
    /// </summary>
    public void AllianceProfanityCheck(AllianceEventHandling.ProfanityCheckType type, string content) =>
        Send(SimulatonDataPacketTypes.AllianceProfanityCheck, new AllianceProfanityCheckParam { Type = type, Content = content });

    /// <summary>
    /// The ID comes from the alliance applied to, because OwnAlliance would name the player's
    /// present one, or 0.
    /// </summary>
    public void AllianceMemberApplication(AllianceInfo alliance, string letter) =>
        Send(SimulatonDataPacketTypes.AllianceMemberApplication, new AllianceMemberApplicationParam { Alliance = alliance.ID, Letter = letter });

    /// <summary>The player leaves the one that he is in.</summary>
    public void AllianceJoin(AllianceInfo alliance) => Send(SimulatonDataPacketTypes.AllianceJoin, new AllianceParam { Alliance = alliance.ID });

    /// <summary>
    /// Call it while Player.Alliance is still set: the ID is read here, and after clearing it the
    /// packet would name alliance 0.
    /// </summary>
    public void AllianceLeave() => Send(SimulatonDataPacketTypes.AllianceLeave, new AllianceParam { Alliance = OwnAlliance });

    /// <summary>
    /// Target is the applicant's profile ID; the application has no ID of its own in the packet.
    /// </summary>
    public void AllianceMemberApplicationAccept(AllianceApplicationData application) =>
        Send(SimulatonDataPacketTypes.AllianceMemberApplicationAccept, new AllianceTargetParam
        {
            Alliance = OwnAlliance,
            Target = application.Profile.ID,
        });

    /// <summary>With his own ID the player takes an application back.</summary>
    public void AllianceMemberApplicationReject(int allianceID, string applicantID) =>
        Send(SimulatonDataPacketTypes.AllianceMemberApplicationReject, new AllianceTargetParam { Alliance = allianceID, Target = applicantID });

    public void AllianceMemberKick(AllianceMemberData member) =>
        Send(SimulatonDataPacketTypes.AllianceMemberKick, new AllianceTargetParam { Alliance = OwnAlliance, Target = member.Profile.ID });

    /// <summary>
    /// FromRole is read from the member during the call, so the caller must leave member.Role alone
    /// beforehand. If it were set to the new role first, FromRole and ToRole would be equal and the
    /// change could not be told from the packet.
    /// </summary>
    public void AllianceMemberRoleChange(AllianceMemberData member, AllianceRole role) => Send(
        SimulatonDataPacketTypes.AllianceMemberRoleChange,
        new AllianceRoleChangeParam { Alliance = OwnAlliance, Target = member.Profile.ID, FromRole = member.Role, ToRole = role });

    public void AllianceCurrencyPurchase(AlliancePriceTriple amount) =>
        Send(SimulatonDataPacketTypes.AllianceCurrencyPurchase, new AlliancePriceAmountParam { Alliance = OwnAlliance, Amount = amount });

    public void AllianceLogoPurchase(AllianceLogoData logo) =>
        Send(SimulatonDataPacketTypes.AllianceLogoPurchase, new AllianceLogoParam { Alliance = OwnAlliance, Logo = new(logo) });

    /// <summary>
    /// The price is sent as the caller gives it and is not worked out from levelInfo here. Whoever
    /// changes how prices are found has to do so at the caller.
    /// </summary>
    public void AllianceBoosterActivate(IAllianceBooster booster, AllianceBoosterLevelInfo levelInfo, AlliancePriceTriple price) =>
        Send(SimulatonDataPacketTypes.AllianceBoosterActivate, new IDLevelPriceParam
        {
            ID = booster.ID,
            Level = levelInfo.Level,
            Price = price,
        });

    /// <summary>
    /// Carries no price, unlike the activation. The level is that of the levelInfo passed in, with
    /// nothing added to it.
    /// </summary>
    public void AllianceBoosterUpgrade(IAllianceBooster booster, AllianceBoosterLevelInfo levelInfo) =>
        Send(SimulatonDataPacketTypes.AllianceBoosterUpgrade, new IDLevelParam { ID = booster.ID, Level = levelInfo.Level });

    /// <summary>
    /// Uses the same payload as the booster upgrade, so the packet type alone tells whether the ID
    /// belongs to a perk or to a booster.
    /// </summary>
    public void AlliancePerkUpgrade(IAlliancePerk perk, AlliancePerkLevelInfo levelInfo) =>
        Send(SimulatonDataPacketTypes.AlliancePerkUpgrade, new IDLevelParam { ID = perk.ID, Level = levelInfo.Level });
}
