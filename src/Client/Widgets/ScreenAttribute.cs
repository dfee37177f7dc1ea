namespace Client.Widgets;

/// <summary>
/// Marks <c>static X Create(Spot parent)</c> as the builder of a screen that exists once. It runs whenever the interface is loaded,
/// below the canvas of its order; all screens then wake together.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScreenAttribute(ScreenOrder order) : Attribute
{
    public ScreenOrder Order { get; } = order;

    /// <summary>Within one order, higher ones lie over lower ones and wake after them.</summary>
    public int Rank { get; init; }
}
