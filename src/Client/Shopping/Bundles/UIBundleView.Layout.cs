/*
 * Builds the bundle dialog in code and provides previews that open it with sample data. Create
 * makes the frame, a list with a page template for each kind of bundle, the two arrows, the
 * template of the dots and the context menu, and ties them to one UIBundleView. The previews end
 * in ShowSample, which writes offers into the client's player data before it opens the view,
 * because the view derives its pages from that data.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Shopping.Subscriptions;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Bundles;

public sealed partial class UIBundleView
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIBundleView Create(Spot parent)
    {
        const float arrow = 64, arrowRoom = 70, pageGap = 100;
        var frame = Frame.Wide(parent, "General/SUBSCRIPTIONS_TEXT", "Gift");
        UIGameShop.AddPromise(frame);
        TextStyle.Body.Write(frame.Foot, "Shopping/OFFERS_GROW_DEARER").Tinted(Palette.SoftInk).Free().At(Alignment.MiddleLeft, 0, 0, 560, 24);
        // The name of each template has to equal its BundleType member, because GetPage asks the
        // list for a new item by type.ToString().
        var pages = ListFrame.Create(
            frame.Content, ListDirection.Right, pageGap,
            spot => UIDefaultBundlePage.Create(spot).Named(nameof(BundleType.Simple)),
            spot => UIThemeBundlePage.Create(spot).Named(nameof(BundleType.Theme)),
            spot => UIStarterBundlePage.Create(spot).Named(nameof(BundleType.Starter)),
            spot => UISubscriptionBundlePage.Create(spot).Named(nameof(BundleType.Subscription)));
        pages.Filling(arrowRoom, arrowRoom).Snaps = true;

        // the dots tell where one is
        pages.Object.GetBelow<ScrollMark>(evenInactive: true).Single().Hidden();

        var view = frame.Dress(new UIBundleView
        {
            BundlesLoopListView = pages,
            NavigationButtonTemplate = Part.Picture(frame.Foot, "knob/grey").Sized(30, 30).Clickable(growth: 0.15f).Hidden(),
            ContextMenu = UIBundleViewContextMenu.Create(Canvases.For(ScreenOrder.ContextMenus)),
        });
        // The arrows are made after the view, since their clicks are bound to its methods.
        view.PreviousKey = Key.CreateSquare(frame.Content, Tone.Blue, "ArrowLeftBold").At(Alignment.MiddleLeft, 0, 0, arrow, arrow)
            .Calling(view.ShowPrevious);
        view.NextKey = Key.CreateSquare(frame.Content, Tone.Blue, "ArrowRightBold").At(Alignment.MiddleRight, 0, 0, arrow, arrow)
            .Calling(view.ShowNext);
        return view;
    }

    [Preview("shop-offer-starter")] private static void ShowStarter() => ShowSample(BundleType.Starter);
    [Preview("shop-offer-simple")] private static void ShowSimple() => ShowSample(BundleType.Simple);
    [Preview("shop-offer-theme")] private static void ShowTheme() => ShowSample(BundleType.Theme);
    [Preview("shop-offer-subscriptions")] private static void ShowSubscriptions() => ShowSample(BundleType.Subscription);

    /// <summary>Shows the cards that no page uses: an offer that a server has chosen, and subscriptions.</summary>
    [Preview("shop-offer-other-cards")]
    private static void ShowOtherCards() => ShowCards(static page =>
    {
        var (catalog, cards) = (Parameters.Current, page.Bundles);
        page.CharacterImage.SetActive(false);
        // SetContents turns off the cards beyond the bundle's variants, so all are turned on again
        // first. The Set for a server's offer may still hide the first one, if it finds no
        // variant.
        foreach (var card in cards) card.SetActive(true);
        cards[0].Set(Sample.ChosenOffer(), highlighted: false);
        cards[1].Set(catalog.FindProduct(SubscriptionIDs.SilverWeekly)!, highlighted: false);
        cards[2].Set(catalog.FindProduct(SubscriptionIDs.GoldWeekly)!, highlighted: true);
    });

    [Preview("shop-offer-bars-explained")]
    private static void ShowMenu() => ShowCards(static page =>
    {
        var card = page.Bundles[0];
        // Swaps the faces without the turn. The back must be active, as the info key on it is what
        // the menu points at.
        card.Card.Front.SetActive(false);
        card.Backside.SetActive(true);
        card.ExplainBars();
    });

    private static void ShowCards(Action<UIDefaultBundlePage> arrange)
    {
        // Subscribes before ShowSample opens the view, so that the handler is in place for that
        // showing. It needs a UIDefaultBundlePage among the shown pages, hence the Simple type
        // below.
        Sample.Screen<UIBundleView>().OnShow += _ => arrange(Instance.Pages.OfType<UIDefaultBundlePage>().First());
        ShowSample(BundleType.Simple);
    }

    private static void ShowSample(BundleType type)
    {
        var view = Sample.Screen<UIBundleView>();
        var (player, catalog, now) = (PlayerData.Client!, Parameters.Current, Timekeeper.CurrentPhysicsStamp);
        // The offers must be in place before Open, because Show gives up when FindPages finds
        // none.
        player.StarterBundleOffer = IAPStarterBundleOffer.Create(catalog.StarterBundles[^1], now);
        player.SimpleBundleOffer = IAPSimpleBundleOffer.Create(catalog.Bundles[^1], now);
        // Takes its end from the simple offer, so that one has to be made first.
        player.ThemeBundleOffers = [new(new() { BundleID = catalog.ThemeBundles[0].BundleID, EndStamp = player.SimpleBundleOffer.EndStamp })];
        view.Open(type);
    }
}
