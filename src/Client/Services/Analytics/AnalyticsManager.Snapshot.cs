/*
 * Reports the state of the whole company in a series of events: economy, vehicles, transport and
 * cities, followed by the start stamp and the experiment groups. GamePlayStart runs the series
 * under one Guard, so a failure in one part is logged and the later parts are not sent. The
 * senders it calls only read the sandbox and have no Guard themselves.
 */
using Client.Sounds;
using Simulation.Model;
using Simulation.Players;

namespace Client.Services.Analytics;

/// <summary>The company as it stands when the player has first come into the world.</summary>
public static partial class AnalyticsManager
{
    /// <summary>
    /// SandboxData.Client and its Player must be set before this is called; without them the first
    /// report fails, the failure is logged and nothing is sent.
    /// </summary>
    public static void GamePlayStart() => Guard(() =>
    {
        var sandbox = SandboxData.Client!;
        SendEconomyState(sandbox);
        SendVehicleCounts(sandbox, sendVariants: false);
        SendVehicleCounts(sandbox, sendVariants: true);
        SendVehicleLevelAvg(sandbox);
        SendSandboxTransportStats(sandbox);
        SendCityLevels(sandbox);

        // One Unix time value is used for both the property and the event, so the two agree.
        var started = sandbox.Player!.StartedStamp.ToUnixTimeLong();
        SetProperty("StartedStamp", started);
        SetExperiments(sandbox.Player);
        Send("StartedStampEvent", ("Stamp", started));
    });

    public static void SendEconomyState(SandboxData sandbox)
    {
        var player = sandbox.Player!;
        // FriendsAndI includes the player, hence the subtraction: a list of one means no friends.
        // Without a current AudioManager both mute flags are reported as false.
        Send("EconomyState",
            ("SessionNumber", player.Sessions.Count),
            ("PlayerLevel", player.LevelInfo.Level),
            ("Coins", player.Coins),
            ("Fuel", player.Fuel),
            ("Notes", player.Notes),
            ("DriverCount", player.DriverCount),
            ("DriverCountWithExtra", player.DriverCountWithExtras),
            ("TotalTruckCount", sandbox.VehicleList.Count),
            ("GarageLevel", player.GarageLevelInfo.Level),
            ("SandboxCreatedWithVersion", sandbox.CreatedWithSimulationVersion),
            ("PlayerStartedWithVersion", player.StartedSimulationVersion),
            ("CheatsEnabled", PlayerData.CheatsEnabled ? "Yes" : "No"),
            ("FriendsCount", player.FriendsAndI.Count - 1),
            ("MusicMuted", AudioManager.Current?.IsMusicMuted == true),
            ("SFXMuted", AudioManager.Current?.IsSFXMuted == true));
    }

    /// <summary>Either the variants or the others, both under the names of their types.</summary>
    public static void SendVehicleCounts(SandboxData sandbox, bool sendVariants)
    {
        // Type names become parameter keys: two vehicles named A and one named B give A=2 and B=1.
        // If none match, the event goes out without parameters.
        var counts = sandbox.VehicleList.Where(vehicle => vehicle.IsVariant == sendVariants).CountBy(vehicle => vehicle.GetAnalyticsName());
        Send(sendVariants ? "VehicleVariantCounts" : "VehicleCounts", [.. counts.Select(type => (type.Key, type.Value))]);
    }

    public static void SendVehicleLevelAvg(SandboxData sandbox)
    {
        // Variants are not separated here. A group holds at least one vehicle, so the average
        // cannot fail on an empty one; levels 2 and 5 give 3.5.
        var levels = sandbox.VehicleList.GroupBy(vehicle => vehicle.GetAnalyticsName(), vehicle => vehicle.Level);
        Send("VehicleLevelAvg", [.. levels.Select(type => (type.Key, (float)type.Average()))]);
    }

    public static void SendSandboxTransportStats(SandboxData sandbox)
    {
        // A vehicle without a current road counts as being in the garage: 10 vehicles with 4 on
        // roads give 6.
        var driving = sandbox.VehicleList.FindAll(vehicle => vehicle.CurrentRoad is not null);
        // Routes without vehicles are left out of both route counts.
        var routes = sandbox.Routes.FindAll(route => route.Vehicles.Count > 0);
        var forRequests = routes.Count(route => route.Request is not null);
        Send("SandboxTransportStats",
            ("TrucksInRoutesCount", driving.Count),
            ("TrucksInGarageCount", sandbox.VehicleList.Count - driving.Count),
            ("TrucksProblemFuel", driving.Count(vehicle => vehicle.ProblemFuel)),
            ("RoutesForRequests", forRequests),
            ("RoutesForOthers", routes.Count - forRequests));
    }

    /// <summary>
    /// City names serve as parameter keys, so their spaces are removed: "Port Town" becomes
    /// "PortTown".
    /// </summary>
    public static void SendCityLevels(SandboxData sandbox) =>
        Send("CityLevels", [.. sandbox.Cities.Select(city => (city.Name.Replace(" ", ""), city.Level))]);

    private static void SetExperiments(PlayerData player)
    {
        // Experiment IDs must be unique: ToDictionary throws on a second one before any property
        // is set, which also ends the snapshot before its last event.
        var groups = player.Experiments.Participations.ToDictionary(part => part.Experiment.ID, part => part.Group.ID);
        foreach (var (experiment, group) in groups) SetProperty(experiment, group);
        Logger.LogNoTrace("Experiments participations", groups.Count == 0 ? "none" : groups);
    }
}
