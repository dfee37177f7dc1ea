/*
 * Holds the one cheat panel, loads it, shows and hides it, and ties it to the back button. Check
 * runs when a world is ready and loads the panel if the player may use cheats and no living one
 * exists. The static methods reach it through Current and do nothing without it. Open, Close and
 * TogglePanel all end in SetPanelVisible, which sets the flag, the visible object and the back
 * button handler together. OnStart fills texts and dropdowns once, while Refresh reads changing
 * values again at each opening.
 */
using Client.Cameras;
using Client.Connection;
using Client.Diagnostics;
using Client.Flows;
using Client.Interface.Navigation;
using Client.Services.Ads;
using Client.Startup;
using Client.Widgets;
using Engine.Logs;
using Engine.Running;
using Engine.Scenes;
using Simulation.Contracts;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Client.Cheats;

/// <summary>Where developers change the running game. It is loaded for players whom the server allows it, and speaks only English.</summary>
public sealed partial class CheatConsole : Component, IBackButtonHandler
{
    private const string TemplateName = "Canvas CheatConsole";

    private static CheatConsole? _instance;

    /// <summary>All that is seen of it.</summary>
    public SceneObject Console = null!;

    public GameState GameUIState;
    public Key RewardedAdsAvailabilityButton = null!;

    private bool _isPanelVisible;

    /// <summary>
    /// Static values would otherwise outlast the run, so their defaults are put back at its end.
    /// BlockNetwork goes through its property, which also lifts the block in NetworkConnection.
    /// </summary>
    static CheatConsole() => Statics.AtEnd(static () => (RewardedAdsAvailable, BlockNetwork, UIHidden) = (true, false, false));

    public static bool RewardedAdsAvailable { get; set; } = true;

    /// <summary>Holds back all that the links report, until it is off again.</summary>
    public static bool BlockNetwork { get => NetworkConnection.IsBlocked; set => NetworkConnection.IsBlocked = value; }

    public static bool UIHidden { get; set; }
    /// <summary>
    /// Also false when no panel is loaded, since the pattern doesn't match null.
    /// </summary>
    public static bool IsPanelVisible => Current is { _isPanelVisible: true };

    /// <summary>
    /// Returned by reference, so a caller can write to GameUIState itself through it.
    /// </summary>
    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => false;

    /// <summary>
    /// The field may still refer to a panel that has been destroyed. Turning that into null here
    /// lets callers rely on a plain null check.
    /// </summary>
    internal static CheatConsole? Current => _instance.IsAlive() ? _instance : null;

    // The panel outlives the world, so there may be none.
    private static PlayerData? Player => PlayerData.Client;
    /// <summary>
    /// Null without a world. Calls written as Sender?. are then skipped, and their arguments aren't
    /// worked out either.
    /// </summary>
    private static SandboxEventSender? Sender => SandboxData.Client?.SendEvent;

    /// <summary>Loads the panel for a player whom the server allows it.</summary>
    [WorldReady(LoadStep.Cheats)]
    public static void Check()
    {
        // Comes before the permission check, so the UI console is told for players without cheats
        // too.
        UIConsole.OnConsoleOrCheatStateChange();
        if (!PlayerData.CheatsEnabled) return;

        // The panel survives a change of scene, so a later world usually finds it still there; a
        // second copy would replace it in _instance and leave the first one orphaned.
        if (Current is null) Load();
        LogNoTrace("Load cheat console", _instance);
    }

    public static void ShowPanel() => Current?.Open();
    public static void HidePanel() => Current?.Close();
    public static void TogglePanel() => Current?.SetPanelVisible(!IsPanelVisible);

    public static void LogNoTrace(params object?[] values) => Logger.LogNoTrace([nameof(CheatConsole), .. values]);
    public static void LogWarningNoTrace(params object?[] values) => Logger.LogWarningNoTrace([nameof(CheatConsole), .. values]);

    public void Open() => SetPanelVisible(true);
    public void Close() => SetPanelVisible(false);

    public void OpenConsole()
    {
        // Closed first, so that the panel has given up the back button before the other console is
        // shown.
        Close();
        UIConsole.Current?.Show();
    }

    public void SetPanelVisible(bool state)
    {
        _isPanelVisible = state;
        Console.SetActive(state);
        if (state)
        {
            // The values shown can change while the panel is closed, so they are read again at
            // each opening.
            Refresh();
            Register();
        }
        else Unregister();
    }

    public void NavigateBack(bool visualize = true) => Close();
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    public void ToggleRewardedAdAvailability()
    {
        RewardedAdsAvailable = !RewardedAdsAvailable;
        // The key is lit while ads are switched off, so its state is the opposite of the flag.
        RewardedAdsAvailabilityButton.IsChosen = !RewardedAdsAvailable;
        if (RewardedAdsAvailable) AdManager.RewardedAvailable();
        else AdManager.RewardedUnavailable();
    }

    /// <summary>
    /// Needs the pages to be built already, because it writes to their labels and dropdowns.
    /// ShowGeneralButton picks the first page to be seen, as all of them are created hidden.
    /// </summary>
    protected override void OnStart()
    {
        UpdateConnectButtons();
        UpdateTutorialButtons();
        ShowGeneralButton();
        UpdateLastUpdateTranslationsText();
        PopulateVehicleDropdown();
        PopulateCosmeticBuildingDropdown();
    }

    private static void Load()
    {
        // The template has to exist and to carry a CheatConsole; there is no fallback.
        _instance = Templates.Load(TemplateName)!.Copy().Get<CheatConsole>()!;
        _instance.Object.Survive();
    }

    /// <summary>Written whether or not the log is switched on, so that the key doesn't seem to have worked.</summary>
    private static void SayWithoutEffect(string reason) => Log.Line($"{nameof(CheatConsole)} no effect: {reason}");

    private void Refresh()
    {
        LanguageText.Text = "Language: " + Texts.Language;
        currentLanguageText.Text = Texts.Language;
        timeSlider.SetActive(ClientConnectionManager.LocalMode);
        connLocal.SetActive(false);
        // Without a camera the zoom slider and its text keep what they last showed.
        if (CameraScript.Current is { } view)
        {
            zoomSensitivySlider.Value = view.ZoomSpeedMultiplier;
            zoomSensitivyText.Text = $"Zoom sensitivity: {view.ZoomSpeedMultiplier:F0}";
        }
        ContractAvailableCount.Text = $"Available Count: {ContractManager.GetAvailableCount(Player, SandboxData.Client)}";
    }
}
