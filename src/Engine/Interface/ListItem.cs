using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Makes an object an item of a recycling list. One item shows many rows during its life.</summary>
public sealed class ListItem : Component
{
    [NotAuthored] public RecyclingList? List { get; internal set; }

    /// <summary>The row that it shows, or showed last.</summary>
    [NotAuthored] public int Row { get; internal set; } = -1;

    /// <summary>Kept for the list's owner: whether he has done what is to be done once for each item.</summary>
    [NotAuthored] public bool IsInitialized { get; set; }

    /// <summary>From the middle of the viewport to that of the item, along the list, as of the last refresh.</summary>
    [NotAuthored] public float SnapDistance { get; internal set; }

    public UiRect Rect => Object.Get<UiRect>()!;

    /// <summary>Which template it was made from; -1 for one that the list didn't make.</summary>
    internal int Template { get; set; } = -1;

    /// <summary>Where the list has put it. One that was dragged away since stays there.</summary>
    internal Vector3 Place { get; set; } = Nowhere;

    internal static readonly Vector3 Nowhere = new(float.NaN, float.NaN, float.NaN);

    protected internal override void OnResized() => List?.MeasureAgain(this);
}
