using Engine.Interface;
using Engine.Storage;

namespace Client.Cheats;

// Modules of the guided start, out of their order.
public sealed partial class CheatConsole
{
    private const string DisableTutorialKey = "DisableTutorial";

    public Label TutorialToggleText = null!;

    private static bool IsTutorialDisabled => Settings.GetText(DisableTutorialKey, "No") == "Yes";

    public void UpdateTutorialButtons() => TutorialToggleText.Text = IsTutorialDisabled ? "Tutorial Disabled " : "Tutorial Enabled";

    public void ToggleTutorial()
    {
        var answer = IsTutorialDisabled ? "No" : "Yes";
        Settings.Set(DisableTutorialKey, answer);
        LogNoTrace("Tutorial disabled:" + answer);
        UpdateTutorialButtons();
    }

    private void FillTutorial(CheatPage page)
    {
        TutorialToggleText = page.AddKeys(("Tutorial Enabled", ToggleTutorial))[0].Caption;
    }
}
