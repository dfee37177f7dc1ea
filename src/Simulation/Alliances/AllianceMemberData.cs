using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Alliances;

/// <summary>Somebody in an alliance, and what he may do to the others.</summary>
public partial class AllianceMemberData(ProfileInfo profile, AllianceRole role)
{
    public AllianceMemberData(Serialized data, bool isClient) : this(ProfileInfoManager.Of(isClient).Get(data.Profile), data.Role) =>
        (DonationAmount, ProjectPoints, ProjectPointsCurrent) = (data.DonationAmount, data.ProjectPoints, data.ProjectPointsCurrent);

    public ProfileInfo Profile { get; } = profile;
    public AllianceRole Role { get; set; } = role;

    /// <summary>Notes spent on the alliance's supplies.</summary>
    public int DonationAmount { get; set; }

    /// <summary>The points of all weeks.</summary>
    public int ProjectPoints { get; set; }

    public int ProjectPointsCurrent { get; set; }

    public bool IsManager => Role >= AllianceRole.Manager;

    private static Parameters.AlliancePermissionsInfo Permissions => Parameters.Current.AlliancePermissions;

    public bool Holds(Parameters.AlliancePermissionsInfo.RolePermission permission) => permission.MinimumRole <= Role;

    public bool CanKick(AllianceMemberData target) => Holds(Permissions.KickMembers) && Role > target.Role;

    /// <summary>Only the head of the alliance decides about its managers.</summary>
    public bool CanPromote(AllianceMemberData target) =>
        Holds(Permissions.PromoteAndDemote) && Role > target.Role && !(Role == AllianceRole.Director && target.Role == AllianceRole.Manager);

    public bool CanDemote(AllianceMemberData target) => CanPromote(target) && target.Role != AllianceRole.Member;
}
