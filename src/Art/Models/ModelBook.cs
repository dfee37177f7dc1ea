using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Art.Modelling;
using Art.Models.Buildings;
using Art.Models.Fleet;
using Engine.Drawing;

namespace Art.Models;

/// <summary>Everything that can stand in the world, by name.</summary>
public static class ModelBook
{
    /// <summary>The size in metres below which parts are left out at each degree of detail: they can't be seen from there.</summary>
    private static readonly float[] Smallest = [0.3f, 0.11f, 0.02f];

    /// <summary>Traffic for pictures of the country, on its way with something.</summary>
    public static readonly IReadOnlyDictionary<string, Func<Shape>> Vehicles = new Dictionary<string, Func<Shape>>
    {
        ["van"] = () => FleetBook.Loaded("haicee", 1, Loads.Parcels),
        ["lorry"] = () => FleetBook.Loaded("magpie", 1, length => Loads.Crates(length, Paint.Red)),
        ["tanker"] = () => FleetBook.Make("heron", 1),
        ["timber"] = () => FleetBook.Loaded("beaver", 1, Loads.Logs),
        ["cooler"] = () => FleetBook.Loaded("squirrel", 2, length => Loads.Crates(length, Paint.Green)),
        ["bus"] = () => FleetBook.Make("bumblebee", 1),
        ["night"] = () => FleetBook.Loaded("panther", 3, Loads.Parcels),
        ["coach"] = () => FleetBook.Make("ladybird", 1),
    };

    private static readonly Dictionary<string, Func<Shape>> Places = new() { ["sailboat"] = Harbour.Sailboat, ["puff"] = Nature.Puff };

    private static readonly ConcurrentDictionary<string, Model> Known = new();

    /// <summary>All models that the game's catalog names.</summary>
    public static readonly IReadOnlyDictionary<string, Exhibit> Exhibits =
        FleetExhibits.All().Concat(GoodsBook.Exhibits()).Concat(BuildingExhibits.All())
            .ToDictionary(entry => entry.Name, entry => entry.Exhibit);

    public static IEnumerable<string> Names => Vehicles.Keys.Concat(Places.Keys).Concat(Greenery.All.Keys);

    /// <summary>None when there is no such model.</summary>
    public static Model? Find(string name) =>
        (Vehicles.GetValueOrDefault(name) ?? Places.GetValueOrDefault(name) ?? Greenery.All.GetValueOrDefault(name) ?? Exhibits.GetValueOrDefault(name)?.Make)
            is { } make ? Make(name, make) : null;

    /// <summary>A model from code: the same code runs for each degree of detail, with smaller parts left out. The same name gives the same model.</summary>
    /// <param name="name">The model's name.</param>
    /// <param name="make">Builds it.</param>
    /// <param name="light">Which of its lamps light up what is around it; all, if not given.</param>
    public static Model Make(string name, Func<Shape> make, Func<Mesh, Mesh?>? light = null) => Known.GetOrAdd(name, _ => new Model(name, level => FindOrMake(name, make, level))
    {
        ThrowLight = light ?? LampLight.Of,
        Reach = Greenery.All.ContainsKey(name) ? Greenery.Reach : Model.UsualReach,
    });

    private static Mesh FindOrMake(string name, Func<Shape> make, int level)
    {
        // the code may belong to another program part, which changes by itself
        var key = SHA256.HashData(Encoding.UTF8.GetBytes($"{name} {level} {make.Method.Module.ModuleVersionId}"));
        var file = $"models/{Convert.ToHexStringLower(key.AsSpan(0, 12))}";
        if (Workshop.Find(file) is { } kept && MeshFile.Read(name, kept) is { } known) return known;

        // plants are one degree behind, and have one more for the farthest view
        var degree = Greenery.All.ContainsKey(name) ? level - 1 : level;
        var shape = Shape.Build(make, Smallest[Math.Max(0, degree)]).WithoutUnderside();
        if (degree < 0) shape.Smooth();
        var shaded = degree switch
        {
            <= 0 => shape.BakeShade(longest: 100, strength: 0.42f), // no new corners: what is that small has no soft shade
            1 => shape.BakeShade(longest: 4.5f, strength: 0.42f),
            _ => shape.BakeShade(),
        };
        var made = shaded.ToWorld().ToMesh(name);
        Workshop.Keep(file, MeshFile.Write(made));
        return made;
    }
}
