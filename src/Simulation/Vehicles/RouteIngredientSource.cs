using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

/// <summary>An ingredient that the source of a route lacks, and who could bring it there.</summary>
public readonly record struct RouteIngredientSource(
    Parameters.TransportableInfo Transportable, SandboxDataChildFacility? PotentialSource, SandboxDataChildFacility? PotentialTarget);
