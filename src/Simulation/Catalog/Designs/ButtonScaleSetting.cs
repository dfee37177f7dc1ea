using Engine.Tweening;

namespace Simulation.Catalog.Designs;

/// <summary>How all buttons grow and shrink under the pointer.</summary>
public class ButtonScaleSetting
{
    /// <summary>Seconds.</summary>
    public float ScaleDuration = 0.1f;
    public Vector2 BaseScale = Vector2.One;
    public Vector2 MinimumScale = Vector2.One;
    public Vector2 MaximumScale = Vector2.One;
    public bool UseEaseType;
    public Ease EaseType = Ease.Linear;
    public ScaleType OnHover;
    public ScaleType OnPress;
    public ScaleType OnRelease;
}
