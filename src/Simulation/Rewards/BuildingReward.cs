using Engine.Pictures;
using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Shopping;

namespace Simulation.Rewards;

/// <summary>A building that is never simply given: the player has to place it.</summary>
public abstract class BuildingReward : Reward<AnyBuildingRewardData>
{
    public override void SetRewardAmount(Dictionary<string, object> data) =>
        Value = Describe(data, (int)data["Price"]) with { CardType = (CardType)data["CardType"], Price = (int)data["Price"] };

    /// <summary>Nothing happens until the player confirms a place.</summary>
    public override object? GiveRewardAsItem(SandboxData sandbox) => Value;

    /// <summary>Nothing flies: the building follows the pointer.</summary>
    public override void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory) { }

    public override Sprite? GetImage() => Value.Sprite;
    public override Sprite? GetIcon() => GetImage();
    public override InventoryType GetInventoryType() => InventoryType.DataItem;

    public override void GiveReward(SandboxData sandbox, bool isPurchase) => throw new NotSupportedException();
    public override InventoryItem? GetRewardAsItem() => throw new NotSupportedException();
    public override bool IsInstantReward() => throw new NotSupportedException();
    public override AnyBuildingRewardData GetValue(bool forceBaseValue, SandboxData sandbox) => throw new NotSupportedException();
    public override List<object?> GetRewardLog() => throw new NotSupportedException();
    public override Reward Copy(SandboxData sandbox) => throw new NotSupportedException();

    /// <summary>The building, with what is special about its kind.</summary>
    protected abstract AnyBuildingRewardData Describe(Dictionary<string, object> data, int price);
}
