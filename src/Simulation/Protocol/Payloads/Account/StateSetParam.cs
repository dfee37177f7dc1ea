/*
 * Names a player by ID, with a release flag that is false unless set.
 */
namespace Simulation.Protocol.Payloads.Account;

public sealed class StateSetParam : ParamBase
{
    public bool FromRelease;
    public required string PlayerID;
}
