/*
 * Adds one alliance role to what ProfileTargetParam carries about the change.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads;

public sealed class AllianceRoleChangeResultParam : ProfileTargetParam
{
    public AllianceRole Role;
}
