/*
 * Changes who belongs to an alliance, and with each change tells the members and adjusts the world
 * of the company concerned. Create and Admit first clear away open applications and the old
 * membership, so that a company is in one alliance at most. Leave and Kick both end in Remove,
 * which dissolves an alliance that has no player left unless it is one of BotAlliances. Pauses
 * before a return lie in save.NextJoins, by company and alliance; only TryJoin heeds them.
 */
using Server.Society.Companies;
using Server.Worlds;
using Simulation.Alliances;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Society.Alliances;

/// <summary>Companies come into alliances, rise and go; everybody concerned hears of it. Whether the actor may is the caller's question.</summary>
public sealed class Memberships(SocietyKeeper society, SocietySave save)
{
    // Everybody else has to read who comes and goes.
    private static readonly QelTimespan PauseBetweenJoins = QelTimespan.FromMinutes(10);
    /// <summary>
    /// Also the longest wait that MayJoin believes. A pause longer than this one would be taken for
    /// a clock error and ignored.
    /// </summary>
    private static readonly QelTimespan PauseAfterKick = QelTimespan.FromDays(1);

    private static Parameters.AllianceGeneralInfo Rules => Parameters.Current.AllianceGeneral;

    private AllianceRegister Register => society.Alliances;
    private Post Post => society.Post;

    /// <summary>Members and applicants.</summary>
    public static IEnumerable<string> ListNamedIn(AllianceData? alliance) =>
        alliance?.Members.Keys.Union(alliance.Applications.Select(application => application.Profile.ID)) ?? [];

    public void Create(World world, AllianceCreationParam data)
    {
        // Old ties are cut before the new alliance is registered, so that FindOf has only one
        // answer for the founder.
        WithdrawApplications(world.ID);
        Leave(world.ID);
        // The same result builds the alliance, hands its tasks to the world and goes out as the
        // news, so all three agree on ID and tasks.
        var result = DescribeFounding(world, data);
        var founder = ProfileInfoManager.Of(isClient: false).Get(world.ID);
        var alliance = new AllianceData(result, founder, isClient: false);
        Register.All.Add(alliance);
        alliance.Announce(new ChatSystemMessageData.Join(founder));
        world.Processor.BeginMembership(alliance, result.Tasks);
        Post.Tell(world.ID, Types.AllianceCreate, result);
        society.SaveWith(world);
    }

    /// <summary>The company leaves the alliance that it was in, and takes back what it has asked of others.</summary>
    public void Admit(AllianceData alliance, string id)
    {
        // Goes first and silently. Otherwise WithdrawApplications would find this application too
        // and tell everybody that it was rejected.
        alliance.RemoveApplications(id);
        WithdrawApplications(id);
        Leave(id);
        // Told before AddMember, so it goes to the old members only. The newcomer gets the whole
        // alliance with AllianceJoin instead, which is built once he is in it.
        Post.Tell(alliance.Members.Keys, Types.AllianceMemberJoin, new ProfileInfoRoleParam
        {
            Profile = society.Describe(id),
            Role = AllianceRole.Member,
        });
        alliance.AddMember(id, AllianceRole.Member);
        Post.Visit(id, world =>
        {
            var tasks = TaskOffers.Draw(world);
            world.Processor.BeginMembership(alliance, tasks);
            world.PassOn(Types.AllianceJoin, new AllianceJoinParam
            {
                Alliance = new(alliance),
                Profiles = [.. ListNamedIn(alliance).Select(society.Describe)],
                Tasks = tasks,
            });
        });
        if (!Bot.Owns(id)) society.Bots.Receive(alliance, id);
        society.SaveSoon();
    }

    /// <summary>Into an open alliance, without asking anybody.</summary>
    public bool TryJoin(AllianceData alliance, string id)
    {
        // Asks only about the pause. Mode, level and room have to be settled before the call.
        if (!MayJoin(alliance, id)) return false;

        Admit(alliance, id);
        // Holds for this alliance alone. Whoever joins at 12:00 and leaves at 12:03 can join it
        // again from 12:10, but another one at once.
        Postpone(alliance, id, PauseBetweenJoins);
        return true;
    }

    public bool TryApply(AllianceData alliance, string id, string letter)
    {
        var profile = society.Describe(id);
        if (alliance.EnlistmentMode != AllianceEnlistmentMode.Invite || profile.Level < alliance.EnlistmentLevelRequirement) return false;
        if (alliance.Members.ContainsKey(id) || alliance.HasApplicationOf(id)) return false;
        // The first limit counts what lies with this alliance, the second what this company has
        // asked of all alliances. A limit of 5 refuses the sixth.
        if (alliance.Applications.Count >= Rules.ApplicationIncomingMax || Register.ListAskedBy(id).Count >= Rules.ApplicationOutgoingMax)
            return false;

        alliance.Applications.Add(new(ProfileInfoManager.Of(isClient: false).Get(id), letter));
        var news = new AllianceMemberApplicationResultParam { Alliance = alliance.ID, Letter = letter, Profile = profile };
        Post.Tell(alliance.Members.Keys.Append(id), Types.AllianceMemberApplication, news);
        // Comes after the application is stored and told, so that the bots find it in the list and
        // the news of it goes out first.
        society.Bots.Consider(alliance, id);
        society.SaveSoon();
        return true;
    }

    public void Reject(AllianceData alliance, string applicant)
    {
        alliance.RemoveApplications(applicant);
        var news = new AllianceTargetParam { Alliance = alliance.ID, Target = applicant };
        Post.Tell(alliance.Members.Keys.Append(applicant), Types.AllianceMemberApplicationReject, news);
        society.SaveSoon();
    }

    /// <summary>
    /// A withdrawal is told as a rejection, to the members and to the applicant himself.
    /// </summary>
    public void WithdrawApplications(string id)
    {
        foreach (var asked in Register.ListAskedBy(id)) Reject(asked, id);
    }

    /// <summary>A head who goes hands over to the next in rank, a player before any bot.</summary>
    public void Leave(string id)
    {
        // Create and Admit call this for anybody, so having no alliance is no error.
        if (Register.FindOf(id) is not { } alliance) return;

        // False sorts before true, so players come before bots and rank decides only within each
        // group. A player who is a plain member inherits before a bot who is a manager.
        var heir = alliance.Members.Values.Where(member => member.Profile.ID != id)
            .OrderBy(member => Bot.Owns(member.Profile.ID)).ThenByDescending(member => member.Role).FirstOrDefault();
        // Has to happen before Remove: afterwards there would be no CEO, and Head would throw. An
        // alliance that ends with this departure needs no heir.
        if (alliance.Head == id && heir is not null && !EndsWithout(alliance, id)) ChangeRole(alliance, id, heir.Profile.ID, AllianceRole.CEO);
        // Told while he is still a member, so that he hears it as well. Kick keeps the same order.
        Post.Tell(alliance.Members.Keys, Types.AllianceMemberLeave, new IDParam<string> { ID = id });
        Remove(alliance, id, kickedBy: null);
    }

    public void Kick(AllianceData alliance, string actor, string target)
    {
        // Unlike Leave, this looks for no heir.
        Post.Tell(alliance.Members.Keys, Types.AllianceMemberKick, new ProfileTargetParam { Profile = actor, Target = target });
        Remove(alliance, target, actor);
    }

    public void ChangeRole(AllianceData alliance, string actor, string target, AllianceRole role)
    {
        var news = new AllianceRoleChangeResultParam { Profile = actor, Target = target, Role = role };
        // The news itself is applied to the alliance before it is sent, so that the members hear
        // just what was changed.
        alliance.ChangeRole(news);
        if (role == AllianceRole.Member) Post.Visit(target, static world => world.Processor.RevertToDefaultChannel());
        Post.Tell(alliance.Members.Keys, Types.AllianceMemberRoleChange, news);
        if (role == AllianceRole.CEO)
        {
            // A head can't change over, so what he asked of others before falls away.
            WithdrawApplications(target);
            society.Bots.ConsiderAll(alliance);
        }
        society.SaveSoon();
    }

    /// <summary>Whoever applies instead is for the managers to judge.</summary>
    private bool MayJoin(AllianceData alliance, string id)
    {
        // Without an entry the default stamp counts, and the wait comes out negative. Until 12:10
        // is 6 minutes at 12:04 and refuses; a wait of 3 days exceeds PauseAfterKick and lets him
        // in.
        var wait = (save.NextJoins.GetValueOrDefault(id)?.GetValueOrDefault(alliance.ID) ?? default) - Timestamp.Now;
        // One that is longer than any comes from a clock that has been put right.
        return wait <= QelTimespan.Zero || wait > PauseAfterKick;
    }

    private void Postpone(AllianceData alliance, string id, QelTimespan pause)
    {
        if (!save.NextJoins.TryGetValue(id, out var nextJoins)) save.NextJoins[id] = nextJoins = [];
        // Clears this company's pauses that have run out, so that the save doesn't collect them. A
        // dictionary allows removal while it is enumerated, but no new key, so the new entry
        // follows after the loop.
        foreach (var (past, stamp) in nextJoins)
            if (Timestamp.Now >= stamp) nextJoins.Remove(past);
        nextJoins[alliance.ID] = Timestamp.Now + pause;
    }

    /// <summary>A player's alliance doesn't go on with bots alone.</summary>
    private static bool EndsWithout(AllianceData alliance, string id) =>
        !BotAlliances.Includes(alliance) && alliance.Members.Keys.All(member => member == id || Bot.Owns(member));

    /// <summary>
    /// Takes an ID and draws tasks, so each call uses something up; call it once for each founding.
    /// </summary>
    private AllianceCreationResultParam DescribeFounding(World world, AllianceCreationParam data)
    {
        var logo = new AllianceLogoData(data.Logo);
        return new()
        {
            ID = Register.TakeID(),
            Name = data.Name,
            Description = data.Description,
            Language = data.Language,
            Region = data.Region,
            EnlistmentMode = data.EnlistmentMode,
            EnlistmentLevelRequirement = data.EnlistmentLevelRequirement,
            Tags = data.Tags,
            Logo = data.Logo,
            LogoOwnedParts = new(AllianceLogoPartsSetData.GetPremiumPartsFrom(logo)),
            Boosters = [],
            Perks = [],
            Project = new(),
            Profile = society.Describe(world.ID),
            Tasks = TaskOffers.Draw(world),
            CostNotesCreate = Rules.CreationCostNotes,
            CostNotesLogo = logo.GetCostNotes(),
        };
    }

    private void Remove(AllianceData alliance, string id, string? kickedBy)
    {
        alliance.RemoveMember(id, kickedBy);
        // A day replaces whatever is left of the pause after joining. Whoever leaves by himself
        // keeps the pause that he has.
        if (kickedBy is not null) Postpone(alliance, id, PauseAfterKick);
        Post.Visit(id, static world =>
        {
            world.Processor.EndMembership();
            world.Processor.RevertToDefaultChannel();
        });
        // The member is gone by now, so this asks whether only bots, or nobody, remain.
        if (EndsWithout(alliance, id)) Dissolve(alliance);
        society.SaveSoon();
    }

    private void Dissolve(AllianceData alliance)
    {
        // Reject takes applications out of this list, so the loop needs a copy. It also runs
        // before the members are cleared, because they are told too.
        foreach (var application in alliance.Applications.ToArray()) Reject(alliance, application.Profile.ID);
        foreach (var chat in Chat.Channels.Of(alliance)) chat.Messages.Clear();
        alliance.Members.Clear();
        Register.All.Remove(alliance);
    }
}
