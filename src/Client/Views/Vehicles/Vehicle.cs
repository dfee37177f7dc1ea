/*
 * Moves one vehicle's picture after its model. Create copies the template, ties view and data
 * together and sets place, facing, mesh and sound; after that OnFrame picks Drive on the way or
 * Park once the target facility serves it. Both work out the place it would have alone on the road
 * and hand it to Apply, which extends the Trail and puts the object where the Trail shows it,
 * perhaps further back. Convoys sets the Trail's Room and reads Length and IsOnItsWay to decide
 * that delay. Cargo hangs in a container inside the mesh, so a new mesh needs its cargo set again.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Garage;
using Client.Overlays;
using Client.Routes;
using Client.Sounds;
using Client.Tutorial;
using Client.Views.Buildings;
using Engine.Drawing;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Harbour;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Client.Views.Vehicles;

/// <summary>Shows a vehicle. The model moves in steps; this follows smoothly, keeps to its lane, and parks in the yards of buildings.</summary>
public sealed class Vehicle : DataChildComponent
{
    private const float FromHeight = 5, ScaleDuration = 0.5f, MoveDuration = 0.5f; // metres, seconds, seconds
    /// <summary>
    /// The turn speeds are multiplied by frame time, AtSlot is in metres, and NoDirection is
    /// compared with squared lengths, so it stands for 0.00001 m.
    /// </summary>
    private const float TurnSpeed = 12, ParkTurnSpeed = 5, StepSeconds = 0.2f, AtSlot = 0.1f, NoDirection = 1e-10f;
    private const float UsualLength = 4; // metres
    private const string CargoPlace = "CargoContainer";

    private SceneObject? _cargoContainer, _meshObject, _parkTransform;
    /// <summary>
    /// These hold the undelayed place and direction. Object.Position may lie behind them on the
    /// Trail, so the next frame must go on from here and not from the object.
    /// </summary>
    private Vector3 _direction, _lastDirection, _position, _lastPosition;
    /// <summary>
    /// The yard or facility for which _parkTransform was found; Park seeks another slot when it
    /// differs.
    /// </summary>
    private object? _parkPlace;
    private Action? _onVehicleRaycast;
    private SmartAudioSource? _smartAudio;
    /// <summary>
    /// The running scale tween, kept so that showing and hiding can stop each other.
    /// </summary>
    private Tween? _tween;

    [NotAuthored] public VehicleData Data { get; private set; } = null!;

    /// <summary>The next frame brings it to where the model has it at once.</summary>
    [NotAuthored] public bool AllowWarping { get; set; }

    /// <summary>Leads to where it would be if it were alone on the road.</summary>
    public VehicleTrail Trail { get; } = new();

    /// <summary>From bumper to bumper, in metres.</summary>
    public float Length => _meshObject?.Get<ModelRenderer>()?.Model is { Bounds.Extents.Z: > 0 and var half }
        ? 2 * half * _meshObject.LocalScale.Z
        : UsualLength;

    /// <summary>On the road or on a roundabout, or not yet in its bay.</summary>
    public bool IsOnItsWay => Data.CurrentRoad is not null && (!IsServed || Trail.Behind > 0);

    /// <summary>
    /// Being at some facility on the way is not enough, it must be the target; with no facility it
    /// is false.
    /// </summary>
    private bool IsServed => Data.FacilityTheVehicleIsOnRightNow is { } facility && facility == Data.NodeAtTargetPosition;

    private static Vector3 AnimPos => Vector3.Up * FromHeight;

    /// <summary>
    /// Data must be set before the calls below, which all read it. JumpToPosition comes before
    /// SnapRotation, because the facing is measured from the object's place.
    /// </summary>
    public static Vehicle Create(VehicleData vehicle)
    {
        var view = ObjectParams.Current.VehicleTemplate!.Load()!.Copy(ClientGlobalSceneObjects.Vehicles).Get<Vehicle>()!;
        view.Object.Name = vehicle.ToString();
        view.Data = vehicle;
        vehicle.Show(view);
        view.JumpToPosition();
        view.SnapRotation(vehicle.Position + vehicle.Direction);
        view.SetLevelInfo();
        view.SetVehicleAudio();
        if (vehicle.Route is not null) view.ShowCallback();
        else view.HideCallback();
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;
    public void RefuelIntent() => Data.RefuelIntent();

    /// <summary>
    /// Builds the mesh for the current level: level 1 takes entry 0. Without a template the vehicle
    /// stays without mesh and cargo container, and Length falls back to 4 m.
    /// </summary>
    public void SetLevelInfo()
    {
        _meshObject?.Destroy();
        (_meshObject, _cargoContainer) = (null, null);
        if (Data.GetObjectInfo().LevelInfos.ElementAtOrDefault(Data.LevelInfo.Level - 1)?.Template?.Load() is not { } template)
        {
            Data.Sandbox.LogErrorNoTrace("vehicle is missing a mesh", Data.TypeName, Data.Level);
            return;
        }
        _meshObject = Building.Spawn(template, Object, Quaternion.Identity);
        _meshObject.LocalPosition = Vector3.Zero;
        InitRenderers(Object);
        ReapplyGrayout();
        // Searched anew in each mesh, as the old container went with the old one; SetCargo then
        // fills it.
        _cargoContainer = _meshObject.FindBelow(CargoPlace);
        SetCargo();
    }

    /// <summary>Shows what it carries.</summary>
    public void SetCargo()
    {
        if (Data.GetObjectInfo().IsIgnoreShowCargo || Data.TypeInfo.CargoResources.Contains("People")) return;
        // An empty vehicle only hides its load, so that ReusableCargo can give the same object
        // another model later.
        if (Data.CargoCount <= 0)
        {
            GetContainerCargo()?.SetActive(false);
            return;
        }
        // Checked before the lookup, since the message for a missing model reads the route.
        if (Data.Route is null)
        {
            Data.Sandbox.LogError(Data, "I have cargo but I do not have a route, what am I carrying?");
            return;
        }

        var looks = ObjectParams.Current;
        var cargo = looks.GetCargoType(Data) == CargoDataType.SpecialCargo ? looks.GetSpecialCargoData(Data) : looks.GetClassicCargoData(Data);
        if (cargo.Template is null)
        {
            Logger.LogError($"There's no cargo model for {Data.Route.TransportableInfo.Type}.");
            GetContainerCargo()?.SetActive(false);
        }
        else if (HasContainerCargo()) ReusableCargo(cargo.Template, cargo.CargoTransform);
        else InitCargo(cargo.Template, cargo.CargoTransform);
    }

    public bool HasContainerCargo() => GetContainerCargo() is not null;
    /// <summary>
    /// The first child counts as the load, even while it is hidden; an empty or missing container
    /// gives null.
    /// </summary>
    public SceneObject? GetContainerCargo() => _cargoContainer is { Children.Count: > 0 } container ? container.Children[0] : null;

    public void SetVehicleAudio()
    {
        if (!_smartAudio.IsAlive()) _smartAudio = Object.GetFirstBelow<SmartAudioSource>(evenInactive: true);
        // The clip comes through a callback, which looks at _smartAudio only when it runs; a
        // failure leaves the sound as it was.
        AudioAssetManager.Instance.GetVehicleAudioClip(Data.TypeInfo.Type, clip => _smartAudio?.Audio = clip, static () => { });
    }

    /// <summary>Out of its route: it vanishes where it was.</summary>
    public void ToGarage()
    {
        GetContainerCargo()?.Destroy();
        _lastPosition = Vector3.Zero;
        // Forgotten so that the next visit asks for a slot again, even at the same yard.
        _parkTransform = null;
        Hide();
        UIOverlayManager.Current?.CheckAndUpdateVisibilityAll();
    }

    /// <summary>Drops in at its place.</summary>
    public void Show()
    {
        // First, because it stops a running farewell before scale and height are set for the
        // entrance.
        ShowCallback();
        Object.LocalScale = Vector3.Zero;
        _tween = Object.ScaleTo(1, ScaleDuration).SetEase(Ease.OutBack).SetUnscaled();
        if (!_meshObject.IsAlive()) return;
        _meshObject.LocalPosition = AnimPos;
        _meshObject.LocalMoveTo(Vector3.Zero, MoveDuration).SetEase(Ease.OutElastic).SetUnscaled();
    }

    public void ShowCallback()
    {
        // a farewell that still runs would switch it off again
        _tween?.Kill();
        Object.SetActive(true);
    }

    public void Hide()
    {
        // Two tweens must not pull at the same scale. The object is switched off only when the
        // shrinking has ended.
        _tween?.Kill();
        _tween = Object.ScaleTo(0, ScaleDuration).SetEase(Ease.InQuint).SetUnscaled().OnComplete(HideCallback);
    }

    /// <summary>
    /// During the guided start the object stays active and merely goes to the origin. The scale
    /// returns to one, so that ShowCallback alone is enough to show it at full size.
    /// </summary>
    public void HideCallback()
    {
        if (!TutorialTrigger.IsActive) Object.SetActive(false);
        Object.Position = Vector3.Zero;
        Object.LocalScale = Vector3.One;
    }

    public void Delete() => Object.Destroy();

    /// <param name="target">Which it looks at.</param>
    public void SnapRotation(Vector3 target)
    {
        // A target at the object's own place gives no direction, so the old facing stays.
        if ((target - Object.Position).LengthSquared > NoDirection) Object.LookAt(target);
        _direction = _lastDirection = Object.Forward;
        Trail.Restart(Object.Position, Object.Forward);
    }

    /// <summary>
    /// Sets every remembered position at once, so that the next frame doesn't glide over from the
    /// old place. The facing is kept; callers turn it with SnapRotation afterwards.
    /// </summary>
    public void JumpToPosition()
    {
        Object.Position = _lastPosition = _position = Data.Position;
        Trail.Restart(Object.Position, Object.Forward);
    }

    /// <summary>The guided start goes on at the next tap.</summary>
    public void AssignRaycastListener() => _onVehicleRaycast = TutorialExecutionManager.NextState;
    public void RemoveRaycastListener() => _onVehicleRaycast = null;

    /// <summary>
    /// Asks and also uses up: with no target set, any vehicle will do; a matching type name clears
    /// the target, so the next call accepts every vehicle.
    /// </summary>
    public bool IsSpecificVehicleFocused()
    {
        if (CameraScript.Current is not { RaycastTargetID.Length: > 0 } camera) return true;
        if (camera.RaycastTargetID != Data.TypeName) return false;
        camera.RaycastTargetID = "";
        return true;
    }

    public override void OnPointerClick(PointerEvent e)
    {
        // The block is tested first, so that a blocked tap doesn't use up the camera's target.
        if (IsBlocked(RaycastFlags.Vehicle) || !IsSpecificVehicleFocused()) return;
        var pending = _onVehicleRaycast;
        // Cleared before the call, so it runs once, and a listener that the callback itself
        // assigns is kept.
        _onVehicleRaycast = null;
        pending?.Invoke();
        if (!UIManager.IsPlacementActive && TakesTap(typeof(UILoopListItemVehicleBase))) PointerSelect();
    }

    public override void PointerSelect()
    {
        UIOverlayManager.Current?.SelectRoute(Data, playSound: false);
        UIRouteCreatorPanel.Current?.DisplayRoute = true;
        UIManager.Current?.OpenRouteCreator(Data);
    }

    protected override void OnFrame()
    {
        _position = _lastPosition;
        if (Data.CurrentRoad is null) return;

        // Metres in this frame: at a speed of 10 and 0.02 s it is 0.2.
        var step = Data.Speed * Clock.Delta;
        var turn = Clock.Delta * TurnSpeed;
        if (IsServed) Park(Data.FacilityTheVehicleIsOnRightNow!, step, turn);
        else Drive(step, turn, (Timestamp.Now - Timekeeper.LastStepWallTime).Seconds);
    }

    protected override void OnDisabled()
    {
        // Otherwise the camera would still follow an object that HideCallback puts at the origin.
        if (CameraScript.Current is { } camera && camera.FollowedObject == Object) camera.StopFollowVehicle();
    }

    /// <summary>Another load in place of the one that lies there already.</summary>
    private void ReusableCargo(SceneObject template, ObjectParams.CargoDataTransformData? transform)
    {
        // Only called when HasContainerCargo is true, so there is a load.
        var cargo = GetContainerCargo()!;
        cargo.Get<ModelRenderer>()!.Model = template.Get<ModelRenderer>()!.Model;
        Place(cargo, transform);
        cargo.SetActive(true);
    }

    private void InitCargo(SceneObject template, ObjectParams.CargoDataTransformData? transform)
    {
        // A mesh without a container shows no load.
        if (_cargoContainer is null) return;
        var cargo = template.Copy(_cargoContainer);
        cargo.Get<ModelRenderer>()?.IsTravelling = true;
        Place(cargo, transform);
        ReapplyGrayout();
    }

    private static void Place(SceneObject cargo, ObjectParams.CargoDataTransformData? transform) =>
        (cargo.LocalPosition, cargo.LocalScale) = (transform?.Position ?? Vector3.Zero, transform?.Scale ?? Vector3.One);

    private void Park(SandboxDataChildFacility facility, float step, float turn)
    {
        // While it is served the building may get another yard, and after a long pause it may be served elsewhere.
        var place = facility.GetClientScript()?.LoadingStation ?? (object)facility;
        // The slot is kept while the place stays the same; asking in each frame would move the
        // station's index on each time.
        if (place != _parkPlace || !_parkTransform.IsAlive()) (_parkPlace, _parkTransform) = (place, FindSlot(facility));
        // Without a slot it stays where it is.
        if (!_parkTransform.IsAlive()) return;

        // In a straight line, at most one step, and never past the slot.
        _lastPosition = _position = Vector3.MoveTowards(_lastPosition, _parkTransform.Position, step);
        var isThere = Vector3.Distance(_position, _parkTransform.Position) < AtSlot;
        // Within 0.1 m it takes the slot's facing, up to five times as fast; before that it looks
        // along its own movement, kept level.
        var facing = isThere ? _parkTransform.Forward : (_position - Trail.Position) with { Y = 0 };
        _direction = Data.Sandbox.StopSimulation ? Data.Direction : Vector3.RotateTowards(Trail.Forward, facing, isThere ? turn * ParkTurnSpeed : turn, 0);
        // In its slot it no longer advances, so the step goes along as the rest; with none, a
        // delay on the Trail could not be made up and it would stay short of the slot.
        Apply(step);
        _lastDirection = _direction;
    }

    /// <summary>
    /// A living loading station comes first and is told whether the vehicle is loaded; otherwise
    /// only a ship with a seaport has a place, and null means none.
    /// </summary>
    private SceneObject? FindSlot(SandboxDataChildFacility facility)
    {
        if (facility.GetClientScript()?.LoadingStation is { } station && station.IsAlive()) return station.GetNextSlot(Data.CargoCount > 0, moveIndex: true);
        return facility is ShipData { Seaport: { } seaport } ship ? seaport.ClientScript?.GetParkingTransform(ship) : null;
    }

    /// <param name="step">Metres that it drives in this frame.</param>
    /// <param name="turn">How much of the way to its new direction it turns.</param>
    /// <param name="sinceStep">Seconds since the model has moved.</param>
    private void Drive(float step, float turn, float sinceStep)
    {
        _parkTransform = null;
        if (AllowWarping)
        {
            (_position, _direction) = (Data.Position, Data.Direction);
            Trail.Restart(_position, _direction);
        }
        else
        {
            Vector3 to = Data.Position, from = Data.LastPosition;
            // Each end gets the offset of its own lane, and only if the model had it on the road
            // there.
            if (Data.OnTheRoad) to += Data.GetLaneOffset(sinceStep);
            if (Data.LastRoad is not null && Data.LastOnTheRoad) from += Data.GetLastLaneOffset(sinceStep);
            // The share of the model's step that has passed: 0.05 s after it, 1 - 0.15 / 0.2 =
            // 0.25 of the way.
            var wanted = Vector3.Lerp(from, to, 1 - (StepSeconds - sinceStep) / StepSeconds);
            // Closes only part of the gap, so corners are rounded: a step of 0.2 m takes a tenth
            // of it, and at speed zero it stands.
            _position = Vector3.Lerp(_lastPosition, wanted, step * 0.5f);
            // Trail.Position is still the place of the frame before, so the difference is this
            // frame's movement.
            _direction = Vector3.Lerp(_lastDirection, (_position - Trail.Position) with { Y = 0 }, turn);
        }
        if (Data.Sandbox.StopSimulation) _direction = Data.Direction;
        Apply();
        (_lastPosition, AllowWarping, _lastDirection) = (_position, false, _direction);
    }

    /// <param name="rest">Metres that are left to it in this frame once it would stand still.</param>
    private void Apply(float rest = 0)
    {
        // Too short to be normalized in Extend; object and Trail stay as they are.
        if (_direction.LengthSquared < NoDirection) return;
        Trail.Extend(_position, _direction, rest);
        (Object.Position, Object.Forward) = Trail.GetShownPlace();
    }
}
