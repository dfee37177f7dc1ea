using System.Collections.Concurrent;
using Art.Modelling;
using Art.Models.Fleet;
using Engine.Drawing;

namespace Art.Models;

/// <summary>Everything that can stand in the world, by name.</summary>
public static class ModelBook
{
    /// <summary>What may be left out at each degree of detail, in metres: it can't be seen from there.</summary>
    private static readonly float[] Smallest = [0.3f, 0.11f, 0.02f];

    public static readonly IReadOnlyDictionary<string, Func<Shape>> Vehicles = new Dictionary<string, Func<Shape>>
    {
        ["van"] = () => Models.Vehicles.Van(Paint.Teal),
        ["lorry"] = () => Models.Vehicles.Lorry(Paint.Red, Paint.Cream, Paint.Red),
        ["tanker"] = () => Models.Vehicles.Tanker(Paint.Blue, Paint.Stone),
        ["timber"] = () => Models.Vehicles.Timber(Paint.Green),
        ["cooler"] = () => Models.Vehicles.Lorry(Paint.White, 0xDDEBFA, Paint.Teal),
        ["bus"] = () => Models.Vehicles.Bus(Paint.Yellow),
        ["night"] = () => Models.Vehicles.Lorry(Paint.Purple, Paint.Navy, Paint.Yellow),
        ["coach"] = () => Models.Vehicles.Bus(0xF26D98, Paint.Purple),
        ["car red"] = () => Models.Vehicles.Van(Paint.Red),
        ["car white"] = () => Models.Vehicles.Van(Paint.White),
        ["car yellow"] = () => Models.Vehicles.Van(Paint.Yellow),
    };

    private static readonly Dictionary<string, Func<Shape>> Places = new()
    {
        ["farm"] = Industry.Farm,
        ["factory"] = Industry.Factory,
        ["fuel station"] = Industry.FuelStation,
        ["warehouse"] = Industry.Warehouse,
        ["wind mast"] = Industry.WindMast,
        ["wind rotor"] = Industry.WindRotor,
        ["quay"] = Harbour.Quay,
        ["crane"] = () => Harbour.Crane(),
        ["crane trolley"] = Harbour.Trolley,
        ["cargo ship"] = () => Harbour.CargoShip(),
        ["sailboat"] = Harbour.Sailboat,
        ["lighthouse"] = Harbour.Lighthouse,
        ["fountain"] = Town.Fountain,
        ["bus stop"] = Town.BusStop,
        ["wheat"] = () => Nature.Wheat(),
        ["palm"] = Nature.Palm,
        ["puff"] = Nature.Puff,
        ["tree 0"] = () => Nature.Tree(0),
        ["tree 1"] = () => Nature.Tree(1),
        ["tree 2"] = () => Nature.Tree(2),
        ["tree 3"] = () => Nature.Tree(3),
        ["fir 0"] = () => Nature.Fir(0),
        ["fir 1"] = () => Nature.Fir(1),
        ["fir 2"] = () => Nature.Fir(2),
        ["fir 3"] = () => Nature.Fir(3),
    };

    private static readonly ConcurrentDictionary<string, Model> Known = new();

    /// <summary>What the game's catalog names.</summary>
    public static readonly IReadOnlyDictionary<string, Exhibit> Exhibits = FleetExhibits.All().Concat(GoodsBook.Exhibits()).ToDictionary(entry => entry.Name, entry => entry.Exhibit);

    public static IEnumerable<string> Names => Vehicles.Keys.Concat(Places.Keys).Concat(Greenery.All.Keys);

    /// <summary>None when there is no such model.</summary>
    public static Model? Find(string name) => (Vehicles.GetValueOrDefault(name) ?? Places.GetValueOrDefault(name) ?? Greenery.All.GetValueOrDefault(name) ?? Exhibits.GetValueOrDefault(name)?.Make) is { } make ? Make(name, make) : null;

    /// <summary>A model from code: the same code runs for each degree of detail, with smaller parts left out. The same name gives the same model.</summary>
    public static Model Make(string name, Func<Shape> make) => Known.GetOrAdd(name, _ => new Model(name, level =>
    {
        var shape = Shape.Build(make, Smallest[level]).WithoutUnderside();
        var shaded = level switch
        {
            0 => shape.BakeShade(longest: 100, strength: 0.42f), // no new corners: what is that small has no soft shade
            1 => shape.BakeShade(longest: 4.5f, strength: 0.42f),
            _ => shape.BakeShade(),
        };
        return shaded.ToWorld().ToMesh(name);
    }));
}
