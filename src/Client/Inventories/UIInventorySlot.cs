/*
 * Holds one place on a shelf and reuses its widget between fillings. InitUIItem and InitUIBox
 * first call InitSlot, which drops the old widget if the kind changes, then Fill, which copies the
 * matching template if none is left and binds it to the entity. The click handler is set once in
 * Create and looks up _onSelected, so each filling only has to swap that action.
 */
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
    public UIInventoryItem ItemTemplate = null!;
    public UIInventoryBox BoxTemplate = null!;

    private Action? _onSelected;

    [NotAuthored] public InventorySlotType SlotType { get; private set; }
    [NotAuthored] public IInventoryUIEntity? InventoryUIEntity { get; private set; }
    [NotAuthored] public InventoryEntity? Entity { get; private set; }

    public bool HasItem => SlotType == InventorySlotType.Item;
    public bool HasBox => SlotType == InventorySlotType.Box;
    public bool HasInventoryEntity => HasItem || HasBox;

    public static UIInventorySlot Create(Spot parent)
    {
        var box = Part.Box(parent, "slot").Sized(Size, Size);
        Part.Panel(box, "plate/tab").Inset(2).Alpha = 0.6f;
        // The paper carries both templates and the button, and stays hidden until InitSlot gives
        // the slot an item or a box.
        var paper = Part.Plate(box, "card").Filling().Hidden();
        var slot = new UIInventorySlot
        {
            Background = paper,
            ItemTemplate = UIInventoryItem.Create(paper).Hidden(),
            BoxTemplate = UIInventoryBox.Create(paper).Hidden(),
        };
        slot.SlotBtn = paper.Clickable(slot.OnClick);
        return box.Object.Add(slot);
    }

    /// <summary>A slot keeps its picture for the next entry of the same kind: every click fills all shelves anew.</summary>
    public void InitSlot(InventorySlotType type)
    {
        if (type == SlotType) return;

        // A widget made for an item cannot show a box, so it is destroyed here. Clearing the field
        // is what makes Fill copy the other template.
        InventoryUIEntity?.SetActive(false);
        InventoryUIEntity?.Destroy();
        (SlotType, InventoryUIEntity, Entity) = (type, null, null);
        Background.SetActive(HasInventoryEntity);
    }

    public IInventoryUIEntity InitUIItem(UIInventoryHeadQuartersContent hq, InventoryItem item, int slotID, bool isSelected)
    {
        InitSlot(InventorySlotType.Item);
        return Fill(ItemTemplate, item, isSelected, () => hq.Select(slotID));
    }

    public IInventoryUIEntity InitUIBox(UIInventoryHeadQuartersContent hq, InventoryBox box, int slotID, bool isSelected)
    {
        InitSlot(InventorySlotType.Box);
        return Fill(BoxTemplate, box, isSelected, () => hq.Select(slotID));
    }

    public void OnSelectSlot() => Background.Sprite = new("plate/chosen");
    public void OnUnselectSlot() => Background.Sprite = new("plate/card");

    private IInventoryUIEntity Fill<T>(T template, InventoryEntity entity, bool isSelected, Action onSelected)
        where T : Component, IInventoryUIEntity
    {
        (Entity, _onSelected) = (entity, onSelected);
        // After InitSlot a widget that is still here is of the right kind, so it is kept and only
        // given the new entity.
        InventoryUIEntity ??= template.Copy(Background.Object);
        InventoryUIEntity.InitUI(entity);
        InventoryUIEntity.SetActive(true);
        if (isSelected) OnSelectSlot();
        else OnUnselectSlot();
        return InventoryUIEntity;
    }

    private void OnClick() => _onSelected?.Invoke();
}
