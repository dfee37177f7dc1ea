namespace Simulation.Harbour;

/// <summary>On the open sea, on the way out and on the way back.</summary>
public sealed class VoyageRandom(ShipData shipData) : RandomRemarks(shipData, "TRAVEL_FLAIR_");
