using Simulation.Model.Entities;

namespace Simulation.Contracts.Actions;

/// <summary>Something that may count for a contract.</summary>
/// <param name="Count">How much happened.</param>
/// <param name="TypeString">The type of cargo, currency or vehicle.</param>
/// <param name="Data">Where, if anywhere.</param>
public readonly record struct ActionData(int Count, string TypeString, SandboxDataChildEntity? Data);
