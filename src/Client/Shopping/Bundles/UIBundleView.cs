/*
 * Runs the dialog that pages through the player's current bundle offers. FindPages turns the
 * player data into a list of page keys, BuildPages hands their count to the recycling list, and
 * the list calls GetPage back for each row it wants filled. When another row comes nearest to the
 * middle, Focus moves the focus to that page and ShowNavigation redraws arrows and dots.
 * _activeBundles is shared by these steps, and its indices are the list's rows, so it may change
 * only together with a rebuild of the list.
 */
using Client.Interface.ContextMenus;
using Client.Interface.Dialogs;
using Client.Shopping.Subscriptions;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Simulation;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;
using Simulation.Sounds;

namespace Client.Shopping.Bundles;

/// <summary>The offers that the player has just now, a page each.</summary>
public sealed partial class UIBundleView : UIDialog<UIBundleView>
{
    /// <summary>
    /// Applied after all pages are collected, so the last ones are cut. With a starter, a simple
    /// and nine open theme offers the limit of 11 is reached, and the subscription page drops out.
    /// </summary>
    private const int MostPages = 11;
    private const float NewDist = 80, RecycleDist = 160;

    public RecyclingList BundlesLoopListView = null!;
    public Key PreviousKey = null!;
    public Key NextKey = null!;

    /// <summary>The original of the dots.</summary>
    public Button NavigationButtonTemplate = null!;

    public UIBundleViewContextMenu ContextMenu = null!;

    private List<BundlePage> _activeBundles = [];
    /// <summary>
    /// The page that OnShowStart builds the list around. Show clears it, so a plain Show doesn't
    /// reuse the wish of an earlier Open.
    /// </summary>
    private BundlePage _openingPage;
    private IBundlePage? _lastFocus;

    /// <summary>Once, when it closes.</summary>
    public Action? TutorialCloseTrigger { get; set; }

    private IEnumerable<IBundlePage> Pages => BundlesLoopListView.Shown.Select(item => item.Get<UIBundlePageBase>()!);

    /// <summary>Opens at that page, or at the first if there is no such.</summary>
    public void Open(BundleType type, int typeIndex = 0)
    {
        Show();
        // Has to follow Show, which resets this field.
        _openingPage = new(type, typeIndex);
    }

    public override void Show(bool visualize = true)
    {
        if (GetActiveBundleCount() == 0) return;

        _openingPage = default;
        base.Show(visualize);
    }

    /// <summary>After a purchase there may be other offers, and other cards in the shop.</summary>
    public void ResetView()
    {
        Presenters.Shop.CardListChanged();
        if (!IsVisible) return;

        // The row is looked up in the old _activeBundles before BuildPages replaces it. If Simple
        // was in view at row 1 and the starter offer before it is gone, Simple is found again at
        // row 0.
        if (GetActiveBundleCount() == 0) InstantHide();
        else BuildPages(_activeBundles.ElementAtOrDefault(BundlesLoopListView.NearestRow));
    }

    public int GetActiveBundleCount() => FindPages().Count;

    /// <returns>-1 if there is no such page.</returns>
    public int GetBundleTypeIndex(BundleType type, int typeIndex) => FindPages().IndexOf(new(type, typeIndex));

    public void UpdateTitleText(string titleKey) => Frame.Title.Say(titleKey);

    public void SetPending()
    {
        // Reaches just the pages that the list shows now. Those made later get the state in
        // GetPage, from Store.IsPending.
        foreach (var page in Pages) page.SetPending();
    }

    public void ReleasePending()
    {
        foreach (var page in Pages) page.ReleasePending();
    }

    /// <summary>
    /// PreviousKey is hidden on row 0 and NextKey on the last row, so their clicks ask for rows
    /// that exist.
    /// </summary>
    public void ShowPrevious() => BundlesLoopListView.SnapTo(BundlesLoopListView.NearestRow - 1);
    public void ShowNext() => BundlesLoopListView.SnapTo(BundlesLoopListView.NearestRow + 1);

    protected override void OnDialogCreated() => BundlesLoopListView.NearestChanged.Add(Focus);

    protected override void OnShowStart(bool visualize)
    {
        base.OnShowStart(visualize);

        // a page can't be put in the middle of a list that has no width yet
        UiLayout.Rebuild(Frame.Window!.Body);
        BuildPages(_openingPage);
    }

    protected override void OnHideStart()
    {
        base.OnHideStart();
        ContextMenu.Hide();
        var trigger = TutorialCloseTrigger;
        // Cleared before the call, so that a trigger set by the callback itself isn't lost.
        TutorialCloseTrigger = null;
        trigger?.Invoke();
    }

    /// <summary>
    /// Reads the player data anew at each call, so the result can differ from _activeBundles once
    /// an offer runs out. Without a player there are no pages.
    /// </summary>
    private static List<BundlePage> FindPages()
    {
        List<BundlePage> pages = [];
        if (PlayerData.Client is not { } player) return pages;

        if (player.StarterBundleOffer?.Bundle is not null) pages.Add(new(BundleType.Starter));
        if (player.SimpleBundleOffer?.Bundle is not null) pages.Add(new(BundleType.Simple));
        // The index counts closed offers too, because Fill uses it to look into ThemeBundleOffers.
        // If offer 0 is closed and offer 1 open, the page is (Theme, 1).
        foreach (var (index, offer) in player.ThemeBundleOffers.Index())
            if (offer.IsOpen) pages.Add(new(BundleType.Theme, index));
        if (player.ActiveVipSubscription != SubscriptionIDs.FormerGold) pages.Add(new(BundleType.Subscription));
        return [.. pages.Take(MostPages)];
    }

    /// <summary>
    /// Forgetting the last focus keeps the first Focus after a rebuild from playing the swipe sound
    /// or unfocusing a page that may now hold another offer.
    /// </summary>
    private void BuildPages(BundlePage inView)
    {
        (_activeBundles, _lastFocus) = (FindPages(), null);
        BundlesLoopListView.Init(_activeBundles.Count, GetPage, NewDist, RecycleDist);
        // IndexOf gives -1 for a page that is gone, which becomes row 0.
        BundlesLoopListView.MoveTo(Math.Max(0, _activeBundles.IndexOf(inView)));
        BundlesLoopListView.ClearSnapData();
    }

    private ListItem? GetPage(RecyclingList list, int index)
    {
        var (type, typeIndex) = _activeBundles[index];

        // an offer may have run out since the pages were counted
        if (GetBundleTypeIndex(type, typeIndex) < 0) return null;

        var item = list.NewItem(type.ToString())!;
        var page = item.Get<UIBundlePageBase>()!;
        Fill(page, PlayerData.Client!, typeIndex);
        // A recycled page may still be focused from its last use; Focus turns on the one that
        // comes to the middle.
        page.UnFocusPage();
        if (Store.IsPending) page.SetPending();
        return item;
    }

    private static void Fill(UIBundlePageBase page, PlayerData player, int typeIndex)
    {
        // Clears a pending state left from the page's last use; GetPage sets it again if a
        // purchase is still running. The offers can be read without null checks because GetPage
        // has just made sure that the page still exists.
        page.ReleasePending();
        (page as UIStarterBundlePage)?.SetContents(player.StarterBundleOffer!);
        (page as UIDefaultBundlePage)?.SetContents(player.SimpleBundleOffer!);
        (page as UIThemeBundlePage)?.SetContents(player.ThemeBundleOffers[typeIndex]);
        (page as UISubscriptionBundlePage)?.SetContents(Parameters.Current.InAppProducts.FindAll(product => product.IsVipTier));
    }

    private void Focus(ListItem item)
    {
        if (_lastFocus is not null)
        {
            _lastFocus.UnFocusPage();
            AudioManager.Current?.PlayOneShot(UIAudioTypes.MenuSwipeRight);
        }

        _lastFocus = item.Get<UIBundlePageBase>()!;
        _lastFocus.FocusPage();
        ShowNavigation(item.Row);
    }

    /// <summary>
    /// With three pages and row 0 focused, the left arrow is hidden, the right one shown (0 &lt; 2)
    /// and the first dot orange. With a single page both arrows are hidden.
    /// </summary>
    private void ShowNavigation(int focused)
    {
        PreviousKey.SetActive(focused > 0);
        NextKey.SetActive(focused < _activeBundles.Count - 1);
        NavigationButtonTemplate.ShowEach(Enumerable.Range(0, _activeBundles.Count), (dot, index) =>
        {
            dot.Get<Image>()!.Sprite = new(index == focused ? "knob/orange" : "knob/grey");
            UIContextMenuBase.ActionToButton(dot, () => BundlesLoopListView.SnapTo(index));
        });
    }
}
