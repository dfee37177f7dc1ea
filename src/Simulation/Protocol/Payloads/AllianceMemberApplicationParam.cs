/*
 * Adds the letter of an application to the number of the alliance.
 */
namespace Simulation.Protocol.Payloads;

public sealed class AllianceMemberApplicationParam : AllianceParam
{
    public required string Letter;
}
