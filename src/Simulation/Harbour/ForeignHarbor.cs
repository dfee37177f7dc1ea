/*
 * Logs four fixed messages for the stay abroad, two stamped with the start of the leg and two with
 * its end.
 */
namespace Simulation.Harbour;

/// <summary>In the port of the trade city.</summary>
public sealed class ForeignHarbor(ShipData shipData) : VoyageLegLog(shipData)
{
    public override void GenerateMessages()
    {
        CreateServerMessage("AT_DESTINATION_HARBOR_01", StartTime);
        CreateServerMessage("AT_DESTINATION_HARBOR_02", StartTime);
        CreateServerMessage("AT_DESTINATION_HARBOR_03", EndTime);
        CreateServerMessage("AT_DESTINATION_HARBOR_04", EndTime);
    }
}
