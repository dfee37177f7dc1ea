namespace Simulation.Alliances;

public struct AlliancePrice(int amount, AllianceCurrency currency)
{
    public int Amount = amount;
    public AllianceCurrency Currency = currency;

    /// <summary>A free thing may have no currency at all.</summary>
    public readonly int GetNotesValue() => Amount == 0 ? 0 : Currency.GetNotesValue() * Amount;
}
