using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Widgets;

/// <summary>The time that is left, on a pill with a clock; red in the last hour.</summary>
public sealed class Countdown : Component
{
    private const int UrgentSeconds = 3600;

    public Label Caption = null!;

    private Func<QelTimespan>? _left;
    private int _shownSeconds = -1;

    /// <summary>Once; for a screen that keeps the time itself.</summary>
    public void Show(QelTimespan left)
    {
        var seconds = Math.Max(0, left.SecondsUncapped);
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        Write();
    }

    /// <summary>Asks in every frame in which it's seen.</summary>
    public void Follow(Func<QelTimespan> left)
    {
        _left = left;
        Show(left());
    }

    public static Countdown Create(Spot parent)
    {
        var pill = Pill.Create(parent);
        pill.Caption.FontSize = 20;
        Part.Picture(pill, "solid/ClockOutline/gold").Sized(26, 26).Object.SiblingIndex = 0;
        return pill.High(40).Object.Add(new Countdown { Caption = pill.Caption });
    }

    protected override void OnFrame()
    {
        if (_left is not null) Show(_left());
    }

    protected override void OnLanguageChanged()
    {
        if (_shownSeconds >= 0) Write();
    }

    private void Write()
    {
        Caption.Text = QelTimespan.FromSeconds(_shownSeconds).ToStringLocalizedReadableShortPartial();
        Caption.Color = _shownSeconds < UrgentSeconds ? Palette.Urgent : Color.White;
    }
}
