namespace Client.Interface.Tooltips;

/// <summary>The thing from which a tooltip takes its place.</summary>
public enum UIScreenAnchor { Pointer, Object, Screen, Position }
