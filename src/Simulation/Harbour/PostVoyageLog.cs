namespace Simulation.Harbour;

/// <summary>Home again.</summary>
public sealed class PostVoyageLog(ShipData shipData) : VoyageLogStatusBase(shipData)
{
    public void GenerateMessages(QelTimespan end) => CreateServerMessage("VOAYAGE_END_01", end);
}
