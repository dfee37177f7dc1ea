/*
 * Builds a bus stop from two copies of one look, set on opposite sides of its own point. Create
 * places the view first and then loads the look for its level. SetLevelInfo throws both halves
 * away and lets UpdateObject spawn them again; UpdateObject alone keeps living halves and just
 * sets their distance to suit the road. Position and rotation both come from the data.
 */
using Client.Cameras;
using Client.Flows;
using Client.Routes;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Roads;

namespace Client.Views.Buildings;

/// <summary>Shows a bus stop: one half on each side of the road.</summary>
public sealed class BusStop : Building<BusStopData>
{
    private static readonly Quaternion HalfTurn = Quaternion.AngleAxis(180, Vector3.Up);

    private SceneObject? _halfStopLeft, _halfStopRight;

    public static BusStop Create(BusStopData stop)
    {
        var view = Create<BusStop>(ObjectParams.Current.BusStopTemplate, stop, null, stop.ToString());
        view.UpdatePositionRotation();
        view.SetLevelInfo();
        return view;
    }

    /// <summary>From the middle of the road to its edge.</summary>
    public static float GetOffset(RoadConnection? roadConnection) =>
        (roadConnection?.Road.LevelInfo ?? Parameters.Current.RoadLevelInfos[0]).HalfRoadWidth * 0.5f;

    public static SceneObject SpawnPartial(SceneObject template, SceneObject parent, Quaternion rotation) => Building.Spawn(template, parent, rotation);
    /// <summary>
    /// The halves are moved along the local Z axis: with an offset of 3 one stands at 3 and the
    /// other at -3.
    /// </summary>
    public static void SetLocalOffsetPos(float offset, SceneObject half, bool isPos) => half.LocalPosition = new(0, 0, isPos ? offset : -offset);

    public static void SetPositionsLocal(float offset, SceneObject left, SceneObject right)
    {
        SetLocalOffsetPos(offset, left, true);
        SetLocalOffsetPos(offset, right, false);
    }

    public void SetLevelInfo()
    {
        _halfStopLeft?.Destroy();
        _halfStopRight?.Destroy();
        (_halfStopLeft, _halfStopRight) = (null, null);
        UpdateObject();
        InitRenderers(Object);
        UpdateAnimation();
    }

    /// <summary>The halves stand at the edges of the road, however wide it is.</summary>
    public void UpdateObject()
    {
        if (!_halfStopLeft.IsAlive() || !_halfStopRight.IsAlive())
        {
            // Level 1 reads entry 0. Without a template the method ends here, before the halves
            // are positioned.
            if (ObjectParams.Current.BusStopLevelInfos[Data.Level - 1].Template?.Load() is not { } template)
            {
                Logger.LogError("There is no look for bus stops of level", Data.Level);
                return;
            }
            _halfStopLeft = SpawnPartial(template, Object, Quaternion.Identity);
            // The same template turned by 180 degrees, so that the halves face opposite ways.
            _halfStopRight = SpawnPartial(template, Object, HalfTurn);
        }
        // A HalfRoadWidth of 6 gives an offset of 3. Without a road the first road level supplies
        // the width.
        SetPositionsLocal(GetOffset(Data.RoadConnections.FirstOrDefault()), _halfStopLeft, _halfStopRight);
        ReapplyGrayout();
    }

    /// <summary>
    /// Replaces the inherited version, which sets the position alone and leaves the rotation to the
    /// road.
    /// </summary>
    public override void UpdatePositionRotation() => (Object.LocalPosition, Object.LocalRotation) = (Data.Position, Data.Rotation);
    public override void UpdateAnimation() => UpdateAnimation(Data.RouteCount);

    public override void OnPointerClick(PointerEvent e)
    {
        if (IsBlocked(RaycastFlags.BusStop) || UIManager.IsPlacementActive || !TakesTap(typeof(UIRouteCreatorPanel))) return;
        if (Building.CheckVehicleOverlap(e) is { } vehicle) vehicle.OnPointerClick(e);
        else PointerSelect();
    }

    public override void PointerSelect()
    {
        SelectAlone();
        ReapplyGrayout();
    }
}
