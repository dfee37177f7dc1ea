/*
 * Carries one log message with its ship and its time.
 */
namespace Simulation.Protocol.Payloads.Harbour;

public sealed class CaptainLogParam : ParamBase
{
    public required string Message;
    public int ShipId;
    public Timestamp Timestamp;
}
