using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Vehicles;

/// <summary>More room in the garage, for notes.</summary>
public static class GarageUpgrade
{
    private static List<Parameters.GarageLevelInfo> Levels => Parameters.Current.GarageLevelInfos;

    /// <summary>The first level with room for one more vehicle, or the last one.</summary>
    public static Parameters.GarageLevelInfo GetLevelWithRoom(int vehicles) => Levels.Find(level => level.Capacity > vehicles) ?? Levels[^1];

    /// <summary>Notes for every level on the way.</summary>
    public static int GetPrice(Parameters.GarageLevelInfo current, Parameters.GarageLevelInfo next) =>
        Levels.Where(level => level.Level > current.Level && level.Level <= next.Level).Sum(level => level.NoteCost);

    /// <summary>The price has been paid.</summary>
    public static void GarageLevelUpgrade(Parameters.GarageLevelInfo toLevel, int price)
    {
        var number = Levels.IndexOf(toLevel) + 1;
        Presenters.Analytics.GarageUpgraded(number, price);
        SandboxData.Client!.SendEvent.GarageLevelUpgrade(number, price);
    }
}
