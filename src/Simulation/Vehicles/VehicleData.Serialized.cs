/*
 * Holds the state of a vehicle in the form that is saved. One constructor copies a live vehicle,
 * with road and node reduced to IDs and the route to its own saved form; the loading constructor
 * of VehicleData finds the objects again from these.
 */
using Simulation.Model.Entities;

namespace Simulation.Vehicles;

public sealed partial class VehicleData
{
    public sealed class Serialized : SerializedSandboxDataChildEntity
    {
        public int CargoCount;
        /// <summary>
        /// Between whole numbers during a lane change, such as 0.4 on the way from 0 to 1.
        /// </summary>
        public float CurrentLane;

        /// <summary>0 for none.</summary>
        public int CurrentRoad;

        /// <summary>
        /// 0 while it heads for the source of the route, 1 for the destination.
        /// </summary>
        public int CurrentTargetNodeIndex;
        public float Fuel;
        public QelTimespan LoadUnloadTimer;
        public bool MarkedAsNew;
        /// <summary>
        /// 1 up the road, -1 down it, 0 without a direction.
        /// </summary>
        public float MoveDirection;

        /// <summary>0 for none.</summary>
        public int NodeAtTargetPosition;

        public bool ProblemFuel;
        public float RoadPosition;
        public float RoundaboutPosition;
        public RouteData.Serialized? Route;
        public float Speed;
        public float TargetLane;
        /// <summary>
        /// Any corner cut is already taken off, so loading must not subtract it again.
        /// </summary>
        public float TargetPosition;
        public float TargetRoundaboutPosition;
        public string Type = "";
        public string Variant = "";

        public Serialized() { }

        public Serialized(VehicleData data) : base(data)
        {
            CargoCount = data.CargoCount;
            CurrentLane = data.CurrentLane;
            CurrentRoad = data.CurrentRoad?.ID ?? 0;
            CurrentTargetNodeIndex = data.CurrentTargetNodeIndex;
            Fuel = data.Fuel;
            LoadUnloadTimer = data.LoadUnloadTimer;
            MarkedAsNew = data.MarkedAsNew;
            MoveDirection = data.PathMoveDirection;
            NodeAtTargetPosition = data.NodeAtTargetPosition?.ID ?? 0;
            ProblemFuel = data.ProblemFuel;
            RoadPosition = data.RoadPosition;
            RoundaboutPosition = data.RoundaboutPosition;
            Route = data.Route is null ? null : new(data.Route);
            Speed = data.Speed;
            TargetLane = data.TargetLane;
            TargetPosition = data.TargetRoadPosition;
            TargetRoundaboutPosition = data.TargetRoundaboutPosition;
            Type = data.TypeInfo.Type;
            Variant = data.Variant;
        }
    }
}
