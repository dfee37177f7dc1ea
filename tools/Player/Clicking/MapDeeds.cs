using Client.Flows;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Views;
using Engine.Scenes;
using Player.Piloting;
using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Player.Clicking;

/// <summary>All that a player does on the map.</summary>
public static class MapDeeds
{
    private const int MostScreens = 12, MostTries = 3;

    /// <summary>The parts of a kind that show over a thing now.</summary>
    public static List<T> ListOver<T>(SandboxDataChildEntity thing) where T : Component =>
        [.. UIOverlayManager.Instance.Get(thing.GetClientScript()!)!.OverlaySubElements.OfType<T>().Where(part => part.Object.ActiveInHierarchy)];

    /// <summary>The order of a town, a ruin or a ship, or the ingredient of a factory.</summary>
    public static void ClickBubble(this Pilot pilot, SandboxDataChildFacility place, Parameters.TransportableInfo cargo)
    {
        pilot.LookAt(place.GetClientScript()!.WorldPosition);
        pilot.ClickIn<UIOverlaySubTransportable>(icon =>
            icon is UIOverlaySubRequest or UIOverlaySubIngredient && icon.Facility == place && icon.Data == cargo ? icon : null);
    }

    /// <summary>One of the keys that a thing has while it is selected.</summary>
    public static void ClickKeyOf(this Pilot pilot, SandboxDataChildEntity thing, string key)
    {
        pilot.Select(thing);
        pilot.Click(thing, key);
    }

    /// <summary>A lorry may drive under the pointer just as it clicks.</summary>
    public static void Select(this Pilot pilot, SandboxDataChildEntity thing)
    {
        for (var tries = 0; tries < MostTries; tries++)
        {
            pilot.CloseEverything();
            pilot.Click(thing);
            if (UIOverlayManager.Instance.Get(thing.GetClientScript()!) is { IsSelected: true }) return;
        }
        throw pilot.Fail($"Clicks don't select {thing}");
    }

    public static void CloseEverything(this Pilot pilot)
    {
        for (var closed = 0; BackButtonManager.Instance.Top is { } top; closed++)
        {
            if (closed == MostScreens) throw pilot.Fail($"Escape doesn't close {top}");
            pilot.Press("Escape");
        }
    }
}
