namespace Simulation.Contracts;

public class TransportData : ContractActionData
{
    /// <summary>Cargo types; none for any.</summary>
    public string[] TypeStrings = [];

    public override string ToString() => "Transport";
}
