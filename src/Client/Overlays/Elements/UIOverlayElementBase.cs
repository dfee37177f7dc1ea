using Client.Cameras;
using Client.Overlays.Icons;
using Engine.Cameras;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Elements;

/// <summary>All that floats over one thing on the map. A drag that begins on it moves the map, as on open ground.</summary>
public abstract class UIOverlayElementBase : Component, IDragBegin, IDrag, IDragEnd
{
    [NotAuthored] public UIOverlaySubElementBase[] OverlaySubElements { get; protected set; } = [];
    [NotAuthored] public UIOverlayChildLink[] OverlayChildLinks { get; protected set; } = [];

    /// <summary>The building that the player is placing would stand on it.</summary>
    [NotAuthored] public bool IsCollisionHighlighted { get; set; }

    public bool IsSelected { get; protected set; }

    /// <summary>Out from under the keys around the map.</summary>
    [NotAuthored] public Sidestep Sidestep { get; } = new();

    /// <summary>The place itself; none for things at which routes neither begin nor end.</summary>
    public virtual SandboxDataChildFacility? FacilityNode => null;

    /// <summary>It doesn't stand on land that isn't the player's yet.</summary>
    public bool IsAreaUnlocked => FacilityNode?.Area is not { Unlocked: false };

    /// <summary>The thing moves, so its overlay is placed anew in each frame.</summary>
    public virtual bool ContinuousUpdatePosition => false;

    public virtual string? Name => null;
    public virtual int Level => 0;

    /// <summary>The player's level from which it can be used.</summary>
    public virtual int LevelUnlock => 0;
    public virtual bool IsUnlockedByLevel => false;

    public virtual void OnDragBegin(PointerEvent e) => TerrainRenderer.Current?.OnDragBegin(e);
    public virtual void OnDrag(PointerEvent e) => TerrainRenderer.Current?.OnDrag(e);
    public virtual void OnDragEnd(PointerEvent e) => TerrainRenderer.Current?.OnDragEnd(e);

    public abstract void SetData(IOverlayData data);
    public virtual void Init() { }
    public virtual void Refresh() { }
    public abstract void Select();
    public abstract void Deselect();
    public virtual void PlaySelectSound() { }
    public abstract void CheckVisibility(UIOverlayElementVisibilityData data);

    /// <param name="isUpdate">Only the zoom has changed, which few parts care about.</param>
    public abstract void UpdateVisibility(bool isUpdate);

    /// <summary>Shows or hides it whatever is selected, until the next pass.</summary>
    public abstract void SetVisibilityActive(bool isActive);

    public virtual void UpdateChildLinks() { }
    public virtual void HandleScaling(float relativeZoom) { }
    public abstract void HandlePosition(Camera? cam, bool isWorld);

    /// <summary>Decides whether its thing keeps its colours while the world is grey.</summary>
    public abstract void DoHighlight();

    public virtual Parameters.TransportableInfo[] GetRelatedTransportableInfos() => [];
    public virtual ElementSourceType GetTransportableSourceType() => ElementSourceType.Undefined;

    /// <summary>Adds an icon that is made while the game runs.</summary>
    public void AddSubElement(UIOverlaySubElementBase element)
    {
        OverlaySubElements = [.. OverlaySubElements, element];
        element.SetOverlay(this);
    }

    /// <summary>Each at its index; the places of all other parts are empty.</summary>
    public T?[] GetSubElements<T>() where T : class => Array.ConvertAll(OverlaySubElements, static part => part as T);

    /// <summary>Its first icon of a kind that shows the cargo.</summary>
    public T? FindSubElementAsType<T>(Parameters.TransportableInfo toFind) where T : UIOverlaySubTransportable
    {
        foreach (var part in OverlaySubElements)
            if (part is T { IsBound: true } icon && icon.Data == toFind) return icon;
        return null;
    }

    /// <summary>Its first icon of a kind that shows something that the cargo is made of.</summary>
    public T? FindSubElementAsRecipe<T>(Parameters.TransportableInfo toFind) where T : UIOverlaySubTransportable
    {
        foreach (var part in OverlaySubElements)
            if (part is T { IsBound: true } icon && toFind.Requirements.ContainsKey(icon.Data)) return icon;
        return null;
    }
}
