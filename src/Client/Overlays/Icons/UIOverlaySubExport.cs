namespace Client.Overlays.Icons;

/// <summary>Shell: what a place makes or stores.</summary>
public sealed partial class UIOverlaySubExport : UIOverlaySubTransportable;
