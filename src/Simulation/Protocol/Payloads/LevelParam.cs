namespace Simulation.Protocol.Payloads;

public sealed class LevelParam : ParamBase
{
    public int Level;
}
