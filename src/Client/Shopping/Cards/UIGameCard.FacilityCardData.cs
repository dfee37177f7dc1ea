/*
 * Draws a factory's card and chooses between offering it, calling it placed and calling it locked.
 * SetupCard sets the stage, lock and tap action, and leaves SetTexts with the element as a
 * callback, so words, price and key can be renewed alone. Both ask whether the factory stands only
 * in closed land, which locks it even when it is otherwise unlockable.
 */
using Client.Widgets;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>A factory, of which a company has one. It is paid when it is placed, so its key asks nothing.</summary>
    public sealed class FacilityCardData : GameCardData
    {
        public required string FacilityTier;
        public required Action OnTapCallback;
        public required Func<string> CostString;
        public required Func<string> BuildTimeString;
        public required Func<int> Cost;
        public required Func<int> UnlockLevel;
        public required Func<bool> IsPlaceable;

        public void SetupCard(UILoopListItemFacilityCard element)
        {
            var isLocked = !IsUnlockable() || GetLevelOfClosedArea() is not null;
            (element.ProductID, element.OnTapCard) = (ProductID, OnTapCallback);
            element.UnlockSceneObject.SetActive(isLocked);
            // Being placeable is tested first, so it wins over the lock in the colour, as it does
            // for the key.
            element.Look.Stage.Tone = IsPlaceable() ? Tone.Teal : isLocked ? Tone.Grey : Tone.Blue;
            element.OnTextUpdate = () => SetTexts(element);
            SetTexts(element);
        }

        public void SetTexts(UILoopListItemFacilityCard element)
        {
            // The closed area's level replaces the factory's own on the card: with a factory for
            // level 5 in land that opens at 12, the card says 12.
            var closedUntil = GetLevelOfClosedArea();
            element.TitleText.Text = element.ProductsTitle.Text = Title();
            (element.BuildTimeText.Text, element.UnlockLevelText.Text) = (BuildTimeString(), Number(closedUntil ?? UnlockLevel()));

            element.PriceToCome.Value.Text = CostString();
            // one that waits in closed land costs nothing
            element.PriceToCome.SetActive(!IsUnlockable() && closedUntil is null && Cost() > 0);
            // Zero unless the factory can be placed now, so a locked or placed one carries no
            // price.
            element.Price = IsPlaceable() ? Cost() : 0;
            if (IsPlaceable()) Offer(element.PurchaseButton);
            else if (IsUnlockable() && closedUntil is null) Refuse(element.PurchaseButton, "General/PLACED_TEXT", "CheckBold");
            else Refuse(element.PurchaseButton, "General/LOCKED_TEXT", "Lock");
        }

        private static void Refuse(Key key, string reason, string sign)
        {
            (key.Tone, key.Text, key.IsTooDear) = (Tone.Grey, Say(reason), false);
            key.ShowSign(sign);
        }

        private void Offer(Key key)
        {
            key.ShowPrice("coin", CostString(), canPay: Cost() <= Player.Coins);
            // A free factory loses the coin sign that the line above has just put on the key.
            if (Cost() == 0) key.ShowSign("");
        }

        /// <summary>The level that opens the first place of a factory which stands only in land that isn't the player's yet.</summary>
        private int? GetLevelOfClosedArea()
        {
            // Collects the area of each facility of this type; one without an area yields null,
            // which fails the test below just as open land does.
            var areas = Sandbox.FacilityList.Where(facility => facility.TypeInfo.Type == ProductID).Select(facility => facility.Area).ToList();
            // Areas opening at 8 and 12 give 8, but a single open one gives null. With no
            // facilities the test passes, yet the minimum of an empty list of nullable values is
            // null too.
            return areas.TrueForAll(area => area is { Unlocked: false }) ? areas.Min(area => area?.GetUnlockLevel()) : null;
        }
    }
}
