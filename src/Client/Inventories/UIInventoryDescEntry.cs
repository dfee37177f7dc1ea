/*
 * Gives the card faces of items and boxes their layout, their selection and the way to delete.
 * Furnish builds the picture, name and keys once; OnSelectedItem then stores the page and the
 * entry in HQ and Selected, which the keys read when clicked. Derived faces supply OnUse and
 * OnDelete and can ask the player through the shared InfoPanel. Delete closes the sequence: it
 * removes, reports, resets the selection and hides the question.
 */
using Client.Interface.Dialogs;
using Client.PanelKit;
using Client.Services.Analytics;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Simulation.Catalog.Designs;
using Simulation.Inventories;
using static Client.PanelKit.QelLibUIParamButtons;

namespace Client.Inventories;

/// <summary>The common part of items and boxes on the card: a picture, a name, a key to use them and one to throw them away.</summary>
public abstract class UIInventoryDescEntry<T> : UIInventoryDescBase where T : InventoryEntity
{
    public StagePicture Icon = null!;
    public Label Title = null!;
    public Key CollectButton = null!, DeleteButton = null!;

    protected static QelLibUIInfoPanel InfoPanel => QelLibUIManager.Instance.InfoPanel;
    /// <summary>
    /// Null until the first OnSelectedItem, as is Selected. The keys can rely on both because the
    /// face is hidden until then.
    /// </summary>
    protected UIInventoryHeadQuartersContent HQ { get; private set; } = null!;
    protected T Selected { get; private set; } = null!;

    /// <summary>
    /// The cast holds because UIInventoryDescTab picks the face by the type of the entity.
    /// </summary>
    public sealed override void OnSelectedItem(UIInventoryHeadQuartersContent hq, InventoryEntity? entity) => Show(hq, (T)entity!);

    protected virtual void Show(UIInventoryHeadQuartersContent hq, T entity)
    {
        (HQ, Selected) = (hq, entity);
        Title.Say(Term.Of(entity.GetName));
    }

    protected static void Ask(Term title, Term text, Sprite? icon, List<QelLibUIParamBase> buttons)
    {
        InfoPanel.SetData(new()
        {
            Title = title,
            Content1 = text,
            Icon = icon,
            Buttons = buttons,
            PanelWidth = (int)QelLibUIWidthPanelType.Medium,
            IsHideCloseButtonActive = true,
        });
        InfoPanel.Show();
    }

    protected abstract void OnUse(T entity);
    protected abstract void OnDelete(T entity);

    /// <returns>The column between name and keys.</returns>
    protected ColumnLayout Furnish(Spot card, Term useText)
    {
        // Hidden at first, for UIInventoryDescTab decides which face is seen.
        var face = Part.Box(card, GetType().Name).Filling().Hidden();
        Icon = StagePicture.Create(face, zoom: 0.8f).Across(Edge.Top, 6, 320, 6, 6);
        Title = TextStyle.Heading.WriteLines(face, alignment: Alignment.MiddleCenter).Across(Edge.Top, 334, 68, 20, 20);
        // The name ends 334 + 68 = 402 below the top and the use key 76 + 60 = 136 above the
        // bottom, so 408 and 152 keep the column clear of both. Change them together.
        var details = Part.Column(face, "details", 8, Alignment.MiddleCenter).Padded(18, 8).StretchingChildren().Filling(16, 16, 408, 152);
        Part.Ground(details, "plate/field");
        CollectButton = Key.Create(face, Tone.Green, useText).Across(Edge.Bottom, 76, 60, 16, 16).Calling(() => OnUse(Selected));
        DeleteButton = Key.Create(face, Tone.Red, "General/INVENTORY_DELETE_BTN", "TrashCan").Across(Edge.Bottom, 16, 48, 16, 16);
        DeleteButton.Calling(() => OnDelete(Selected));
        face.Object.Add(this);
        return details;
    }

    protected bool IsHeld(T entity) => HQ.Inventory!.IndexOf(entity) >= 0;
    /// <summary>
    /// Selecting also redraws the shelves, so an entry that was used up or removed disappears with
    /// this call.
    /// </summary>
    protected void ResetSelection() => HQ.Select(0);

    protected void AskToDeleteOne(T entity, Term name, Sprite? icon) => Ask(
        "General/INVENTORY_DELETEITEM",
        Term.Of("General/INVENTORY_DELETEITEM_INFO_PARAMS_0", name),
        icon,
        [GetUIButton_Delete(() => Delete(entity, 1, InfoPanel), UniversalButtonType.Red), GetUIButton_Cancel(InfoPanel.Close, UniversalButtonType.Yellow)]);

    /// <summary>
    /// Calls RemoveItem once for each unit and stops early when the entry is gone. The count is
    /// fixed on entry, so a shrinking stack does not shorten the loop.
    /// </summary>
    protected void Delete(T entity, int count, UIDialog question)
    {
        // A removal too many would take another entry that looks the same.
        for (var i = 0; i < count && IsHeld(entity); i++) HQ.Inventory!.RemoveItem(entity);
        AnalyticsManager.InventoryItemRemoved(entity.GetHashID(), count);
        ResetSelection();
        question.Hide();
    }
}
