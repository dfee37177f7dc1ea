/*
 * Pairs an alliance role with the whole serialized profile of a player.
 */
using Simulation.Alliances;
using Simulation.Players;

namespace Simulation.Protocol.Payloads;

public sealed class ProfileInfoRoleParam : ParamBase
{
    public required ProfileInfo.Serialized Profile;
    public AllianceRole Role;
}
