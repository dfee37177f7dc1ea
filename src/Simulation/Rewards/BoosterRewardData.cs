using Simulation.Boosters;
using Simulation.Model;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Rewards;

public struct BoosterRewardData
{
    private const int MinutesPerTimeValue = 30;

    public CustomType BoosterType;

    /// <summary>The drivers of a driver booster.</summary>
    public int Amount;

    public QelTimespan Timespan;

    // The weights of kind, amount and time, to compare boosters by.
    public static int GetTypeValue(CustomType type) => type switch
    {
        CustomType.ExtraDrivers => 5,
        CustomType.IncreasedRequestRewards => 3,
        CustomType.BoostAllRoads => 2,
        _ => 1,
    };

    public static int GetAmountValue(int amount, CustomType type) => type == CustomType.ExtraDrivers ? amount : 1;
    public static int GetTimeValue(QelTimespan timespan) => timespan.MinutesUncapped / MinutesPerTimeValue;

    /// <summary>Starts the booster on this end.</summary>
    public readonly void Reward(SandboxData sandbox)
    {
        if (GetObject($"id_{BoosterType}_{Amount}", BoosterType) is not { } booster) return;
        booster.Start(sandbox, Timespan);
        booster.Check(sandbox);
    }

    /// <summary>Gives none for daily notes, which only the store can give.</summary>
    public readonly Booster? GetObject(string id, CustomType type) =>
        type == CustomType.InfinityFuel ? new Booster.Fuel { ID = id } : Booster.ConvertToType(id, Amount, type);
}
