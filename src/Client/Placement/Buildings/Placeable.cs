using Client.Flows;
using Client.Overlays;
using Client.Placement.Products;
using Client.Tutorial;
using Client.Views;
using Engine.Scenes;
using Simulation;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Roads;
using Simulation.Shopping;
using Simulation.Sounds;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Placement.Buildings;

/// <summary>A building that the player is putting on the map, or moving. It serves once.</summary>
public sealed partial class Placeable : IPlacementBase
{
    /// <summary>Metres. Nobody sees a smaller move, or wants to pay for it.</summary>
    private const float SmallestMove = 0.1f;

    private readonly AnyBuildingRewardData.Place _doConfirm;
    private (Vector3 Position, Quaternion Rotation)? _home;

    private Placeable(AnyBuildingRewardData building, BuildProduct product, TemplateHandle? handle)
    {
        (_doConfirm, Cost, CardType) = (building.OnConfirmPlace, building.Price, building.CardType);
        (Placement, PlacementData) = (building.PlacementType, building.PlacementData);
        (SourceType, TransportablesInfos) = (building.SourceType, building.TransportableInfos);
        (Product, Handle) = (product, handle);
    }

    public PlacementType Placement { get; }
    public Parameters.PlacementData PlacementData { get; }
    public ElementSourceType SourceType { get; }
    public List<Parameters.TransportableInfo>? TransportablesInfos { get; private set; }
    public BuildProduct Product { get; }
    public CardType CardType { get; }
    public int Cost { get; }
    public bool IsPaidInNotes { get; private set; }

    /// <summary>None for a building that has no look.</summary>
    public TemplateHandle? Handle { get; }

    /// <summary>The building stands on the map already. One whose road was sold has no place there any more.</summary>
    public bool IsPlaced { get; private init; }

    public IOverlayData? OverlayData { get; private set; }
    public Vector3? Position { get; private set; }
    public Quaternion Rotation { get; private set; } = Quaternion.Identity;
    public RoadConnection? RoadConnection { get; private set; }
    public PlacementStatus Status { get; set; }

    /// <summary>A building isn't in its own way.</summary>
    public List<SandboxDataChildEntity> IgnoreCollisionWith { get; } = [];

    /// <summary>Which spheres of <see cref="PlacementData"/> have hit something.</summary>
    public List<int> CollidingIndeces { get; } = [];

    public Dictionary<SandboxDataChildEntity, ColliderDataLayer> CurrentCollision { get; } = [];

    /// <summary>The building lies where it stands already, on the same side of its road.</summary>
    public bool IsAtHome => _home is var (position, rotation) && Vector3.Distance(position, Position!.Value) < SmallestMove
        && Vector3.Dot(rotation * Vector3.Forward, Rotation * Vector3.Forward) > 0;

    public bool IsAllowed => Status == PlacementStatus.Allowed;
    public int CameraLayers => PlacementData.CameraLayers;

    public string StatusText => Status switch
    {
        PlacementStatus.None or PlacementStatus.NotConnected or PlacementStatus.NotMoved => Texts.Translate("General/BUILD_INFO_TAP_TO_PLACE"),
        PlacementStatus.Allowed => Texts.Translate("General/BUILD_INFO_READY_TO_PLACE"),
        PlacementStatus.OutOfBounds => Texts.Translate("General/BUILD_ERROR_OUT_OF_BOUNDS"),
        PlacementStatus.Collision =>
            BuildSite.Explain(CurrentCollision, "General/BUILD_INFO_OBJ_TOO_CLOSE_PARAMS_0", "General/BUILD_INFO_BLOCKED_UNKNOWN"),
        _ => "",
    };

    public static void ShowGasStationRanges(bool show, GasStationData? placed)
    {
        foreach (var station in SandboxData.Client!.GasStations)
        {
            if (station == placed) continue;

            if (show) station.ClientScript?.DrawRadius();
            else station.ClientScript?.HideRadius();
        }
    }

    /// <summary>A building that is being moved is tried at its own place first.</summary>
    public void SetPlacementInfo(Vector3 position, Quaternion rotation, RoadConnection? connection)
    {
        (Position, Rotation, RoadConnection) = (position, rotation, connection);
        if (IsPlaced) _home ??= (position, rotation);
    }

    public void SpawnTemplate(SceneObject parent) => Handle?.Spawn(parent);
    public SceneObject? SpawnEffect(SceneObject parent) => Handle?.EffectCreate?.Invoke(parent);
    public void UpdatePosition() => Handle?.UpdatePosition(RoadConnection);
    public SceneObject[] UpdateEffect(SceneObject parent) => Handle?.EffectUpdate?.Invoke(parent, RoadConnection) ?? [];
    public void ClearTemplate() => Handle?.Clear();

    /// <summary>Hides what is being moved. A decoration that stays in the store doesn't come back.</summary>
    public void ToggleOriginal(bool state) => OverlayData?.SetVisible(state && OverlayData.IsPlaced);

    /// <summary>While a station is placed, the others show how far they reach.</summary>
    public void Begin()
    {
        if (SourceType == ElementSourceType.GasStation) ShowGasStationRanges(true, IgnoreCollisionWith.OfType<GasStationData>().FirstOrDefault());
    }

    public void End()
    {
        Status = PlacementStatus.None;
        if (SourceType == ElementSourceType.GasStation) ShowGasStationRanges(false, null);
    }

    public void DoConfirm(Action? exitActions)
    {
        if (!IsAllowed || !TryPay(() => DoConfirm(exitActions))) return;

        var built = _doConfirm(RoadConnection, Position!.Value, Rotation);
        Presenters.Sounds.Play(SourceType switch
        {
            ElementSourceType.GasStation => UIAudioTypes.PlaceGasStation,
            ElementSourceType.BusStop => UIAudioTypes.PlaceBusStop,
            _ => UIAudioTypes.BuildingPopUp,
        });
        exitActions?.Invoke();
        OverlayData = built?.GetClientScript() ?? OverlayData;

        // selecting a building that has no road proposes one, which the guided start wants to teach by itself
        BackButtonManager.TransitionToState(TutorialTrigger.IsActive ? BackButtonManager.SetDefaultState : () => OverlayData?.PointerSelect());
    }

    public void DoCancel(Action? exitActions) => exitActions?.Invoke();

    /// <summary>Decorations were paid for when they were bought.</summary>
    private bool TryPay(Action retry)
    {
        if (Product.Type == CardType.Decoration || Cost == 0) return true;

        return IsPaidInNotes ? PlayerData.Client!.TryPayNotes(Cost, "") : PlayerData.Client!.TryPayCoins(Cost, retry);
    }
}
