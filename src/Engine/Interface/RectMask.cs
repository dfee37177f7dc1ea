using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Shows of everything below only what lies inside its rectangle, and lets pointers hit only that.</summary>
public sealed class RectMask : Component;
