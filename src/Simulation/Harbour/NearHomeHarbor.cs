namespace Simulation.Harbour;

/// <summary>In sight of the home port, on the way out and on the way back.</summary>
public sealed class NearHomeHarbor(ShipData shipData) : RandomRemarks(shipData, "NEAR_HARBOR_");
