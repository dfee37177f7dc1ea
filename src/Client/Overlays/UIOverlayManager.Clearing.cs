using Client.Cameras;
using Client.Flows;
using Client.Hud;
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Overlays.Labels;
using Client.Routes;
using Client.Sequences;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;

namespace Client.Overlays;

// What lies half under a key can't be read and looks like a fault. The icons of a place step aside, since the player needs them.
// A name fades until the map has moved on, under a window as well.
public sealed partial class UIOverlayManager
{
    private const float SecondsBetweenClearings = 0.1f;

    private readonly List<Rect> _covered = [], _coveredBySelection = [];
    private Metronome _clearing = new(SecondsBetweenClearings);

    private void MakeRoomForKeys()
    {
        if (CameraScript.Current is null) return;

        if (_clearing.Advance())
        {
            _covered.Clear();
            ResourceUIHandler.Current?.AddKeyPlaces(_covered);
            ForEachElement(ChooseSidestep);
            AddPlacesOfScreens();
            _coveredBySelection.Clear();
            ForEachElement(AddPartsOfSelection);
            ForEachElement(FadeCoveredNames);
            RestIcons();
        }
        ForEachElement(element =>
        {
            if (element.Sidestep.Advance()) element.HandlePosition(CameraScript.Current.MainCamera, IsWorld);
        });
    }

    /// <summary>Moves something that comes to float over a place, if its room lies under keys or over the place's icons.</summary>
    public void MakeReachable(SceneObject thing, UiRect room, UIOverlayElementBase? place)
    {
        List<Rect> taken = [.. _covered];
        if (place is not null && FindIcons(place) is { } icons) taken.Add(icons);
        var way = Sidestep.FindWayOut(Project(room), taken, Screen.Size.Y / 2);
        thing.Position += Sidestep.ToWorld(way, CameraScript.Current?.MainCamera, thing.Position);
    }

    private void ChooseSidestep(UIOverlayElementBase element)
    {
        if (element.ContinuousUpdatePosition || element == _currentlySelectedOverlay) return;
        if (FindIcons(element) is { } icons) element.Sidestep.Choose(icons, _covered);
        else if (HasPick) element.Sidestep.End();
    }

    /// <summary>The pixels that the icons of a place take; none while it shows none.</summary>
    private Rect? FindIcons(UIOverlayElementBase element)
    {
        Rect? icons = null;
        foreach (var part in element.OverlaySubElements)
        {
            if (part is not UIOverlaySubTransportable) continue;
            Add(part);
            if (part is UIOverlaySubTransportableCount icon) Add(icon.CountBg);
        }
        return icons;

        void Add(Component part)
        {
            if (!part.Object.ActiveInHierarchy) return;
            var place = Project(part.Get<UiRect>()!);
            icons = icons?.Around(place) ?? place;
        }
    }

    /// <summary>Names and what floats make way for these too, icons don't.</summary>
    private void AddPlacesOfScreens()
    {
        foreach (var frame in Frame.Shown)
            if (frame.Window is { Object.ActiveInHierarchy: true } window) _covered.Add(window.Get<UiRect>()!.GetPixels());
        if (UIRouteCreatorPanel.Current is { IsVisible: true } tray) tray.RouteInfoElement.AddNotePlaces(_covered);
        foreach (var part in _currentlySelectedOverlay?.OverlaySubElements ?? [])
            if (((part as UIOverlaySubVehicleFuel)?.RefuelKey ?? part.Object.Get<Key>()) is { } key) Cover(key.Object);
        foreach (var booster in Boosters)
        {
            Cover(booster.BoosterToggle.Object);
            Cover(booster.ElementsPlate);
        }

        void Cover(SceneObject key)
        {
            if (key.ActiveInHierarchy) _covered.Add(Project(key.Get<UiRect>()!));
        }
    }

    /// <summary>Only the names of other places make way for these.</summary>
    private void AddPartsOfSelection(UIOverlayElementBase element)
    {
        if (!element.IsSelected) return;

        if (FindIcons(element) is { } icons) _coveredBySelection.Add(icons);
        foreach (var part in element.OverlaySubElements)
            if (part is not IOverlayChild && part.Object.ActiveInHierarchy) _coveredBySelection.Add(Project(part.Get<UiRect>()!));
    }

    private void FadeCoveredNames(UIOverlayElementBase element)
    {
        foreach (var part in element.OverlaySubElements)
            if (part is UIOverlaySubName { Object.ActiveInHierarchy: true } name)
                name.IsCovered = element != _currentlySelectedOverlay
                    && (IsUnderAny(name, _covered) || !element.IsSelected && IsUnderAny(name, _coveredBySelection));
    }

    /// <summary>What is on the map rests while a click on it would only close the open screen. During the welcome back, orders can be collected.</summary>
    private void RestIcons()
    {
        var open = TutorialTrigger.IsActive ? null : BackButtonManager.Instance.Top;
        ForEachElement(element =>
        {
            foreach (var part in element.OverlaySubElements)
            {
                var isCollected = ReturnExperienceHandler.IsActive && part is UIOverlaySubStandingRequest { CurrentTransportableData.UnClaimed: true };
                if (part is UIOverlaySubTransportable icon)
                    icon.IsResting = open is not (null or UIRouteCreatorPanel) && element != _currentlySelectedOverlay && !isCollected;
                else if (part is UIOverlaySubBrokenVehicleInfo wreck) wreck.IsResting = open is not null && element != _currentlySelectedOverlay;
            }
        });
    }

    /// <summary>However little of it: half a name reads like a fault.</summary>
    private bool IsUnderAny(UIOverlaySubName name, List<Rect> covered)
    {
        var place = Project(name.Get<UiRect>()!);
        foreach (var other in covered)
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
