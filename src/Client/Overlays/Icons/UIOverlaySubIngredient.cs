namespace Client.Overlays.Icons;

/// <summary>Shell: what a factory makes its goods of.</summary>
public sealed partial class UIOverlaySubIngredient : UIOverlaySubTransportable;
