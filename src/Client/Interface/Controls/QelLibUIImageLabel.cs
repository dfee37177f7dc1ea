/*
 * Pairs an image with a label and fills both, either from a reward or from a given text and
 * sprite. The font of the label is renewed whenever the component is enabled or the language
 * changes, so Label must be assigned before then.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Rewards;

namespace Client.Interface.Controls;

/// <summary>The picture of something, and how much of it.</summary>
public class QelLibUIImageLabel : Component
{
    public Label Label = null!;
    public Image Image = null!;

    /// <summary>Side by side, for a row.</summary>
    public static QelLibUIImageLabel Create(Spot parent, float pictureSize = 48)
    {
        var row = Part.Row(parent, "amount", 6, Alignment.MiddleCenter);
        var picture = Part.Picture(row, "thing/coin").Sized(pictureSize, pictureSize);
        // The fields are filled before the component joins the object, so OnEnabled finds its
        // label.
        return row.Object.Add(new QelLibUIImageLabel { Image = picture, Label = TextStyle.Heading.Write(row) });
    }

    public virtual void Set(Reward reward)
    {
        Set(reward.GetRewardValue(doShort: true), reward.GetIcon());
        Show();
    }

    /// <summary>
    /// Leaves the visibility alone, unlike the overload for a reward, which also calls Show.
    /// </summary>
    public void Set(string text, Sprite? icon) => (Label.Text, Image.Sprite) = (text, icon);
    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    protected override void OnEnabled() => OnLanguageChanged();
    protected override void OnLanguageChanged() => LocalizationHelper.UpdateLanguageFont(Label);
}
