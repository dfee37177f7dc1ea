/*
 * Lays out the prompt's window and provides its previews. Create stacks the speaker, the reminder
 * of own drivers, the line about the next order and the row of cards, then gives these parts to
 * the new prompt. The cards come from one hidden template, which Refresh repeats for each product.
 * Which of the other parts are seen depends on the form: Fill and Refresh switch them, and Fill
 * also calls FitWidth.
 */
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Shopping;

namespace Client.Shopping;

public sealed partial class PurchasePrompt
{
    [Screen(ScreenOrder.Dialogs)]
    public static PurchasePrompt Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, null, "Store");
        var speaker = Part.Row(frame.Content, "speaker", 10, Alignment.MiddleCenter).High(150);
        Part.Picture(speaker, "thing/amy-thinking").Sized(150, 150);
        var speech = Part.Plate(speaker, "speech").Sized(520, 130);
        var helpers = Part.Row(frame.Content, "own drivers", 16, Alignment.MiddleCenter).High(60).Hidden();
        TextStyle.Sentence.Write(helpers, "Shopping/DRIVERS_IN_HEADQUARTERS");
        var nextOrder = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter).High(60).Hidden();
        var cards = Part.Row(frame.Content, "cards", Frame.Gap, Alignment.MiddleCenter).High(OfferCard.Height);
        var prompt = frame.Dress(new PurchasePrompt
        {
            OwnDrivers = helpers.Object,
            NextOrder = nextOrder,
            fParentObject = speaker.Object,
            fSpeechText = TextStyle.Sentence.WriteLines(speech, alignment: Alignment.MiddleCenter).Inset(10),
            template = PurchasePromptItem.Create(cards).Hidden(),
        });
        // Added after the prompt exists, since the key calls a method of that very instance.
        Key.Create(helpers, Tone.Green, "EntityDialogs/HEADQUARTERS").Sized(220, 50).Calling(prompt.GoToHeadquarters);
        return prompt;
    }

    [Preview("shop-prompt-fuel")]
    private static void ShowFuel()
    {
        Sample.Screen<PurchasePrompt>();
        ResourceUIHandler.PromptFuelPurchase();
    }

    [Preview("shop-prompt-drivers")]
    private static void ShowDrivers()
    {
        var prompt = Sample.Screen<PurchasePrompt>();
        var title = Texts.Translate("General/DRIVER_POPUP_HEADLINE");
        prompt.SetContents([.. IAPShop.GetExtraDriversPurchases()], [], Parameters.CollectionDriverPrompt, title);
        prompt.ShowDriverPrompt();
    }

    [Preview("shop-prompt-orders")]
    private static void ShowOrders()
    {
        var prompt = Sample.Screen<PurchasePrompt>();
        // DEBUG_SKIP waives the test for enough requests. A player with endless requests would
        // still find both refreshes closed.
        prompt.SetRequests(Sandbox.Cities[0].ID, Texts.Translate("General/REQUEST_POPUP_HEADLINE"), DEBUG_SKIP: true);
        prompt.Show();
    }

    /// <summary>The catalog has none that the prompt sells. Here one is on sale, and the player holds another.</summary>
    [Preview("shop-prompt-subscriptions")]
    private static void ShowSubscriptions()
    {
        var prompt = Sample.Screen<PurchasePrompt>();
        var (orders, fuel) = (Parameters.Current.FindProduct(FormerRequestSubscription)!, Parameters.Current.FindProduct(SubscriptionIDs.Fuel)!);
        // Added before SetContents, which draws the cards at once and asks then which
        // subscriptions are active.
        Player.Subscriptions.Add(new(fuel, Timestamp.Now + QelTimespan.FromDays(3)));
        prompt.SetContents([], [orders, fuel], RequestCollection, Texts.Translate("General/SUBSCRIPTIONS_TEXT"));
        prompt.Show();
    }

    private void FitWidth(int cardCount)
    {
        const float margins = 48, narrowest = 960, widest = 1480;
        // There is one gap less than there are cards, so one is taken off again. If a card were
        // 240 wide and a gap 16, four cards would need 4 * 256 - 16 + 48 = 1056. Three would come
        // to 800 and be raised to 960, six to 1568 and be cut to 1480.
        Frame.Window!.Get<UiRect>()!.Width = Math.Clamp(cardCount * (OfferCard.Width + Frame.Gap) - Frame.Gap + margins, narrowest, widest);
    }
}
