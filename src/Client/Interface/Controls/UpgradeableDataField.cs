using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>A line of an upgrade dialog: a value, and what a later level makes of it.</summary>
[Authored]
public sealed class UpgradeableDataField
{
    public Label CurrentText = null!;
    public Label DeltaText = null!;
    public Image HighlightImage = null!;

    /// <summary>From a row that has its place already.</summary>
    public static UpgradeableDataField Create(AttributeRow row) =>
        new() { CurrentText = row.Current, DeltaText = row.Next, HighlightImage = row.Highlight };

    public void Set(string currentText, string deltaText, bool isNotMaxed, bool isHighlightOn)
    {
        (CurrentText.Text, DeltaText.Text) = (currentText, deltaText);
        DeltaText.Object.SetActive(isNotMaxed);
        HighlightImage.Object.SetActive(isHighlightOn);
    }

    public void UpdateLanguageFont()
    {
        if (CurrentText.IsAlive()) LocalizationHelper.UpdateLanguageFont(CurrentText);
        if (DeltaText.IsAlive()) LocalizationHelper.UpdateLanguageFont(DeltaText);
    }
}
