/*
 * Draws the card about the first purchase's present, which sells nothing: its key and the card
 * itself only open a dialog. It derives from GameCardData directly, so SetupCard does all the
 * drawing, without the price and disabled states of ShopCardData.
 */
using Client.Flows;
using Client.Widgets;
using Simulation.Configuration;

namespace Client.Shopping.Cards;

public static partial class UIGameCard
{
    /// <summary>Tells of the present that comes with the first purchase.</summary>
    public sealed class InfoCard(Parameters.BonusReward bonusReward) : GameCardData
    {
        /// <summary>None for a present that is no vehicle.</summary>
        public (Parameters.VehicleInfo Type, int Level)? TooltipData => bonusReward.GetTooltipData();

        public static void OnCardTapped(Parameters.BonusReward bonus) =>
            UIManager.GenericDialog.Show("General/FIRST_SPENDER_BONUS_TITLE", "General/PURCHASE_EXCLUSIVE_TRUCK_INFO", "General/OK_TEXT", bonus);

        public override void SetupCard(UILoopListItemCard element, bool isPending)
        {
            element.ShowWords(Title(), Description());
            element.Look.Sticker.Show(Say("General/FREE_BONUS_TEXT"), Tone.Pink);
            element.ShowGenericButton(Say("General/TAP_HERE_TEXT"));
            element.OnTapCard = () => OnCardTapped(bonusReward);
            // A present without vehicle data ends here, and the tooltip target is left as the
            // element had it.
            if (TooltipData is not { } vehicle) return;

            (element.VehicleTooltipTarget.VehicleInfo, element.VehicleTooltipTarget.Level) = vehicle;
            element.VehicleTooltipTarget.SetActive(true);
        }
    }
}
