/*
 * Stores what the guided start looks up by text: interface elements, world objects, vehicles and
 * roads. Elements live in two dictionaries that mirror each other, and only AddEntityToDb and
 * Remove change them. Lookups give null for a missing entry, and those that go through Find also
 * warn in debug mode.
 */
using Client.Views.Roads;
using Engine.Scenes;
using Simulation.Vehicles;

namespace Client.Tutorial.Targets;

/// <summary>Lets the guided start find things by name.</summary>
public sealed class TutorialEntityDatabase
{
    private readonly Dictionary<string, TutorialElementEntity> _elements = [];
    /// <summary>
    /// The reverse of _elements, by which a view that comes back under another key is recognised.
    /// </summary>
    private readonly Dictionary<ITutorial, string> _keys = [];
    private readonly Dictionary<string, SceneObject> _worldEntity = [];
    /// <summary>
    /// Ordered because RemoveVehicleFromDb relies on the first match being the oldest; a plain
    /// Dictionary promises no order.
    /// </summary>
    private readonly OrderedDictionary<string, VehicleData> _tutorialVehicles = [];
    private readonly Dictionary<string, RoadSpline> _tutorialRoads = [];

    public IReadOnlyDictionary<string, TutorialElementEntity> UITutorialElements => _elements;

    /// <summary>
    /// The first keeps a key for as long as it can be seen. A view stands for one thing at a time:
    /// one that is recycled for another key gives up the one it had.
    /// </summary>
    public void AddEntityToDb(string key, ITutorial instance, bool forceAdd)
    {
        // The old key goes even if the new one is then refused: a view held under A that asks for
        // B, while another shown view has B, ends up with no key.
        if (_keys.TryGetValue(instance, out var former) && former != key) Remove(former);
        // Without forceAdd a key passes on only when its holder is another view that is destroyed
        // or inactive in the hierarchy.
        if (!forceAdd && _elements.TryGetValue(key, out var holder) && (holder.Instance == instance || IsShown(holder)))
        {
            Warn($"Key: {key} already exist in DB");
            return;
        }

        // Created before anything is removed, so that if the constructor throws, the present
        // holder of the key stays.
        var element = new TutorialElementEntity(instance);
        // Overwriting alone would leave the previous holder's entry behind in _keys.
        Remove(key);
        _elements[key] = element;
        _keys[instance] = key;
    }

    public TutorialElementEntity? GetDbEntity(string key)
    {
        // A destroyed element is dropped on lookup, so the caller gets null just as for an unknown
        // key.
        if (_elements.TryGetValue(key, out var element) && !element.GetAsSceneObject.IsAlive()) Remove(key);
        return Find(_elements, key, "UITutorialElements");
    }

    public void AddWorldEntityToDb(string key, SceneObject thing) => _worldEntity[key] = thing;
    /// <summary>
    /// A destroyed object also gives null, but without a warning, and its entry stays until the key
    /// is set again.
    /// </summary>
    public SceneObject? GetDbWorldEntity(string key) => _worldEntity.TryGetValue(key, out var thing) && thing.IsAlive() ? thing : null;

    /// <summary>
    /// Type Truck with index 2 becomes Truck_2. Setting a key that exists replaces the vehicle but
    /// keeps its place in the order.
    /// </summary>
    public void AddVehicleToDb(string type, int index, VehicleData vehicle) => _tutorialVehicles[$"{type}_{index}"] = vehicle;
    public VehicleData? GetDbVehicle(string key) => Find(_tutorialVehicles, key, "TutorialVehicles");

    /// <summary>The oldest entry whose key holds the type's name.</summary>
    public void RemoveVehicleFromDb(string type)
    {
        // With Truck_0 and Truck_1 added in that order, Truck removes Truck_0. Nothing happens
        // when no key matches.
        if (_tutorialVehicles.Keys.FirstOrDefault(key => key.Contains(type)) is { } key) _tutorialVehicles.Remove(key);
    }

    public void AddRoadToDb(string id, RoadSpline road) => _tutorialRoads[id] = road;
    public RoadSpline? GetDbRoad(string id) => Find(_tutorialRoads, id, "TutorialRoads");

    private static bool IsShown(TutorialElementEntity element) => element.GetAsSceneObject is var it && it.IsAlive() && it.ActiveInHierarchy;

    private static T? Find<T>(IReadOnlyDictionary<string, T> entries, string key, string name) where T : class
    {
        if (!entries.TryGetValue(key, out var entry)) Warn($"Key: {key} doesnt exist in {name} database!");
        return entry;
    }

    private static void Warn(string text)
    {
        if (TutorialTrigger.IsDebugMode) Engine.Logs.Log.Warning(text);
    }

    private void Remove(string key)
    {
        // Instance can't be null here, for AddEntityToDb builds its elements only from an
        // ITutorial.
        if (_elements.Remove(key, out var element)) _keys.Remove(element.Instance!);
    }
}
