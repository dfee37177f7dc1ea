using Simulation.Configuration;

namespace World.Checks;

/// <summary>Drivers are scarce: whoever buys a new lorry wants more done by one of them than an older lorry does that has been upgraded.</summary>
public static class FleetCheck
{
    private const float LeastGain = 1.15f;

    /// <summary>The first lorries are weighed one by one: hardly anybody has upgraded much by then.</summary>
    private const int FirstLevel = 13;

    public static void Run(Parameters configuration, Finding finding)
    {
        var shop = configuration.VehicleInfos.Values.Where(type => type is { IsPremium: false, ExcludeFromShop: false }).ToList();
        foreach (var type in shop.Where(type => type.LevelInfos[0].UnlockPlayerLevel >= FirstLevel))
        {
            var level = type.LevelInfos[0].UnlockPlayerLevel;
            var limit = configuration.RoadLevelInfos.Where(road => road.UnlockPlayerLevel <= level).Max(road => road.maxSpeed);
            var best = shop
                .Where(other => other.LevelInfos[0].UnlockPlayerLevel < level && CarriesAll(configuration, other, type))
                .Select(other => other.LevelInfos.Last(step => step.UnlockPlayerLevel <= level))
                .MaxBy(GetWork);
            finding.Want(best is null || GetWork(type.LevelInfos[0]) >= LeastGain * GetWork(best), type, "MaxCargoCount",
                $"at level {level} nobody wants this: {best?.BaseInfo.Type}, upgraded to level {best?.Level}, does about as much for one driver");

            // What a lorry could do beyond the roads' limit is no use to anybody.
            float GetWork(Parameters.VehicleLevelInfo step) => step.MaxCargoCount * Math.Min(step.Speed, limit);
        }
    }

    public static bool CarriesAll(Parameters configuration, Parameters.VehicleInfo type, Parameters.VehicleInfo other) =>
        configuration.TransportableInfos.Values.All(cargo => type.CanTransport(cargo) || !other.CanTransport(cargo));
}
