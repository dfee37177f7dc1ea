/*
 * Builds the dialog and wires its widgets to the fields that filling and revealing use. Create
 * stacks a description, a row of tiles and an offer banner in a sheet, with the OK key at its
 * foot. The previews below go the way of any caller: they fill the dialog first and then show it.
 */
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Rewards;

public sealed partial class UIReceivedItemsDialog
{
    /// <summary>Among the messages: rewards come from any other screen.</summary>
    [Screen(ScreenOrder.Messages)]
    public static UIReceivedItemsDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, null, "Gift");
        // what is received has its own sounds
        var dialog = frame.Dress(new UIReceivedItemsDialog { PlaySounds = false, TitleText = frame.Title });
        frame.Foot.ChildAlignment = Alignment.MiddleCenter;

        // Stays hidden until SetTexts is given a description that isn't empty.
        var description = Part.Box(frame.Content, "description").High(60).Hidden();
        dialog.DescriptionParent = description.Object;
        dialog.DescriptionText = TextStyle.Body.WriteLines(description, alignment: Alignment.MiddleCenter).Filling();
        var tiles = Part.Row(frame.Content, "tiles", 44, Alignment.MiddleCenter).High(320);
        // The length of this array is the limit that Fill and Enqueue go by. Three tiles of 224
        // with two gaps of 44 take 760 across, so a higher ItemCount needs a wider row.
        dialog.Elements = [.. Enumerable.Range(0, ItemCount).Select(_ => UIReceivedItemElement.Create(tiles, dialog))];

        var offer = Banner.Create(frame.Content, Tone.Purple, "Rewards/DOUBLE_OFFER").Hidden();
        Part.Picture(offer.Logo, "thing/notes").Filling();
        (dialog.DoublePurchaseValueOfferParent, dialog.DoublePurchaseValueOfferText) = (offer.Object, offer.Sentence);
        dialog.OkButton = frame.AddMainKey("General/OK_TEXT").Calling(dialog.Close);
        return dialog;
    }

    [Preview("received-items")]
    private static void ShowCargo()
    {
        var dialog = Sample.Screen<UIReceivedItemsDialog>();
        var lorries = new VehicleReward { Value = new() { Type = Parameters.Current.VehicleInfos.Keys.First(), Level = 3, Amount = 2 } };
        // Three rewards fill all the tiles. The badge of the vehicle reads 3, its level, because
        // this way of filling replaces the amount of 2.
        dialog.SetData(LocalizedTerms.General.COMPLETED_TRADE_DEAL_TEXT, [new CoinsReward { Value = 12_500 }, new NotesReward { Value = 15 }, lorries], null);
        dialog.Show();
    }

    [Preview("received-chest-full")]
    private static void ShowTokensWithoutRoom()
    {
        var dialog = Sample.Screen<UIReceivedItemsDialog>();
        var tokens = new PlayerTokenReward { Value = new() { TokenType = PlayerToken.TokenType.Voyage, Amount = 2 } };
        // The second tile says that the chest is full, and drops its icon, when IsLimited reports
        // nothing left for these tokens.
        dialog.SetData(LocalizedTerms.General.COMPLETED_TRADE_DEAL_TEXT, [new CoinsReward { Value = 12_500 }, tokens], null);
        dialog.Show();
    }

    [Preview("received-offer")]
    private static void ShowGiftAndOffer()
    {
        var dialog = Sample.Screen<UIReceivedItemsDialog>();
        // The offer must be running before the banner is asked for, since ShowOffer turns the
        // banner on only for an active offer.
        PlayerData.Client!.Offers.Start(Parameters.OfferType.DoublePurchaseValue);
        dialog.GiveNotesDialog(250, null);
        dialog.Show();
        // Show has already taken the only display out of the queue, so this reaches the open
        // dialog and brings up the banner at once.
        dialog.RefreshOffer();
    }
}
