using Client.Overlays.Icons;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Overlays.Elements;

/// <summary>Shell: the icons over one thing on the map.</summary>
public abstract class UIOverlayElementBase : Component
{
    public bool IsSelected { get; protected set; }

    public bool IsCollisionHighlighted { get; set; }
    public void DoHighlight() { }
    public abstract void Refresh();

    /// <summary>Its first icon of a kind that shows the cargo.</summary>
    public T? FindSubElementAsType<T>(Parameters.TransportableInfo cargo) where T : UIOverlaySubTransportable =>
        Object.GetBelow<T>(evenInactive: true).Find(icon => icon.Data == cargo);

    /// <summary>Its first icon of a kind that shows something that the cargo is made of.</summary>
    public T? FindSubElementAsRecipe<T>(Parameters.TransportableInfo cargo) where T : UIOverlaySubTransportable =>
        Object.GetBelow<T>(evenInactive: true).Find(icon => cargo.Requirements.ContainsKey(icon.Data));
}
