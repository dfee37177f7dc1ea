using Server.Society.Alliances;
using Server.Worlds;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Alliances;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules.Alliances;

/// <summary>
/// Who may come into an alliance, and what its members may do to each other. Somebody else may have been quicker, so what
/// can't be done is left out without a reproach.
/// </summary>
internal static class MembershipRules
{
    private static Parameters.AlliancePermissionsInfo Permissions => Parameters.Current.AlliancePermissions;

    /// <summary>The player's alliance; none if the ID is another's, or he lacks the permission in it.</summary>
    public static AllianceData? FindOwn(World world, int? id, Parameters.AlliancePermissionsInfo.RolePermission? permission = null) =>
        world.Player.Alliance is { } own && (id ?? own.ID) == own.ID
            && (permission is null || own.Members[world.ID].Holds(permission)) ? own : null;

    public static void Search(World world, AllianceSearchParam data) =>
        world.TellAtLength(Types.AllianceSearch, () => world.Society.Alliances.Search(data, world.Player));

    public static void TellRanking(World world, NoDataParam data) =>
        world.TellAtLength(Types.AllianceProjectLeaderboard, () => world.Society.Alliances.Rank(world.Player.Alliance));

    public static bool TryJoin(World world, AllianceParam data)
    {
        world.Publish();
        return (MayChangeOver(world) && world.Society.Alliances.Find(data.Alliance) is { } alliance && alliance != world.Player.Alliance
            && alliance.EnlistmentMode == AllianceEnlistmentMode.Open && alliance.WouldTake(world.Player.LevelInfo.Level)
            && world.Society.Memberships.TryJoin(alliance, world.ID))
            || TurnAway(world, data.Alliance);
    }

    public static bool TryApply(World world, AllianceMemberApplicationParam data)
    {
        world.Publish();
        return (MayChangeOver(world) && SettingsRules.IsAllowed(world, AllianceEventHandling.ProfanityCheckType.Application, ref data.Letter)
            && world.Society.Alliances.Find(data.Alliance) is { } alliance
            && world.Society.Memberships.TryApply(alliance, world.ID, data.Letter))
            || TurnAway(world, data.Alliance);
    }

    public static bool TryAccept(World world, AllianceTargetParam data)
    {
        if (FindOwn(world, data.Alliance, Permissions.ManageApplications) is not { IsFull: false } alliance
            || !alliance.HasApplicationOf(data.Target))
            return TurnAway(world, data.Alliance);

        world.Society.Memberships.Admit(alliance, data.Target);
        return true;
    }

    /// <summary>Everybody may take back his own.</summary>
    public static bool TryReject(World world, AllianceTargetParam data)
    {
        var alliance = data.Target == world.ID
            ? world.Society.Alliances.Find(data.Alliance)
            : FindOwn(world, data.Alliance, Permissions.ManageApplications);
        if (alliance?.HasApplicationOf(data.Target) != true) return TurnAway(world, data.Alliance);

        world.Society.Memberships.Reject(alliance, data.Target);
        return true;
    }

    /// <summary>The head hands the alliance over first, unless nobody else is left in it.</summary>
    public static bool TryLeave(World world, AllianceParam data)
    {
        if (FindOwn(world, data.Alliance) is not { } alliance || (IsHead(world) && alliance.Members.Count > 1)) return false;

        world.Society.Memberships.Leave(world.ID);
        return true;
    }

    public static bool TryKick(World world, AllianceTargetParam data)
    {
        if (FindOwn(world, data.Alliance) is not { } alliance || !alliance.Members.TryGetValue(data.Target, out var target)) return false;
        if (!alliance.Members[world.ID].CanKick(target)) return false;

        world.Society.Memberships.Kick(alliance, world.ID, data.Target);
        return true;
    }

    /// <summary>One step up or down, from the role that the actor has seen.</summary>
    public static bool TryChangeRole(World world, AllianceRoleChangeParam data)
    {
        if (FindOwn(world, data.Alliance) is not { } alliance || !alliance.Members.TryGetValue(data.Target, out var target)) return false;

        // Roles are compared by their names: one that doesn't exist has no rank.
        var (actor, wanted) = (alliance.Members[world.ID], data.ToRole.Value);
        var isStep = (actor.CanPromote(target) && target.Role.GetPromoteRole().Value == wanted)
            || (actor.CanDemote(target) && target.Role.GetDemoteRole().Value == wanted);
        if (!isStep || target.Role.Value != data.FromRole.Value) return false;

        world.Society.Memberships.ChangeRole(alliance, world.ID, data.Target, data.ToRole);
        return true;
    }

    /// <summary>The way into an alliance leads through an office, and nobody leaves his own without a head.</summary>
    private static bool MayChangeOver(World world) => world.Sandbox.AllianceOffice is not null && !IsHead(world);

    private static bool IsHead(World world) => world.Player.Alliance?.Head == world.ID;

    /// <summary>The player hears that he is no applicant there, unless he is. That ends the wait of whichever screen has asked.</summary>
    private static bool TurnAway(World world, int alliance)
    {
        if (world.Society.Alliances.Find(alliance)?.HasApplicationOf(world.ID) != true)
            world.Sandbox.SendEvent.AllianceMemberApplicationReject(alliance, world.ID);
        return false;
    }
}
