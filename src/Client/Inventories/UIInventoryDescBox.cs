using Client.Interface.Controls;
using Client.Rewards;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The card of a box, with a line for each thing in it.</summary>
public sealed class UIInventoryDescBox : UIInventoryDescBase<InventoryBox>
{
    /// <summary>The pattern of the lines.</summary>
    public QelLibUIImageLabel ContentLine = null!;

    public static UIInventoryDescBox Create(Spot card)
    {
        var face = new UIInventoryDescBox();
        face.ContentLine = QelLibUIImageLabel.Create(face.Furnish(card, "Inventory/OPEN")).Hidden();
        face.ContentLine.Get<RowLayout>()!.ChildAlignment = Alignment.MiddleLeft;
        TextStyle.CardName.Apply(face.ContentLine.Label);
        face.ContentLine.Label.Wraps = true;
        face.Icon.Show(new(UIInventoryBox.Picture), Tone.Pink);
        return face;
    }

    public override void OnSelectedItem(UIInventoryHeadQuartersContent hq, InventoryBox entity)
    {
        base.OnSelectedItem(hq, entity);
        var items = entity.Items.Select(static item => item.InnerType).OfType<InventoryItem>();
        ContentLine.ShowEach(items, static (line, item) => line.Set(item.Describe(doShort: false).Text, item.GetImage()));
    }

    protected override void OnUse(InventoryBox entity) => HQ.CheckInventoryCapacity(() => Claim(entity), ResetSelection, entity.RoomNeeded);

    protected override void OnDelete(InventoryBox entity) =>
        AskToDeleteOne(entity, "General/INVENTORY_DEVELOPER_GIFT_NAME", AssetManager.Instance.Graphic.GetIcon(IconNames.InventoryBoxIcon));

    private void Claim(InventoryBox box)
    {
        var received = UIReceivedItemsDialog.Instance;
        if (received.IsBusy || !IsHeld(box)) return;

        box.Use();
        received.SetData(box.Items);
        received.Show();
        AnalyticsManager.InventoryItemUsed(box.GetHashID(), 1);
    }
}
