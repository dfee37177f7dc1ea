/*
 * Accepts an action whose entity is of the named class or derives from it; no entity, or a name
 * without a class, fails.
 */
namespace Simulation.Contracts.Actions;

public class TypeInGameFilter : InGameFilter
{
    /// <summary>The name of an entity's class.</summary>
    public string? Type;

    public override bool Compare(ActionData action) =>
        action.Data is { } entity && EntityKinds.Find(Type) is { } kind && IsSameOrSubclass(entity.GetType(), kind);

    public override string ToString() => $"{nameof(TypeInGameFilter)} Type to Match: {Type ?? "<type missing>"}";
}
