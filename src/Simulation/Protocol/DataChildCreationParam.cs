namespace Simulation.Protocol;

/// <summary>Something new in the world.</summary>
public abstract class DataChildCreationParam : ParamBase
{
    public int ID;
}
