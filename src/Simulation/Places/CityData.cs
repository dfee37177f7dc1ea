/*
 * Rebuilds a town from its saved form and lets it take part in the simulation as a place that
 * goods are brought to. Create runs the private constructor, which restores the state and enters
 * the town in the lists of its area and of the sandbox, and only then adds the collider. Delete
 * takes it out of the same two lists.
 */
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>A town: it wants goods, pays for them, and grows. Towns are never built, moved or removed.</summary>
public sealed partial class CityData : SandboxDataChildFacility
{
    public const float ColliderSize = 25;

    private CityData(SandboxData sandbox, Serialized data) : base(sandbox, data)
    {
        // A seed of 0 counts as not chosen yet. The drawn seed is also written back to the data,
        // so that object and the town agree on it.
        if (data.RandomSeed == 0) data.RandomSeed = Dice.Shared.Range(int.MinValue, int.MaxValue);
        RandomSeed = data.RandomSeed;
        LevelInfo = FindLevel(Parameters.Current.CityLevelInfos);
        Name = data.Name;
        LocalizationKey = data.LocalizationKey;
        Visuals = data.Visuals;
        Area?.Cities.Add(this);
        sandbox.Cities.Add(this);
        _experience = data.Experience;
        // Saved data whose queue is null gives an empty queue instead of failing.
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

    public override string GetLocalizedName() => LocalizationHelper.GetLocalizedName(this);
    public override string TypeName => Name;
    /// <summary>
    /// Built at the first read and then kept; it can't go stale, because Name has no setter.
    /// </summary>
    public override string CommonType => field ??= "City/" + TypeName;
    public override float InstantCostMultiplier => Parameters.Current.CityInstantCompleteCostMultiplier;

    public static CityData Create(SandboxData sandbox, Serialized data)
    {
        var city = new CityData(sandbox, data);
        // Waits for the finished town, because the collider made by ColliderGetNew holds a
        // reference to it.
        city.AddNewCollider();
        return city;
    }

    public override ColliderDataLayer ColliderGetLayer() => ColliderDataLayer.City;
    /// <summary>
    /// This 20 is set apart from ColliderSize, so changing one leaves the other as it is.
    /// </summary>
    public override ICollider ColliderGetNew() => new Sphere(20, this);
    public override float GetColliderSize() => ColliderSize;
    public override void Stash() => LogError("City stashing not allowed");
    public override int StorageCap(Parameters.TransportableInfo transportableInfo) => MaxStorageCount;
    public override List<Parameters.TransportableInfo> GetEndTransportables(bool includeExports) => GetWantedTransportables();

    public override bool ValidEndNodeForTransportable(out RouteType type)
    {
        // The route type is set whatever the answer is, so callers must go by the result. A town
        // without an area, or in a locked one, is refused.
        type = RouteType.RequestCity;
        return Area is { Unlocked: true };
    }

    /// <summary>
    /// Logs an error but doesn't stop there: the town still leaves both lists before the base class
    /// finishes.
    /// </summary>
    public override void Delete()
    {
        LogError("TODO");
        Area?.Cities.Remove(this);
        Sandbox.Cities.Remove(this);
        base.Delete();
    }

    public override string ToString() => Name;
}
