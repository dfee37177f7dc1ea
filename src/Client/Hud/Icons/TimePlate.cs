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

    /// <summary>By the share of the time that has gone.</summary>
    public Gradient timeGradient = new(Color.White, Color.White, Color.White, Color.White, Palette.Sunshine, Palette.Urgent);

    /// <summary>Hidden at first.</summary>
    public static TimePlate Create(Spot key)
    {
        var plate = Part.Panel(key, "count/navy").At(Alignment.LowerCenter, 0, -20, 88, 27).Hidden();
        var label = TextStyle.SmallCounter.Write(plate, alignment: Alignment.MiddleCenter).Filling(4, 4);
        label.FontSize = 15.5f;
        return plate.Object.Add(new TimePlate { timerLabel = label });
    }

    /// <param name="remaining">What is written.</param>
    /// <param name="total">Without one, the time stays white.</param>
    public void Write(QelTimespan remaining, QelTimespan total = default)
    {
        var text = remaining.ToStringLocalizedReadableShortPartial();
        timerLabel.Text = useRelativeTimeColor && total.IsPositive
            ? ContractUtility.GetTimeColoredString(ContractUtility.GetEvaluatedColor(timeGradient, 1 - remaining / total), text)
            : text;
    }
}
