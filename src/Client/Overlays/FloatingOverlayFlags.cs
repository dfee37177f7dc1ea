namespace Client.Overlays;

/// <summary>The kinds of keys that float over the map.</summary>
[Flags]
public enum FloatingOverlayFlags { None = 0, IAPElement = 1, AdOverlay = 2, ResourceBooster = 4, AllBooster = 8, Booster = 16, All = 31 }
