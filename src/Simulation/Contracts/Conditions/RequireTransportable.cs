/*
 * Passes when some child facility of the sandbox has a relation to the cargo that FilterMask
 * admits; GetRelation reduces each place to a single relation first.
 */
using Simulation.Model.Entities;
using Simulation.Players;

namespace Simulation.Contracts.Conditions;

/// <summary>Somebody wants, makes or uses the cargo.</summary>
public class RequireTransportable : ContractCondition
{
    public string RequiredTransportable = "";
    /// <summary>
    /// At 0 no place can pass; 3 admits requests and exports.
    /// </summary>
    public ConditionFilter FilterMask;

    public override bool Check(PlayerData player) => player.Sandbox!.DataChildFacilityList.Exists(place => (FilterMask & GetRelation(place)) != 0);

    /// <summary>Only the first one that holds.</summary>
    private ConditionFilter GetRelation(SandboxDataChildFacility place)
    {
        // The order decides: a place that both requests and exports the cargo yields 1, so a mask
        // of 2 doesn't admit it.
        if (place.Requests.Exists(request => request.TransportableInfo.Type == RequiredTransportable)) return ConditionFilter.AsRequest;
        if (place.Exports.Exists(export => export.Type == RequiredTransportable)) return ConditionFilter.AsExport;
        return place.Exports.Exists(export => export.RequirementsAsStrings.ContainsKey(RequiredTransportable)) ? ConditionFilter.AsRequirement : 0;
    }

    [Flags]
    public enum ConditionFilter { AsRequest = 1, AsExport = 2, AsRequirement = 4 }
}
