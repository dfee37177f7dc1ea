using Engine.Pointing;
using Engine.Running;

namespace Client.Interface.Tooltips;

/// <summary>What a tooltip takes its place from.</summary>
public enum UIScreenAnchor { Pointer, Object, Screen, Position }
