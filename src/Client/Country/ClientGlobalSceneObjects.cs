using Client.Views.Vehicles;
using Engine.Scenes;

namespace Client.Country;

/// <summary>The roots below which the views of each kind of thing stand. Each is made when it's first asked for, again after its scene has gone.</summary>
public static class ClientGlobalSceneObjects
{
    private static readonly Dictionary<string, SceneObject> Roots = [];

    public static SceneObject Cities => Get("Cities");
    public static SceneObject Facilities => Get("Facilities");
    public static SceneObject Roads => Get("Roads");
    public static SceneObject Markers => Get("Markers");
    public static SceneObject Junctions => Get("Junctions");

    public static SceneObject Vehicles
    {
        get
        {
            var root = Get("Vehicles");
            root.GetOrAdd<VehiclesHolder>();
            root.GetOrAdd<Convoys>();
            return root;
        }
    }

    public static SceneObject Ships => Get("Ships");
    public static SceneObject Seaports => Get("Seaports");
    public static SceneObject PlaceableBuildings => Get("Placeable Buildings");
    public static SceneObject EntityContainers => Get("Entity Containers");
    public static SceneObject RoadProps => Get("Road Props");

    public static SceneObject Create(string name) => new(name);

    private static SceneObject Get(string name) => Roots.GetValueOrDefault(name) is { } root && root.IsAlive() ? root : Roots[name] = Create(name);
}
