using Simulation.Contracts;

namespace Simulation.Catalog;

public sealed class ContractActionIcons : AssetCatalog<ContractActionTypes, IconNames>;
