using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Player;

/// <summary>Something that must be carried, for a request or for a factory that works for one.</summary>
/// <param name="Source">The maker of the goods.</param>
/// <param name="Target">The place that wants them.</param>
/// <param name="Units">How much is still missing there.</param>
/// <param name="Depth">How many steps before the request.</param>
/// <param name="IsUrgent">True for one of the best requests, which come first.</param>
public readonly record struct Haul(
    SandboxDataChildFacility Source, SandboxDataChildFacility Target, Parameters.TransportableInfo Cargo, int Units, int Depth, bool IsUrgent);
