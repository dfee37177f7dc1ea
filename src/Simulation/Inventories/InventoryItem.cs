/*
 * Builds an item's reward from its saved fields when it is first needed. GetRewardContainer goes
 * through InitData, which has the subclass's CreateReward make one only while none is held. A
 * field changed after that doesn't reach the reward until it is generated again.
 */
using Engine.Scenes;
using Newtonsoft.Json;
using Simulation.Rewards;

namespace Simulation.Inventories;

/// <summary>Holds one reward until the player uses it.</summary>
public abstract class InventoryItem : InventoryEntity
{
    public InventoryType Type;

    /// <summary>
    /// Not saved, so a loaded item makes it anew from its fields.
    /// </summary>
    [JsonIgnore] public RewardParameters.RewardContainer? RewardContainer;

    protected Reward Reward => GetRewardContainer().Reward;

    public override InventoryType GetInventoryType() => Type;
    public override bool GetIsStackable() => true;
    /// <summary>
    /// An amount that was never set counts as one.
    /// </summary>
    public override int GetAmount() => Amount == 0 ? 1 : Amount;
    /// <summary>
    /// A name of its own wins; otherwise the reward words it, which may build the reward first.
    /// </summary>
    public override string GetName() => string.IsNullOrEmpty(Name) ? Reward.GetRewardValue(true) : InWords(Name);
    public override string GetDescription() => string.IsNullOrEmpty(Description) ? GetDescriptionKey() : InWords(Description);
    public override string GetRewardDescription() => Reward.GetRewardValue(false);
    public virtual QelTimespan GetDuration() => QelTimespan.Zero;

    /// <summary>The item's own description, for when the catalog has none.</summary>
    public virtual string GetDescriptionKey() => "Box Key";

    public bool HasRewardContainerData() => RewardContainer is not null;

    public void SetInventoryType(InventoryType type) => Type = type;

    // Buildings and vehicles have no value.
    public virtual int GetValue() => throw new NotSupportedException();
    public virtual void SetValue(int value) => throw new NotSupportedException();

    public override void InitData()
    {
        // Keeps a reward that is already there, such as the one BoosterItem takes over in
        // RewardToItem.
        if (!HasRewardContainerData()) GeneratedRewardByItemDefinition();
    }

    /// <summary>Makes the reward from what the item says.</summary>
    public virtual void GeneratedRewardByItemDefinition() => RewardContainer = new(CreateReward());

    public override RewardParameters.RewardContainer GetRewardContainer()
    {
        InitData();
        return RewardContainer ?? throw new NotSupportedException($"{GetType().Name} holds no reward");
    }

    /// <summary>Lets the reward fly to where it belongs.</summary>
    public void AttractionEffect(SceneObject source) => Reward.InvokeClaimEffect(source, toInventory: false);

    public override InventoryEntity Copy()
    {
        var copy = (InventoryItem)base.Copy();
        // The clone shares its references with the source, so without this both would hold the
        // same reward object.
        copy.RewardContainer = null;
        return copy;
    }

    protected abstract Reward CreateReward();

    protected static Reward Create<T>(Dictionary<string, object> values) where T : Reward, new()
    {
        var reward = new T();
        reward.SetRewardAmount(values);
        return reward;
    }
}
