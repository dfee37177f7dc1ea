/*
 * Shows the seaport's model for its level and answers where each dock, its sea path and its
 * parking spots are. SetLevelInfo spawns the model and reads its SeaportReferences, from which the
 * position, rotation and path lookups take their results. SetShipAt hands these to a ship's view,
 * which needs the path before it can sail. After an upgrade the former model stays, unseen, until
 * the docks are empty. Taps serve a waiting tutorial listener first and then open the seaport
 * panel.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Harbour;
using Client.Overlays;
using Client.Routes;
using Client.Tutorial;
using Client.Tutorial.Targets;
using Client.Views.Buildings;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Simulation;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Sounds;

namespace Client.Views.Harbour;

/// <summary>Shows the seaport, and tells ships where they lie and which way they sail.</summary>
public sealed class Seaport : DataChildComponent, ITutorial
{
    /// <summary>
    /// At most two models are kept: the current one, and the one before it while ships still lie in
    /// the docks.
    /// </summary>
    private SceneObject? _meshObject, _previousLevelMeshObject;
    private SeaportReferences? _references;

    [NotAuthored] public SeaportData Data { get; private set; } = null!;

    public static Seaport Create(SeaportData seaport)
    {
        var view = ObjectParams.Current.SeaportTemplate!.Load()!.Copy(ClientGlobalSceneObjects.Seaports).Get<Seaport>()!;
        view.Object.Name = seaport.ToString();
        view.Data = seaport;
        // Registered before the model is built, so the entity already leads to this view during
        // the steps below.
        seaport.Show(view);
        view.SetLevelInfo();
        view.UpdatePositionAndRotation();
        TutorialTrigger.EntityDatabase.AddEntityToDb(seaport.Type, view, true);
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;
    public object GetObject() => this;
    public void AssignListener(Action action) => OnPointerClickAction = action;

    /// <summary>Ships on a voyage keep the paths of the level at which they left.</summary>
    public void SetLevelInfo()
    {
        // Levels count from 1, so level 1 reads entry 0. A level outside the list gives null, and
        // the model shown so far stays.
        if (ObjectParams.Current.SeaportInfo1.LevelInfos.ElementAtOrDefault(Data.Level - 1)?.Template?.Load() is not { } template)
        {
            Data.Sandbox.LogErrorNoTrace("seaport is missing a mesh", Data.Level);
            return;
        }
        // Going from level 2 to 3 with ships docked, a leftover level 1 model is destroyed, level
        // 2 is only hidden, and level 3 is spawned. With empty docks level 2 goes at once.
        // _references still belongs to the old model here, so its renderers are the ones switched
        // off.
        if (_meshObject.IsAlive())
        {
            _previousLevelMeshObject?.Destroy();
            _previousLevelMeshObject = _meshObject;
            foreach (var renderer in _references!.SeaportMeshRenderer) renderer.Enabled = false;
            AttemptToDestroyPreviousSeaportLevelObject();
        }
        _meshObject = Building.Spawn(template, Object, Quaternion.Identity);
        _meshObject.LocalPosition = Vector3.Zero;
        // From here on the dock lookups answer for the new level; ships already given a path keep
        // the old one until SetShipAt runs again.
        _references = SeaportReferences.Of(_meshObject);
        _references.Verify(Data);
        InitRenderers(Object);
        ReapplyGrayout();
    }

    public void UpdatePositionAndRotation() => (Object.Position, Object.Rotation) = (Data.Position, Data.Rotation);

    /// <summary>Brings a docked ship to its place.</summary>
    public void SetShipAt(ShipData ship, int dock)
    {
        if (ship.ClientScript is not { } view) return;
        // A ship without a voyage or trade city gets the short path, so it has one as soon as it
        // docks.
        view.SetPath(GetShipPath(dock, ship.Voyage?.TradeCity?.ShipPathType ?? ShipPathType.Short));
        view.SetDockId(dock);
        view.SetTransform(GetShipPosition(dock), GetShipRotation(dock));
        UIOverlayManager.Current?.DoElementActions(view, true, false, false);
    }

    public Vector3 GetShipPosition(int dock)
    {
        // Without a model the ship lands at the seaport's own origin instead of failing.
        if (_references.IsAlive()) return _references.GetDockTransform(dock).Position;
        Logger.LogWarning("SeaportReferences not found, defaulting position");
        return Object.Position;
    }

    public Quaternion GetShipRotation(int dock)
    {
        if (_references.IsAlive()) return _references.GetDockTransform(dock).Rotation;
        Logger.LogWarning("SeaportReferences not found, defaulting rotation");
        return Object.Rotation;
    }

    public ShipPath? GetShipPath(int dock, ShipPathType pathType)
    {
        if (_references.IsAlive()) return _references.GetDockPath(dock, pathType);
        Logger.LogWarning("SeaportReferences not found, return null path");
        return null;
    }

    /// <summary>Where the next vehicle parks that brings something to a ship.</summary>
    public SceneObject? GetParkingTransform(ShipData ship) => Data.IsShipDocked(ship, out var dock) ? _references?.GetParkingSpot(dock) : null;

    public void AttemptToDestroyPreviousSeaportLevelObject()
    {
        // Safe to call at any time: it does nothing without an old model or while a ship is
        // docked. SetLevelInfo and each undocking call it.
        if (!_previousLevelMeshObject.IsAlive() || !Data.NoShipsInDocks) return;
        _previousLevelMeshObject.Destroy();
        _previousLevelMeshObject = null;
    }

    /// <summary>The ruin has become a port.</summary>
    public void SpawnOpenSeaportEffect()
    {
        // The two routines run side by side, so their delays don't add up: by default the sound
        // comes after 0.25 seconds and the particles after 0.75.
        StartRoutine(PlayOpenSound());
        StartRoutine(PlayOpenParticles());
    }

    public void Delete() => Object.Destroy();
    public override void PointerSelect() { }

    public override void OnPointerClick(PointerEvent e)
    {
        // While a tutorial is active, a tap counts only if a listener has been assigned.
        if (IsBlocked(RaycastFlags.Seaport) || TutorialTrigger.IsActive && OnPointerClickAction is null) return;
        var pending = OnPointerClickAction;
        // Cleared before the call, so a listener that assigns the next one doesn't have it wiped,
        // and each runs once.
        OnPointerClickAction = null;
        pending?.Invoke();
        // Comes after the listener, which therefore runs even when the panel may not open.
        if (UIManager.IsPlacementActive || UIOverlayManager.Current is { BlockSelection: true } || BackButtonManager.AllowTransitionOrEscape()) return;

        if (UIShipSelectorPanel.Current is { IsVisible: true } selector) selector.InstantHide();
        if (UIRouteCreatorPanel.Current is { IsVisible: true } creator)
        {
            creator.Hide(static () => UIOverlayManager.Current?.ClearSelection());
            UIManager.Current?.OnHideActions();
        }
        UISeaportPanel.Current?.Open(this);
    }

    private IEnumerator<Wait?> PlayOpenSound()
    {
        yield return Wait.Seconds(_references?.OpenClipDelay ?? 0);
        Presenters.Sounds.Play(UIAudioTypes.UnlockSeaport);
    }

    private IEnumerator<Wait?> PlayOpenParticles()
    {
        yield return Wait.Seconds(_references?.OpenParticleDelay ?? 0);
        LevelUpEffect.Play(Object.Position);
    }
}
