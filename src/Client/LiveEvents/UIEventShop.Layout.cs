/*
 * Lays out the shop: two cards with ways to more tickets at the left, a grid that scrolls sideways
 * at the right, and tabs below the grid. The keys and the scroll event are bound here to methods
 * in the other half of the class. Amounts, price and offers are written there on each redraw.
 */
using Client.Interface.Controls;
using Client.Interface.Lists;
using Client.Widgets;
using Engine.Interface;

namespace Client.LiveEvents;

public sealed partial class UIEventShop
{
    /// <summary>
    /// Two cards and the gap between them, so that the column of sources is as high as the two
    /// lines of the grid.
    /// </summary>
    private const float Spacing = 14, CardsHeight = 2 * OfferCard.Height + Spacing;

    public static UIEventShop Create(Spot parent)
    {
        const float left = OfferCard.Width + 2 * Frame.Gap, overhang = -ListFrame.ShadowRoom;
        var page = CreatePage(parent, "shop");
        var view = new UIEventShop();
        view.AddSources(Part.Column(page, "sources", Spacing).At(Alignment.UpperLeft, 0, 0, OfferCard.Width, CardsHeight));
        Part.Panel(page, "plate/thumb").At(Alignment.UpperLeft, OfferCard.Width + Frame.Gap - 2, 10, 4, CardsHeight - 20);
        // With two lines, each column holds two cells. InitializeShop fills up an odd number of
        // specials for this reason.
        view.ShopGrid = RowList<UILoopGridItemEventReward>.CreateSideways(page, UILoopGridItemEventReward.Create, Spacing, lines: 2)
            .Across(Edge.Top, overhang, CardsHeight - 2 * overhang + 6, left + overhang, overhang);
        view.ShopGrid.List.Scroll.Scrolled.Bind(view.FollowScrolling);

        // Added in the order of SpecialsTab and ResourcesTab, whose values 0 and 1 are used as
        // indices.
        var tabs = TabBar.Create(page, 210).Across(Edge.Bottom, 0, 47, left);
        tabs.Add("LiveEvents/SPECIALS", "Star", view.SelectSpecials);
        tabs.Add("LiveEvents/RESOURCES", "PackageVariant", view.SelectResources);
        view.TabController = UITabController.Create(tabs);
        return page.Object.Add(view);
    }

    private void AddSources(Spot column)
    {
        PurchaseTickets = TicketSourceCard.Create(column, "Event/EVENT_TICKETS_PURCHASE_NAME", "thing/ticket-3", Tone.Purple);
        PurchaseTickets.Card.Key.Calling(OpenBundle);
        DailyTickets = TicketSourceCard.Create(column, "Event/EVENT_TICKETS_AD_NAME", "thing/ticket-2", Tone.Blue);
        DailyTickets.Card.Key.Calling(OpenVideo).Caption.Say("General/WATCH_AD_TEXT");
        DailyTickets.Card.Key.ShowSign(Signs.Extra);
        // Starts hidden. The countdown and the card's key take turns, as
        // RefreshEarningEventTickets decides.
        DailyCooldown = Countdown.Create(DailyTickets).At(Alignment.LowerCenter, 0, 15).Hidden();
    }
}
