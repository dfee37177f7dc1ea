/*
 * Builds one hidden prompt of two nested boxes: the outer one is placed and sized, the inner one
 * drifts within it and holds the ground and the text.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Hud.Prompts;

public sealed partial class UITextPrompt
{
    internal static UITextPrompt Create(Spot parent)
    {
        var self = Part.Box(parent, "prompt").Hidden();
        var content = Part.Box(self, "content").Filling();
        // Negative insets let the ground reach past the words.
        var ground = Part.Panel(content, "plate/counter").Filling(-18, -18, -6, -6);
        var text = TextStyle.Counter.Write(content, alignment: Alignment.MiddleCenter).Filling().Edged();
        text.Overflow = Overflow.Visible;
        return self.Object.Add(new UITextPrompt { Container = content, BgImage = ground, Text = text });
    }
}
