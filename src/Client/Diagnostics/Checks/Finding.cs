using Engine.Scenes;

namespace Client.Diagnostics.Checks;

/// <summary>One flaw of one thing.</summary>
/// <param name="Flaw">Which it is.</param>
/// <param name="Thing">The part that has the flaw.</param>
/// <param name="Words">The exact fault, for whoever mends it.</param>
public sealed record Finding(Flaw Flaw, SceneObject Thing, string Words)
{
    /// <summary>Its words may have changed since, as those of a countdown do.</summary>
    public bool IsSameAs(Finding other) => Flaw == other.Flaw && Thing == other.Thing;

    public override string ToString() => $"{Flaw}: {Words}, at {PartNames.PathOf(Thing)}";
}
