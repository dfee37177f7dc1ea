using Newtonsoft.Json;
using Simulation.Localization;
using Simulation.Model;

namespace Simulation.Inventories;

/// <summary>Several items that are handed out together.</summary>
public class InventoryBox : InventoryEntity
{
    public List<Item> Items = [];

    public InventoryBox() { }

    /// <summary>The catalog's amount says how often the box opens.</summary>
    public InventoryBox(BoxData box)
    {
        var inner = box.InnerType!;
        (Name, Description, IsSupport, StackAmount) = (inner.Name, inner.Description, inner.IsSupport, inner.GetAmount());
        (Items, Amount) = (box.Items, box.Items.Count);
    }

    /// <summary>How many of its items go into the inventory when it is opened.</summary>
    [JsonIgnore] public int RoomNeeded => Items.Count(IsKept);

    /// <summary>Hands out one item of an opened box. The server can't tell opening from deleting, so it hears of each.</summary>
    public static void Unpack(Item item, SandboxData sandbox)
    {
        var entity = item.InnerType!;
        if (IsKept(item)) sandbox.SendEvent.InventoryEntityAdd(entity, isSupportGift: false);
        else if (entity is DecorationItem) entity.GetRewardContainer().Reward.GiveReward(sandbox, isPurchase: false);
        else entity.GetRewardContainer().Reward.GiveRewardAsItem(sandbox);
    }

    public override string GetHashID() => $"{nameof(InventoryBox)}_{Amount}";
    public override InventoryType GetInventoryType() => InventoryType.Box;
    public override bool GetIsStackable() => false;
    public override string GetName() => LocalizedTerms.General.INVENTORY_DEVELOPER_GIFT_NAME;
    public override int GetStackAmount() => StackAmount == 0 ? 1 : StackAmount;

    public override bool IsSameAs(InventoryEntity other) =>
        other is InventoryBox box && Items.Select(item => item.GetHashID()).SequenceEqual(box.Items.Select(item => item.GetHashID()));

    public override void InitData()
    {
        foreach (var item in Items) item.InnerType!.InitData();
    }

    /// <summary>Whoever shows the contents hands them out, with <see cref="Unpack"/>.</summary>
    public override void Use()
    {
        if (IsHeld) Consume();
    }

    /// <summary>Boosters wait for their moment, buildings for their place; decorations wait at the headquarters.</summary>
    private static bool IsKept(Item item) => item.InnerType is BoosterItem or BuildingItem and not DecorationItem;
}
