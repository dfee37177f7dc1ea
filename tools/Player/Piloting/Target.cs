using Client.Diagnostics.Checks;
using Engine.Interface.Surveys;
using Engine.Scenes;

namespace Player.Piloting;

/// <summary>Something on a canvas that was asked for.</summary>
/// <param name="Thing">Its object.</param>
/// <param name="Parts">The graphics that it is drawn with, from back to front.</param>
/// <param name="IsInView">Somebody who looks at the screen sees it.</param>
internal sealed record Target(SceneObject Thing, List<Sight> Parts, bool IsInView)
{
    public Rect Box => Parts.Select(part => part.Box).Aggregate((all, box) => all.Around(box));
    public Rect Unmasked => Box.Within(Parts[0].Clip);
    public bool IsOnMap => Parts[0].IsOnMap;

    /// <summary>The object that should get its clicks: the first that takes any, upwards from it or else below it.</summary>
    public SceneObject? Taker
    {
        get
        {
            var above = Reach.FindTaker(Thing);
            var below = Parts.Select(part => Reach.FindTaker(part.Object)).FirstOrDefault(taker => taker?.IsWithin(Thing) == true);
            return above == Thing ? above : below ?? above;
        }
    }

    /// <summary>Where a click on it comes to its taker; none if something else takes them all.</summary>
    public Vector2? FindPixel() => Taker is { } taker ? Reach.FindPixel(taker, Unmasked) : null;
}
