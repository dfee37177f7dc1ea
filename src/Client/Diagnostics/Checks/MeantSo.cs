using Engine.Scenes;

namespace Client.Diagnostics.Checks;

/// <summary>On its object and below, what looks like a flaw is the design: a player's line that ends in dots, a pile of cards.</summary>
public sealed class MeantSo : Component
{
    public Flaw Flaws;

    public static bool Allows(SceneObject? thing, Flaw flaw) =>
        thing is not null && (thing.Get<MeantSo>()?.Flaws.HasFlag(flaw) == true || Allows(thing.Parent, flaw));
}
