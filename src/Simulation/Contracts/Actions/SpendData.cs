namespace Simulation.Contracts.Actions;

public class SpendData : ContractActionData
{
    public const string CoinsAsType = "Coins";
    public const string NotesAsType = "Notes";
    public const string FuelAsType = "Fuel";

    public string TypeString = "";

    public override string ToString() => "Spend";
}
