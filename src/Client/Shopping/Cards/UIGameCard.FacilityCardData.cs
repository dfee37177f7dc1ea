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
            var closedUntil = GetLevelOfClosedArea();
            var look = element.Look;
            (element.ProductID, element.OnTapCard) = (ProductID, OnTapCallback);
            (look.Name.Text, element.BuildTimeText.Text) = (Title(), BuildTimeString());
            look.Unlock.Level = closedUntil ?? UnlockLevel();
            look.Unlock.SetActive(!IsUnlockable() || closedUntil is not null);

            if (IsPlaceable()) Offer(look);
            else if (IsUnlockable() && closedUntil is null) Refuse(look, Tone.Blue, "General/PLACED_TEXT", "CheckBold");
            else Refuse(look, Tone.Grey, "General/LOCKED_TEXT", "Lock");
        }

        private static void Refuse(OfferCard look, Tone stage, string reason, string sign)
        {
            (look.Stage.Tone, look.Key.Tone, look.Key.Text, look.Key.IsTooDear) = (stage, Tone.Grey, Say(reason), false);
            look.Key.ShowSign(sign);
        }

        private void Offer(OfferCard look)
        {
            look.Stage.Tone = Tone.Teal;
            look.Key.ShowPrice("coin", CostString(), canPay: Cost() <= Player.Coins);
            if (Cost() == 0) look.Key.ShowSign("");
        }

        /// <summary>For a factory that stands only in land which isn't the player's yet: the level that opens the first of them.</summary>
        private int? GetLevelOfClosedArea()
        {
            var areas = Sandbox.FacilityList.Where(facility => facility.TypeInfo.Type == ProductID).Select(facility => facility.Area).ToList();
            return areas.TrueForAll(area => area is { Unlocked: false }) ? areas.Min(area => area?.GetUnlockLevel()) : null;
        }
    }
}
