using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>A place on a shelf: bare, or with an item or a box on it.</summary>
public sealed class UIInventorySlot : Component
{
    public const float Size = 144;

    public Button SlotBtn = null!;

    /// <summary>Has a gold edge while it is the chosen one.</summary>
    public Image Background = null!;
    public UIInventoryItem ItemLook = null!;
    public UIInventoryBox BoxLook = null!;

    private Action? _onSelected;

    [NotAuthored] public InventoryEntity? Entity { get; private set; }

    public static UIInventorySlot Create(Spot parent)
    {
        var box = Part.Box(parent, "slot").Sized(Size, Size);
        Part.Panel(box, "plate/tab").Inset(2).Alpha = 0.6f;
        var paper = Part.Plate(box, "card").Filling();
        var slot = new UIInventorySlot { Background = paper, ItemLook = UIInventoryItem.Create(paper), BoxLook = UIInventoryBox.Create(paper) };
        slot.SlotBtn = paper.Clickable(slot.OnClick);
        return box.Object.Add(slot);
    }

    public void InitSlot(InventoryEntity? entity, bool isSelected, Action onSelected)
    {
        (Entity, _onSelected) = (entity, onSelected);
        entity?.InitData();
        Background.SetActive(entity is not null);
        Background.Sprite = new(isSelected ? "plate/chosen" : "plate/card");
        ItemLook.SetActive(entity is InventoryItem);
        BoxLook.SetActive(entity is InventoryBox);
        if (entity is InventoryItem item) ItemLook.InitUI(item);
        if (entity is InventoryBox box) BoxLook.InitUI(box);
    }

    private void OnClick() => _onSelected?.Invoke();
}
