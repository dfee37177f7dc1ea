/*
 * Ties one point in time to the player whom ProfileParam names.
 */
namespace Simulation.Protocol.Payloads.Profiles;

public sealed class ProfileTimestampParam : ProfileParam
{
    public Timestamp Timestamp;
}
