using Simulation.Inventories;
using Simulation.Protocol;
using Simulation.Protocol.Payloads.Shopping;

namespace Simulation.Events;

/// <summary>Each change of the inventory is made here at once, and then on the other end.</summary>
public sealed partial class SandboxEventSender
{
    /// <summary>A copy goes in, so the entity may be the catalog's own.</summary>
    public void InventoryEntityAdd(InventoryEntity entity, bool isSupportGift)
    {
        var data = new InventoryEntityParam { Item = new(entity), IsSupportGift = isSupportGift };
        _processor.InventoryEntityAdd(data);
        Send(SimulatonDataPacketTypes.InventoryEntityAdd, data);
    }

    /// <summary>One unit. The other end hears of the entry as it was before.</summary>
    public void InventoryEntityRemove(InventoryEntity entity)
    {
        var data = new InventoryEntityParam { Item = new(entity.Copy()) };
        Send(SimulatonDataPacketTypes.InventoryEntityRemove, data);
        _processor.InventoryEntityRemove(data);
    }

    public void InventoryEntityReplace(InventoryEntity entity, int replaceAt)
    {
        var data = new InventoryReplaceEntityParam { Item = new(entity), ReplaceAt = replaceAt };
        Send(SimulatonDataPacketTypes.InventoryEntityReplace, data);
        _processor.InventoryEntityReplace(data);
    }

    /// <summary>The player has looked at the gifts.</summary>
    public void InventorySupportEntitySeen()
    {
        _processor.InventoryEntitySupportSeen();
        Send(SimulatonDataPacketTypes.InventoryEntitySupportSeen);
    }

    /// <summary>The caller has paid.</summary>
    public void InventoryLevelUpgrade(int toLevel, int price)
    {
        var data = new InventoryUpgradeParam { ToLevel = toLevel, Price = price };
        _processor.InventoryLevelUpgrade(data);
        Send(SimulatonDataPacketTypes.InventoryLevelUpgrade, data);
    }
}
