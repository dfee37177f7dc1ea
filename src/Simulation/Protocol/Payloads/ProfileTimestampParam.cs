/*
 * Ties one point in time to the player in the base.
 */
namespace Simulation.Protocol.Payloads;

public sealed class ProfileTimestampParam : ProfileParam
{
    public Timestamp Timestamp;
}
