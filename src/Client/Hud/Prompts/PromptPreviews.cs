/*
 * Repeats three sample prompts every 2.2 seconds: a large one in the middle, one at a corner that
 * ClampContents must move inside, and one on a dark ground.
 */
using Client.Samples;
using Engine.Application;
using Engine.Running;
using Simulation.Localization;
using static Client.Hud.Prompts.UIPromptBase;

namespace Client.Hud.Prompts;

internal static class PromptPreviews
{
    [Preview("prompts")]
    public static void ShowPrompts()
    {
        var prompts = Sample.Screen<UIPromptManager>();
        prompts.Repeat(Prompt, first: 0, every: 2.2f);

        void Prompt()
        {
            // The static calls show nothing unless the manager is active; the call on the instance
            // skips that check.
            UIPromptManager.Prompt(LocalizedTerms.General.HIDEUI_ENABLED, updatePos: false, MoveDirection.Up, 1, 0.2f, new(0, 30), fontSize: 50);
            UIPromptManager.Prompt(Screen.Size, "+12,500 <sprite=1>", direction: MoveDirection.Down);
            prompts.ShowPrompt(Screen.Size / 3, LocalizedTerms.General.ROUTE_CREATED_GENERIC, false, false, false, MoveDirection.Up, useBackground: true);
        }
    }
}
