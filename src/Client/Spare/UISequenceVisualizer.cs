/*
 * Puts a small plate with one line of text near the bottom of its parent. Create builds it and
 * SetText replaces the text; nothing here follows a sequence, so the caller must report each
 * change.
 */
using Client.Samples;
using Client.Sequences.Levels;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>A label for whoever works on a sequence and wants to see where it stands.</summary>
public sealed class UISequenceVisualizer : Component
{
    public Label CurrentSequenceName = null!;

    public static UISequenceVisualizer Create(Spot parent)
    {
        var plate = Part.Plate(parent, "card").At(Alignment.LowerCenter, 0, 160, 560, 56);
        var name = TextStyle.Value.Write(plate, alignment: Alignment.MiddleCenter).Filling(12, 12);
        return plate.Object.Add(new UISequenceVisualizer { CurrentSequenceName = name });
    }

    public void SetText(string text) => CurrentSequenceName.Text = text;

    [Preview("sequence-name")]
    private static void ShowName()
    {
        Sample.Interface();
        // Using nameof ties the sample text to the class, so a rename cannot leave it behind
        // unnoticed.
        Create(Canvases.For(ScreenOrder.Tooltips)).SetText(nameof(PlayerLevelUpSequence));
    }
}
