using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>The one light over the world. It shines along its object's z axis.</summary>
public sealed class Sun : Component
{
    /// <summary>Where the shade keeps the colours of <see cref="Daylight"/>; less lets some sun through.</summary>
    public const float FullStrength = 0.5f;

    private static readonly List<Sun> Shining = [];

    /// <summary>The one that was switched on first.</summary>
    public static Sun? Current => Shining.Count > 0 ? Shining[0] : null;

    /// <summary>How far from the camera things still cast shadows.</summary>
    public static float ShadowDistance { get; set; } = 500;

    public float ShadowStrength { get; set; } = FullStrength;

    protected internal override void OnEnabled() => Shining.Add(this);
    protected internal override void OnDisabled() => Shining.Remove(this);
}
