/*
 * Takes the inventory through adding, using, destroying and upgrading, and starts a booster. The
 * rows address items by position, so they depend on the three fuel items that the first row adds
 * and on their order.
 */
using Simulation.Inventories;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    private static Row[] InventoryRows() =>
    [
        new(Types.InventoryEntityAdd, world =>
        {
            // Just the last of the three is marked as a support gift, which gives the following
            // InventoryEntitySupportSeen row something to mark as seen.
            for (var i = 0; i < 3; i++) world.SendEvent.InventoryEntityAdd(new FuelItem { Value = 2 }, isSupportGift: i == 2);
        }),
        new(Types.InventoryEntitySupportSeen, world => world.SendEvent.InventorySupportEntitySeen()),
        new(Types.InventoryEntityReplace, world => world.Player!.InventoryItems[0].Item.Use()),
        new(Types.InventoryEntityRemove, world => world.Player!.InventoryItems[1].Item.Use()),
        new(Types.InventoryEntityRemove, world => world.Player!.InventoryItems[0].Item.Destroy()),
        // The price is the server's.
        new(Types.InventoryLevelUpgrade, world => Unlock(world, new Inventory().GetUpgradePrice(1), () => world.SendEvent.InventoryLevelUpgrade(1, price: -500))),
        new(Types.StartBooster, world => world.SendEvent.StartBooster("0", 2, CustomType.ExtraDrivers, QelTimespan.FromSeconds(5))),
    ];
}
