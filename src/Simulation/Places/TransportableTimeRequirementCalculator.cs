using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Simulation.Places;

/// <summary>Estimates how long the player needs to supply a request, from the way that the cargo and everything in it must travel.</summary>
public static class TransportableTimeRequirementCalculator
{
    private const float BaseSpeed = 25;
    private const float SpeedPerFiveLevels = 4.5f;

    /// <summary>The distance that lorries drive, by cargo.</summary>
    private static readonly Dictionary<string, float> Distances = [];

    /// <summary>Seconds.</summary>
    public static float GetTransportableTimeRequirement(SandboxDataChildNode target, string type)
    {
        Distances.Clear();
        AddDistances(target, type, []);

        var rules = Parameters.Current;
        var player = target.Sandbox.Player!;
        var trucks = MathF.Floor(rules.RequestSettingsValues.AvailableTrucksForARequestMultiplier * player.DriverCount);
        var speed = (player.LevelInfo.Level / 5 * SpeedPerFiveLevels + BaseSpeed) * VehicleData.VehicleSpeedScale;
        var time = Distances.Values.Sum() / (trucks * speed);
        return time > 0 ? time + 2 * rules.FacilityLoadUnload.Seconds : time;
    }

    /// <param name="target">Where the cargo goes.</param>
    /// <param name="type">The cargo.</param>
    /// <param name="recipe">The goods that are being made of it, so that a cargo that goes into itself is followed only once.</param>
    private static void AddDistances(SandboxDataChildNode target, string type, Stack<string> recipe)
    {
        if (recipe.Contains(type)) return;
        if (FindProducer(target, type, out var distance) is not { } producer)
        {
            target.Sandbox.LogErrorNoTrace($"TODO: {type} can not be produced anywhere. Get distance to the harbour!");
            return;
        }

        var trips = Parameters.Current.RequestSettingsValues.RequestCountAdjuster;
        Distances[type] = Distances.GetValueOrDefault(type) + distance * trips + distance * (trips - 1);
        recipe.Push(type);
        foreach (var ingredient in Parameters.Current.TransportableInfos[type].Requirements.Keys) AddDistances(producer, ingredient.Type, recipe);
        recipe.Pop();
    }

    private static SandboxDataChildFacility? FindProducer(SandboxDataChildNode target, string type, out float distance)
    {
        SandboxDataChildFacility? nearest = null;
        distance = float.PositiveInfinity;
        foreach (var facility in target.Sandbox.DataChildFacilityList)
        {
            if (facility is WarehouseData || !facility.Exports.Exists(export => export.Type == type)) continue;
            var way = facility.GetHeadingTo(target)?.Distance ?? (facility.Position - target.Position).Length;
            if (way >= distance) continue;
            (nearest, distance) = (facility, way);
        }
        return nearest;
    }
}
