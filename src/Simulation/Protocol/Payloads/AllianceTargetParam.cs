/*
 * Pairs an alliance's number with a target, which is a text and has to be given.
 */
namespace Simulation.Protocol.Payloads;

public sealed class AllianceTargetParam : AllianceParam
{
    public required string Target;
}
