/*
 * Maps a contract action to an icon name, not a picture; GetContractActionIcon resolves that name
 * in a second lookup.
 */
using Simulation.Contracts.Actions;

namespace Simulation.Catalog;

public sealed class ContractActionIcons : AssetCatalog<ContractActionTypes, IconNames>;
