/*
 * Shows a rolling int: the base class runs the roll, and this one supplies the text and the steps.
 */
using Engine.Interface;
using Simulation.Localization;

namespace Client.Hud.Counters;

public sealed class UIResourceTextInt : UIResourceTextBase<int>
{
    /// <summary>Called while a screen is laid out.</summary>
    public UIResourceTextInt Writing(Label label) => (TargetLabel = label).Object.Add(this);

    protected override void Init() => CurrentValue = TargetValue = -1;
    protected override void SetText() => TargetLabel.Text = LocalizationHelper.FormatInt(CurrentValue);
    /// <summary>
    /// From 10 to 20 at share 0.25: 10 + Round(2.5) = 12, since Math.Round takes a half to the even
    /// number.
    /// </summary>
    protected override int Mix(int from, int to, float share) => (int)Between(from, to, share);
}
