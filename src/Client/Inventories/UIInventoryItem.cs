using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Localization;

namespace Client.Inventories;

/// <summary>An item on its shelf: its picture, how many there are, and how long a booster lasts.</summary>
public sealed class UIInventoryItem : Component
{
    public StagePicture SimpleIcon = null!;
    public CountTag StackAmountText = null!;
    public Label DurationText = null!;

    /// <summary>The drivers that a booster brings.</summary>
    public Label AmountText = null!;

    public static UIInventoryItem Create(Spot slot)
    {
        var stage = StagePicture.Create(slot, zoom: 0.8f).Inset(6);
        return stage.Object.Add(new UIInventoryItem
        {
            SimpleIcon = stage,
            StackAmountText = CountTag.Create(stage).At(Alignment.UpperRight, 4, 4),
            DurationText = TextStyle.SmallKey.Write(stage, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 3, 26, 6, 6),
            AmountText = TextStyle.Key.Write(stage).At(Alignment.UpperLeft, 8, 2, 60, 32),
        });
    }

    public void InitUI(InventoryItem item)
    {
        var duration = item.GetDuration();
        SimpleIcon.Show(item.GetImage(), item.GetTone());
        StackAmountText.Show($"{item.StackAmount}");
        DurationText.Text = duration.IsPositive ? duration.ToStringLocalizedReadableShortPartial() : "";
        AmountText.Text = item is DriverItem drivers ? $"+{drivers.Value}" : "";
    }
}
