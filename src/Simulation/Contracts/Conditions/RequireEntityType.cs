using Simulation.Players;

namespace Simulation.Contracts.Conditions;

/// <summary>The world has an entity of the class.</summary>
public class RequireEntityType : ContractCondition
{
    public ConditionFilter Filter;

    /// <summary>The name of the class.</summary>
    public string? RequiredType;

    public override bool Check(PlayerData player) => EntityKinds.FindAll(player.Sandbox!, RequiredType).Length > 0;

    public enum ConditionFilter { Available, Unavailable }
}
