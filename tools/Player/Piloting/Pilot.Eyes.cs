using Client.Diagnostics.Checks;
using Engine.Interface;
using Engine.Scenes;

namespace Player.Piloting;

/// <summary>
/// Things are asked for by a text that they show (whole, or some words of it), by a term, or by a name: that of a member which
/// holds them ("CloseKey", "UIShop.CloseKey", "Tabs[1]"), of a component's type, or of their object. "A > B" is the B that belongs
/// most closely to A, "B#2" the second B.
/// </summary>
public sealed partial class Pilot
{
    /// <summary>Seconds that somebody waits for a thing to come, to be free and to stand still.</summary>
    private const float LongestWait = 6;

    /// <summary>Seconds before he looks for it further down in a list.</summary>
    private const float WaitBeforeScrolling = 1;

    private const float Glance = 0.1f;
    private const int MostPages = 300;

    /// <summary>Everything that can be read and clicked, with places as in a picture and the names that lead there.</summary>
    public string Describe() => new Lookout().Describe();

    public void Shot(string file) => _studio!.Shoot(file);

    /// <summary>Draws a frame, to measure what it costs in the window beyond what it costs here. Only after a first shot.</summary>
    public void Draw() => _studio!.Draw();

    /// <summary>Right now, without waiting or scrolling. What lies behind a dialog's shade doesn't count.</summary>
    public bool CanSee(string query) => new Lookout().Find(query) is [{ IsInView: true }, ..];

    public bool CanClick(string query) => new Lookout().Find(query).Exists(CanBeClicked);

    /// <summary>Waits for it, scrolls to it, and fails if it isn't to be seen.</summary>
    public SceneObject Sees(string query, double mostSeconds = LongestWait) =>
        Seek(query, look => look.Find(query), target => target.IsInView, mostSeconds).Thing;

    /// <summary>Waits until it is gone, and fails if it stays.</summary>
    public void SeesNo(string query, double mostSeconds = LongestWait)
    {
        for (var waited = 0f; CanSee(query); waited += Glance)
        {
            if (waited > mostSeconds) throw Fail($"\"{query}\" is still to be seen");
            Play(Glance);
        }
    }

    /// <summary>The texts on a thing, with " | " between them.</summary>
    public string Read(string query)
    {
        var thing = Sees(query);
        return string.Join(" | ", new Lookout().Readables.Where(text => text.Object.IsWithin(thing)).Select(text => text.Text));
    }

    /// <summary>Until one of the things that are meant is good.</summary>
    private Target Seek(string what, Func<Lookout, List<Target>> find, Func<Target, bool> isGood, double mostSeconds = LongestWait)
    {
        var hasSearched = false;
        for (var waited = 0f; ; waited += Glance)
        {
            var found = find(new());
            if (found.Find(target => isGood(target)) is { } good) return good;
            if (waited > mostSeconds) throw Fail(Explain(what, found));

            if (found.Exists(Approach)) waited += Glance;
            else if (waited >= WaitBeforeScrolling && !hasSearched)
            {
                hasSearched = true;
                Leaf(() => find(new()).Count > found.Count);
            }
            Play(Glance);
        }
    }

    private static string Explain(string what, List<Target> found)
    {
        if (found is not [var target, ..])
        {
            var at = what.LastIndexOf(Lookout.Near, StringComparison.Ordinal);
            return at > 0 && new Lookout().Find(what[..at]).Count > 0
                ? $"\"{what[..at]}\" is there, but has no \"{what[(at + Lookout.Near.Length)..]}\""
                : $"There is no \"{what}\" on the screen";
        }

        var subject = $"\"{what}\" ({PartNames.PathOf(target.Thing)})";
        if (Reach.Spread(target.Unmasked).Cast<Vector2?>().FirstOrDefault() is not { } middle) return $"{subject} is outside the window or its mask";
        if (target.IsInView && target.Taker is null) return $"{subject} is there, but takes no clicks";
        if (target.Taker?.Get<Control>() is { IsInteractable: false } && target.FindPixel() is not null) return $"{subject} is switched off";
        if (Reach.FindHit(middle) is { } hit && !hit.IsWithin(target.Thing)) return $"{subject} can't be reached: {PartNames.PathOf(hit)} takes the click";
        return $"{subject} can't be reached: it is faded, or pointers go through it";
    }

    /// <summary>Scrolls the list or moves the map on which something is out of view. False if neither brings it nearer.</summary>
    private bool Approach(Target target)
    {
        if (target.IsOnMap) return !target.IsInView && PanTo(target.Thing.Position);

        var way = target.Box.Center - target.Parts[0].Clip.Center;
        if (target.Parts[0].Clip.Contains(target.Box.Center)) return false;
        foreach (var (scroll, pixel) in new Lookout().Scrolls)
        {
            if (!target.Thing.IsWithin(scroll.Object)) continue;
            if (Scroll(scroll, pixel, scroll.IsVertical ? way.Y : -way.X)) return true;
        }
        return false;
    }

    /// <summary>Lists only have the rows that are in view, so each is gone through page by page: to its end, then back to its start.</summary>
    private void Leaf(Func<bool> isFound)
    {
        foreach (var (scroll, pixel) in new Lookout().Scrolls.ToList())
        {
            var window = (scroll.Viewport ?? scroll.Get<UiRect>()!).Size * scroll.Object.Scale.X;
            var page = 0.8f * (scroll.IsVertical ? window.Y : window.X);
            foreach (var way in (float[])[-page, page])
                for (var pages = 0; pages < MostPages && Scroll(scroll, pixel, way); pages++)
                    if (isFound()) return;
        }
    }

    /// <param name="scroll">Under the mouse.</param>
    /// <param name="pixel">The mouse's position.</param>
    /// <param name="way">In pixels, towards the start of the list.</param>
    /// <returns>Whether it has moved.</returns>
    private bool Scroll(ScrollView scroll, Vector2 pixel, float way)
    {
        var hasMoved = false;
        scroll.Scrolled.Add(Notice);
        Host.Wheel(pixel, way / (scroll.WheelStep * scroll.Object.Scale.X));
        Play(0.3);
        scroll.Scrolled.Remove(Notice);
        return hasMoved;

        void Notice(Vector2 _) => hasMoved = true;
    }
}
