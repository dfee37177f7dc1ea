using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>A town: it wants goods, pays for them, and grows.</summary>
public sealed partial class CityData : SandboxDataChildFacility
{
    public const float ColliderSize = 25;

    private int _experience;

    private CityData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        if (data.RandomSeed == 0) data.RandomSeed = Dice.Shared.Range(int.MinValue, int.MaxValue);
        RandomSeed = data.RandomSeed;
        LevelInfo = Parameters.Current.CityLevelInfos[Level - 1];
        Name = data.Name;
        LocalizationKey = data.LocalizationKey;
        Visuals = data.Visuals;
        Area?.Cities.Add(this);
        sandbox.Cities.Add(this);
        _experience = data.Experience;
        foreach (var request in data.RequestQueue ?? []) RequestQueue.Add(TransportableRequest.Create(this, request));
        FillSlots();
    }

    /// <summary>Travels with the town; nothing uses it.</summary>
    public List<TransportableRequest> RequestQueue { get; } = [];

    public string LocalizationKey { get; set; }
    public string Name { get; }

    /// <summary>Which set of houses it is built from.</summary>
    public string Visuals { get; }

    /// <summary>Where each house stands follows from it.</summary>
    public int RandomSeed { get; }

    public Parameters.CityLevelInfo LevelInfo { get; private set; }

    public int Experience
    {
        get => _experience;
        set
        {
            _experience = value;
            TryLevelUp();
        }
    }

    public override string GetLocalizedName() => LocalizationHelper.GetLocalizedName(this);
    public override string TypeName => Name;
    public override string CommonType => "City/" + TypeName;
    public override float InstantCostMultiplier => Parameters.Current.CityInstantCompleteCostMultiplier;

    public static CityData Create(SandboxData sandbox, Serialized data)
    {
        var city = new CityData(sandbox, data);
        city.Collider = city.ColliderGetNew();
        sandbox.Colliders.AddCollider(city, city.ColliderGetLayer());
        return city;
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.City;
    public override ICollider ColliderGetNew() => new Sphere(20, this);
    public override float GetColliderSize() => ColliderSize;
    public override void Stash() => LogError("City stashing not allowed");
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => MaxStorageCount;

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        type = RouteType.RequestCity;
        return Area is { Unlocked: true };
    }

    public bool TryLevelUp() => throw new NotSupportedException("No town can grow yet");
    public float GetRelativeXP() => throw new NotSupportedException("No town can grow yet");

    public void CreateRequest(Parameters.TransportableInfo transportable, RequestLength length, int count) =>
        throw new NotSupportedException("No town asks for anything yet");

    /// <summary>One of this length is complete, and its reward waits.</summary>
    public bool HasValidRequest(RequestLength length)
    {
        foreach (var request in Requests)
            if (request.Length == length && request.UnClaimed) return true;
        return false;
    }

    /// <summary>True while there is room for one more that nobody serves yet.</summary>
    public bool HasEnoughRequests() => throw new NotSupportedException("No town asks for anything yet");

    public override string ToString() => Name;

    /// <summary>Keeps the slots of the town's level. Where one repeats a length, the first step sorts it out.</summary>
    private void FillSlots()
    {
        var slots = LevelInfo.ConcurrentRequests;
        if (Requests.Count >= slots) return;
        for (var i = 0; i < slots; i++)
            if (i >= Requests.Count - 1)
                Requests.Add(new() { Facility = this, Length = i switch { 0 => RequestLength.Small, 1 => RequestLength.Medium, _ => RequestLength.Large } });
    }
}
