namespace Client.Widgets;

/// <summary>A question is a small sheet.</summary>
public enum FrameKind { Wide, Sheet, Side, Dock, Plaque, Tray, Strip, Carousel, Show }
