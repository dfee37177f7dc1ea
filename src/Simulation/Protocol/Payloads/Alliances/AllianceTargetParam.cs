/*
 * Adds one required target to what AllianceParam carries, nothing more.
 */
namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceTargetParam : AllianceParam
{
    public required string Target;
}
