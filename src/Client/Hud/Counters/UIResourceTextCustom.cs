using Engine.Interface;
using Simulation.Localization;

namespace Client.Hud.Counters;

/// <summary>An amount out of its limit.</summary>
public sealed class UIResourceTextCustom : UIResourceTextBase<UIResourceTextCustom.ValuePair>
{
    /// <summary>The limit is green: something has raised it.</summary>
    public bool Colorize { get; set; }

    /// <summary>Called while a screen is laid out.</summary>
    public UIResourceTextCustom Writing(Label label) => (TargetLabel = label).Object.Add(this);

    protected override void Init() => CurrentValue = TargetValue = new(-1, -1);

    protected override void SetText()
    {
        var (amount, limit) = (LocalizationHelper.FormatInt(CurrentValue.Value1), LocalizationHelper.FormatInt(CurrentValue.Value2));
        TargetLabel.Text = Texts.Format("Utility/OUT_OF_PARAMS_01", amount, Colorize ? $"<color=#8EFF8E>{limit}</color>" : limit);
    }

    protected override ValuePair Mix(ValuePair from, ValuePair to, float share) =>
        new((int)Between(from.Value1, to.Value1, share), (int)Between(from.Value2, to.Value2, share));

    public readonly record struct ValuePair(int Value1, int Value2);
}
