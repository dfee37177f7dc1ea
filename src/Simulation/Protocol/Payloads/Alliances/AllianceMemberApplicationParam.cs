/*
 * Adds the letter of an application, which has to be given, to the alliance number.
 */
namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceMemberApplicationParam : AllianceParam
{
    public required string Letter;
}
