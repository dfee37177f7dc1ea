using Simulation.Model;

namespace Simulation.Contracts;

/// <summary>Cargo was delivered.</summary>
public class Transport(int count, string transportable, SandboxDataChildFacility receiver) : ContractAction<TransportData>(new(count, transportable, receiver));
