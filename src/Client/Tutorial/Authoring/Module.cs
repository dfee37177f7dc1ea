/*
 * Holds a tutorial module and answers questions about the things it can name. ReadBootstrap turns
 * a saved world and the current parameters into one flat list of containers. The other queries
 * take such a list and filter it through OfKind, with parents and children tied together only by
 * ID. IDs in a list must therefore differ: GetEntitiesDict throws on a repeated one, and the
 * parent lookup takes the first match.
 */
using Client.Tutorial.Modules;
using Client.Tutorial.Modules.Triggers;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Places;

namespace Client.Tutorial.Authoring;

/// <summary>A module as one document, and what its author can ask about the things of a world.</summary>
public sealed class Module
{
    private const string NoFilter = "All";

    public string Name = "";
    public int Version;
    public int BootstrapVersion = -1;
    public bool IsSaved;
    public List<TriggerContainer> Triggers = [];
    public EntryContainer Entry = new();
    public Steps Steps = [];
    public ExitContainer Exit = new();
    public List<EntityContainer> AllEntities = [];
    public Entity.UIRoot? UI;

    /// <summary>All that a module can name in a world.</summary>
    public static Entities ReadBootstrap(SandboxData.Serialized bootstrap) =>
    [
        .. bootstrap.Cities.SelectMany(ReadCity)
            .Concat(bootstrap.Markers.Select(marker => new Entity.Marker(marker.Name)))
            .Concat(Parameters.Current.EntityContainerInfos.Select(ruin => new Entity.Seaport(ruin.TargetType)))
            .Concat(bootstrap.Facilities.SelectMany(ReadFacility))
            .Concat(bootstrap.Roads.Select(road => new Entity.Road(road.ID, road.Level)))
            .Concat(bootstrap.Junctions.Select(junction => new Entity.Junction(junction.ID, junction.Level)))
            .Select(entity => new EntityContainer { Entity = entity }),
    ];

    /// <summary>The IDs of one kind, or of all.</summary>
    public static List<string> GetEntities(List<EntityContainer> all, Type? kind) => [.. OfKind(all, kind).Select(entity => entity.ID)];

    /// <summary>The full paths by ID. A screen is left out: its keys are what can be picked.</summary>
    public static Dictionary<string, string> GetEntitiesDict(List<EntityContainer> all, Type? kind) => OfKind(all, kind)
        .Where(entity => entity is not Entity.UIElement { Children.Count: > 0 })
        .ToDictionary(entity => entity.ID, entity => GetFullPath(entity, all, forceID: entity is not IChildEntity));

    /// <summary>
    /// Climbs from the entity to its topmost parent and puts each name in front. Those with a known
    /// parent show their ID, the topmost only if forceID is set: the first product "Planks" of
    /// facility 7, type "Sawmill", gives "Export/Sawmill/Planks (Export_Facility_7_0)".
    /// </summary>
    public static string GetFullPath(Entity? entity, List<EntityContainer> all, bool forceID)
    {
        if (entity is null) return "";

        List<string> path = [];
        // The count ends the climb if parent IDs form a ring; a chain without one can't be longer
        // than the list plus the entity itself.
        for (var at = entity; at is not null && path.Count <= all.Count;)
        {
            var parent = at is IChildEntity child ? OfKind(all, null).FirstOrDefault(other => other.ID == child.GetParentID()) : null;
            path.Insert(0, at.ToString(includeID: parent is not null || forceID));
            at = parent;
        }
        return $"{entity.GetType().Name}/{string.Join('/', path)}";
    }

    public static List<string> GetTransportablesFromExports(List<EntityContainer> all) =>
        [.. OfKind(all, null).OfType<Entity.Export>().Select(export => export.Transportable)];

    /// <summary>
    /// A UIElement without children is a key, not a parent. The filter may match either the ID or
    /// the shown name.
    /// </summary>
    public static List<Entity> GetParents(List<EntityContainer>? all, string filter) => Pick(all, entity =>
        entity is IParentEntity and not Entity.UIElement { Children.Count: 0 } && (Passes(entity.ID, filter) || Passes($"{entity}", filter)));

    public static List<Entity> GetChildren(List<EntityContainer>? all, Entity entity, string filter) =>
        Pick(all, other => other is IChildEntity child && child.GetParentID() == entity.ID && Passes(entity.ID, filter));

    /// <summary>
    /// Finds what stands alone, such as markers, roads and junctions; the filter looks at the ID
    /// only.
    /// </summary>
    public static List<Entity> GetOther(List<EntityContainer>? all, string filter) =>
        Pick(all, entity => entity is not (IParentEntity or IChildEntity) && Passes(entity.ID, filter));

    /// <summary>
    /// Part of the text is enough, and case counts: "City_1" also lets "City_12" through.
    /// </summary>
    private static bool Passes(string text, string filter) => filter == NoFilter || text.Contains(filter);

    /// <summary>
    /// Skips empty containers. The type must match exactly, so asking for the abstract Entity.Child
    /// finds nothing.
    /// </summary>
    private static IEnumerable<Entity> OfKind(List<EntityContainer> all, Type? kind) =>
        all.Select(container => container.Entity).OfType<Entity>().Where(entity => kind is null || entity.GetType() == kind);

    private static List<Entity> Pick(List<EntityContainer>? all, Func<Entity, bool> isWanted)
    {
        // A missing list is logged and then treated as empty, so the caller gets an empty result,
        // not null.
        if (all is null) Logger.LogError("Sandbox is not probably assigned");
        return [.. OfKind(all ?? [], null).Where(isWanted)];
    }

    private static IEnumerable<Entity> ReadCity(CityData.Serialized saved)
    {
        var city = new Entity.City(saved.ID, saved.Name);
        yield return city;
        // The number is the place in the queue, from 0, so a request's ID changes once those ahead
        // of it are gone.
        foreach (var (index, request) in saved.RequestQueue.Index())
            yield return new Entity.Request($"{saved.ID}_{index}", city.ID, request.Transportable, request.Length, request.TargetCount);
    }

    private static IEnumerable<Entity> ReadFacility(FacilityData.Serialized saved)
    {
        // The saved facility gives only its ID and type; what it makes and needs comes from the
        // current parameters.
        var products = Parameters.Current.FacilityInfos[saved.Type].Production;
        // An ingredient that two products need counts once, and the numbers in the IDs are given
        // after that.
        var ingredients = products.SelectMany(product => product.RequirementsAsStrings.Keys).Distinct();
        var facility = new Entity.Facility(saved.ID, saved.Type);
        return
        [
            facility,
            .. products.Select((product, index) => new Entity.Export(index, facility.ID, product.Type)),
            .. ingredients.Select((name, index) => new Entity.Ingredient(index, facility.ID, name)),
        ];
    }
}
