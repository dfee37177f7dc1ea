using Client.Interface.Controls;
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Overlays.Buttons;

/// <summary>A price key that tells how long the bought thing lasts.</summary>
public sealed class UIIAPElementTimed : UIIAPElement, ITutorial
{
    public Label TimeText = null!;

    private Func<string>? _timeLeftFunc;

    /// <summary>The time stands before the price.</summary>
    public static UIIAPElementTimed Create(Spot parent, Currency money)
    {
        var element = Create(parent, new UIIAPElementTimed(), money);
        element.TimeText = element.LabelText;
        return element;
    }

    /// <summary>Shows a time that doesn't count down by itself.</summary>
    public void UpdateTime(QelTimespan interval)
    {
        _timeLeftFunc = () => interval.ToStringLocalizedReadableShortPartial();
        UpdateTextContent();
    }

    public void UpdateTextContent()
    {
        if (_timeLeftFunc is not null) TimeText.Text = _timeLeftFunc();
    }

    public void UpdateFonts() => LocalizationHelper.UpdateLanguageFont(TimeText);

    public object GetObject() => this;
    public void AssignListener(Action action) => throw new NotSupportedException();

    protected override void OnLanguageChanged()
    {
        base.OnLanguageChanged();
        UpdateTextContent();
        UpdateFonts();
    }
}
