namespace Client.Placement;

/// <summary>Whether something can be built where it lies now, and if not, why.</summary>
public enum PlacementStatus { None, Allowed, Warning, Error, Collision, OutOfBounds, NotConnected, NotMoved }
