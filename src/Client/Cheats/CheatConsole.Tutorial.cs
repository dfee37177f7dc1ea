/*
 * Switches the tutorial on or off and starts single modules on demand. StartModule runs a module
 * in the game as it stands, while ResetGameToInvokeModule sends an event that puts the player back
 * to the level where the module's trigger begins. Both hide the console first. The on/off choice
 * is kept in the settings as "Yes" or "No".
 */
using Client.Tutorial;
using Client.Tutorial.Modules;
using Engine.Interface;
using Engine.Storage;
using Simulation.Configuration;

namespace Client.Cheats;

// Modules of the guided start, out of their order.
public sealed partial class CheatConsole
{
    private const string DisableTutorialKey = "DisableTutorial";

    /// <summary>The coins that the first module earns, and the second one spends on its road.</summary>
    private const int CoinsOfTheFirstLevel = 450;

    public Label TutorialToggleText = null!;
    public TextField TutorialModuleText = null!, TutorialModuleResetText = null!, TutorialStateID = null!;

    /// <summary>
    /// With nothing stored the answer is "No", so the tutorial counts as enabled; only the exact
    /// text "Yes" disables it.
    /// </summary>
    private static bool IsTutorialDisabled => Settings.GetText(DisableTutorialKey, "No") == "Yes";

    public static void TutorialActiveButtons() => GameInputManager.SetActiveButtonsEnabled(true);

    public void UpdateTutorialButtons() => TutorialToggleText.Text = IsTutorialDisabled ? "Tutorial Disabled " : "Tutorial Enabled";

    public void ToggleTutorial()
    {
        // This is the new value, the opposite of the stored one. It has to be stored before
        // UpdateTutorialButtons, which reads the setting again for its label.
        var answer = IsTutorialDisabled ? "No" : "Yes";
        Settings.Set(DisableTutorialKey, answer);
        LogNoTrace("Tutorial disabled:" + answer);
        UpdateTutorialButtons();
    }

    public void TutorialInit()
    {
        Console.SetActive(false);
        TutorialTrigger.TutorialHandler.InitCustomModule(TutorialModuleText.Text);
    }

    public void TutorialReset()
    {
        Console.SetActive(false);
        TutorialTrigger.ResetModule(TutorialModuleResetText.Text);
    }

    public void TutorialInitModule1()
    {
        TutorialTrigger.ResetModuleByType(TutorialModule.Module1);
        // The second module is reset as well, because a start at the first puts the player back
        // before both.
        TutorialTrigger.ResetModuleByType(TutorialModule.Module2);
        ResetGameToInvokeModule(TutorialModule.Module1, extraCoins: 0);
    }

    public void TutorialInitModule2()
    {
        TutorialTrigger.ResetModuleByType(TutorialModule.Module2);
        // Adds what the first module would have earned: with 1000 starting coins, the player would
        // begin with 1450.
        ResetGameToInvokeModule(TutorialModule.Module2, CoinsOfTheFirstLevel);
    }

    public void TutorialInitBigBoy_ANDROID() => SayWithoutEffect($"the game has no module of the kind {TutorialModule.BigBoy_OLD_ANDROID}");
    public void TutorialInitBigBoy_IOS() => StartModule(TutorialModule.BigBoy);
    public void TutorialInitMiniJob() => StartModule(TutorialModule.MiniJob);
    public void TutorialInitNameCreator() => StartModule(TutorialModule.MiniNameCreator);

    private void StartModule(TutorialModule kind)
    {
        Console.SetActive(false);
        TutorialTrigger.ResetModuleByType(kind);
        // The handler starts modules by name, so the kind is first turned into its info. A kind
        // without one is only logged, after the console has been hidden and the reset made.
        if (TutorialTrigger.LoadModuleInfo(kind) is { } info) TutorialTrigger.TutorialHandler.InitModule(info.Name, 0, ForceSpecialStage.Entry);
        else SayWithoutEffect($"the game has no module of the kind {kind}");
    }

    private void ResetGameToInvokeModule(TutorialModule kind, int extraCoins)
    {
        Console.SetActive(false);
        // Without a trigger there is no level to go back to, so this leaves before a step is
        // stored or any progress is reset.
        if (TutorialTrigger.GetModuleInfo(kind)?.Trigger is not { } trigger) return;

        // Stored ahead of the reset event, so the step is already in place when the reset takes
        // effect. An empty field, or text that is no whole number, stores 0.
        Settings.Set(TutorialTrigger.DebugStepKey, int.TryParse(TutorialStateID.Text, out var step) ? step : 0);
        var start = Parameters.Current;
        Sender?.PlayerResetProgressCheat(
            nameof(ResetGameToInvokeModule), trigger.LevelRange.StartLevel, start.StartingCoins + extraCoins, start.StartingFuel, start.StartingNotes);
    }
}
