/*
 * Names a player by ID and flags whether the state is from release.
 */
namespace Simulation.Protocol.Payloads;

public sealed class StateSetParam : ParamBase
{
    public bool FromRelease;
    public required string PlayerID;
}
