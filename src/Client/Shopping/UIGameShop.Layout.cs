/*
 * Builds the game shop's window and offers previews of its tabs. Create lays out the frame, the
 * card list, one tab for each entry of TabSigns, and in the foot the price note, the next reward
 * and the tier buttons, which start hidden. ShowFace later switches the same window between shop
 * and build menu. The previews open the shop with sample data on a given tab.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Shopping.Cards;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Rewards;
using Simulation.Shopping;

namespace Client.Shopping;

public sealed partial class UIGameShop
{
    private const int TierCount = 5;

    /// <summary>
    /// The tabs are created in this order, each with its type and sign. A type that is missing here
    /// gets no tab.
    /// </summary>
    private static readonly (CardType Type, string Sign)[] TabSigns =
    [
        (CardType.HC, "CashMultiple"), (CardType.SC, "CircleMultiple"), (CardType.Fuel, "Fuel"), (CardType.Boost, "RocketLaunch"),
        (CardType.Token, "Ferry"),
        (CardType.Build, "RoadVariant"), (CardType.Facility, "Factory"), (CardType.Warehouse, "Warehouse"), (CardType.Decoration, "Flower"),
    ];

    [Screen(ScreenOrder.Dialogs)]
    public static UIGameShop Create(Spot parent)
    {
        var frame = Frame.Wide(parent, "Shopping/SHOP_TITLE", "Store");
        var shop = frame.Dress(new UIGameShop { LoopList = UILoopListViewCards.Create(frame.Content), NoCards = Empty.Create(frame.Content, null) });
        var tabs = frame.AddTabs();
        foreach (var (type, sign) in TabSigns)
        {
            var tab = UIShopTab.Create(tabs, type, sign);
            // The loop variable is new in each round, so every tab's click keeps its own type.
            tab.OnClick.Bind(() => shop.ChooseTab(type));
            shop.ShopTabs.Add(tab);
        }

        shop.Promise = AddPromise(frame);
        shop.PriceNote = TextStyle.Body.Write(frame.Foot, "Shopping/NOTES_GROW_DEARER", Alignment.MiddleCenter).Tinted(Palette.SoftInk).Hidden();
        var nextReward = Amount.Create(frame.Foot, TextStyle.Value).Hidden();
        (shop.NextRewardGo, shop.NextRewardIcon, shop.NextRewardText) = (nextReward.Object, nextReward.Picture, nextReward.Value);
        // The parent must exist before the loop below, because AddTier puts its buttons into it.
        shop.tierButtonParent = TabBar.Create(frame.Foot, tabWidth: 142).High(47).Hidden();
        // Tiers count from 1, since the number is both shown on the button and passed to
        // SetFacilityFilter.
        for (var tier = 1; tier <= TierCount; tier++) shop.AddTier(tier);
        return shop;
    }

    /// <summary>In the head of whatever sells something.</summary>
    internal static Label AddPromise(Frame frame) =>
        (TextStyle.Note with { Size = 18, Color = Color.White }).Write(frame.HeadExtra, "Shopping/EARNED_ONLY", Alignment.MiddleRight);

    [Preview("shop-transport")] private static void ShowTransport() => Sample.Screen<UIGameShop>().NavigateTo(CardType.Build);
    [Preview("shop-warehouses")] private static void ShowWarehouses() => Sample.Screen<UIGameShop>().NavigateTo(CardType.Warehouse);
    [Preview("shop-decorations")] private static void ShowDecorations() => Sample.Screen<UIGameShop>().NavigateTo(CardType.Decoration);
    [Preview("shop-notes")] private static void ShowNotes() => Sample.Screen<UIGameShop>().NavigateTo(CardType.HC);
    [Preview("shop-fuel")] private static void ShowFuel() => Sample.Screen<UIGameShop>().NavigateTo(CardType.Fuel);
    [Preview("shop-boosters")] private static void ShowBoosters() => Sample.Screen<UIGameShop>().NavigateTo(CardType.Boost);

    [Preview("shop-factories")]
    private static void ShowFactories()
    {
        var shop = Sample.Screen<UIGameShop>();
        // Goes through the filter of tier 2 instead of NavigateTo, so Show has to be called
        // separately.
        shop.SetFacilityFilter(2);
        shop.Show();
    }

    /// <summary>The cards that appear only while notes are among the daily presents.</summary>
    [Preview("shop-gifts")]
    private static void ShowGifts()
    {
        Sample.Company();
        // The reward is added before the shop is asked for, and HardRefresh then makes the list
        // take it into account.
        Parameters.Current.dailyRewardsParameters.ShopRewards.Rewards.Add(new() { Reward = new NotesReward { Value = 5 } });
        var shop = Sample.Screen<UIGameShop>();
        shop.HardRefresh();
        shop.NavigateTo(CardType.HC);
    }

    /// <summary>No tab lists this card by itself.</summary>
    [Preview("shop-offerwall")]
    private static void ShowOfferwall()
    {
        var shop = Sample.Screen<UIGameShop>();
        // Subscribed before NavigateTo, which shows the shop if it isn't visible. The card is
        // added at that moment because CachedList must already exist, and the list is refreshed to
        // display it.
        shop.OnShow += _ =>
        {
            shop.LoopList.DataSource.CachedList!.Add(new(new UIGameCard.CustomCard(CardType.Fuel)));
            shop.LoopList.Refresh();
        };
        shop.NavigateTo(CardType.Fuel);
    }

    /// <summary>
    /// Takes the tier as a parameter so that each button's click keeps its own number. A lambda
    /// written in the for loop would share one variable, and all five buttons would filter by 6.
    /// </summary>
    private void AddTier(int tier) => tierButtons.Add(ShopTierButton.Create(tierButtonParent, tier, () => SetFacilityFilter(tier)));

    private void ShowFace(bool isBuildMenu)
    {
        // Title, promise and sign change together, so that the window looks like one menu or the
        // other. The promise belongs to the shop and is hidden while building.
        Frame.Title.Say(isBuildMenu ? "Shopping/BUILD_TITLE" : "Shopping/SHOP_TITLE");
        Promise.SetActive(!isBuildMenu);
        Frame.Window!.Sign.Sprite = new(isBuildMenu ? "solid/HammerWrench/gold" : "solid/Store/gold");
    }
}
