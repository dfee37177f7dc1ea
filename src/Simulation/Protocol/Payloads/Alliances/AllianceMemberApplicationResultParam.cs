/*
 * Brings the letter of an application and a serialized profile, beside the alliance number from
 * the base.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Alliances;

public sealed class AllianceMemberApplicationResultParam : AllianceParam
{
    public required string Letter;
    public required ProfileInfo.Serialized Profile;
}
