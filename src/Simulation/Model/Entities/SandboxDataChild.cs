using Newtonsoft.Json;

namespace Simulation.Model.Entities;

/// <summary>Something that belongs to a world.</summary>
[JsonObject(MemberSerialization.OptIn)]
public abstract class SandboxDataChild
{
    protected SandboxDataChild() { }

    protected SandboxDataChild(SandboxData sandbox) => Sandbox = sandbox;

    /// <summary>The world that it belongs to; none once the child was deleted, and nobody uses it after that.</summary>
    public SandboxData Sandbox { get; set; } = null!;

    protected void LogNoTrace(params object?[] values) => Sandbox.LogNoTrace(this, values);
    protected void LogWarningNoTrace(params object?[] values) => Sandbox.LogWarningNoTrace(this, values);
    protected void LogError(params object?[] values) => Sandbox.LogError(this, values);
    protected void LogErrorNoTrace(params object?[] values) => Sandbox.LogErrorNoTrace(this, values);
}
