/*
 * What one level of a ship type costs and offers; ShipInfo keeps level 1 at index 0 and reads the
 * unlock fields here.
 */
using Simulation.Players;

namespace Simulation.Configuration;

public class ShipLevelInfo : Parameters.BaseAndLevelInfo<ShipInfo, ShipLevelInfo>
{
    public int CargoCapacity;
    public Price CurrencyPrice;
    public int FuelCapacity;
    public float KnotsPerHour = 20;
    public QelTimespan LoadUnload;
    public int PassengerCapacity;
    public PlayerToken TokenPrice;
    public int UnlockHardCurrencyCost;
    public int UnlockPlayerLevel;
}
