namespace Client.Interface.Tooltips;

/// <summary>Where a rectangle is fastened to its parent: along a side, through the middle or at a corner.</summary>
public enum UIAnchors { Top, Right, Bottom, Left, CenterAll, CenterVertical, CenterHorizontal, TopRight, BottomRight, BottomLeft, TopLeft }
