using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Configuration;

public partial class Parameters
{
    /// <summary>A kind of reward and an amount, as levels, bundles and offers name it.</summary>
    public class PlayerReward
    {
        /// <summary>The amount, or the new limit where a limit is raised.</summary>
        public int IntValue;

        public PlayerRewardType Type;
    }

    [JsonConverter(typeof(StringEnumConverter))]
    public enum PlayerRewardType
    {
        DriverCount,
        FuelPoolCapacity,
        BusStopMaxCount,
        GasStationMaxCount,
        WarehouseMaxCount,
        GarageCapacity,
        Coins,
        CoinsByNoteValue,
        EventTickets,
        Fuel,
        Notes,
        PlayerXP,
        PlayerXPPercentageByLevel,
        CityXP,
        Vehicle,
        RequestContainer,
        RefuelAllVehicles,
        Building,
        Booster,
        Token,
        Ship,
    }
}
