/*
 * Builds the docked panel from its frame and connects its keys to the methods of the other half of
 * the class. The summary takes the upper part, the doubler offer lies on its card for double pay,
 * and the frame's keys skip or collect.
 */
using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Sequences.Returning;

public sealed partial class UIRequestCollectionPanel
{
    /// <summary>Under the shop, to which a lack of notes leads. Beside the map, where a click collects an order, too.</summary>
    [Screen(ScreenOrder.Dialogs)]
    public static UIRequestCollectionPanel Create(Spot parent)
    {
        var frame = Frame.Dock(parent, null, "PackageVariantClosedCheck", width: 700);
        // The frame's title doubles as the order count, which RequestCount writes.
        var panel = frame.Dress(new UIRequestCollectionPanel { NumberOfRequestsText = frame.Title });
        // Modal, but with the world canvas left visible so that the orders over the towns can
        // still be clicked.
        panel.GameUIState = GameState.Modal with { HideWorldCanvas = false };
        frame.Content.Object.Add(new ColumnLayout { Spacing = Frame.Gap, StretchesAcross = true });
        panel.Summary = UIRequestsSummary.Create(frame.Content);

        // The offer hangs on the double card, so the summary must exist first.
        var offer = Part.Row(panel.Summary.Double, "offer", 12, Alignment.MiddleRight).At(Alignment.UpperRight, 14, 12, 270, 50);
        panel.TimeText = TextStyle.Small.WriteLines(offer, alignment: Alignment.MiddleRight).Wide(104).High(50);
        panel.RewardsProduct = UIRewardsProduct.Create(offer, panel.TimeText);
        // The same button as in the product, kept here so that collecting can disable it.
        panel.DoubleRewardsButton = panel.RewardsProduct.ConfirmElement.Button;
        panel.DoubleRewardsInfoText = TextStyle.Body.Write(frame.Content, alignment: Alignment.MiddleRight).High(26);

        panel.SkipButton = frame.AddKey(Tone.Blue, "Sequences/LATER").Calling(panel.SkipAction);
        panel.CollectAllButton = frame.AddMainKey("General/RETURN_REQUEST_COLLECT_COLLECTNOW_BUTTON").Calling(panel.CollectAllRequests);
        return panel;
    }

    [Preview("return-requests")]
    private static void ShowFinishedOrders()
    {
        var cities = Sample.FinishedOrders();
        var panel = Sample.Screen<UIRequestCollectionPanel>();
        // The count comes from the same sample towns as the rows, so title and list agree.
        panel.SetData(cities.Sum(city => city.Requests.Count(request => request.UnClaimed)), () => cities);
        panel.Show();
    }
}
