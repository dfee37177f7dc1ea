using Simulation.Model;

namespace Client.Overlays;

/// <summary>Something on the map that can carry icons.</summary>
public interface IOverlayData
{
    int ID { get; }

    /// <summary>Where its icons hang.</summary>
    Vector3 WorldPosition { get; }

    /// <summary>Where the camera looks to show it.</summary>
    Vector3 FocusWorldPosition { get; }

    bool IsVisible { get; }

    /// <summary>The thing stands on the map and doesn't wait in a store.</summary>
    bool IsPlaced { get; }

    /// <summary>Gets its icons.</summary>
    void OnEntitySpawned(SandboxData sandbox);

    void SetVisible(bool visible);

    /// <summary>As if the player had tapped it.</summary>
    void PointerSelect();
}
