/*
 * Shows a ship at its dock and moves it along its path to the sea and back. The view's own object
 * stays at the dock while the mesh hangs below ShipMovement, which does the sailing.
 * Seaport.SetShipAt must supply path, dock and place first, as sailing does nothing without a
 * path. Live departures and arrivals go through Sail, whereas Create uses ComeBack to work out
 * from the voyage's distances where a loaded ship belongs. Hide only deactivates the view, so it
 * can be used again at the next dock.
 */
using Client.Country;
using Client.Overlays;
using Client.Views.Buildings;
using Engine.Scenes;
using Simulation;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Sounds;

namespace Client.Views.Harbour;

/// <summary>Shows a ship while it has a dock: lying there, sailing out, and coming home. Taps on it do nothing.</summary>
public sealed class Ship : DataChildComponent
{
    private int _dockId;
    private Vector3 _dockPosition;
    private SceneObject? _meshObject;
    private ShipPath? _path;

    public ShipMovement ShipMovement = null!;

    [NotAuthored] public ShipData Data { get; private set; } = null!;

    /// <summary>
    /// With a seaport this is the dock, not the moving mesh, so it doesn't change while the ship
    /// sails.
    /// </summary>
    public override Vector3 WorldPosition => Data.Seaport is null ? Data.Position : _dockPosition;

    /// <summary>Seconds from the open sea to the dock.</summary>
    public float SinglePathTime => (_path?.Path.Length ?? 0) / Parameters.Current.ShipSimulationConfig.Speed;

    public static Ship Create(ShipData ship)
    {
        var view = ObjectParams.Current.ShipTemplate!.Load()!.Copy(ClientGlobalSceneObjects.Ships).Get<Ship>()!;
        view.Object.Name = ship.ToString();
        view.Data = ship;
        ship.Show(view);
        view.SetLevelInfo();
        if (ship.Sandbox.Seaports.Count > 0) ship.Position = ship.Sandbox.Seaports[0].Position;
        // Only a docked ship has a place to be shown at; any other waits inactive until
        // ShipDocked.
        if (ship.Seaport is { } seaport && seaport.IsShipDocked(ship, out var dock)) view.ComeBack(seaport, dock);
        else view.Hide();
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;
    public override void PointerSelect() { }

    public void SetLevelInfo()
    {
        var looks = ObjectParams.Current.ShipInfos.Find(look => look.Type == Data.TypeInfo.Type);
        if (looks?.LevelInfos.ElementAtOrDefault(Data.Level - 1)?.Template?.Load() is not { } template)
        {
            Data.Sandbox.LogErrorNoTrace("ship is missing a mesh", Data.TypeInfo.Type, Data.Level);
            return;
        }
        // An upgrade at sea must not make a hidden ship appear, so the new mesh takes over the old
        // one's state. The first mesh starts visible.
        var isShown = _meshObject?.ActiveSelf ?? true;
        _meshObject?.Destroy();
        _meshObject = Building.Spawn(template, ShipMovement.Object, Quaternion.Identity);
        _meshObject.LocalPosition = Vector3.Zero;
        _meshObject.SetActive(isShown);
        InitRenderers(Object);
        ReapplyGrayout();
    }

    /// <summary>Where its dock is.</summary>
    public void SetTransform(Vector3 position, Quaternion rotation) => (Object.Position, Object.Rotation, _dockPosition) = (position, rotation, position);

    public int GetDockId() => _dockId;
    public void SetDockId(int dock) => _dockId = dock;
    public void SetPath(ShipPath? path) => _path = path;

    public void Show() => Object.SetActive(true);

    /// <summary>The ship may be out at sea; when it gets its next dock it is there again.</summary>
    public void Hide()
    {
        ShipMovement.Rest();
        // The mesh may have been hidden out at sea. Turning it on now means that Show alone is
        // enough later.
        ShowMesh();
        Object.SetActive(false);
    }

    public void ShowMesh() => _meshObject?.SetActive(true);
    public void HideMesh() => _meshObject?.SetActive(false);

    public void ShipLeavingSimulation() => Sail(isArriving: false);
    public void ShipArrivingSimulation() => Sail(isArriving: true);
    public void ShipSetOnArrivedPosition() => ShipMovement.Object.LocalPosition = _path?.Path.Through[0] ?? Vector3.Zero;

    /// <summary>Puts it where the voyage has got to: on its way out or home, or out of sight.</summary>
    public void ShipCalculateSimulation()
    {
        if (_path is null || Data.Voyage is not { } voyage) return;
        var (length, left, sailed) = (_path.Path.Length, voyage.RemainingDistance, voyage.TraversedDistance);
        // Less than half the distance left means the ship is heading home. What counts for
        // visibility is the distance from the dock: the part left on the way home, the part sailed
        // on the way out.
        var isReturning = left < voyage.HalfDistance;
        var seen = isReturning ? left : sailed;
        if (seen < length)
        {
            var speed = left / voyage.GetRemainingTime(Data).Seconds;
            // Progress runs in the direction of travel. With a path of 100 and a half distance of
            // 500, 30 sailed starts outbound at 0.3, 30 left starts homebound at (100 - 30) / 100
            // = 0.7, and 400 sailed with 600 left is out of sight.
            ShipMovement.SetInitValues(_path.Path, isReturning, (isReturning ? length - left : sailed) / length, speed, keepRotation: false);
            ShowMesh();
        }
        else
        {
            // Both values mean the seaward end: the finish of the way out, or the start of the way
            // home.
            ShipMovement.SetInitValues(_path.Path, isReturning, isReturning ? 0 : 1, 0, keepRotation: false);
            ShipMovement.Stop();
            HideMesh();
        }
    }

    public void Delete() => Object.Destroy();

    protected override void OnFrame() => UIOverlayManager.Current?.DoElementActions(this, true, false, false);

    private void Sail(bool isArriving)
    {
        // A repeated event doesn't restart a trip that is already running.
        if (ShipMovement.IsSimulate || _path is null) return;
        ShowMesh();
        ShipMovement.SetInitValues(_path.Path, isArriving);
    }

    /// <summary>The world has just been loaded.</summary>
    private void ComeBack(SeaportData seaport, int dock)
    {
        // Has to come first, because it sets the path without which ShipCalculateSimulation
        // returns at once.
        seaport.ClientScript?.SetShipAt(Data, dock);
        Show();
        if (Data.Voyage is not { IsStarted: true } voyage) return;
        // A completed voyage needs no movement; the ship is put at the first point of its path.
        if (voyage.IsCompleted)
        {
            ShipSetOnArrivedPosition();
            return;
        }
        Data.OnShipArrivingSong = static () => Presenters.Sounds.Play(UIAudioTypes.ShipArrive);
        ShipCalculateSimulation();
    }
}
