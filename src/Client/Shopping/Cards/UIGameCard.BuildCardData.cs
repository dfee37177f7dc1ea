/*
 * Decides what a card of the build menu says and which key it gets. Its values are functions, so
 * each drawing asks for the present state. SetupCard writes the words first, then either refuses,
 * asks for notes or shows a plain price; SetTexts can also run alone, which renews the words and
 * stickers but leaves the key and the tap action as they are.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>A road, a building or a decoration. What costs notes wants two clicks; a tool starts at the first.</summary>
    public sealed class BuildCardData : GameCardData
    {
        public required Action OnTapCallback;
        public required Func<UIWarehouseTooltipTarget.WarehouseDataProvider?> ProvideData;
        public required Func<string> CostString;

        /// <summary>Coins for one more; notes for room for it, or for a decoration.</summary>
        public required Func<int> Cost;

        /// <summary>Coins for one more, also while there is no room for it.</summary>
        public required Func<int> PurchaseCost;

        public required Func<int> NextUnlockLevel;
        public required Func<bool> ShowLevelUnlock;

        public bool IsDecoration => Type == CardType.Decoration;
        public bool UseConfirmation => IsUnlockable() || IsDecoration;

        public override void SetupCard(UILoopListItemCard element, bool isPending)
        {
            (element.IsPending, element.PriceType) = (isPending, IsUnlockable() ? CardPrice.HC : CardPrice.SC);
            SetTexts(element);

            // Something that can't be bought but can be unlocked goes on, since notes will open
            // room for it.
            if (!IsPurchaseable() && !IsUnlockable())
            {
                Refuse(element);
                return;
            }

            // Set only after the refusal above, so a refused card isn't given the action here.
            element.OnTapCard = OnTapCallback;
            // Confirmation needs a cost as well: a decoration at 30 notes gets the key with the
            // notes price, while one at 0 gets the plain key, without a coin sign.
            if (UseConfirmation && Cost() > 0) AskForNotes(element);
            else element.ShowPurchaseButton(CostString(), Cost() > 0 ? "thing/coin" : "", Cost());
        }

        public void SetTexts(UILoopListItemCard element)
        {
            element.ShowWords(Title(), Description());
            // Other types skip the search, and a decoration without an entry leaves the about text
            // untouched.
            var decoration = IsDecoration ? ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == ProductID) : null;
            if (decoration is not null) element.ShowAbout(Texts.TryTranslate(decoration.LocalizationDescKey));
            element.WarehouseTooltipTarget.DataProvider = ProvideData();
            element.WarehouseTooltipTarget.SetActive(element.WarehouseTooltipTarget.DataProvider is not null);
            element.Look.Unlock.Level = NextUnlockLevel();
            element.Look.Unlock.SetActive(ShowLevelUnlock());
            // While the key asks notes for the room, this sticker tells the coins that one more
            // will cost afterwards. With an unlock at 20 notes and a building at 500 coins, the
            // key shows 20 and the sticker 500.
            if (IsUnlockable() && !IsPurchaseable() && PurchaseCost() > 0)
                element.PriceSticker.Show($"{Say("General/COST_TEXT")} <sprite=1>\u00A0{Number(PurchaseCost())}", Tone.Navy);
        }

        private void AskForNotes(UILoopListItemCard element) =>
            element.ShowPriceButton(OnTapCallback, new(Cost(), Currency.Notes), label: IsUnlockable() ? Say("Shopping/UNLOCK") : "");

        private void Refuse(UILoopListItemCard element)
        {
            // A level lock takes precedence and names the level needed; otherwise the limit is the
            // reason, worded as placed for a decoration and as the maximum for the rest.
            element.Look.Stage.Tone = ShowLevelUnlock() ? Tone.Grey : Tone.Blue;
            if (ShowLevelUnlock()) element.ShowDisabledButton(Say("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", NextUnlockLevel()), "Lock");
            else element.ShowDisabledButton(Say(IsDecoration ? "General/PLACED_TEXT" : "General/MAX_TEXT"), "CheckBold");
        }
    }
}
