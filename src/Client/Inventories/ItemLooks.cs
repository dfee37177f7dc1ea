using Client.Widgets;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Rewards;

namespace Client.Inventories;

/// <summary>Pictures and words for items, also for the kinds whose reward has none and the one that has no reward.</summary>
internal static class ItemLooks
{
    public static Reward? FindReward(this InventoryItem item)
    {
        item.InitData();
        return item.RewardContainer?.Reward;
    }

    public static Sprite? GetImage(this InventoryItem item) =>
        item.FindReward()?.GetImage() ?? AssetManager.Instance.Graphic.GetIcon(IconNames.InventoryBoxIcon);

    public static Tone GetTone(this InventoryItem item) => item switch { BoosterItem => Tone.Navy, DataItem => Tone.Teal, _ => Tone.Blue };

    public static Term Describe(this InventoryItem item, bool doShort = true) =>
        Term.Of(() => item.FindReward()?.GetRewardValue(doShort) is { Length: > 0 } value ? value : item.GetName());
}
