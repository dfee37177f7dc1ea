using Simulation.Configuration;

namespace Client.Views.Harbour;

/// <summary>A way from a dock to the open sea.</summary>
/// <param name="PathType">How far the voyage goes.</param>
/// <param name="Path">Seen from the dock.</param>
public sealed record ShipPath(ShipPathType PathType, PointPath Path);
