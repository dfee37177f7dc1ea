using Engine.Scenes;

namespace Client.Interface.Tooltips;

/// <summary>Explains to whoever taps a closed area's shield when it opens.</summary>
public sealed class LockedAreaTextProvider : Component
{
    [NotAuthored] public int Level { get; set; }
}
