/*
 * Shows each kind of panel, and the speaker box on either side, with sample content, so that their
 * look can be checked without playing up to them. Each method is registered under the name in its
 * Preview attribute and takes its panel from Sample.Screen. Most then fill it with SetData and
 * call Show, in that order; the text and question previews leave both to a preset of
 * QelLibUIManager. The methods share no state.
 */
using Client.Hud;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Simulation.Catalog;
using Simulation.Rewards;
using static Client.PanelKit.QelLibUIParamButtons;
using static Simulation.Catalog.Designs.UniversalButtonType;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.PanelKit;

internal static class KitPreviews
{
    /// <summary>
    /// Cast here because the params hold their panel width as a plain int.
    /// </summary>
    private const int Medium = (int)QelLibUIWidthPanelType.Medium;

    [Preview("kit-info")]
    public static void ShowInfo()
    {
        var panel = Sample.Screen<QelLibUIInfoPanel>();
        // The panel has to exist before its data, since the keys take its Close method as their
        // action.
        panel.SetData(new()
        {
            Title = "General/INVENTORY_NOTSPACE_TITLE",
            Content1 = "General/INVENTORY_NOTSPACE",
            Content2 = Term.Of("General/INVENTORY_PURCHASE_PROMPT", 5),
            Icon = AssetManager.Instance.Graphic.GetIcon(IconNames.InventoryBoxIcon),
            IsHideCloseButtonActive = true,
            PanelWidth = Medium,
            Buttons = { GetUIButton_Cancel(panel.Close, Yellow), GetUIButton_Upgrade(panel.Close, 25, Purple) },
        });
        panel.Show();
    }

    [Preview("kit-item")]
    public static void ShowItem()
    {
        var panel = Sample.Screen<QelLibUIItemPanel>();
        // The description is worked out by a function from a reward of 40, the same value as the
        // reward in the list, so change both together.
        panel.SetData(new()
        {
            Title = "General/CALENDAR_REWARD_NAME",
            Description = Term.Of(static () => new FuelReward { Value = 40 }.GetRewardValue(doShort: false)),
            Rewards = { new FuelReward { Value = 40 } },
            IsHideCloseButtonActive = true,
            Buttons = { GetUIButton_UseNow(panel.Close, Green), Inventory.GetUIButton_InventoryUseLater(panel.Close) },
        });
        panel.Show();
    }

    [Preview("kit-rewards")]
    public static void ShowRewards()
    {
        var panel = Sample.Screen<QelLibUIRewardPanel>();
        // the longest that stands on a tile
        var booster = new BoosterReward { Value = new() { BoosterType = CustomType.InfiniteRequestGeneration, Amount = 1, Timespan = QelTimespan.FromHours(1) } };
        // Mixes a five-digit amount, a two-digit one and a booster with a time, so that short and
        // long texts stand side by side at medium width.
        panel.SetData(new()
        {
            Title = "General/CLAIM_TEXT",
            Rewards = { new CoinsReward { Value = 12_500 }, new NotesReward { Value = 15 }, booster },
            PanelWidth = Medium,
            Buttons = { GetUIButton_Claim(panel.Close, Green), GetUIButton_Ads(panel.Close, null, RewardedPlacement.RerollRequest, Blue) },
        });
        panel.Show();
    }

    [Preview("kit-slider")]
    public static void ShowSlider()
    {
        var panel = Sample.Screen<QelLibUISliderPanel>();
        // The slider runs in whole percent from 1 to 80, while the format "P0" multiplies by 100
        // itself. The division evens that out: the default 25 becomes 0.25 and reads as 25
        // percent.
        panel.SetData(new()
        {
            TitleKey = "General/REFUEL_MULTIPLE_TITLE",
            HeaderKey = "General/REFUEL_SLIDER_INFO",
            Icon = AssetManager.Instance.Graphic.GetIcon(IconNames.Fuel),
            SliderMin = 1,
            SliderMax = 80,
            SliderDefValue = 25,
            SliderDisplayDivision = 100,
            SliderValueFormat = "P0",
            SimpleButtonLeft = GetUIButton_TextImage("Tooltips/REFUEL", " <sprite=2> 7", panel.Close, Purple),
        });
        // Only this preview also tells Show which part of the HUD to display, and in what state.
        panel.Show(HUDFlags.Resources, HUDDisplayInfo.State.ShownAlt);
    }

    [Preview("kit-text")]
    public static void ShowText()
    {
        // The result is not kept, because the preset fills and shows the panel; the call is made
        // for what it sets up beforehand.
        Sample.Screen<QelLibUIImageTextPanel>();
        QelLibUIManager.Preset.Show_TextImagePanel_TrackPrompt(null, null, null);
    }

    [Preview("kit-question")]
    public static void ShowQuestion()
    {
        // Kept for the last callback, which hides the panel. A character panel with a close action
        // does not hide itself in Close.
        var panel = Sample.Screen<QelLibUICharacterPanel>();
        QelLibUIManager.Preset.Show_CharacterPanel_DoYouLikeTheGame(
            "Survey/TITLE", "Survey/QUESTION", "Survey/YES", "Survey/NO", Character.Amy, CharacterPose.Greeting, null, null, () => panel.Hide());
    }

    [Preview("speaker-left")]
    public static void ShowLeftSpeaker() => Sample.Screen<QelLibUITutorialBoxDialog>().ShowLeft(
        new() { Text = "Tutorial/WELCOME_LORRIES", Character = Character.Irwin, CharacterPosition = CharacterPose.Pointing });

    [Preview("speaker-right")]
    public static void ShowRightSpeaker() => Sample.Screen<QelLibUITutorialBoxDialog>().ShowRight(
        new() { Text = "General/NO_VOYAGETOKENS_TEXT", Character = Character.Captain, CharacterPosition = CharacterPose.Greeting });
}
