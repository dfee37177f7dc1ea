using Newtonsoft.Json;
using Simulation.Collision;

namespace Simulation.Configuration;

public partial class Parameters
{
    public float RoadComplexLength = 10;
    public float RoadMinimumLenght;

    /// <summary>Kilometres in a unit of the map.</summary>
    public float RoadLengthScale;

    public float LoadingStationRadius;
    public float RoadResolutionFactor = 0.2f;
    public float RoadCollisionResolutionFactor = 0.01f;
    public bool OptimizeRoadMeshByAngle = true;
    public float CombineMeshUpUntilAngle = 3;
    public float KnotDistanceError = 2;
    public float KnotAngleError = 90;
    public float SplineAngleError = 15;
    public float JunctionAngleThreshold;
    public float RoadAngleConnectionHelperDistance = 12.5f;
    public float RoadAngleConnectionHelperMinLength = 20;
    public float RoadParkingLotDistanceFromFacility;
    public float RoadSellMultiplier = 0.5f;
    public bool RoadUpgradeSigns;
    public List<RoadLevelInfo> RoadLevelInfos = [];

    public float SnapRadiusRoad = 1;
    public float SnapRadiusJunction = 2;
    public float SnappedRadiusMod = 1.2f;
    public int JunctionMaxConnections = 4;
    public float TouchRadiusMin = 3;
    public float TouchRadiusMax = 8;
    public float SnapRadiusPlacement;

    public QelTimespan RoadSpeedBoosterDurationShort;
    public int RoadSpeedBoosterNotesPriceShort;
    public QelTimespan RoadSpeedBoosterDurationMedium;
    public int RoadSpeedBoosterNotesPriceMedium;
    public QelTimespan RoadSpeedBoosterDurationLong;
    public int RoadSpeedBoosterNotesPriceLong;
    public int RoadSpeedBoosterNotesPriceAll;
    public float RoadSpeedBoosterSpeedMultiplier;

    public float RoundaboutSpeedLimit;
    public float RoundaboutRadius;

    public PlacementData RoadPlacementCollision = new();
    public PlacementData BuildingPlacementCollision = new();
    public PlacementData WarehousePlacementCollision = new();
    public PlacementData FacilityPlacementCollision = new();
    public PlacementData BusStopPlacementCollision = new();
    public PlacementData GasStationPlacementCollision = new();
    public PlacementData AllianceOfficePlacementCollision = new();

    /// <summary>Half the width of the widest road.</summary>
    public static float GetMaxHalfRoadWidth() => Current.RoadLevelInfos[^1].HalfRoadWidth;

    /// <summary>How far from a road a tap still picks it; <paramref name="t"/> is the camera's zoom level.</summary>
    public static float GetTouchRadiusRoad(float t) =>
        Current.TouchRadiusMin + Math.Clamp(t, 0, 1) * (Current.TouchRadiusMax - Current.TouchRadiusMin);

    public class RoadLevelInfo : LevelInfo<RoadLevelInfo>
    {
        public int CoinCostKm;

        /// <summary>The cost of a kilometre of this level, from the first level up.</summary>
        [JsonIgnore] public int CumulativeCostKm;

        public int lanes;
        public float laneWidth;

        /// <summary>Kilometres per hour.</summary>
        public int maxSpeed;

        public int UnlockHardCurrencyCost;
        public int UnlockPlayerLevel;

        [JsonIgnore] public float HalfRoadWidth => laneWidth * (lanes + 1);
        [JsonIgnore] public float RoadWidth => 2 * laneWidth * (lanes + 1);
        [JsonIgnore] public int RoadLanes => 2 * lanes + 2;
    }

    /// <summary>The distances that a thing keeps when it is placed.</summary>
    public class PlacementData
    {
        /// <summary>The layers of the scene that the map's camera sees meanwhile, a bit for each.</summary>
        public int CameraLayers;

        public List<PlacementCollision> Layers = [];
    }

    public class PlacementCollision
    {
        public ColliderDataLayer Layer;
        public float Radius;
    }
}
