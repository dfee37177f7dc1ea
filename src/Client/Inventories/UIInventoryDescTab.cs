/*
 * Turns the card to one of its three faces. OnSelectedItem stores the entity first, because
 * GetDescByType chooses the face from it, and then hands the entity to that face. Visibility
 * changes only in ShowOnly, so at most one face is turned on.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The card beside the shelves. It has a face for items, one for boxes, and one for nothing.</summary>
public sealed class UIInventoryDescTab : Component
{
    public UIInventoryDescItem ItemDesc = null!;
    public UIInventoryDescBox BoxDesc = null!;
    public UIInventoryDescDefault DefaultDesc = null!;

    [NotAuthored] public InventoryEntity? SelectedEntity { get; private set; }

    public static UIInventoryDescTab Create(Spot parent)
    {
        var card = Part.Plate(parent, "card");
        return card.Object.Add(new UIInventoryDescTab
        {
            ItemDesc = UIInventoryDescItem.Create(card),
            BoxDesc = UIInventoryDescBox.Create(card),
            DefaultDesc = UIInventoryDescDefault.Create(card),
        });
    }

    public void OnSelectedItem(UIInventoryHeadQuartersContent hq, InventoryEntity? entity)
    {
        SelectedEntity = entity;
        GetDescByType().OnSelectedItem(hq, entity);
    }

    /// <summary>Turns the card to the face for what is chosen.</summary>
    public UIInventoryDescBase GetDescByType()
    {
        // Null falls to the last arm, like any other type. The faces for items and boxes cast what
        // they receive, so these arms must agree with their types.
        UIInventoryDescBase face = SelectedEntity switch { InventoryItem => ItemDesc, InventoryBox => BoxDesc, _ => DefaultDesc };
        ShowOnly(face);
        return face;
    }

    /// <summary>
    /// Leaves the item and box faces with their former selection, but hidden, so their keys cannot
    /// be reached.
    /// </summary>
    public void ResetDescPanel()
    {
        SelectedEntity = null;
        ShowOnly(DefaultDesc);
    }

    /// <summary>
    /// Null equals no face, so all three are turned off. SelectedEntity stays as it was.
    /// </summary>
    public void DisablePanels() => ShowOnly(null);

    private void ShowOnly(UIInventoryDescBase? shown)
    {
        foreach (var face in (ReadOnlySpan<UIInventoryDescBase>)[ItemDesc, BoxDesc, DefaultDesc]) face.SetActive(face == shown);
    }
}
