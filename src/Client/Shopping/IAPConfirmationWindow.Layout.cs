/*
 * Builds the window that asks before a purchase, with an amount, a description and two keys, and
 * offers previews of it. Most previews go through Ask, which opens the sample window, sees to the
 * coins and lets ShopPresenter put the question.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Boosters;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Shopping;

public sealed partial class IAPConfirmationWindow
{
    [Screen(ScreenOrder.Messages)]
    public static IAPConfirmationWindow Create(Spot parent)
    {
        var frame = Frame.Question(parent, null, "Store");
        // The window has to exist before the keys, since they are bound to its Close and
        // ConfirmCallback.
        var window = frame.Dress(new IAPConfirmationWindow
        {
            PriceElement = Amount.Create(frame.Content, TextStyle.Large),
            DescriptionText = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter),
        });
        window.PriceElement.Picture.Sized(110, 110);
        // Without this the label would let taps through, and TextLinkInteraction couldn't open a
        // link in the text.
        window.DescriptionText.TakesHits = true;
        window.DescriptionText.Object.Add(new TextLinkInteraction { OpenURL = true });
        window.CancelButton = frame.AddCancelKey().Calling(window.Close);
        window.ConfirmButton = frame.AddKey(Tone.Green).Calling(window.ConfirmCallback);
        return window;
    }

    [Preview("shop-question")] private static void ShowPack() => Ask("notes_once_2");
    [Preview("shop-question-subscription")] private static void ShowSubscription() => Ask(SubscriptionIDs.SilverWeekly);

    /// <summary>The longest that it can say.</summary>
    [Preview("shop-question-losses")]
    private static void ShowLosses()
    {
        // Comes first, since the next line needs a player. The gold subscription is then asked for
        // while a silver one has 29 days left and two boosters are held.
        Sample.Company();
        var (owner, silver) = (PlayerData.Client!, Parameters.Current.FindProduct(SubscriptionIDs.SilverMonthly)!);
        owner.Subscriptions.Add(new(silver, Timekeeper.CurrentPhysicsStamp + QelTimespan.FromDays(29)));
        owner.SubBoosters.Add(new() { Booster = new SubBooster.SubFuel { ID = "InfiniteFuelHS" } });
        owner.SubBoosters.Add(new() { Booster = new SubBooster.SubRequest { ID = "requests_7d" } });
        Ask(SubscriptionIDs.GoldWeekly);
    }

    /// <summary>
    /// Calls ShowNoNotes on the window directly, as there is no product to ask about.
    /// </summary>
    [Preview("shop-question-no-notes")]
    private static void ShowTooFewNotes() => Sample.Screen<IAPConfirmationWindow>()
        .ShowNoNotes("General/NOT_ENOUGH_HC_TITLE", "General/NOT_ENOUGH_HC_DESC", "General/OK_TEXT", onConfirm: null);

    private static void Ask(string productID)
    {
        Sample.Screen<IAPConfirmationWindow>();
        var (player, product) = (PlayerData.Client!, Parameters.Current.FindProduct(productID)!);
        // Tops the coins up to the price and no further: 200 coins become 500 for a price of 500,
        // while 900 stay 900.
        player.Coins = Math.Max(player.Coins, Store.GetPrice(player, product));
        // The empty callback leaves a preview with nothing to do afterwards.
        new ShopPresenter().ConfirmPurchase(product, null, static () => { });
    }
}
