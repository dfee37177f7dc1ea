/*
 * Passes when at least one entry of the sandbox's FacilityList has exactly the TypeName in
 * RequiredFactoryType; an empty list fails.
 */
using Simulation.Players;

namespace Simulation.Contracts.Conditions;

/// <summary>The world has a facility of the type.</summary>
public class RequireFactoryOfName : ContractCondition
{
    public string RequiredFactoryType = "";
    public ConditionFilter Filter;

    public override bool Check(PlayerData player) => player.Sandbox!.FacilityList.Exists(facility => facility.TypeName == RequiredFactoryType);

    public enum ConditionFilter { Available, Unavailable }
}
