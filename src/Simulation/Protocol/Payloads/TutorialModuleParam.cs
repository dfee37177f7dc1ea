/*
 * Tells how far a named tutorial module has got, as a checkpoint out of a total.
 */
namespace Simulation.Protocol.Payloads;

public sealed class TutorialModuleParam : ParamBase
{
    public int CurrentCheckpoint;
    public required string ModuleName;
    public int TotalCheckpoints;
}
