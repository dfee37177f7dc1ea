/*
 * Matches a delivery first by cargo type, where an empty list takes any cargo, then lets the
 * filter judge the receiving facility.
 */
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>Cargo was delivered.</summary>
public class Transport(int count, string transportable, SandboxDataChildFacility receiver)
    : ContractAction<TransportData>(new(count, transportable, receiver))
{
    public override bool Match(TransportData data, InGameFilter filter) =>
        (data.TypeStrings.Length == 0 || data.TypeStrings.Contains(Data.TypeString)) && filter.Compare(Data);
}
