/*
 * Builds the subscription page: two tabs on top, three offer packs in a row, and the terms at the
 * bottom. The packs stay empty until SetContents fills them, and the tabs switch the same three
 * packs between weekly and monthly products.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Subscriptions;

public sealed partial class UISubscriptionBundlePage
{
    public static UISubscriptionBundlePage Create(Spot parent)
    {
        var sheet = CreateSheet(parent);
        var page = new UISubscriptionBundlePage { Tabs = TabBar.Create(sheet, tabWidth: 210).Across(Edge.Top, 4, 48) };
        page.Tabs.Get<RowLayout>()!.ChildAlignment = Alignment.MiddleCenter;
        page.Tabs.Add("Shopping/WEEKLY", "CalendarWeek", () => page.TabClick(0));
        page.Tabs.Add("Shopping/MONTHLY", "CalendarMonth", () => page.TabClick(1));

        var packs = Part.Row(sheet, "packs", 2 * Frame.Gap, Alignment.MiddleCenter).Filling(top: 66, bottom: 48);
        // SetSubscriptions pairs packs and products by position, so this order must match bronze,
        // silver, gold in ProductsOfTabs.
        foreach (var stage in (ReadOnlySpan<Tone>)[Tone.Orange, Tone.Grey, Tone.Gold])
            page.subscriptionOfferPacks.Add(UISubscriptionOfferPack.Create(packs, stage));
        TextStyle.Body.Write(sheet, "Shopping/SUBSCRIPTION_TERMS", Alignment.MiddleCenter).Tinted(Palette.SoftInk).Across(Edge.Bottom, 0, 36);
        return Finish(sheet, page);
    }
}
