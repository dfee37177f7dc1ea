using Engine.Interface;
using Simulation.Localization;

namespace Client.Hud.Counters;

public sealed class UIResourceTextLong : UIResourceTextBase<long>
{
    private const int UsualStartFactor = 8;

    /// <summary>From this power of ten on, it is written short.</summary>
    public int StartFactor = UsualStartFactor;

    /// <summary>Korean and Japanese always have it in full.</summary>
    public static string Format(long value, int startFactor = UsualStartFactor) =>
        Texts.LanguageCode is "ko" or "ja" ? LocalizationHelper.FormatLong(value) : LocalizationHelper.FormatBigLong(value, startFactor);

    /// <summary>Called while a screen is laid out.</summary>
    public UIResourceTextLong Writing(Label label) => (TargetLabel = label).Object.Add(this);

    protected override void Init() => CurrentValue = TargetValue = -1;
    protected override void SetText() => TargetLabel.Text = Format(CurrentValue, StartFactor);
    protected override long Mix(long from, long to, float share) => Between(from, to, share);
}
