using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Contracts;
using Simulation.Localization;

namespace Client.Hud.Icons;

/// <summary>The time that is left, under a key.</summary>
public sealed class TimePlate : Component
{
    public Label timerLabel = null!;
    public bool useRelativeTimeColor = true;

    /// <summary>The colours of the time, by the share of it that has gone.</summary>
    public Gradient timeGradient = new(Color.White, Color.White, Color.White, Color.White, Palette.Sunshine, Palette.Urgent);

    /// <summary>Hidden at first.</summary>
    public static TimePlate Create(Spot key)
    {
        const float leastWidth = 88;
        var plate = Part.Row(key, "time", 0, Alignment.MiddleCenter).Stock().At(Alignment.LowerCenter, 0, -17, leastWidth, 27).Padded(6, 0).Hidden();
        plate.FittingWidth().Object.GetOrAdd<LayoutElement>().MinWidth = leastWidth;
        Part.Ground(plate, "count/navy");
        var label = TextStyle.SmallCounter.Write(plate, alignment: Alignment.MiddleCenter);
        label.FontSize = 15.5f;
        return plate.Object.Add(new TimePlate { timerLabel = label });
    }

    /// <param name="remaining">The time to write.</param>
    /// <param name="total">Without one, the time stays white.</param>
    public void Write(QelTimespan remaining, QelTimespan total = default)
    {
        var text = remaining.ToStringLocalizedReadableShortPartial();
        timerLabel.Text = useRelativeTimeColor && total.IsPositive
            ? ContractUtility.GetTimeColoredString(ContractUtility.GetEvaluatedColor(timeGradient, 1 - remaining / total), text)
            : text;
    }
}
