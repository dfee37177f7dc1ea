namespace Simulation.Contracts.Actions;

public class TransportData : ContractActionData
{
    /// <summary>Cargo types; none for any.</summary>
    public string[] TypeStrings = [];

    public override ContractActionData Copy()
    {
        var copy = (TransportData)base.Copy();
        copy.TypeStrings = [.. TypeStrings];
        return copy;
    }

    public override string ToString() => "Transport";
}
