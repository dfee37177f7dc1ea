/*
 * Builds the controls of a shop card once, on top of an OfferCard, and leaves them in the fields
 * that the other half of the class writes to, shows and hides for each row. Create makes the card,
 * then its value field, its keys and its marks, and adds the component to the object when these
 * are in place. The whole card and two of its keys lead to OnTapped, which decides what a tap
 * means. FitField belongs to the other end of the path: Refresh calls it once the row's texts are
 * written.
 */
using Client.Garage;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Shopping.Subscriptions;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

public sealed partial class UILoopListItemCard
{
    public const float ValueHeight = 40, DescriptionHeight = 72, BenefitsHeight = 140;

    /// <summary>
    /// The lowest height of the value field. AddSecondaryValue also reads it as the sign of a
    /// subscription, so BenefitsHeight has to stay above ValueHeight, and this must be set before
    /// AddField runs.
    /// </summary>
    [Authored] private float _leastField;

    /// <param name="parent">Where it goes.</param>
    /// <param name="isSubscription">Its stage makes room for a list of benefits.</param>
    public static UILoopListItemCard Create(Spot parent, bool isSubscription)
    {
        var look = OfferCard.Create(parent);
        var card = new UILoopListItemCard { Look = look, _leastField = isSubscription ? BenefitsHeight : ValueHeight };
        card.Button = look.Clickable(card.OnTapped, growth: 0);
        card.AddField();
        card.AddKeys();
        card.AddMarks();
        return look.Object.Add(card);
    }

    private void AddField()
    {
        Look.Value.Hidden();
        var lines = Part.Column(Look.Field, "lines", 0, Alignment.MiddleCenter).Filling(6, 6, 2, 2).Free().StretchingChildren();
        PrimaryValue = Amount.Create(lines, TextStyle.Value);
        AddSecondaryValue(lines);
        DescriptionText = TextStyle.Small.WriteLines(lines, alignment: Alignment.MiddleCenter);
    }

    /// <summary>On a subscription it is the list of benefits, which no one picture stands for.</summary>
    private void AddSecondaryValue(Spot lines)
    {
        // 140 for a subscription, 40 otherwise. In this branch SecondaryValueImage stays null,
        // which is why ShowValues sets its sprite only if there is one.
        if (_leastField > ValueHeight)
        {
            SecondaryValueText = TextStyle.Small.WriteLines(lines, alignment: Alignment.MiddleCenter);
            SecondaryGroupGo = SecondaryValueText.Object;
            return;
        }

        var amount = Amount.Create(lines, TextStyle.Value);
        (SecondaryGroupGo, SecondaryValueImage, SecondaryValueText) = (amount.Object, amount.Picture.Sized(26, 26), amount.Value);
    }

    private void AddKeys()
    {
        PurchaseButton = Look.Key.Calling(OnTapped);
        GenericButton = Key.Create(Look, Tone.Blue).AsCardKey().Calling(OnTapped);
        DisabledButton = Key.Create(Look, Tone.Grey).AsCardKey();
        // It gets no callback either: it only gives a reason.
        DisabledButton.Button.Interactable = false;
        ConfirmElement = UIIAPElement.Create(Look, Currency.Notes).AsCardKey().AskingBelow();
        AdConfirmElement = UIConfirmElementCard.Create(Look).AsCardKey().AskingBelow();
    }

    private void AddMarks()
    {
        // The object is kept, not the component: ShowAbout finds the UITooltipTarget on it and
        // hangs the text provider beside it.
        TooltipSceneObject = CardParts.AddInfoMark(Look, new UITooltipTarget()).Object;
        WarehouseTooltipTarget = CardParts.AddInfoMark(Look, new UIWarehouseTooltipTarget());
        SubscriptionTooltipTarget = CardParts.AddInfoMark(Look, new UISubscriptionTooltipTarget());
        VehicleTooltipTarget = CardParts.AddInfoMark(Look, new UIVehicleTooltipTarget());
        // It shares its corner with PriceSticker, so if both were shown at once they would
        // overlap.
        SpecialValueElement = Ribbon.Create(Look.Stage, Tone.Green).At(Alignment.LowerRight, 4, 4);
        PriceSticker = Ribbon.Create(Look.Stage, Tone.Navy).At(Alignment.LowerRight, 4, 4);
        DoubleTagElement = Ribbon.Create(Look.Stage, Tone.Purple, Term.Of("Utility/TIMES_VALUE_PARAM_0", 2)).At(Alignment.UpperRight, 4, 4);
    }

    private void FitField()
    {
        // Reads the texts of the current row, so it must come after they are set. A subscription
        // keeps 140. A usual card with a description gets 72, and one without gets 40. A
        // decoration gets 48 if its description has a line break, otherwise 40.
        var hasSentence = DescriptionText.Object.ActiveSelf && Type != CardType.Decoration;
        Look.SetFieldHeight(MathF.Max(_leastField, hasSentence ? DescriptionHeight : DescriptionText.Text.Contains('\n') ? 48 : ValueHeight));
    }
}
