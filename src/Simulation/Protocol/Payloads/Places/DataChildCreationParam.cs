namespace Simulation.Protocol.Payloads.Places;

/// <summary>Something new in the world.</summary>
public abstract class DataChildCreationParam : ParamBase
{
    public int ID;
}
