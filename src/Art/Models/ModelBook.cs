using Art.Modelling;

namespace Art.Models;

/// <summary>Everything that can stand in the world, by name.</summary>
public static class ModelBook
{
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
    };
}
