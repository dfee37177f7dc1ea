using Engine.Pictures;
using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Model;
using Simulation.Sounds;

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

    /// <summary>The item that the player can keep for later instead.</summary>
    public abstract InventoryItem? GetRewardAsItem();

    /// <summary>Takes effect at once; the others may go into the inventory.</summary>
    public abstract bool IsInstantReward();

    /// <summary>Lets the reward fly to where it belongs.</summary>
    /// <param name="sourceTransform">The element that showed the reward.</param>
    /// <param name="toInventory">The player keeps it for later.</param>
    public abstract void InvokeClaimEffect(SceneObject sourceTransform, bool toInventory);

    /// <summary>Takes over the values of an inventory item.</summary>
    public abstract void SetRewardAmount(Dictionary<string, object> data);

    /// <summary>The bare number, or a phrase with the name of what it counts.</summary>
    public virtual string GetRewardValue(bool doShort) => "";

    /// <summary>The number on a card.</summary>
    public virtual string GetRewardValueSingle() => "";

    /// <summary>The large picture; it shows more for more.</summary>
    public virtual Sprite? GetImage() => null;

    public virtual Sprite? GetIcon() => null;
    public virtual UIAudioTypes GetClip() => UIAudioTypes.None;

    public abstract InventoryType GetInventoryType();

    /// <summary>Describes the reward in a line of the log.</summary>
    public abstract List<object?> GetRewardLog();

    /// <summary>The reward as it is for this player now; it doesn't change any more.</summary>
    public abstract Reward Copy(SandboxData sandbox);
}
