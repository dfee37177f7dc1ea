/*
 * Lists the rules for inventory events and for starting a booster, all of them applied by the code
 * that both ends share, with InventoryRules and ShopRules supplying the methods for typed rows.
 */
using Server.Rules.Goods;
using Simulation.Protocol.Payloads.Shopping;
using static Server.Rules.Answer;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Rules;

public static partial class EventTable
{
    /// <summary>
    /// InventoryEntitySupportSeen has no data type and no method, so nothing of the server's own is
    /// tied to it.
    /// </summary>
    private static EventRule[] InventoryRows() =>
    [
        Shared<InventoryEntityParam>(Types.InventoryEntityAdd, Never, InventoryRules.CheckNew),
        Shared<InventoryEntityParam>(Types.InventoryEntityRemove, Never, InventoryRules.TakeOne),
        Shared<InventoryReplaceEntityParam>(Types.InventoryEntityReplace, Never, InventoryRules.TakeSome),
        Shared(Types.InventoryEntitySupportSeen, None),
        Shared<InventoryUpgradeParam>(Types.InventoryLevelUpgrade, None, InventoryRules.CheckUpgrade),
        Shared<BoosterCreationParam>(Types.StartBooster, Never, ShopRules.CheckBooster),
    ];
}
