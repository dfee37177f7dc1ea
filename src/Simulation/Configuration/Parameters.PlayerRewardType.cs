/*
 * Lists the kinds of reward, written to JSON by name, so renaming one breaks data that uses it. A
 * new kind may need cases in PlayerReward and GenerateUnlockCounts.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Configuration;

public partial class Parameters
{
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
