/*
 * Builds the manager with its hidden template, and adds it to its box before InitPool copies the
 * views into that.
 */
using Client.Widgets;

namespace Client.Hud.Prompts;

public sealed partial class UIPromptManager
{
    [Screen(ScreenOrder.Prompts)]
    public static UIPromptManager Create(Spot parent)
    {
        var room = Part.Box(parent, "prompts").Inset(20);
        var prompts = new UIPromptManager { PromptTemplate = UITextPrompt.Create(room) };
        room.Object.Add(prompts).InitPool();
        return prompts;
    }
}
