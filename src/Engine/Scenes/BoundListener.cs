namespace Engine.Scenes;

/// <summary>A listener that a template brought along. Copies have it too, pointing into themselves.</summary>
public sealed class BoundListener
{
    internal BoundListener(Delegate call) => Call = call;

    internal Delegate Call { get; }

    /// <summary>Switched off it stays, but isn't called.</summary>
    public bool Enabled { get; set; } = true;
}
