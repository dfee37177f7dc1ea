namespace Client.Interface.Tooltips;

/// <summary>The side of its target on which something floats.</summary>
public enum UIPivot { Top, Right, Bottom, Left, Center, TopRight, BottomRight, BottomLeft, TopLeft }
