/*
 * Weighs the player's level against the levels he bought to tell what he may buy and build.
 * Building kinds go through AreUnlocked, which asks for both a first level and a first building
 * limit, and GetLimit turns the limit entries into the number allowed. Vehicle and ship types are
 * instead sorted by opening level, so that the one before a given type can be tested. Thresholds
 * are read from Parameters.Current at each call, while the bought levels live in the fields here,
 * which ReadUnlocks and WriteUnlocks carry from and to the saved form.
 */
using Simulation.Configuration;

namespace Simulation.Players;

/// <summary>Everything that the player may buy and build: by his level, or because he unlocked it with notes before.</summary>
public sealed partial class PlayerData
{
    // The levels that were bought, by type or category.
    public Dictionary<string, int> VehicleUnlocks = [];
    public Dictionary<string, int> ShipUnlocks = [];
    /// <summary>
    /// A category without an entry counts as level 0, because the readers use GetValueOrDefault;
    /// nothing has to be filled in beforehand.
    /// </summary>
    public Dictionary<Parameters.WarehouseCategory, int> UnlockedWarehouseLevels = [];
    /// <summary>
    /// Holds the Level of a limit entry, not a number of buildings: GetLimit compares it with the
    /// entries and takes the number from their BuildingLimit.
    /// </summary>
    public Dictionary<Parameters.WarehouseCategory, int> UnlockedWarehouseBuildingLimitLevels = [];
    public int UnlockedSeaportLevel;
    public int UnlockedRoadLevel;
    public int UnlockedBusStopLevel;
    public int UnlockedBusStopBuildingLimitLevel;
    public int UnlockedGasStationLevel;
    public int UnlockedGasStationBuildingLimitLevel;

    public string? LastUnlockedVehicleType;
    public string? LastUsedVehicleType;
    public string? LastUnlockedShipType;

    /// <summary>
    /// Entry 0 stands for the first level to open, so the configured list must not be empty and
    /// must begin with that level.
    /// </summary>
    public static int GasStationUnlockLevel => Parameters.Current.GasStationLevelInfos[0].UnlockPlayerLevel;
    public static int RetailWarehouseUnlockLevel => GetUnlockLevel(Parameters.WarehouseCategory.Retail);
    public static int IndustrialWarehouseUnlockLevel => GetUnlockLevel(Parameters.WarehouseCategory.Industrial);
    public static int ColdStorageWarehouseUnlockLevel => GetUnlockLevel(Parameters.WarehouseCategory.ColdStorage);

    /// <summary>
    /// A kind of building opens only when its first limit is open too. If the first level needs
    /// player level 5 and the first limit 7, a player who bought neither has to reach 7.
    /// </summary>
    public static int BusStopBuildLimitUnlockLevel => Parameters.Current.BusStopUnlockLimitLevelInfos[0].UnlockPlayerLevel;
    public static int GasStationBuildLimitUnlockLevel => Parameters.Current.GasStationUnlockLimitLevelInfos[0].UnlockPlayerLevel;
    public static int RetailWarehouseBuildLimitUnlockLevel => GetLimits(Parameters.WarehouseCategory.Retail)[0].UnlockPlayerLevel;
    public static int IndustrialWarehouseBuildLimitUnlockLevel => GetLimits(Parameters.WarehouseCategory.Industrial)[0].UnlockPlayerLevel;
    public static int ColdStorageWarehouseBuildLimitUnlockLevel => GetLimits(Parameters.WarehouseCategory.ColdStorage)[0].UnlockPlayerLevel;

    /// <summary>
    /// The "is var" pattern matches whatever it gets; it only gives the entry a name within the
    /// expression.
    /// </summary>
    public bool BusStopsUnlocked =>
        Parameters.Current.BusStopLevelInfos[0] is var first
            && AreUnlocked(first.Level, first.UnlockPlayerLevel, UnlockedBusStopLevel, BusStopLimits[0], UnlockedBusStopBuildingLimitLevel);

    public bool GasStationsUnlocked =>
        Parameters.Current.GasStationLevelInfos[0] is var first
            && AreUnlocked(first.Level, first.UnlockPlayerLevel, UnlockedGasStationLevel, GasStationLimits[0], UnlockedGasStationBuildingLimitLevel);

    public bool RetailWarehousesUnlocked => AreUnlocked(Parameters.WarehouseCategory.Retail);
    public bool IndustrialWarehousesUnlocked => AreUnlocked(Parameters.WarehouseCategory.Industrial);
    public bool ColdStorageWarehousesUnlocked => AreUnlocked(Parameters.WarehouseCategory.ColdStorage);

    // How many of them the player may own now.
    public int BusStopBuildLimit => GetLimit(BusStopLimits, UnlockedBusStopBuildingLimitLevel);
    public int GasStationBuildLimit => GetLimit(GasStationLimits, UnlockedGasStationBuildingLimitLevel);
    public int RetailWarehouseBuildLimit => GetLimit(Parameters.WarehouseCategory.Retail);
    public int IndustrialWarehouseBuildLimit => GetLimit(Parameters.WarehouseCategory.Industrial);
    public int ColdStorageWarehouseBuildLimit => GetLimit(Parameters.WarehouseCategory.ColdStorage);

    /// <summary>Whether the type before this one, by the levels at which they open, is unlocked. The first type answers for itself.</summary>
    public bool IsPreviousTypeUnlocked(Parameters.VehicleInfo info, out Parameters.VehicleInfo previousType) =>
        IsPreviousTypeUnlocked(GetTypesInOrder(), other => other.Type == info.Type, IsOpen, out previousType) || info.IsPremium;

    /// <summary>
    /// The search stands left of the "or" so that previousType is set even for a premium ship. Such
    /// a ship is missing from the order and gets the last regular one as previousType, but the
    /// answer is still true.
    /// </summary>
    public bool IsPreviousTypeUnlocked(ShipInfo info, out ShipInfo previousType) =>
        IsPreviousTypeUnlocked(GetShipTypesInOrder(), other => other.Type == info.Type, IsOpen, out previousType) || info.IsPremium;

    /// <summary>The locked types that have to be unlocked before this one.</summary>
    public List<Parameters.VehicleInfo> IsPreviousTypeUnlockedList(Parameters.VehicleInfo info) =>
        [.. GetTypesInOrder().TakeWhile(other => other.Type != info.Type).Where(other => !IsOpen(other))];

    /// <summary>
    /// TakeWhile stops in front of the ship itself, so it is not listed even while locked, and the
    /// first in the order gets an empty list.
    /// </summary>
    public List<ShipInfo> IsPreviousTypeUnlockedList(ShipInfo info) =>
        [.. GetShipTypesInOrder().TakeWhile(other => other.Type != info.Type).Where(other => !IsOpen(other))];

    private static List<Parameters.BuildingLimitLevelInfo> BusStopLimits => Parameters.Current.BusStopUnlockLimitLevelInfos;
    private static List<Parameters.BuildingLimitLevelInfo> GasStationLimits => Parameters.Current.GasStationUnlockLimitLevelInfos;

    /// <summary>
    /// Takes the inner limit entry out of each warehouse level, so that warehouses can share
    /// GetLimit and AreUnlocked with bus stops and gas stations. Each call builds a new list.
    /// </summary>
    private static List<Parameters.BuildingLimitLevelInfo> GetLimits(Parameters.WarehouseCategory category) =>
        Parameters.Current.WarehouseInfos[category].UnlockLimitLevelInfos.ConvertAll(level => level.BuildingLimitLevelInfo);

    private static int GetUnlockLevel(Parameters.WarehouseCategory category) => Parameters.Current.WarehouseInfos[category].LevelInfos[0].UnlockPlayerLevel;

    // Premium types are bought with notes at any time, so they stand outside the order.
    private static List<Parameters.VehicleInfo> GetTypesInOrder() =>
        [.. Parameters.Current.VehicleInfos.Values.Where(type => !type.IsPremium).OrderBy(type => type.LevelInfos[0].UnlockPlayerLevel)];

    /// <summary>
    /// OrderBy is stable: ships that open at the same level stay as ShipInfos yields them, and that
    /// settles which of them counts as the previous one.
    /// </summary>
    private static List<ShipInfo> GetShipTypesInOrder() =>
        [.. Parameters.Current.ShipInfos.Values.Where(type => !type.IsPremium).OrderBy(type => type.LevelInfos[0].UnlockPlayerLevel)];

    private static bool IsPreviousTypeUnlocked<T>(List<T> order, Predicate<T> isAsked, Predicate<T> isOpen, out T previousType)
    {
        var position = order.FindIndex(isAsked);
        // With four types, index 2 leads to type 1, and index 0 is held at 0, the type itself. A
        // type that isn't found turns from -1 into 4 and leads to type 3, the last. An empty order
        // throws at the indexer below.
        if (position < 0) position = order.Count;
        previousType = order[Math.Max(0, position - 1)];
        return isOpen(previousType);
    }

    /// <summary>
    /// Bound to this player, so that the static search above can take it as its predicate.
    /// </summary>
    private bool IsOpen(Parameters.VehicleInfo type) => type.IsUnlocked(this, 1);
    private bool IsOpen(ShipInfo type) => type.IsUnlocked(this, 1);

    public bool AreUnlocked(Parameters.WarehouseCategory category)
    {
        var first = Parameters.Current.WarehouseInfos[category].LevelInfos[0];
        return AreUnlocked(
            first.Level, first.UnlockPlayerLevel, UnlockedWarehouseLevels.GetValueOrDefault(category),
            GetLimits(category)[0], UnlockedWarehouseBuildingLimitLevels.GetValueOrDefault(category));
    }

    /// <summary>A kind of building needs its first level and room for at least one; each comes with the player's level or for notes.</summary>
    private bool AreUnlocked(int firstLevel, int playerLevel, int boughtLevel, Parameters.BuildingLimitLevelInfo firstLimit, int boughtLimit)
    {
        // Either way suffices for each half, but both halves must hold. At player level 3, with
        // the first level bought but a first limit that opens at 8 and isn't bought, this line
        // lets the call pass and the next one gives false.
        if (boughtLevel < firstLevel && LevelInfo.Level < playerLevel) return false;
        return boughtLimit >= firstLimit.Level || LevelInfo.Level >= firstLimit.UnlockPlayerLevel;
    }

    private int GetLimit(Parameters.WarehouseCategory category) =>
        GetLimit(GetLimits(category), UnlockedWarehouseBuildingLimitLevels.GetValueOrDefault(category));

    /// <summary>The limit in the last entry that the player has reached, even if one before it is still closed.</summary>
    private int GetLimit(List<Parameters.BuildingLimitLevelInfo> limits, int boughtLimit)
    {
        // Stays 0 if no entry is open, so nothing of the kind may be built.
        var limit = 0;
        foreach (var level in limits)
        {
            // The two flags each close one way: an entry for hard currency only ignores the
            // player's level, and one for progression only ignores what was bought.
            var isReached = LevelInfo.Level >= level.UnlockPlayerLevel && !level.UnlockWithHardCurrencyOnly;
            var isBought = boughtLimit >= level.Level && !level.UnlockWithProgressionOnly;
            // The last open entry wins, not the largest, so the entries have to be sorted by
            // rising BuildingLimit. With limits 1, 2 and 4 at player levels 5, 10 and 20, level 12
            // gives 2; if the third is bought, it gives 4.
            if (isReached || isBought) limit = level.BuildingLimit;
        }
        return limit;
    }

    private void ReadUnlocks(Serialized data)
    {
        // A dictionary that the record lacks becomes an empty one, since the lookups here would
        // throw on null.
        VehicleUnlocks = data.VehicleUnlocks ?? [];
        ShipUnlocks = data.ShipUnlocks ?? [];
        UnlockedSeaportLevel = data.UnlockedSeaportLevel;
        UnlockedGasStationLevel = data.UnlockedGasStationLevel;
        UnlockedRoadLevel = data.UnlockedRoadLevel;
        UnlockedBusStopLevel = data.UnlockedBusStopLevel;
        UnlockedWarehouseLevels = data.UnlockedWarehouseLevels ?? [];
        UnlockedBusStopBuildingLimitLevel = data.UnlockedBusStopBuildingLimitLevel;
        UnlockedGasStationBuildingLimitLevel = data.UnlockedGasStationBuildingLimitLevel;
        UnlockedWarehouseBuildingLimitLevels = data.UnlockedWarehouseBuildingLimitLevels ?? [];
        LastUnlockedVehicleType = data.LastUnlockedVehicleType;
        LastUsedVehicleType = data.LastUsedVehicleType;
    }

    public sealed partial class Serialized
    {
        private void WriteUnlocks(PlayerData master)
        {
            // The dictionaries are handed over by reference: if the player unlocks something
            // before this form is written out, the change shows in it as well.
            VehicleUnlocks = master.VehicleUnlocks;
            ShipUnlocks = master.ShipUnlocks;
            UnlockedSeaportLevel = master.UnlockedSeaportLevel;
            UnlockedGasStationLevel = master.UnlockedGasStationLevel;
            UnlockedRoadLevel = master.UnlockedRoadLevel;
            UnlockedBusStopLevel = master.UnlockedBusStopLevel;
            UnlockedWarehouseLevels = master.UnlockedWarehouseLevels;
            UnlockedBusStopBuildingLimitLevel = master.UnlockedBusStopBuildingLimitLevel;
            UnlockedGasStationBuildingLimitLevel = master.UnlockedGasStationBuildingLimitLevel;
            UnlockedWarehouseBuildingLimitLevels = master.UnlockedWarehouseBuildingLimitLevels;
            LastUnlockedVehicleType = master.LastUnlockedVehicleType;
            LastUsedVehicleType = master.LastUsedVehicleType;
        }
    }
}
