namespace Simulation.Harbour;

/// <summary>What the captain writes down on a voyage.</summary>
public sealed partial class VoyageLog
{
    private readonly ShipData _shipData;

    public VoyageLog(ShipData ship) => _shipData = ship;

    public VoyageLog(Serialized data, ShipData ship) : this(ship) => Entries = data.Entries;

    public List<Entry> Entries { get; } = [];

    /// <summary>A line that is there already, perhaps as part of the new one, is not written again.</summary>
    public void AddEntry(Timestamp timestamp, string text)
    {
        if (!Entries.Exists(entry => text.Contains(entry.Log, StringComparison.Ordinal))) Entries.Add(new() { Log = text, Timestamp = timestamp });
    }

    /// <summary>A line: a term of the texts, or a plain text.</summary>
    public sealed class Entry
    {
        public string Log = "";
        public Timestamp Timestamp;
    }

    public sealed class Serialized
    {
        public List<Entry> Entries = [];

        public Serialized() { }

        public Serialized(VoyageLog data) => Entries = data.Entries;
    }
}
