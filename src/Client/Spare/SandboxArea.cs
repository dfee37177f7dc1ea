using Client.Overlays;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Spare;

/// <summary>Lets a part of the map carry icons, like the things that stand in it.</summary>
public sealed class SandboxArea : Component, IOverlayData
{
    [NotAuthored] public SandboxAreaData Data { get; set; } = null!;

    public int ID => Data.Index;
    public Vector3 WorldPosition => Object.Position;
    public Vector3 FocusWorldPosition => Object.Position;
    public bool IsVisible => Object.ActiveSelf;
    public bool IsPlaced => true;

    public void SetVisible(bool visible) => Object.SetActive(visible);

    /// <summary>Nobody selects an area.</summary>
    public void PointerSelect() { }

    public void OnEntitySpawned(SandboxData sandbox) => UIOverlayManager.Current?.AddOrGet(this);

    public void Delete()
    {
        UIOverlayManager.Current?.Remove(this);
        Object.Destroy();
    }
}
