using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Vehicles;

/// <summary>Which type of vehicle to suggest for a route.</summary>
public static class VehicleHelper
{
    /// <summary>The type that was just unlocked, else the best one that stands idle, else one to buy.</summary>
    /// <param name="route">None for a route whose cargo isn't chosen yet.</param>
    public static Parameters.VehicleInfo? GetSuggestedVehicle(RouteData? route)
    {
        var sandbox = SandboxData.Client!;
        var player = sandbox.Player!;
        var types = Parameters.Current.VehicleInfos;
        if (types.GetValueOrDefault(player.LastUnlockedVehicleType ?? "") is { } unlocked && FitsRoute(unlocked))
        {
            sandbox.SendEvent.SetLastUnlockedVehicleType("");
            return Suggest("Last Unlocked Vehicle: ", unlocked);
        }

        var idle = sandbox.VehicleList.Where(vehicle => vehicle.Route is null && FitsRoute(vehicle.TypeInfo)).Select(vehicle => vehicle.LevelInfo);
        if (Sort(idle, checkPremium: true) is [.., var best]) return Suggest("Last Unlocked Vehicle and owned: ", best.BaseInfo);

        if (route is null)
        {
            var open = types.Values.Where(type => type.IsUnlocked(player, 1) && !type.ExcludeFromShop).Select(type => type.LevelInfos[0]);
            if (Sort(open, checkPremium: false) is [.., var last]) return Suggest("Last Unlocked and NOT owned: ", last.BaseInfo);
        }

        var eligible = types.Values.Where(type => FitsRoute(type) && !type.ExcludeFromShop).Select(type => type.LevelInfos[0]);
        if (Sort(eligible, checkPremium: false) is [var first, ..]) return Suggest("First Locked Vehicle (eligible) and NOT owned: ", first.BaseInfo);

        sandbox.LogError("GetSuggestedVehicle() - Error, returning null!");
        return null;

        bool FitsRoute(Parameters.VehicleInfo type) => route is null || type.CanTransport(route.TransportableInfo);

        // Keeps the order of equal ones.
        List<Parameters.VehicleLevelInfo> Sort(IEnumerable<Parameters.VehicleLevelInfo> levels, bool checkPremium) =>
            [.. levels.Order(Comparer<Parameters.VehicleLevelInfo>.Create((a, b) => CompareCargo(a, b, route is null, checkPremium)))];

        Parameters.VehicleInfo Suggest(string reason, Parameters.VehicleInfo type)
        {
            sandbox.LogNoTrace("GetSuggestedVehicle() - " + reason + type.Type);
            return type;
        }
    }

    /// <summary>Puts those that carry more last. Without a route, or when they carry the same, premium types and those that unlock later are.</summary>
    public static int CompareCargo(Parameters.VehicleLevelInfo a, Parameters.VehicleLevelInfo b, bool noRoute, bool checkPremium)
    {
        if (!noRoute && a.MaxCargoCount != b.MaxCargoCount) return a.MaxCargoCount.CompareTo(b.MaxCargoCount);
        if (checkPremium && a.BaseInfo.IsPremium != b.BaseInfo.IsPremium) return a.BaseInfo.IsPremium.CompareTo(b.BaseInfo.IsPremium);
        return a.UnlockPlayerLevel.CompareTo(b.UnlockPlayerLevel);
    }
}
