namespace Client.Overlays.Icons;

/// <summary>Shell: what a ship is to carry.</summary>
public sealed partial class UIOverlaySubRequestShip : UIOverlaySubTransportable;
