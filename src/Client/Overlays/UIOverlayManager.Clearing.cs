using Client.Cameras;
using Client.Hud;
using Client.Overlays.Elements;
using Client.Overlays.Labels;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;

namespace Client.Overlays;

// A name that lies half under a key or a window can't be read and looks like a fault, so it steps back until the map has moved on.
public sealed partial class UIOverlayManager
{
    private const float SecondsBetweenClearings = 0.1f;

    private readonly List<Rect> _covered = [];
    private Metronome _clearing = new(SecondsBetweenClearings);

    private void ClearNames()
    {
        if (!_clearing.Advance() || CameraScript.Current is null) return;

        _covered.Clear();
        ResourceUIHandler.Current?.AddKeyPlaces(_covered);
        foreach (var frame in Frame.Shown)
            if (frame.Window is { } window) _covered.Add(window.Get<UiRect>()!.GetPixels());
        foreach (var part in _currentlySelectedOverlay?.OverlaySubElements ?? [])
            if (part.Object.ActiveInHierarchy && part.Object.Get<Key>() is not null) _covered.Add(Project(part.Object.Get<UiRect>()!));

        ForEachElement(element =>
        {
            foreach (var part in element.OverlaySubElements)
                if (part is UIOverlaySubName { Object.ActiveInHierarchy: true } name)
                    name.IsCovered = element != _currentlySelectedOverlay && IsHalfHidden(name);
        });
    }

    private bool IsHalfHidden(UIOverlaySubElementBase part)
    {
        var place = Project(part.Get<UiRect>()!);
        foreach (var other in _covered)
            if (other.Overlaps(place)) return true;
        return false;
    }

    /// <summary>To pixels.</summary>
    private Rect Project(UiRect part)
    {
        if (!IsWorld) return part.GetPixels();

        var (from, to) = (ProjectCorner(part.Rect.Min), ProjectCorner(part.Rect.Max));
        return Rect.FromEdges(MathF.Min(from.X, to.X), MathF.Min(from.Y, to.Y), MathF.Max(from.X, to.X), MathF.Max(from.Y, to.Y));

        Vector2 ProjectCorner(Vector2 corner) =>
            WorldToScreenPointProjected(CameraScript.Current!.MainCamera, part.Object.ToWorld(new(corner.X, corner.Y, 0)));
    }
}
