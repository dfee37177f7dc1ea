using Simulation.Rewards;

namespace Simulation.Inventories;

/// <summary>What the player sees of the inventory.</summary>
public interface IInventoryPresenter
{
    /// <summary>The one that the screen owns; none while the game is played without an inventory.</summary>
    Inventory? View => new();

    /// <summary>Entries, gift marks or the level may be different now: the badges of the inventory and of the routes follow.</summary>
    void Changed() { }

    /// <summary>Something was not bought or not taken, because it wouldn't fit.</summary>
    void RoomMissing() { }

    /// <summary>The inventory steps aside and the player chooses a place. Confirming it uses the item up, cancelling doesn't.</summary>
    void PlacementRequested(AnyBuildingRewardData building) { }
}
