using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.Tutorial;
using Engine.Pointing;
using Engine.Running;

namespace Client.Flows;

/// <summary>Keeps the open screens as a stack, one of each kind at most. The one on top decides about HUD and map, and is the first to close.</summary>
public sealed partial class BackButtonManager : SceneSingleton<BackButtonManager>
{
    private readonly List<IBackButtonHandler> _registeredHandlers = [];

    static BackButtonManager() => Statics.AtReload(static () => (IgnoreBackButton, OnBackButton) = (false, null));

    /// <summary>A step back is swallowed.</summary>
    public static bool IgnoreBackButton { get; set; }

    /// <summary>Runs once, after the next step back that closes something.</summary>
    public static Action? OnBackButton { get; set; }

    /// <summary>The open screens, from the bottom up, for whoever looks for a fault.</summary>
    public string[] Stack { get; private set; } = [];

    public IReadOnlyList<IBackButtonHandler> Handlers => _registeredHandlers;
    public IBackButtonHandler? Top => _registeredHandlers.Count > 0 ? _registeredHandlers[^1] : null;

    public static void RegisterHandler(IBackButtonHandler handler, bool visualize = true) => Current?.Register(handler, visualize);
    public static void UnregisterHandler(IBackButtonHandler handler, bool visualize = true) => Current?.Unregister(handler, visualize);

    /// <summary>Opens a screen in place of the one on top, unless that one must stay.</summary>
    public static void TransitionToState(Action? to, bool exitCurrent = true)
    {
        if (TutorialTrigger.IsActive && UIManager.SettingsDialog is { IsOpen: true }) return;
        if (Current is not { } manager) return;

        if (exitCurrent && manager.Top is { } top)
        {
            if (!top.AllowBackNavigation) return;
            manager.CloseForAnother(top);
            if (top.IsMenu && manager.Top is { } owner) manager.CloseForAnother(owner);
        }
        to?.Invoke();
    }

    /// <summary>Closes all screens and goes on, unless one of them must stay.</summary>
    public static void SetState(Action? to)
    {
        if (Current is { } manager && manager.TryCloseAll()) to?.Invoke();
    }

    public static void SetDefaultState() => SetState(static () => UIGameState.Move(UIGameState.SetState(UIGameState.Default)));

    /// <summary>Closes all screens but leaves HUD and map as they are.</summary>
    public static void ClearStates() => Current?.TryCloseAll();

    /// <summary>A step back, unless what lies on top is of this kind.</summary>
    /// <returns>Whether anything was closed: then the click was for that.</returns>
    public static bool AllowTransitionOrEscape(Type? target)
    {
        if (Current is not { } manager || target?.IsInstanceOfType(manager.Top) == true) return false;

        var isMenu = manager.Top is { IsMenu: true };
        if (!manager.NavigateBack()) return false;
        if (isMenu) AllowTransitionOrEscape(target);
        return true;
    }

    /// <inheritdoc cref="AllowTransitionOrEscape(Type)"/>
    public static bool AllowTransitionOrEscape(IBackButtonHandler target) => AllowTransitionOrEscape(target.GetType());

    public static bool AllowTransitionOrEscape() => Current is { } manager && manager.NavigateBack();

    /// <summary>Asks first.</summary>
    public static void ExitGame() => UIExitDialog.Current?.Show();

    public void Register(IBackButtonHandler handler, bool visualize = true)
    {
        var below = GetGameState();
        if (!_registeredHandlers.Exists(other => other.GetType() == handler.GetType())) _registeredHandlers.Add(handler);
        if (visualize) UIGameState.Move(handler.InheritGameState ? below : handler.GameState);
        RebuildStack();
    }

    public void Unregister(IBackButtonHandler handler, bool visualize = true)
    {
        var wasAlone = _registeredHandlers.Count == 1;
        _registeredHandlers.RemoveAll(other => other.GetType() == handler.GetType());
        if (visualize) UIGameState.Move(wasAlone ? UIGameState.ExitState(handler.GameState, GetGameState()) : UIGameState.SetState(GetGameState()));
        RebuildStack();
    }

    /// <returns>Whether the step was taken, or swallowed.</returns>
    public bool NavigateBack()
    {
        if (IgnoreBackButton) return true;

        Selection.Clear();
        if (Top is not { AllowBackNavigation: true } top) return false;

        top.NavigateBack(visualize: true);
        // Taken first, so that it may ask for the next step as well.
        (var listener, OnBackButton) = (OnBackButton, null);
        listener?.Invoke();
        return true;
    }

    public GameState GetGameState() => Top?.GameState ?? UIGameState.Default;

    public bool CanNavigateBack() => Top?.AllowBackNavigation ?? true;

    /// <summary>Closes everything that may be closed, however it is moving, and leaves the bare map to whoever comes next.</summary>
    public void ClearMap()
    {
        UITooltipManager.Hide();
        UIDialog.FinishAnyShow();
        foreach (var screen in _registeredHandlers.Where(static screen => screen.AllowBackNavigation).Reverse().ToArray())
        {
            screen.NavigateBack();
            (screen as UIDialog)?.TryEndHide();
        }
        HideUI.SafeResume();
    }

    /// <summary>The screens are gone with their scene, so nobody is closed.</summary>
    public void Cleanup()
    {
        Logger.Log("BackButtonManager.Cleanup");
        _registeredHandlers.Clear();
        _bookmarks.Clear();
        RebuildStack();
    }

    protected override void RegisterInstance()
    {
        base.RegisterInstance();
        IgnoreBackButton = false;
    }

    private bool TryCloseAll()
    {
        if (_registeredHandlers.Exists(handler => !handler.AllowBackNavigation)) return false;

        foreach (var handler in _registeredHandlers.ToArray())
        {
            // One that is still coming would refuse to go, and stay on the screen with nobody knowing of it.
            (handler as UIDialog)?.FinishShow();
            handler.NavigateBack(visualize: false);
        }
        _registeredHandlers.Clear();
        _bookmarks.Clear();
        RebuildStack();
        return true;
    }

    private void RebuildStack() => Stack = [.. _registeredHandlers.Select(handler => $"{handler}")];
}
