using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;

namespace Simulation.Configuration;

/// <summary>A type of ship. It carries the cargo types that it lists; categories mean nothing to it.</summary>
public class ShipInfo : SortableType<string>
{
    public List<string> CargoResources = [];

    /// <summary>Bought with notes.</summary>
    public bool IsPremium;

    public List<ShipLevelInfo> LevelInfos = [];

    /// <summary>Notes for several levels that are unlocked together.</summary>
    public static int GetUnlockPrice(IEnumerable<ShipLevelInfo> levels) =>
        (int)((1 - Parameters.Current.ShipMultiUnlockDiscount) * levels.Sum(level => level.UnlockHardCurrencyCost));

    public bool CanTransport(Parameters.TransportableInfo transportable) => CargoResources.Contains(transportable.Type);
    public bool CanTransport(IEnumerable<Parameters.TransportableInfo> transportables) => transportables.All(CanTransport);

    public string GetLocalizedName() => Texts.Translate(this.GetObjectInfo()?.LocalizationNameKey ?? "");
    public string GetLocalizedDesc() => Texts.Translate(this.GetObjectInfo()?.LocalizationDescKey ?? "");
    public string GetLocalizedCargoInfo() => Texts.Translate(this.GetObjectInfo()?.LocalizationCargoInfoKey ?? "");

    public void SetUnlockLevel(PlayerData player, int level) => Unlocks.Raise(player.ShipUnlocks, Type, level);

    /// <summary>The level unlocked early, -1 when none was.</summary>
    public int GetUnlockedLevel(PlayerData player) => Unlocks.Get(player.ShipUnlocks, Type);

    public bool IsUnlocked(PlayerData player, int level) =>
        level > 0 && level <= LevelInfos.Count && (player.LevelInfo.Level >= LevelInfos[level - 1].UnlockPlayerLevel || GetUnlockedLevel(player) >= level);
}
