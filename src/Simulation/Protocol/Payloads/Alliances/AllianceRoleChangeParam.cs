/*
 * Carries both the old and new role of the targeted member.
 */
using Simulation.Alliances;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceRoleChangeParam : AllianceParam
{
    public AllianceRole FromRole;
    public required string Target;
    public AllianceRole ToRole;
}
