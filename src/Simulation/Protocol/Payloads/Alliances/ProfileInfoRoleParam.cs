/*
 * Sends a whole serialized profile with a role, not just an ID.
 */
using Simulation.Alliances;
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class ProfileInfoRoleParam : ParamBase
{
    public required ProfileInfo.Serialized Profile;
    public AllianceRole Role;
}
