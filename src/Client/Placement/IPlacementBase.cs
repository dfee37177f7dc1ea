using Client.Overlays;
using Client.Placement.Products;
using Simulation.Configuration;
using Simulation.Shopping;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Placement;

/// <summary>A road or a building that waits for the player to confirm or cancel it.</summary>
public interface IPlacementBase
{
    /// <summary>The icons over the map show who has or wants these meanwhile.</summary>
    List<Parameters.TransportableInfo>? TransportablesInfos { get; }

    ElementSourceType SourceType { get; }

    /// <summary>None until a new building has been tried somewhere.</summary>
    Vector3? Position { get; }

    int Cost { get; }
    bool IsAllowed { get; }
    string StatusText { get; }
    PlacementStatus Status { get; }
    BuildProduct Product { get; }

    /// <summary>The view of what is moved, or of what was built.</summary>
    IOverlayData? OverlayData { get; }

    /// <summary>The page of the shop that a cancel leads back to.</summary>
    CardType CardType { get; }

    /// <summary>The layers that the camera sees meanwhile.</summary>
    int CameraLayers { get; }

    /// <summary>Pays and builds. Without the money nothing happens, and the actions don't run.</summary>
    void DoConfirm(Action? exitActions);

    void DoCancel(Action? exitActions);
    void Begin();

    /// <summary>May come twice.</summary>
    void End();
}
