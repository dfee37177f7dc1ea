/*
 * Sets the lowest role for each alliance action. Every action has its own field for the JSON, and
 * Dictionary gathers the same objects under readable names. It is built anew at each read:
 * changing a permission through it changes the setting, while adding an entry to it is lost.
 */
using Newtonsoft.Json;
using Simulation.Alliances;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>The lowest role that may do a thing.</summary>
    public class AlliancePermissionsInfo
    {
        public RolePermission AdjustSettings = new();
        public RolePermission KickMembers = new();
        public RolePermission ManageApplications = new();
        public RolePermission PromoteAndDemote = new();
        public RolePermission RemoveAlliance = new();
        public RolePermission UseSupplies = new();

        /// <summary>In the order in which the permissions are shown.</summary>
        [JsonIgnore]
        public Dictionary<string, RolePermission> Dictionary => new()
        {
            ["Kick Members"] = KickMembers,
            ["Manage Applications"] = ManageApplications,
            ["Promote And Demote"] = PromoteAndDemote,
            ["Use Supplies"] = UseSupplies,
            ["Adjust Settings"] = AdjustSettings,
            ["Remove Alliance"] = RemoveAlliance,
        };

        public class RolePermission
        {
            /// <summary>
            /// Holds the role with value 0 when the data leaves it out.
            /// </summary>
            public AllianceRole MinimumRole;
            public string PermissionKey = "";
        }
    }
}
