namespace Client.Overlays.Icons;

/// <summary>Shell: what a town orders.</summary>
public sealed partial class UIOverlaySubRequestCity : UIOverlaySubTransportable;
