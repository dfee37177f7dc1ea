/*
 * Opens the headquarters dialog and switches between its pages. On creation, unless the inventory
 * test is deactivated, it publishes the static show and hide actions, initialises the pages and
 * makes the inventory page active. Later, tab clicks and Show both go through ToActiveContent,
 * which keeps tabs, pages and _activeTab in step. Show does nothing while the inventory page has
 * no Inventory.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Inventories;

namespace Client.Inventories;

/// <summary>The window around the inventory, and the place where others find that. Its other pages do nothing, so its tabs are hidden.</summary>
public sealed partial class UIHeadquartersPanel : UIDialog<UIHeadquartersPanel>
{
    public TabBar Tabs = null!;
    public HeadquarterContent[] HeadquarterContents = [];

    /// <summary>
    /// Written only by ToActiveContent, when it meets a page of the asked type.
    /// </summary>
    private HeadquartersContentType _activeTab = HeadquartersContentType.None;

    public enum HeadquartersContentType { None = -1, Garage, Inventory, Contracts }

    /// <summary>Both are none while the game is played without an inventory.</summary>
    public static Action? ToShow { get; private set; }
    public static Action? ToHide { get; private set; }

    public UIInventoryHeadQuartersContent InventoryHq => GetContentReference<UIInventoryHeadQuartersContent>()!;

    /// <summary>None while the game is played without an inventory.</summary>
    public Inventory? Inventory => InventoryHq.Inventory;

    public override void Show(bool visualize = true) => Show(HeadquartersContentType.Inventory, visualize);

    public void Show(HeadquartersContentType type, bool visualize = true)
    {
        if (Inventory is null) return;

        Logger.Log("InventoryItems: ", Inventory.ItemsCount);
        // Comes before the base opens the dialog, so that whoever listens for the opening already
        // finds the right page active.
        ToActiveContent(type);
        base.Show(visualize);
    }

    public void Init() => (ToShow, ToHide) = (() => Show(), () => Hide());

    public void OnTabClick(HeadquartersContentType type) => ToActiveContent(type);

    /// <summary>
    /// Compares the exact type, so asking for a base class of a page finds nothing, logs an error
    /// and gives null.
    /// </summary>
    public T? GetContentReference<T>() where T : UIHeadquarterContentBase => FindContent<T>(static content => content.GetType() == typeof(T));

    /// <summary>
    /// With onlyIfActive, a type other than the active one logs an error and gives null. T must fit
    /// the page that carries the type, or the cast in FindContent throws.
    /// </summary>
    public T? GetContentReference<T>(HeadquartersContentType type, bool onlyIfActive) where T : UIHeadquarterContentBase
    {
        if (!onlyIfActive || type == _activeTab) return FindContent<T>(content => content.ContentType == type);

        Logger.LogError($"UIHeadquartersPanel -> {typeof(T).Name} is not currently ActiveType");
        return null;
    }

    protected override void OnDialogCreated()
    {
        // Leaving here keeps ToShow, ToHide and Inventory at null, which is how a game without an
        // inventory is recognised.
        if (ObjectParams.Current.GetABInventoryActive() == Inventory_ActiveTest.Deactivated) return;

        Init();
        // Before a page is activated, because the inventory page draws nothing until its Init has
        // made the Inventory.
        foreach (var page in HeadquarterContents) page.Content.Init();
        ToActiveContent(HeadquartersContentType.Inventory);
    }

    /// <summary>
    /// The static actions hold on to this window, so they are cleared with it; otherwise callers
    /// would reach a destroyed dialog.
    /// </summary>
    protected override void OnDestroyed()
    {
        (ToShow, ToHide) = (null, null);
        base.OnDestroyed();
    }

    private T? FindContent<T>(Func<UIHeadquarterContentBase, bool> match) where T : UIHeadquarterContentBase
    {
        foreach (var page in HeadquarterContents)
            if (match(page.Content)) return (T)page.Content;

        Logger.LogError($"UIHeadquartersPanel -> GetContentReference<T> return null for type:  {typeof(T).Name}");
        return null;
    }

    private void ToActiveContent(HeadquartersContentType type)
    {
        foreach (var page in HeadquarterContents)
        {
            var isChosen = page.Content.ContentType == type;
            page.Tab.SetActiveTab(isChosen);
            if (isChosen)
            {
                page.Content.Show();
                _activeTab = type;
            }
            else page.Content.Hide();
        }
    }

    [Authored]
    public sealed class HeadquarterContent
    {
        public QelTab Tab = null!;
        public UIHeadquarterContentBase Content = null!;
    }
}
