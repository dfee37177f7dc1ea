/*
 * Logs one closing message, stamped with the end of its leg.
 */
namespace Simulation.Harbour;

/// <summary>Home again.</summary>
public sealed class PostVoyageLog(ShipData shipData) : VoyageLegLog(shipData)
{
    public override void GenerateMessages() => CreateServerMessage("VOAYAGE_END_01", EndTime);
}
