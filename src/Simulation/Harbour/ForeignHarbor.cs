namespace Simulation.Harbour;

/// <summary>In the port of the trade city.</summary>
public sealed class ForeignHarbor(ShipData shipData) : VoyageLogStatusBase(shipData)
{
    public void GenerateMessages(QelTimespan start, QelTimespan end)
    {
        CreateServerMessage("AT_DESTINATION_HARBOR_01", start);
        CreateServerMessage("AT_DESTINATION_HARBOR_02", start);
        CreateServerMessage("AT_DESTINATION_HARBOR_03", end);
        CreateServerMessage("AT_DESTINATION_HARBOR_04", end);
    }
}
