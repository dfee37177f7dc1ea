using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The card beside the shelves. It has a face for items, one for boxes, and one for nothing.</summary>
public sealed class UIInventoryDescTab : Component
{
    public UIInventoryDescItem ItemDesc = null!;
    public UIInventoryDescBox BoxDesc = null!;
    public SceneObject DefaultDesc = null!;

    [NotAuthored] public InventoryEntity? SelectedEntity { get; private set; }

    public static UIInventoryDescTab Create(Spot parent)
    {
        var card = Part.Plate(parent, "card");
        var nothing = Part.Column(card, "nothing", Frame.Gap, Alignment.MiddleCenter).Filling(40, 40);
        Part.Sign(nothing, "PackageVariant").Tinted(Palette.PaleBlue).Sized(160, 160);
        TextStyle.Body.WriteLines(nothing, "Inventory/NOTHING_CHOSEN", Alignment.UpperCenter).Tinted(Palette.SoftInk);
        return card.Object.Add(new UIInventoryDescTab
        {
            ItemDesc = UIInventoryDescItem.Create(card),
            BoxDesc = UIInventoryDescBox.Create(card),
            DefaultDesc = nothing.Object,
        });
    }

    public void OnSelectedItem(UIInventoryHeadQuartersContent hq, InventoryEntity? entity)
    {
        SelectedEntity = entity;
        ItemDesc.SetActive(entity is InventoryItem);
        BoxDesc.SetActive(entity is InventoryBox);
        DefaultDesc.SetActive(entity is null);
        if (entity is InventoryItem item) ItemDesc.OnSelectedItem(hq, item);
        if (entity is InventoryBox box) BoxDesc.OnSelectedItem(hq, box);
    }
}
