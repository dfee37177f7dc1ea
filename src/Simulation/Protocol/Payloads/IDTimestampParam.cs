/*
 * Adds a time to an ID and leaves the ID's type open.
 */
namespace Simulation.Protocol.Payloads;

public sealed class IDTimestampParam<T> : IDParam<T>
{
    public Timestamp Timestamp;
}
