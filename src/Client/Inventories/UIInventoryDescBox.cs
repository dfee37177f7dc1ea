/*
 * Shows a chosen box with its content and opens it. The use key first asks the shelves for enough
 * room, then Claim uses up the box and hands its items to the dialog for received things. Deleting
 * goes through the question of the base class.
 */
using Client.Rewards;
using Client.Services.Analytics;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The card of a box, with a line for each thing in it.</summary>
public sealed class UIInventoryDescBox : UIInventoryDescEntry<InventoryBox>
{
    public UIInventoryDescItemGroup UIInventoryDescItemGroup = null!;

    public static UIInventoryDescBox Create(Spot card)
    {
        var face = new UIInventoryDescBox();
        face.UIInventoryDescItemGroup = UIInventoryDescItemGroup.Create(face.Furnish(card, "Inventory/OPEN"));
        return face;
    }

    protected override void Show(UIInventoryHeadQuartersContent hq, InventoryBox entity)
    {
        base.Show(hq, entity);
        Icon.Show(UIInventoryBox.GetPicture(entity), Tone.Gold);
        UIInventoryDescItemGroup.SetTextItems(entity.Items);
    }

    /// <summary>
    /// Claim runs only if there is room for RoomNeeded things. The selection is reset after it, or
    /// after the player has bought more room instead.
    /// </summary>
    protected override void OnUse(InventoryBox entity) => HQ.CheckInventoryCapacity(() => Claim(entity), ResetSelection, entity.RoomNeeded);

    protected override void OnDelete(InventoryBox entity) =>
        AskToDeleteOne(entity, "General/INVENTORY_DEVELOPER_GIFT_NAME", AssetManager.Instance.Graphic.GetIcon(IconNames.InventoryBoxIcon));

    private void Claim(InventoryBox box)
    {
        var received = UIReceivedItemsDialog.Instance;
        // The dialog is shared, so the box stays unopened while that is busy. A box no longer held
        // must not be used again.
        if (received.IsBusy || !IsHeld(box)) return;

        box.Use();
        received.SetData(box.Items);
        received.Show();
        AnalyticsManager.InventoryItemUsed(box.GetHashID(), 1);
    }
}
