using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Jobs;

/// <summary>A count against what is asked for: on a bar, or on a tag whose colour says how it stands.</summary>
public sealed class UIProgressElement : Component
{
    public const int ShortFromThousands = 3;

    private static readonly Sprite CompletedBg = new("count/green"), InProgressBg = new("count/blue"), NotStartedBg = new("count/navy");

    public Label ProgressLabel = null!;
    [Optional] public Image? Background;
    [Optional] public Slider? ProgressImage;

    public static UIProgressElement CreateBar(Spot parent)
    {
        var bar = Bar.Create(parent, Tone.Green, out var caption);
        return bar.Object.Add(new UIProgressElement { ProgressLabel = caption, ProgressImage = bar });
    }

    public static UIProgressElement CreateTag(Spot parent)
    {
        var tag = Part.Panel(parent, NotStartedBg.Name).Sized(180, 34);
        var caption = TextStyle.OnBar.Write(tag, alignment: Alignment.MiddleCenter).Filling(8, 8);
        return tag.Object.Add(new UIProgressElement { ProgressLabel = caption, Background = tag });
    }

    public static Sprite GetStatusBackground(long count, long requirement) =>
        count == 0 ? NotStartedBg : count < requirement ? InProgressBg : CompletedBg;

    /// <param name="count">The steps that are done.</param>
    /// <param name="requirement">The steps that are asked for.</param>
    /// <param name="startFactor">From this power of ten on, the figures are written short.</param>
    public void Set(long count, long requirement, int startFactor)
    {
        string Write(long figure) => LocalizationHelper.FormatBigLong(figure, startFactor);

        ProgressLabel.Say(Term.Of(() => Texts.Format("Utility/OUT_OF_PARAMS_01", Write(count), Write(requirement))));
        ProgressImage?.Value = requirement > 0 ? (float)count / requirement : 0;
        Background?.Sprite = GetStatusBackground(count, requirement);
    }
}
