using Simulation.Players;

namespace Simulation.Model;

/// <summary>Acts for one world without being part of it.</summary>
public abstract class SandboxDataAffiliate(SandboxData sandbox)
{
    public SandboxData Sandbox { get; } = sandbox;

    public bool IsClient => Sandbox.IsClient;

    /// <summary>The owner of the world.</summary>
    protected PlayerData Player => Sandbox.Player ?? throw new InvalidOperationException("Nobody owns this world");

    protected void LogNoTrace(params object?[] values) => Sandbox.LogNoTrace(this, values);
    protected void LogWarningNoTrace(params object?[] values) => Sandbox.LogWarningNoTrace(this, values);
    protected void LogErrorNoTrace(params object?[] values) => Sandbox.LogErrorNoTrace(this, values);
}
