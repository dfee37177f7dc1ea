using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Lets pointers hit what its canvas draws. A nested canvas needs its own, which works while the outer one's is off.</summary>
public sealed class HitReceiver : Component;
