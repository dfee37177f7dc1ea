/*
 * Builds and fills a reward tile whose background follows the type of the reward, with a warning
 * box for limited token rewards. Create lays out the parts, and Set then picks the background,
 * switches the warning and writes value and icon. One text provider is shared by the tooltip and
 * WriteWarning, which runs at each Set and language change.
 */
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Rewards;

namespace Client.Interface.Controls;

/// <summary>A reward on a stage in the colour of its kind. Red, with a word of warning, when not all of it has room.</summary>
public sealed class QelLibUIImageRewardLabel : QelLibUIImageLabel
{
    public Image Background = null!;
    public UITooltipTarget Tooltip = null!;
    public GenericTextProvider TextProvider = null!;

    public static QelLibUIImageRewardLabel Create(Spot parent)
    {
        var stage = Part.Panel(parent, "stage/blue").Sized(84, 84);
        // The provider must exist before the warning box is built, because the box takes it for
        // its tooltip.
        var label = new QelLibUIImageRewardLabel { Background = stage, TextProvider = new() };
        label.Image = Part.Picture(stage, "thing/coin").Filling(8, 8, 4, 22);
        label.Label = TextStyle.SmallKey.Write(stage, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 2, 26, 3, 3);
        var warning = Part.Box(stage, "limit").Filling().WithTooltip(label.TextProvider).Hidden();
        Part.Picture(warning, "solid/AlertCircle/gold").At(Alignment.UpperRight, -6, -6, 32, 32);
        label.Tooltip = warning.Get<UITooltipTarget>()!;
        return stage.Object.Add(label);
    }

    public override void Set(Reward reward)
    {
        var isLimited = reward is PlayerTokenReward tokens && tokens.IsLimited(out _);
        var looks = ObjectParams.Current;
        // The limit is tested first, so red wins over the colour of the kind. Kinds without an arm
        // of their own are blue.
        Background.Sprite = reward switch
        {
            _ when isLimited => looks.BackgroundRed,
            CoinsReward => looks.BackgroundYellow,
            FuelReward => looks.BackgroundPurple,
            NotesReward => looks.BackgroundGreen,
            _ => looks.BackgroundBlue,
        };
        Tooltip.SetActive(isLimited);
        WriteWarning();
        Set(reward.GetRewardValueSingle(), reward.GetIcon());
        Show();
    }

    /// <summary>
    /// The base class also calls this when the component is enabled, so TextProvider has to be set
    /// by then.
    /// </summary>
    protected override void OnLanguageChanged()
    {
        base.OnLanguageChanged();
        WriteWarning();
    }

    private void WriteWarning() => TextProvider.Text = Texts.Translate("General/LIMIT_REACHED_TEXT");
}
