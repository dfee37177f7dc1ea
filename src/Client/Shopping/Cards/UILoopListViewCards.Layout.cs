using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Cards;

public sealed partial class UILoopListViewCards
{
    private const int PerLine = 5;

    // the red marks stand out above their cards
    private const float MarkRoom = 12, LineGap = 14;

    public static UILoopListViewCards Create(Spot page)
    {
        var list = ListFrame.Create(
            page, ListDirection.Down, LineGap,
            spot => Name(UILoopListItemCard.Create(spot, isSubscription: false), LoopListTemplateName.ShopCardTemplate),
            spot => Name(UILoopListItemCard.Create(spot, isSubscription: true), LoopListTemplateName.ShopCardSubscription),
            spot => Name(UILoopListItemOfferwallCard.Create(spot), LoopListTemplateName.ShopCardOfferwall),
            spot => Name(UILoopListItemFacilityCard.Create(spot), LoopListTemplateName.ShopCardFacility));
        (list.PerLine, list.SpacingAcross) = (PerLine, Frame.Gap);
        return list.Filling(-MarkRoom, -MarkRoom + 3, -MarkRoom, -MarkRoom).Object.Add(new UILoopListViewCards { LoopListView = list });
    }

    private void CenterSingleLine()
    {
        const float pageHeight = 676;
        var count = DataSource.TotalItemCount;
        var (left, top) = count > PerLine ? (0, 0) : ((PerLine - count) * (OfferCard.Width + Frame.Gap) / 2, (pageHeight - OfferCard.Height) / 2);
        LoopListView.Padding = new(MarkRoom + left, MarkRoom, MarkRoom + top, 0);
    }
}
