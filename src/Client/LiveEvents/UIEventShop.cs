/*
 * Lists the league's offers in a grid and offers tickets for money or for a video. InitializeShop
 * must run for the displayed event first, since it maps the grid's cells to places in the shop;
 * redraws then use that map together with the event's current purchases. A tap on an offer or a
 * source fills the shared reward dialog and opens it. While a video is on cooldown, a routine
 * counts the time down and then redraws the sources.
 */
using Client.Interface.Controls;
using Client.Interface.Lists;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Inventories;
using Simulation.LiveEvents;
using Simulation.Model;
using Simulation.Rewards;

namespace Client.LiveEvents;

/// <summary>The things that tickets buy, each once, and two ways to more tickets.</summary>
public sealed partial class UIEventShop : UIEventView
{
    private const int SpecialsTab = 0, ResourcesTab = 1;

    public TicketSourceCard PurchaseTickets = null!, DailyTickets = null!;
    public Countdown DailyCooldown = null!;
    public UITabController TabController = null!;
    public RowList<UILoopGridItemEventReward> ShopGrid = null!;

    /// <summary>Places in the league's shop. None fills the last column of the specials, so that the others begin a new one.</summary>
    private List<int?> _cells = [];
    /// <summary>
    /// A cell in the grid, not a place in the shop. It is -1 when the league sells no resources.
    /// </summary>
    private int _firstResourceCell;
    private Routine? _updateTimer;

    public override string ViewID => "EventShopView";

    // Earned tickets fly from these to their counter.
    public Image PurchaseTicketsImage => PurchaseTickets.Card.Stage.Picture;
    public Image DailyTicketsImage => DailyTickets.Card.Stage.Picture;

    private static UIEventDialog Dialog => Panel.Dialog;

    /// <summary>
    /// Watched at 100 s with a cooldown of 60 s, at 130 s there are 30 s left. The result turns
    /// negative later, so callers test IsPositive; without a video watched it is zero.
    /// </summary>
    private static QelTimespan CooldownLeft => DisplayedEvent is { TicketAdLastWatched.Milliseconds: > 0 } shown
        ? shown.TicketAdLastWatched + Rules.EventTicketAdWatchCooldown - Timekeeper.CurrentPhysicsStamp
        : QelTimespan.Zero;

    public static bool IsSpecial(Reward? reward) => reward is VehicleRewardBase or DecorationReward;

    /// <summary>
    /// The index is a place in the league's shop, not a cell. The event's ID is taken at the tap,
    /// so the purchase names the event that was displayed then.
    /// </summary>
    public static void OnTapReward(Reward reward, int price, int index)
    {
        var id = DisplayedEvent!.Info.ID;
        Dialog.ShopReward.SetRewardData(reward, price, () => Send.EventShopPurchase(id, index));
        Dialog.Show(Dialog.ShopReward);
    }

    public void InitializeShop(List<EventShopPurchase> shop)
    {
        // Counts just the specials at the head of the shop; one that follows another kind of offer
        // does not add to it.
        var specialsCount = shop.TakeWhile(static offer => IsSpecial(offer.Item.Reward)).Count();
        _cells = [.. Enumerable.Range(0, shop.Count).Cast<int?>()];
        // Three specials among five offers give the cells 0, 1, 2, null, 3, 4, so offer 3 starts a
        // new column.
        if (specialsCount % 2 == 1) _cells.Insert(specialsCount, null);
        // Turns the place of the first resource into its cell: offer 3 above stands in cell 4.
        // Without a resource the search gives -1, which is not among the cells and so stays -1.
        _firstResourceCell = _cells.IndexOf(shop.FindIndex(static offer => offer.Item.Reward?.GetInventoryType() == InventoryType.ResourceItem));
    }

    public void RefreshShop()
    {
        if (DisplayedEvent is { } shown) ShopGrid.Show(_cells, (tile, index) => ShowCell(tile, shown, index));
        else Logger.LogError("Attempted to list event shop as the event panel has no currently displayed event!");
    }

    public void RefreshEarningEventTickets()
    {
        if (DisplayedEvent is not { } shown) return;

        PurchaseTickets.Show(Rules.EventTicketPurchaseAmount, shown.TicketsPurchased, Rules.EventTicketPurchaseLimit);
        PurchaseTickets.Card.Key.Text = $"<sprite=0> {Rules.EventTicketPurchasePrice}";
        DailyTickets.Show(Rules.EventTicketAdWatchAmount, shown.TicketAdsWatched, Rules.EventTicketAdWatchLimit);

        // after the last video there is nothing to wait for
        var isWaiting = CooldownLeft.IsPositive && shown.TicketAdsWatched < Rules.EventTicketAdWatchLimit;
        DailyCooldown.SetActive(isWaiting);
        DailyTickets.Card.Key.SetActive(!isWaiting);
        // This method runs at each redraw, so the old routine is stopped before another may start.
        _updateTimer?.Stop();
        if (isWaiting) _updateTimer = StartRoutine(CountDown());
    }

    public void SelectSpecials() => Select(SpecialsTab, 0);
    /// <summary>
    /// Without resources this goes to the start of the grid and keeps the specials tab.
    /// </summary>
    public void SelectResources() => Select(_firstResourceCell < 0 ? SpecialsTab : ResourcesTab, Math.Max(0, _firstResourceCell));

    protected override void OnEnabled()
    {
        Redraw();
        TutorialTrigger.ViewShown(ViewID);
    }

    /// <summary>
    /// Enabling the view redraws it, which starts the countdown again if there is still time to
    /// wait.
    /// </summary>
    protected override void OnDisabled() => _updateTimer?.Stop();

    protected override void Redraw()
    {
        RefreshShop();
        RefreshEarningEventTickets();
    }

    /// <summary>
    /// Clears the tile for the empty cell and for an offer without a reward. Otherwise the place
    /// leads to both the offer and its count of purchases, so the two lists must keep the same
    /// order.
    /// </summary>
    private static void ShowCell(UILoopGridItemEventReward tile, EventData data, int? place)
    {
        if (place is not { } index || data.LeagueInfo.Shop[index] is not { Item.Reward: { } reward, TicketCost: var price }) tile.Clear();
        else tile.SetItemData(reward, price, () => OnTapReward(reward, price, index), isPurchased: data.ShopPurchased[index] > 0);
    }

    private void OpenBundle()
    {
        Dialog.ShopReward.SetBunchOfEventTickets();
        Dialog.Show(Dialog.ShopReward);
    }

    private void OpenVideo()
    {
        Dialog.ShopReward.SetDailyEventTicket();
        Dialog.Show(Dialog.ShopReward);
    }

    private void Select(int tab, int cell)
    {
        ShopGrid.ScrollTo(cell);
        // Set after the scroll, so that the tapped tab wins over one that FollowScrolling may
        // choose on the way.
        TabController.ActivateTab(tab);
    }

    /// <summary>The tab tells what stands in the middle of the window.</summary>
    private void FollowScrolling(Vector2 position)
    {
        // The middles are compared in world coordinates, because the grid and its tiles have
        // different parents.
        var middle = GetMiddle(ShopGrid.Get<UiRect>()!);
        var nearest = ShopGrid.List.Shown.MinBy(item => MathF.Abs(GetMiddle(item.Rect) - middle));
        // With no tile shown, nearest is null, the comparison is false and the specials tab is
        // chosen.
        TabController.ActivateTab(_firstResourceCell >= 0 && nearest?.Row >= _firstResourceCell ? ResourcesTab : SpecialsTab);

        static float GetMiddle(UiRect rect) => rect.Object.ToWorld(rect.Rect.Center).X;
    }

    private IEnumerator<Wait?> CountDown()
    {
        while (CooldownLeft is { IsPositive: true } left)
        {
            DailyCooldown.Show(left);
            yield return Wait.Seconds(1);
        }
        // Cleared before the refresh, which would otherwise stop the very routine that calls it.
        // The refresh then finds no time left and brings the key back.
        _updateTimer = null;
        RefreshEarningEventTickets();
    }
}
