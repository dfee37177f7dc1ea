namespace Engine.Interface;

/// <summary>Children one below the other.</summary>
public sealed class ColumnLayout : LineLayout
{
    protected override Axis Direction => Axis.Vertical;
}
