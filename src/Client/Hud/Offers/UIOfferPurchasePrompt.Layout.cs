/*
 * Builds the window that UIOfferPurchasePrompt fills and sells from: two pictures with an arrow
 * between them, a description, and the old price beside the button that buys. Create only lays out
 * the controls and assigns the fields, so SetContents has to follow before Show, as ShowOffer does
 * with a sample offer.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Players;

namespace Client.Hud.Offers;

public sealed partial class UIOfferPurchasePrompt
{
    [Screen(ScreenOrder.Dialogs)]
    public static UIOfferPurchasePrompt Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, "General/VEHICLE_UPGRADE_OFFER_TITLE", "Wrench");
        var prompt = frame.Dress(new UIOfferPurchasePrompt());

        var change = Part.Row(frame.Content, "change", 24, Alignment.MiddleCenter).High(230);
        prompt.FromImage = StagePicture.Create(change).Sized(300, 220).Picture;
        Part.Picture(change, "solid/ArrowRightBold/green").Sized(72, 72);
        var then = StagePicture.Create(change).Sized(300, 220);
        then.Tone = Tone.Gold;
        prompt.ToImage = then.Picture;
        prompt.TargetLevelValueText = LevelMark.Star(then, 72, hasRim: true).At(Alignment.UpperLeft, 6, 6).Number;

        prompt.Description = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter);

        var prices = Part.Row(frame.Content, "prices", 32, Alignment.MiddleCenter).High(70);
        var before = Amount.Create(prices, TextStyle.Heading, "thing/notes");
        prompt.OriginalPriceValueText = before.Value.Tinted(Palette.SoftInk);
        // The red bar is a child of the price's label and fills it but for 15 at two opposite
        // sides, so it strikes the old price out.
        Part.Panel(before.Value, "white").Tinted(Palette.Of(Tone.Red)).Filling(-4, -4, 15, 15);
        prompt.PurchaseIAPElement = UIIAPElement.Create(prices, Currency.Notes, "General/UPGRADE_TEXT").AskingBelow().Sized(300, 62);
        return prompt;
    }

    [Preview("hud-vehicle-offer")]
    private static void ShowOffer()
    {
        var prompt = Sample.Screen<UIOfferPurchasePrompt>();
        // The offer needs a vehicle that can still rise a level. First throws if the sample
        // company has none.
        var vehicle = Sample.Company().VehicleList.First(static vehicle => !vehicle.TypeInfo.IsPremium && vehicle.LevelInfo.NextLevel is not null);
        prompt.SetContents(new(vehicle.TypeInfo, [vehicle], vehicle.TypeInfo.LevelInfos.Count), "Preview", action: null);
        prompt.Show();
    }
}
