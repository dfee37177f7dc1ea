/*
 * Creates the list of shop cards with its four templates and works out the size and place of the
 * cards. OnDataUpdate calls CenterSingleLine before it redraws, and OnGetItemByIndex then gives
 * each card the size left in _cardSize.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Cards;

public sealed partial class UILoopListViewCards
{
    private const int PerLine = 5;

    // the red marks stand out above their cards
    private const float MarkRoom = 12, LineGap = 14;

    private static readonly Vector2 UsualCard = new(OfferCard.Width, OfferCard.Height);

    /// <summary>A single line of usual cards would be lost on the page. Five tall ones fill it, or four large ones.</summary>
    private static readonly Vector2 TallCard = new(OfferCard.Width, 440), LargeCard = new(344, 590);

    private Vector2 _cardSize = UsualCard;

    public static UILoopListViewCards Create(Spot page)
    {
        // Each name that GetTemplate can return needs its template here.
        var list = ListFrame.Create(
            page, ListDirection.Down, LineGap,
            spot => Name(UILoopListItemCard.Create(spot, isSubscription: false), LoopListTemplateName.ShopCardTemplate),
            spot => Name(UILoopListItemCard.Create(spot, isSubscription: true), LoopListTemplateName.ShopCardSubscription),
            spot => Name(UILoopListItemOfferwallCard.Create(spot), LoopListTemplateName.ShopCardOfferwall),
            spot => Name(UILoopListItemFacilityCard.Create(spot), LoopListTemplateName.ShopCardFacility));
        (list.PerLine, list.SpacingAcross) = (PerLine, Frame.Gap);
        // The negative margins let the list reach past the page, so that the marks have room;
        // CenterSingleLine gives MarkRoom back as padding.
        return list.Filling(-MarkRoom, -MarkRoom + 3, -MarkRoom, -MarkRoom / 2).Object.Add(new UILoopListViewCards { LoopListView = list });
    }

    private static bool CanGrow(UIGameCardData? row) =>
        row is not null && GetTemplate(row) is LoopListTemplateName.ShopCardTemplate or LoopListTemplateName.ShopCardSubscription;

    private void CenterSingleLine()
    {
        const float pageHeight = 676;
        const float lineWidth = PerLine * (OfferCard.Width + Frame.Gap);
        var count = DataSource.TotalItemCount;
        // One factory or offerwall card is enough to keep the whole line at the usual size. With
        // no rows this is true, but then there is no card to size.
        var areLarge = count <= PerLine && Enumerable.Range(0, count).All(row => CanGrow(DataSource.GetItemDataByIndex(row)));
        _cardSize = !areLarge ? UsualCard : count == PerLine ? TallCard : LargeCard;
        // Half of what is left over goes before the cards. Five tall ones get 0 at the left and
        // (676 - 440) / 2 = 118 at the top; four large ones get (676 - 590) / 2 = 43 at the top.
        // More than one line starts at the corner.
        var (left, top) = count > PerLine ? (0, 0) : ((lineWidth - count * (_cardSize.X + Frame.Gap)) / 2, (pageHeight - _cardSize.Y) / 2);
        LoopListView.Padding = new(MarkRoom + left, MarkRoom, MarkRoom + top, 0);
    }
}
