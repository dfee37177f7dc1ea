/*
 * Reports the target's resulting role; the old one isn't repeated.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceRoleChangeResultParam : ProfileTargetParam
{
    public AllianceRole Role;
}
