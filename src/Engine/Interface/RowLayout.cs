namespace Engine.Interface;

/// <summary>Children side by side.</summary>
public sealed class RowLayout : LineLayout
{
    protected override Axis Direction => Axis.Horizontal;
}
