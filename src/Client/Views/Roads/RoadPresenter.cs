/*
 * Passes changes in the simulation's roads on to the objects that show them. Calls reach a road,
 * station, stop or junction through its ClientScript and do nothing while that is null. The things
 * beside a road are laid anew by RoadPropManager, and border outlines go to BorderColliders. It
 * keeps no state of its own.
 */
using Client.Cameras;
using Client.Country;
using Simulation.Collision;
using Simulation.Places;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Shows what happens to roads.</summary>
public sealed class RoadPresenter : IRoadPresenter
{
    public float Zoom => CameraScript.Current?.CurrentZoomLevel ?? 0;

    public void Built(RoadData road)
    {
        if (road.ClientScript is not { } view) return;
        view.StartBuildEffect();
        // Roads that meet this one at a junction get their props laid anew too, since
        // GetRestrictions keeps room free around a road's nodes.
        RoadPropManager.UpdateRoad(road, animate: true, updateConnected: true);
        view.UpdatePosition();
        view.CheckBooster();
    }

    public void LevelChanged(RoadData road)
    {
        road.ClientScript?.SetLevelInfo();
        foreach (var node in road.Nodes)
            switch (node)
            {
                case GasStationData { ClientScript: { } station }:
                    station.UpdateObject();
                    station.UpdatePositionRotation();
                    break;
                case BusStopData { ClientScript: { } stop }:
                    stop.UpdateObject();
                    stop.UpdatePositionRotation();
                    break;
            }
    }

    public void BoosterStarted(RoadData road) => road.ClientScript?.CheckBooster();
    public void BoosterEnded(RoadData road) => road.ClientScript?.CheckBooster();
    public void SurroundingsChanged(RoadData road, bool animate) => RoadPropManager.UpdateRoad(road, animate, updateConnected: false);
    public void JunctionChanged(RoadJunctionData junction) => junction.ClientScript?.UpdateVisuals();
    public void BordersLoaded(List<Shape> outlines) => BorderColliders.Create(outlines);
}
