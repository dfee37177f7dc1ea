using Engine.Scenes;
using Engine.Time;

namespace Client.Country.Effects;

/// <summary>Lets its object bob up and down.</summary>
public sealed class WaterFloating : Component
{
    private float _angle;

    public float MaxY { get; set; } = -3;
    public float MinY { get; set; } = -4;

    /// <summary>Radians in a second.</summary>
    public float RotSpeed { get; set; } = 0.62831855f;

    protected override void OnFrame()
    {
        _angle += RotSpeed * Clock.Delta;
        Object.Position = Object.Position with { Y = MinY + MathF.Sin(_angle) * (MaxY - MinY) };
    }
}
