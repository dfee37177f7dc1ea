/*
 * Draws one InventoryItem on a shelf slot. Create puts the component on the stage's own object, so
 * hiding or destroying it takes the picture, count and duration along. InitUI must come first,
 * because it stores the item that RefreshUI, SetupImage and IsAmountIcon read.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;
using Simulation.Localization;

namespace Client.Inventories;

/// <summary>An item on its shelf: its picture, how many there are, and how long a booster lasts.</summary>
public sealed class UIInventoryItem : Component, IInventoryUIEntity
{
    public StagePicture SimpleIcon = null!;
    public UIInventoryItemIconSetter AmountIcon = null!;
    public CountTag StackAmountText = null!;
    public Label DurationText = null!;

    private InventoryItem _item = null!;

    public static UIInventoryItem Create(Spot slot)
    {
        var stage = StagePicture.Create(slot, zoom: 0.8f).Inset(6);
        return stage.Object.Add(new UIInventoryItem
        {
            SimpleIcon = stage,
            AmountIcon = UIInventoryItemIconSetter.Create(stage),
            StackAmountText = CountTag.Create(stage).At(Alignment.UpperRight, 4, 4),
            DurationText = TextStyle.SmallKey.Write(stage, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 3, 26, 6, 6),
        });
    }

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    public void InitUI(InventoryEntity entity)
    {
        // The cast throws for an entity that is not an InventoryItem, so boxes must go to their
        // own template.
        _item = (InventoryItem)entity;
        _item.InitData();
        RefreshUI();
    }

    public void RefreshUI()
    {
        var duration = _item.GetDuration();
        StackAmountText.Show($"{_item.StackAmount}");
        DurationText.Text = duration.IsPositive ? duration.ToStringLocalizedReadableShortPartial() : "";
        SetupImage();
    }

    /// <summary>A booster of drivers says how many it brings.</summary>
    public bool IsAmountIcon() => _item is DriverItem;

    public void SetupImage()
    {
        SimpleIcon.Show(_item.GetImage(), _item.GetTone());
        // Only the inner picture is hidden for a DriverItem, not the stage, since the amount icon,
        // count and duration are built on that stage.
        SimpleIcon.Picture.SetActive(!IsAmountIcon());
        AmountIcon.SetActive(IsAmountIcon());
        if (IsAmountIcon()) AmountIcon.SetData(_item.GetValue(), _item.GetImage());
    }

    void IInventoryUIEntity.Destroy() => Object.Destroy();
}
