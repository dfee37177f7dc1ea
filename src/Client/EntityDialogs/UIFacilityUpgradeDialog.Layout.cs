/*
 * Builds the controls of the factory dialog in code and stores them in the fields that the rest of
 * the class fills. Create makes the sheet, then has AddFacts build the column of values, AddLadder
 * the levels at the right and AddOffers the foot. No facility is read while building, so the
 * dialog has nothing to show until Open gets one. The two previews do just that with a facility
 * from the sample company.
 */
using Client.Interface.Controls;
using Client.Interface.Dialogs;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Players;

namespace Client.EntityDialogs;

public sealed partial class UIFacilityUpgradeDialog
{
    private const float LadderWidth = 376, BodyHeight = 540, KeyHeight = 56;

    [Screen(ScreenOrder.Dialogs)]
    public static UIFacilityUpgradeDialog Create(Spot parent)
    {
        var frame = Frame.Sheet(parent, null, "Factory");
        var dialog = frame.Dress(new UIFacilityUpgradeDialog { Title = frame.Title });
        var body = Part.Box(frame.Content, "body").High(BodyHeight);
        // The facts leave free on their right what the ladder takes, plus a gap; both sides use
        // LadderWidth, so the two can't drift apart.
        dialog.AddFacts(Part.Column(body, "facts", 4).Filling(right: LadderWidth + Frame.Gap).StretchingChildren());
        dialog.AddLadder(Part.Box(body, "levels").Along(Edge.Right, 0, LadderWidth));
        dialog.AddOffers(frame.Foot);
        return dialog;
    }

    [Preview("factory")] private static void ShowFactory() => Sample.Screen<UIFacilityUpgradeDialog>().Open(FindSample(isFactory: true));

    [Preview("factory-farm-at-work")]
    private static void ShowWork()
    {
        var (dialog, farm) = (Sample.Screen<UIFacilityUpgradeDialog>(), FindSample(isFactory: false));
        // Invests before opening: the facility is passed in, so no open dialog is needed, and Open
        // then draws the state that the investment has left.
        dialog.OnInvestTapped(farm, farm.UpgradeStatus.RequiredCost);
        dialog.Open(farm);
    }

    /// <summary>
    /// The comparison runs from the left: whether the category is Factory is compared with
    /// isFactory. False thus finds the first facility of another category, and First throws if
    /// there is none.
    /// </summary>
    private static FacilityData FindSample(bool isFactory) =>
        Sample.Company().FacilityList.First(facility => facility.TypeInfo.Category == Parameters.FacilityCategory.Factory == isFactory);

    private void AddFacts(Spot column)
    {
        var stage = StagePicture.Create(column).High(110).Stretching(1, 1);
        FacilityIcon = stage.Picture;
        LevelValue = LevelMark.Star(stage, 64, hasRim: true).At(Alignment.UpperLeft, 10, 10).Number;
        AboutText = TextStyle.Small.WriteLines(column, alignment: Alignment.MiddleCenter).High(44);
        (DataField1, DataField2, DataField3) = (DataField.Create(column), DataField.Create(column), DataField.Create(column));
        (DataField4, DataField5, EndingRoutes) = (DataField.Create(column), DataField.Create(column), DataField.Create(column));
    }

    private void AddLadder(Spot place)
    {
        const float barWidth = 20;
        var column = Part.Column(place, "ladder", 4).StretchingChildren().Filling();
        UpgradeToLevelText = TextStyle.Heading.Write(column, alignment: Alignment.MiddleCenter).High(40);
        var area = ScrollArea.Create(column, FacilityUpgradeElement.Gap).Stretching(1, 1);
        // The rungs start at 20 + 16 = 36, which leaves the strip at the left to the bar.
        area.Content.Padding = area.Content.Padding with { Left = barWidth + 16 };
        var bar = Part.Panel(area.Content, "bar").Along(Edge.Left, 4, barWidth, 8, 8).Free();
        // ShowLevels moves the upper anchor of this fill to show how far the facility has come.
        LevelFill = Part.Panel(bar, "bar/gold").Filling().Rect;
        (LevelScroll, FacilityUpgradeElement) = (area.Scroll, FacilityUpgradeElement.Create(area.Content));
    }

    private void AddOffers(Spot foot)
    {
        Timer = WorkTimer.Create(Part.Box(foot, "timer").Sized(250, 46)).Filling(left: 14);
        Part.Gap(foot);
        InstaCompleteElement = UIIAPElement.Create(foot, Currency.Notes, "EntityDialogs/FINISH_NOW").Sized(300, KeyHeight);

        InvestSoftCurrencyButton = ValueConfirmElement.Create(foot, "coin").Sized(310, KeyHeight);
        var key = InvestSoftCurrencyButton.Get<Key>()!;
        // Index 0 puts the word before what the button already holds.
        TextStyle.Key.Write(key.Content, "General/UPGRADE_TEXT").Edged(Tone.Green).Object.SiblingIndex = 0;

        // Stands in the foot for the offers once the top level is reached. It's a key only in
        // looks and takes no clicks.
        var top = Key.Create(foot, Tone.Grey, "UI/MAX_REACHED_TEXT", "CheckBold").Sized(310, KeyHeight);
        (top.Button.Interactable, UpgradeDoneParent) = (false, top.Object);
    }
}
