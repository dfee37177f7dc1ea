/*
 * Shows a gas station beside its road, marks the roads within its range and lets the player refill
 * its tanks. The view's own point lies on the road, and UpdateObject shifts the mesh sideways from
 * there. Selecting the station draws a strip on each road arc in range; the strips are kept in
 * _roadHighlights until HideRadius destroys them. Refuelling takes the payment first and then
 * sends the event. The static helpers work from a road connection alone and need no view.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Overlays;
using Client.Routes;
using Engine.Drawing;
using Engine.Pointing;
using Engine.Scenes;
using Simulation;
using Simulation.Catalog;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Sounds;

namespace Client.Views.Buildings;

/// <summary>Shows a gas station, and which roads it serves.</summary>
public sealed class GasStation : Building<GasStationData>
{
    /// <summary>
    /// RoomForPumps is added to the offset from the road, RangeHeight lifts the strips above it,
    /// and StripHeight goes into their mesh.
    /// </summary>
    private const float RoomForPumps = 4, RangeHeight = 0.03f, StripHeight = 0.1f;

    private static readonly Quaternion TowardsRoad = Quaternion.AngleAxis(180, Vector3.Up);

    private readonly List<SceneObject> _roadHighlights = [];
    private SceneObject? _meshObject;

    /// <summary>Over its pumps: its own point lies in the middle of the road.</summary>
    public override Vector3 WorldPosition => _meshObject.IsAlive() ? _meshObject.Position : Object.Position;

    public static GasStation Create(GasStationData station)
    {
        var view = Create<GasStation>(ObjectParams.Current.GasStationTemplate, station, null, station.ToString());
        view.UpdatePositionRotation();
        view.SetLevelInfo();
        return view;
    }

    /// <summary>From the middle of the road to the middle of the station.</summary>
    public static float GetOffset(RoadConnection? roadConnection) =>
        roadConnection is null ? 0 : roadConnection.Road.LevelInfo.HalfRoadWidth * 0.5f + RoomForPumps;

    public static void SetLocalOffsetPos(float offset, SceneObject look, bool rightSide) => look.LocalPosition = new(0, 0, rightSide ? offset : -offset);
    public static void SetPositionsLocal(float offset, SceneObject look) => SetLocalOffsetPos(offset, look, rightSide: true);

    /// <summary>Marks all roads within reach of a place, also of one that is only planned.</summary>
    public static SceneObject[] CreateRangeIndicators(SceneObject template, SceneObject parent, RoadConnection? roadConnection, float range) =>
        roadConnection is null ? [] : [.. SandboxDataChildNode.GetRoadArcsInRange(roadConnection, range).Select(arc => CreateRangeIndicator(template, parent, arc))];

    public void SetLevelInfo()
    {
        _meshObject?.Destroy();
        // Cleared so that UpdateObject finds no mesh and spawns the one for the current level.
        _meshObject = null;
        UpdateObject();
    }

    public void UpdateObject()
    {
        if (!_meshObject.IsAlive())
        {
            // Level 1 reads entry 0. Without a template the station keeps no mesh, and
            // WorldPosition falls back to its own point.
            if (ObjectParams.Current.GasStationLevelInfos[Data.Level - 1].Template?.Load() is not { } template)
            {
                Logger.LogError("There is no look for gas stations of level", Data.Level);
                return;
            }
            _meshObject = Building.Spawn(template, Object, TowardsRoad);
        }
        // A HalfRoadWidth of 6 gives 6 * 0.5 + 4 = 7. Without a road the offset is 0 and the mesh
        // stands on the station's own point.
        SetPositionsLocal(GetOffset(Data.RoadConnections.FirstOrDefault()), _meshObject);
        ReapplyGrayout();
    }

    public override void UpdatePositionRotation() => (Object.LocalPosition, Object.LocalRotation) = (Data.Position, Data.Rotation);

    /// <summary>Fills it up. Its tanks may hold more than they should, when a perk of the alliance is gone.</summary>
    public void RefuelIntent() => RefuelIntent(Math.Max(0, Data.GetStorageCap() - Data.GetStoredFuelCount()));

    /// <summary>
    /// The version without an amount never asks for less than 0: with 120 in the tanks and a cap of
    /// 100 it passes 0, not -20.
    /// </summary>
    public void RefuelIntent(int amount)
    {
        // Comparing with true covers two cases, a missing player and a refused payment. Either way
        // no sound is played and no event is sent.
        if (Data.Sandbox.Player?.TryPayFuel(amount) != true) return;
        Presenters.Sounds.Play(UIAudioTypes.GasStationRefuel);
        Data.Sandbox.SendEvent.GasStationRefuel(Data.ID, amount);
        UIOverlayManager.Current?.RefreshDialog();
    }

    public void DrawRadius() => Draw(Data.LevelInfo.Range);

    /// <summary>As far as it would reach at the next level.</summary>
    public void DrawUpgradeRadius()
    {
        // At the last level there is no next one. Nothing is drawn then, and strips already shown
        // stay as they are.
        if (Data.LevelInfo.NextLevel is { } next) Draw(next.Range);
    }

    public void HideRadius()
    {
        foreach (var highlight in _roadHighlights) highlight.Destroy();
        // Emptied along with the strips, or the next call would destroy the same objects again.
        _roadHighlights.Clear();
    }

    public void Selected() => DrawRadius();
    public void Deselected() => HideRadius();

    public override void OnPointerClick(PointerEvent e)
    {
        if (!IsBlocked(RaycastFlags.GasStation) && !UIManager.IsPlacementActive && TakesTap(typeof(UIRouteCreatorPanel))) PointerSelect();
    }

    public override void PointerSelect() => SelectAlone();

    private static SceneObject CreateRangeIndicator(SceneObject template, SceneObject parent, RoadArc arc)
    {
        var road = arc.Road;
        // The arc is given in mileposts, while the mesh and the length need positions on the road,
        // so both ends are converted first.
        var (from, to, level) = (road.MilepostToRoadPosition(arc.FromMilepost), road.MilepostToRoadPosition(arc.ToMilepost), road.LevelInfo);
        // The mesh is built from the road's spline, so the copy is put at the road's position and
        // not at the station's.
        var indicator = template.Copy(road.Position + new Vector3(0, RangeHeight, 0), Quaternion.Identity);
        indicator.SetParent(parent);
        indicator.Get<MeshRenderer>()!.Mesh = RoadHelpers.GenerateMeshForLane(
            road.Spline, road.Resolution, from, to, -1, 0, road.GetRoadLengthBetweenPoints(from, to), level.lanes, level.laneWidth, true, false, null, StripHeight);
        GrayoutHelper.KeepInColor(indicator);
        return indicator;
    }

    private void Draw(float range)
    {
        // Old strips go first, so that drawing twice, or switching from the current range to the
        // next level's, doesn't stack them. This happens even when the station has no road.
        HideRadius();
        if (Data.RoadConnections.Count > 0 && ObjectParams.Current.GasStationRangeIndicator?.Load() is { } template)
            _roadHighlights.AddRange(CreateRangeIndicators(template, Object, Data.RoadConnections[0], range));
    }
}
