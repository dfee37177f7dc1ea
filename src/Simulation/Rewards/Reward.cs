using Simulation.Inventories;
using Simulation.Model;

namespace Simulation.Rewards;

/// <summary>Anything that the game pays out. The same code runs on both ends.</summary>
public abstract class Reward
{
    [Newtonsoft.Json.JsonIgnore] public virtual bool AllowScaling => true;

    /// <summary>
    /// Grants the reward to the player of the world. Each end does it by itself, so nothing is sent.
    /// </summary>
    /// <param name="sandbox">The world.</param>
    /// <param name="isPurchase">The player paid for it: the limits on fuel and tokens don't count.</param>
    public abstract void GiveReward(SandboxData sandbox, bool isPurchase);

    /// <summary>Grants the reward where the server does not do so by itself, and tells it. Buildings answer with what is to be placed.</summary>
    public abstract object? GiveRewardAsItem(SandboxData sandbox);

    /// <summary>What the player can keep for later instead.</summary>
    public abstract InventoryItem? GetRewardAsItem();

    /// <summary>Takes effect at once; the others may go into the inventory.</summary>
    public abstract bool IsInstantReward();

    /// <summary>Takes over the values of an inventory item.</summary>
    public abstract void SetRewardAmount(Dictionary<string, object> data);

    public abstract InventoryType GetInventoryType();

    /// <summary>Describes the reward in a line of the log.</summary>
    public abstract List<object?> GetRewardLog();

    /// <summary>The reward as it is for this player now; it doesn't change any more.</summary>
    public abstract Reward Copy(SandboxData sandbox);
}
