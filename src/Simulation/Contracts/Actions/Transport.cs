using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>Cargo was delivered.</summary>
public class Transport(int count, string transportable, SandboxDataChildFacility receiver) : ContractAction<TransportData>(new(count, transportable, receiver));
