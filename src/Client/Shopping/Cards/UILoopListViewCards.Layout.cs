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

    /// <summary>Four cards or fewer would be lost on the page, so they grow until four fill a line.</summary>
    private void CenterSingleLine()
    {
        const float pageHeight = 676;
        var count = DataSource.TotalItemCount;
        var places = count < PerLine ? PerLine - 1 : PerLine;
        var zoom = (float)PerLine / places;
        var (left, top) = count > PerLine
            ? (0, 0)
            : ((places - count) * (OfferCard.Width + Frame.Gap) / 2, (pageHeight / zoom - OfferCard.Height) / 2);
        LoopListView.Padding = new(MarkRoom + left, MarkRoom, MarkRoom + top, 0);
        Magnify(zoom);
    }

    /// <summary>The list covers its page as before, with fewer and larger cards.</summary>
    private void Magnify(float zoom)
    {
        var rect = LoopListView.Get<UiRect>()!;
        rect.AnchorMin = Vector2.One * (1 - 1 / zoom) / 2;
        rect.AnchorMax = Vector2.One - rect.AnchorMin;
        rect.Scale = Vector3.One * zoom;
    }
}
