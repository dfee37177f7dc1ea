using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Simulation.Inventories;

/// <summary>A building that the player places for nothing, one at a time.</summary>
public abstract class BuildingItem : DataItem
{
    /// <summary>False while the player's company may have no such building at all. Its number doesn't matter.</summary>
    public virtual bool CanBePlaced(SandboxData sandbox) => true;

    /// <summary>The coins that somebody without the item pays for the building; none if it isn't what the item holds.</summary>
    public abstract int? GetPriceOf(SandboxDataChildEntity building);

    /// <summary>Begins the placement. The unit is used up when the player confirms it.</summary>
    public override void Use()
    {
        if (!IsHeld || !CanBePlaced(SandboxData.Client!)) return;
        var building = (AnyBuildingRewardData)Reward.GiveRewardAsItem(SandboxData.Client!)!;
        Presenters.Inventory.PlacementRequested(building with
        {
            OnConfirmPlace = (connection, position, rotation) => IsHeld ? PayFor(building.OnConfirmPlace(connection, position, rotation)) : null,
        });
    }

    protected static Dictionary<string, object> ForFree() => new() { ["CardType"] = CardType.Inventory, ["Price"] = 0 };

    /// <summary>The server pays a building back only if the very next event takes the item.</summary>
    private SandboxDataChildEntity? PayFor(SandboxDataChildEntity? building)
    {
        if (building is null) return null;
        Consume();
        building.Sandbox.Player!.CountRefundedCoins(GetPriceOf(building) ?? 0);
        return building;
    }
}
