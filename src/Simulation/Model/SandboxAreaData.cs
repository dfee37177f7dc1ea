using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model.Entities;
using Simulation.Places;

namespace Simulation.Model;

/// <summary>A part of the map that opens at a level of the player.</summary>
public sealed partial class SandboxAreaData : SandboxDataChild
{
    private SandboxAreaData(SandboxData sandbox, Serialized data) : base(sandbox)
    {
        Number = data.Number;
        Bounds = data.Bounds;
        Unlocked = data.Unlocked;
        Tier5Facilities = data.Tier5Facilities;
        MaxSpawnedFacilities = data.MaxSpawnedFacilities;
        SpawnPoints = data.SpawnPoints;
        AllowedFacilities = data.AllowedFacilities;
        CheckUnlock();
        sandbox.Areas.Add(this);
    }

    /// <summary>From 1, in the order of the world's areas.</summary>
    public int Number { get; }

    public int Index => Number - 1;
    public Bounds Bounds { get; }
    public List<Vector3> SpawnPoints { get; }

    /// <summary>Types that may appear here by themselves.</summary>
    public List<string> AllowedFacilities { get; }

    public bool Unlocked { get; private set; }
    public int Tier5Facilities { get; }
    public int MaxSpawnedFacilities { get; }

    /// <summary>The obstacle that blocks the area on the player's side while it is locked.</summary>
    public AreaEntity? AreaColliderObject { get; set; }

    public List<PlaceableBuildingData> Buildings { get; } = [];
    public List<CityData> Cities { get; } = [];
    public List<SandboxDataChildFacility> Facilities { get; } = [];

    /// <summary>The places in this area that ship out a cargo.</summary>
    public Dictionary<Parameters.TransportableInfo, List<SandboxDataChildFacility>> Exports { get; } = [];

    public static SandboxAreaData? Create(SandboxData sandbox, Serialized? data)
    {
        if (data is not null) return new(sandbox, data);
        sandbox.LogError("Data is null! Unable to initialize SandboxAreaData");
        return null;
    }

    public Parameters.AreaParameters? GetParameters() =>
        Index >= 0 && Index < Parameters.Current.Areas.Count ? Parameters.Current.Areas[Index] : null;

    /// <summary>-1 for an area that the configuration doesn't know.</summary>
    public int GetUnlockLevel() => GetParameters()?.PlayerLevelRequirement ?? -1;

    public bool IsLevelRequirementMet() => (Sandbox.Player?.LevelInfo.Level ?? 0) >= GetUnlockLevel();

    public string GetLocalizedName() => GetParameters() is { } parameters ? Texts.Translate(parameters.LocalizationKey + "_NAME") : "";

    public string GetLocalizedDesc() => LocalizationHelper.Describe(GetParameters()?.LocalizationKey ?? "");

    public CityData? GetClosestCity(Vector3 position) => (CityData?)SandboxData.GetClosest(Cities, position, canConnectRoad: false);

    public void CheckUnlock()
    {
        if (!Unlocked && IsLevelRequirementMet()) Unlock();
    }

    public void Unlock()
    {
        Unlocked = true;
        if (AreaColliderObject is not null) Sandbox.Colliders.RemoveCollider(AreaColliderObject);
        AreaColliderObject = null;
        SandboxData.AdvertiseExports(Facilities);
    }
}
