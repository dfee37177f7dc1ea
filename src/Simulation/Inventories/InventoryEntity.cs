using Simulation.Localization;
using Simulation.Rewards;

namespace Simulation.Inventories;

/// <summary>Something that the player received and has not used yet.</summary>
public abstract class InventoryEntity
{
    /// <summary>A text or a term; empty when the kind knows it.</summary>
    public string? Name;

    public string? Description;

    /// <summary>The vehicles of a vehicle item, the items of a box.</summary>
    public int Amount;

    /// <summary>A gift, which takes no room.</summary>
    public bool IsSupport;

    public bool IsSupportNotSeenYet;

    /// <summary>How often it can still be used.</summary>
    public int StackAmount;

    private Inventory? _inventory;

    /// <summary>Whether it lies in the inventory. An item that was used up meanwhile gives nothing more.</summary>
    protected bool IsHeld => View?.IndexOf(this) >= 0;

    private Inventory? View => _inventory ??= Presenters.Inventory.View;

    /// <summary>Items with the same one stack, and the catalog finds things by it.</summary>
    public abstract string GetHashID();

    public abstract InventoryType GetInventoryType();
    public abstract bool GetIsStackable();
    public abstract string GetName();
    public virtual string GetDescription() => InWords(Description);
    public virtual int GetAmount() => Amount;
    public virtual int GetStackAmount() => StackAmount;

    /// <summary>Works out the rewards from the saved values.</summary>
    public abstract void InitData();

    /// <summary>Uses one unit up, and tells the server.</summary>
    public abstract void Use();

    public virtual bool IsSameAs(InventoryEntity other) => GetHashID() == other.GetHashID();

    // Only items have a reward of their own.
    public virtual RewardParameters.RewardContainer GetRewardContainer() => throw new NotSupportedException();
    public virtual string GetRewardDescription() => throw new NotSupportedException();

    public void SetName(string? name) => Name = name;
    public void SetDescription(string? description) => Description = description;
    public void SetAmount(int amount) => Amount = amount;
    public void SetStackAmount(int stackAmount) => StackAmount = stackAmount;
    public void SetInventoryReference(Inventory inventory) => _inventory = inventory;
    public void SetSupportFlag() => IsSupport = IsSupportNotSeenYet = true;
    public bool GetSupportFlag() => IsSupport;
    public void SetSupportSeenFlag() => IsSupportNotSeenYet = false;
    public bool GetSupportSeenStatus() => IsSupportNotSeenYet;

    /// <summary>Throws one unit away.</summary>
    public void Destroy() => View?.RemoveItem(this);

    /// <summary>Makes one for the inventory, so that its stack and marks never show in the catalog.</summary>
    public virtual InventoryEntity Copy() => (InventoryEntity)MemberwiseClone();

    /// <summary>The last unit leaves with its stack as it is, for by that both ends tell it from others of its kind.</summary>
    protected void Consume()
    {
        if (StackAmount <= 1)
        {
            Destroy();
            return;
        }
        StackAmount--;
        View!.ReplaceItem(this, View.IndexOf(this));
    }

    protected static string InWords(string? text) => string.IsNullOrEmpty(text) ? "" : Texts.Has(text) ? Texts.Translate(text) : text;
}
