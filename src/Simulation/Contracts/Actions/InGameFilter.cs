using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>Judges for an offered contract whether something has happened in the right place.</summary>
public abstract class InGameFilter
{
    public static bool IsSameOrSubclass(Type baseType, Type potentialDerivedType) => baseType.IsAssignableFrom(potentialDerivedType);

    public abstract bool Compare(ActionData action);

    public virtual string GetTargetName(SandboxData sandbox) => "";
    public virtual SandboxDataChildEntity? GetTargetEntity(SandboxData sandbox) => null;
}
