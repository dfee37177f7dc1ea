namespace Client.Overlays.Icons;

/// <summary>Shell: what the ruin needs.</summary>
public sealed partial class UIOverlaySubRequestEntityContainer : UIOverlaySubTransportable;
