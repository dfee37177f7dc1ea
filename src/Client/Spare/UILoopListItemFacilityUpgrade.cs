/*
 * Draws one upgrade level as a card in a list: its icon, star, title, value, lock and the bar that
 * joins it to the card on its left. The list hands over a row through SetItemData, which stores it
 * and calls Refresh. Refresh fills the card from that row and picks one of three shared colour
 * sets by the row's state. A click travels through OnElementTap to OnTapped with the index of the
 * row.
 */
using Client.EntityDialogs;
using Client.Interface.Lists;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;

namespace Client.Spare;

/// <summary>The gains of one level of a factory: green once it is reached, gold for the next, locked beyond.</summary>
public sealed partial class UILoopListItemFacilityUpgrade : UILoopListItem<UIFacilityUpgradeData>
{
    /// <summary>
    /// The lowest level that has a card. Its bar stays hidden, since there is no card before it to
    /// join.
    /// </summary>
    private const int FirstLevel = 2;

    private static readonly StateColors PreviousColors = StateColors.Of("plate/done", Tone.Green);
    private static readonly StateColors CurrentColors = StateColors.Of("plate/chosen", Tone.Gold);
    private static readonly StateColors UpcomingColors = StateColors.Of("plate/card", Tone.Grey, isPale: true);

    public Image Background = null!;

    /// <summary>Joins it to the level before.</summary>
    public Image Handle = null!;

    public LevelMark Star = null!;
    public Image AttributeImage = null!;
    public Label TargetName = null!;
    public Label TargetValue = null!;
    public Image LockParentGo = null!;
    public GenericTextProvider TextProvider = null!;

    public Action<int>? OnTapped;

    /// <summary>
    /// The row shown at present, null until the first SetItemData. The card may be given another
    /// row later, so nothing about a level should be kept outside it.
    /// </summary>
    private UIFacilityUpgradeData? _row;

    public int Index => _row?.Index ?? 0;

    /// <summary>
    /// The gap must be the one that the list leaves between its cards: the bar starts that far left
    /// of the plate and is just as wide, so it bridges the space exactly.
    /// </summary>
    public static UILoopListItemFacilityUpgrade Create(Spot parent, float gap)
    {
        var plate = Part.Plate(parent, "card").At(Alignment.MiddleLeft, 0, 0, 300, 250);
        var item = new UILoopListItemFacilityUpgrade
        {
            Background = plate,
            Handle = Part.Panel(plate, "white").At(Alignment.MiddleLeft, -gap, 0, gap, 12),
            Star = LevelMark.Star(plate, 56).At(Alignment.UpperLeft, 8, 8),
            LockParentGo = Part.Picture(plate, "solid/Lock/grey").At(Alignment.UpperRight, 12, 14, 40, 40),
            AttributeImage = Part.Slot(plate).At(Alignment.UpperCenter, 0, 44, 100, 100),
            TargetName = TextStyle.Caption.WriteLines(plate).Across(Edge.Bottom, 10, 84, 18, 90),
            TargetValue = TextStyle.Caption.WriteLines(plate, alignment: Alignment.UpperRight).At(Alignment.LowerRight, 18, 10, 70, 84),
            TextProvider = new GenericTextProvider(),
        };
        plate.WithTooltip(item.TextProvider).Clickable(item.OnElementTap, growth: 0);
        return plate.Object.Add(item);
    }

    public override void InitItem(UIFacilityUpgradeData item) { }

    /// <summary>
    /// The index parameter is not used; Index reads the one stored in the row.
    /// </summary>
    public override void SetItemData(UIFacilityUpgradeData item, int index)
    {
        _row = item;
        Refresh();
    }

    public void Refresh()
    {
        // Leaves the card as it is while it has no row, which can happen when the language changes
        // before the first SetItemData.
        if (_row is not { Data: var log } row) return;

        (AttributeImage.Sprite, Star.Level, TextProvider.Text) = (UIHelpers.GetUpgradeIcon(log), row.Level, row.TooltipText);
        (TargetName.Text, TargetValue.Text) = (LocalizationHelper.GetUpgradeTitle(log), UIHelpers.GetUpgradeValue(log, row.FacilityData, 1));
        // Level 2 hides the bar, level 3 and those above it show it.
        Handle.SetActive(row.Level > FirstLevel);
        LockParentGo.SetActive(row.GetState() == UIFacilityUpgradeData.UpgradeState.Upcoming);
        SetColors(GetStateColors(row.GetState()));
    }

    public void OnElementTap() => OnTapped?.Invoke(Index);

    /// <summary>
    /// Title and value are text set by Refresh, so they have to be fetched again in the new
    /// language.
    /// </summary>
    protected override void OnLanguageChanged() => Refresh();

    /// <summary>
    /// Any state other than Next and Upcoming gets the green set, so a new state would look reached
    /// until it has a case here.
    /// </summary>
    private static StateColors GetStateColors(UIFacilityUpgradeData.UpgradeState state) => state switch
    {
        UIFacilityUpgradeData.UpgradeState.Next => CurrentColors,
        UIFacilityUpgradeData.UpgradeState.Upcoming => UpcomingColors,
        _ => PreviousColors,
    };

    private void SetColors(StateColors colors)
    {
        (Background.Sprite, Handle.Color, Star.Shape.Color) = (colors.BackgroundSprite, colors.BackgroundColor, colors.StarColor);
        (TargetName.Color, TargetValue.Color) = (colors.NameColor, colors.ValueColor);
    }
}
