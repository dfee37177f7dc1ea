/*
 * Ties a road's data to a scene object; Data is null until someone sets it.
 */
using Engine.Scenes;
using Simulation.Roads;

namespace Client.Views;

/// <summary>Shows a road.</summary>
public sealed class RoadSpline : Component
{
    [NotAuthored] public RoadData Data { get; set; } = null!;
}
