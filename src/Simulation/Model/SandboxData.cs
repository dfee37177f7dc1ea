using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Events;
using Simulation.Harbour;
using Simulation.Model.Entities;
using Simulation.Model.Timed;
using Simulation.Places;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Roads;
using Simulation.Vehicles;

namespace Simulation.Model;

/// <summary>The world of one player. The client keeps a mirror of it, the server the original; both run the same code.</summary>
public sealed partial class SandboxData
{
    public const string SandboxSceneName = "Main_singleplayer" + SandboxSceneSuffix;
    public const string SandboxSceneSuffix = "_sandbox";

    /// <summary>How much faster everything drives and loads while <see cref="FasterSimulation"/> is on.</summary>
    public const float FasterSimulationSpeed = 2;

    /// <summary>The world that the player sees; none before the server has sent one, and while another one is loading.</summary>
    public static SandboxData? Client { get; set; }

    /// <summary>Number of the last event received.</summary>
    public int PacketQueuePointerIn { get; set; }

    /// <summary>Number of the last event sent.</summary>
    public int PacketQueuePointerOut { get; set; }

    /// <summary>The world on the server that the outgoing events belong to.</summary>
    public string? PacketQueueRemote { get; set; }

    public int CreatedWithSimulationVersion { get; set; }

    public bool IsClient { get; }
    public PlayerData? Player { get; internal set; }
    public SandboxEventSender SendEvent { get; }

    /// <summary>Open links on which events go out.</summary>
    public List<SimulatorProtocol> Connections { get; } = [];

    /// <summary>Events that the other end has not confirmed yet.</summary>
    public Queue<SimulationDataPacket> PacketQueueOut { get; } = [];

    public int RequestPoolSmall { get; set; }
    public int RequestPoolMedium { get; set; }
    public int RequestPoolLarge { get; set; }

    /// <summary>Requests for passengers that towns hold.</summary>
    public int PassengerRequestCounter { get; set; }

    public bool StopRequestGeneration { get; set; }

    /// <summary>All vehicles stand still.</summary>
    public bool StopSimulation { get; set; }

    public bool FasterSimulation { get; set; }
    public int ShipSpeedScaleModifer { get; set; } = 1;

    public List<SandboxAreaData> Areas { get; } = [];
    public List<RoadData> Roads { get; } = [];
    public List<RoadJunctionData> Junctions { get; } = [];
    public List<CityData> Cities { get; } = [];
    public List<BusStopData> BusStops { get; } = [];
    public List<GasStationData> GasStations { get; } = [];
    public List<WarehouseData> Warehouses { get; } = [];
    public AllianceOfficeData? AllianceOffice { get; set; }
    public List<EntityContainerData> EntityContainers { get; } = [];
    public List<PlaceableBuildingData> PlaceableBuildingList { get; } = [];
    public List<TutorialMarkerData> Markers { get; } = [];
    public List<BrokenVehicleData> BrokenVehicles { get; }

    /// <summary>Names of the wrecks that have appeared, also of those that the player has claimed since.</summary>
    public HashSet<string> KnownWrecks { get; }

    public List<RouteData> Routes { get; } = [];

    public List<FacilityData> FacilityList { get; } = [];
    public Dictionary<int, FacilityData> FacilityDictionary { get; } = [];
    public List<VehicleData> VehicleList { get; } = [];
    public Dictionary<int, VehicleData> VehicleDictionary { get; } = [];
    public List<SeaportData> Seaports { get; } = [];
    public List<ShipData> ShipList { get; } = [];
    public Dictionary<int, ShipData> ShipDictionary { get; } = [];

    public List<InGameContractSlot> ContractSlots { get; } = [];

    /// <summary>Until when each contract is not offered again.</summary>
    public Dictionary<int, Timestamp> ContractCooldowns { get; }

    public List<SandboxDataChildEntity> DataChildEntityList { get; } = [];
    public Dictionary<int, SandboxDataChildEntity> DataChildEntityDictionary { get; } = [];

    /// <summary>Everything that a road can lead to.</summary>
    public List<SandboxDataChildNode> DataChildNodeList { get; } = [];

    /// <summary>Everything that vehicles load or unload at.</summary>
    public List<SandboxDataChildFacility> DataChildFacilityList { get; } = [];

    public Dictionary<int, SandboxDataChildFacility> DataChildFacilityDictionary { get; } = [];

    /// <summary>Every identifier that was ever handed out, also for things that were never built.</summary>
    public HashSet<int> PreAllocatedIDs { get; } = [];

    public Colliders Colliders { get; } = new();

    /// <summary>The outlines that bound where anything can be built.</summary>
    public List<Shape> ShapeColliders { get; set; } = [];

    /// <summary>The places in all unlocked areas that ship out a cargo.</summary>
    public Dictionary<Parameters.TransportableInfo, List<SandboxDataChildFacility>> Exports { get; } = [];

    /// <summary>Every kind of cargo that some factory of this world deals in.</summary>
    public HashSet<Parameters.TransportableInfo> TransportablesInSandboxCache { get; } = [];

    /// <summary>The chains of factories, by their types, that this world may grow.</summary>
    public List<List<string>> SupplyChainAllowedFacilities { get; }

    /// <summary>Counts on the badges of the shop.</summary>
    public Dictionary<string, int> TagProductsNotification { get; }

    public Dictionary<string, int> TutorialCheckpoints { get; }

    /// <summary>Events that are due at a time of their own, the earliest first.</summary>
    public QelSortedList<SandboxTimedEvent> TimedEvents { get; } = new();

    public void LogNoTrace(params object?[] values) => Logger.LogNoTrace(SideName, values);
    public void Log(params object?[] values) => Logger.Log(SideName, values);
    public void LogError(params object?[] values) => Logger.LogError(SideName, values);
    public void LogErrorNoTrace(params object?[] values) => Logger.LogErrorNoTrace(SideName, values);
    public void LogWarningNoTrace(params object?[] values) => Logger.LogWarningNoTrace(SideName, values);

    private string SideName => IsClient ? "client" : "server";
}
