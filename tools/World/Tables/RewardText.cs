/*
 * Turns short reward texts into reward objects, in two separate families: Read for ordinary
 * rewards and ReadInBundle for bundles and gifts. Both split at the colons and choose a case by
 * the number of parts and the kind in front. Neither throws on a malformed text: a wrong kind,
 * count of parts or number gives null, and the two Expected texts describe the accepted forms.
 */
using Simulation.Configuration;
using Simulation.Rewards;

namespace World.Tables;

/// <summary>Rewards as the tables write them: "Notes:5", "Vehicle:Owl", "Booster:ExtraDrivers:2:1h".</summary>
public static class RewardText
{
    public const string Expected = "a reward such as Notes:5, CoinsWorth:10, Vehicle:Owl, Decoration:Fountain or Booster:ExtraDrivers:2:1h";

    /// <summary>
    /// Kinds are case-sensitive and the number of parts must fit exactly, so "Notes:5:1" gives
    /// null, as does a number too large for an int. "Vehicle:Owl" has no place for a level and
    /// yields level 1, amount 1. "Booster:ExtraDrivers:2:1h" needs all three values to parse; its
    /// time goes through Cells, and as the split comes first, it cannot hold a colon.
    /// </summary>
    public static Reward? Read(string text) => text.Split(':') switch
    {
        ["Coins", var n] when int.TryParse(n, out var amount) => new CoinsReward { Value = amount },
        ["CoinsWorth", var n] when int.TryParse(n, out var amount) => new CoinsByNoteValueReward { Value = amount },
        ["Notes", var n] when int.TryParse(n, out var amount) => new NotesReward { Value = amount },
        ["Fuel", var n] when int.TryParse(n, out var amount) => new FuelReward { Value = amount },
        ["EventTickets", var n] when int.TryParse(n, out var amount) => new EventTicketsReward { Value = amount },
        ["Vehicle", { Length: > 0 } type] => new VehicleReward { Value = new() { Type = type, Level = 1, Amount = 1 } },
        ["Decoration", { Length: > 0 } type] => new DecorationReward { Value = new() { Type = type } },
        ["Booster", var kind, var n, var time]
            when Enum.TryParse<Parameters.PurchasedCurrencyConversion.CustomType>(kind, out var type) && int.TryParse(n, out var amount) && Cells.TryRead(typeof(QelTimespan), time, out var span) =>
            new BoosterReward { Value = new() { BoosterType = type, Amount = amount, Timespan = (QelTimespan)span! } },
        _ => null,
    };

    /// <summary>
    /// The last number is a level only in the three-part forms: "Vehicle:Owl:2" gives LevelValue 2
    /// with IntValue fixed at 1, whereas a two-part text such as "Notes:5" puts 5 into IntValue.
    /// </summary>
    public const string ExpectedInBundle = "a reward such as Notes:5, Vehicle:Owl:2 or Ship:Pufferfish:1, the last number being its level";

    /// <summary>Bundles and gifts hold another family of rewards.</summary>
    public static Parameters.PlayerBundleReward? ReadInBundle(string text) => text.Split(':') switch
    {
        ["Vehicle", { Length: > 0 } type, var n] when int.TryParse(n, out var level) =>
            new Parameters.VehicleBundleReward { Type = Parameters.PlayerRewardType.Vehicle, IntValue = 1, VehicleType = type, LevelValue = level },
        ["Ship", { Length: > 0 } type, var n] when int.TryParse(n, out var level) =>
            new Parameters.ShipBundleReward { Type = Parameters.PlayerRewardType.Ship, IntValue = 1, ShipType = type, LevelValue = level },
        [var kind, var n] when Enum.TryParse<Parameters.PlayerRewardType>(kind, out var type) && int.TryParse(n, out var amount) => new() { Type = type, IntValue = amount },
        _ => null,
    };
}
