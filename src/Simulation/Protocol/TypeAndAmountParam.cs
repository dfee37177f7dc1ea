namespace Simulation.Protocol;

public class TypeAndAmountParam : ParamBase
{
    public int Amount;
    public string Type = "";
}
