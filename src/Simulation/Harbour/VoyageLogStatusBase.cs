using Simulation.Model;

namespace Simulation.Harbour;

/// <summary>Writes the lines for one part of a voyage.</summary>
public abstract class VoyageLogStatusBase(ShipData shipData)
{
    protected const string Category = "Entries";

    protected ShipData ShipData { get; } = shipData;

    /// <summary>Writes a line on both ends.</summary>
    /// <param name="term">Its name among the captain's lines.</param>
    /// <param name="fromNow">When it will be read.</param>
    protected void CreateServerMessage(string term, QelTimespan fromNow = default) =>
        ShipData.Sandbox.SendEvent.CreateCaptainLog(ShipData.ID, Timekeeper.CurrentPhysicsStamp + fromNow, $"{Category}/{term}");
}
