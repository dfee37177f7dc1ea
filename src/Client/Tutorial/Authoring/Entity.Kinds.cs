/*
 * Describes the things of a world as small classes that carry an ID for lookups and a short text
 * for people. The constructors with arguments set the ID, while the bare ones leave it empty for
 * the caller to fill. Children also carry the ID of their parent, and Module finds one from the
 * other by comparing these strings, so a change to the form of a parent's ID must reach its
 * children too.
 */
using Simulation.Places;

namespace Client.Tutorial.Authoring;

// The things of the world, each with the form of its ID.
public partial class Entity
{
    public sealed class Marker() : Entity
    {
        public Marker(string id) : this() => ID = $"Marker_{id}";

        /// <summary>
        /// The name stands only in the ID, so it takes ToString(includeID: true) to tell markers
        /// apart, as in "Marker (Marker_x)".
        /// </summary>
        public override string ToString() => "Marker";
    }

    public sealed class City() : Entity, IParentEntity
    {
        public string Name = "";

        /// <summary>
        /// City 3 gets the ID "City_3", so two cities of the same name still differ.
        /// </summary>
        public City(int id, string name) : this() => (ID, Name) = ($"City_{id}", name);

        public override string ToString() => Name;
    }

    public sealed class Seaport() : Entity, IParentEntity
    {
        public string Type = "";

        /// <summary>
        /// The type is the whole identity: two seaports of one type would get the same ID.
        /// </summary>
        public Seaport(string type) : this() => (ID, Type) = ($"Seaport_{type}", type);

        public override string ToString() => Type;
    }

    public sealed class Facility() : Entity, IParentEntity
    {
        public string Type = "";

        public Facility(int id, string type) : this() => (ID, Type) = ($"Facility_{id}", type);

        public override string ToString() => Type;
    }

    public sealed class Vehicle() : Entity
    {
        public string Type = "";
        public string? Variant;
        public int Level;

        public Vehicle(string id, string type, string? variant, int level) : this() => (ID, Type, Variant, Level) = ($"Vehicle_{id}", type, variant, level);

        public override string ToString() => $"{Type} {Variant} - lvl.{Level}";
    }

    public sealed class BusStop() : Entity
    {
        public int Level;

        public BusStop(int id, int level) : this() => (ID, Level) = ($"BusStop_{id}", level);

        public override string ToString() => $"BusStop lvl.{Level}";
    }

    public sealed class GasStation() : Entity
    {
        public int Level;

        public GasStation(int id, int level) : this() => (ID, Level) = ($"GasStation{id}", level);

        public override string ToString() => $"GasStation lvl.{Level}";
    }

    public sealed class Road() : Entity
    {
        public int Level;

        public Road(int id, int level) : this() => (ID, Level) = ($"Road_{id}", level);

        public override string ToString() => $"Road lvl.{Level}";
    }

    public sealed class Junction() : Entity
    {
        public int Level;

        public Junction(int id, int level) : this() => (ID, Level) = ($"Junction_{id}", level);

        public override string ToString() => $"Road lvl.{Level}";
    }

    public abstract class Child : Entity, IChildEntity
    {
        /// <summary>
        /// Must equal the parent's ID exactly, or Module finds no parent and the path starts at the
        /// child.
        /// </summary>
        public string ParentID = "";

        public string GetParentID() => ParentID;
    }

    public sealed class Request() : Child
    {
        public string Type = "";
        public RequestLength Length;
        public int Count;

        /// <summary>
        /// The ID is taken as it comes: Module.ReadCity passes "3_0" for the first request of city
        /// 3, with "City_3" as the parent.
        /// </summary>
        public Request(string id, string parentID, string type, RequestLength length, int count) : this() =>
            (ID, ParentID, Type, Length, Count) = (id, parentID, type, length, count);

        public override string ToString() => $"{Type}, {Length}, {Count}";
    }

    public sealed class Export() : Child
    {
        public string Transportable = "";

        /// <summary>
        /// The number counts only within one facility, so the parent's ID goes in as well: the
        /// first product of facility 7 is "Export_Facility_7_0".
        /// </summary>
        public Export(int id, string parentID, string transportable) : this() =>
            (ID, ParentID, Transportable) = ($"Export_{parentID}_{id}", parentID, transportable);

        public override string ToString() => Transportable;
    }

    public sealed class Ingredient() : Child
    {
        public string Transportable = "";

        /// <summary>
        /// Numbered from 0 like the exports of the same facility; the prefix keeps the two apart,
        /// as in "Ingredient_Facility_7_0".
        /// </summary>
        public Ingredient(int id, string parentID, string transportable) : this() =>
            (ID, ParentID, Transportable) = ($"Ingredient_{parentID}_{id}", parentID, transportable);

        public override string ToString() => Transportable;
    }
}
