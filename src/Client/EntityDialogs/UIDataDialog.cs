using Client.Flows;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Interface.Navigation;
using Client.Overlays;
using Client.Routes;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Sounds;

namespace Client.EntityDialogs;

/// <summary>The dialog of one kind of thing on the map. While it is open it is a step on the way back.</summary>
public abstract partial class UIDataDialog<T> : UIDataDialogBase, IBackButtonHandler where T : class, IOverlayData
{
    public GameState GameUIState;
    public UpgradeContext CurrentUpgradeContext;

    [Authored, Optional] private Frame? _frame;

    /// <summary>Whether an upgrade is for this one or for all of its kind.</summary>
    public enum UpgradeContext { Single, All }

    /// <summary>Set before the first showing.</summary>
    [NotAuthored] public T DialogData { get; protected set; } = null!;

    public virtual ref GameState GameState => ref GameUIState;
    public virtual bool AllowBackNavigation => true;
    public virtual bool InheritGameState => false;

    public override void SetData(IOverlayData? data) => DialogData = (T)data!;

    public override void Show()
    {
        Key.PassOverDoubleClick();
        AudioManager.Current?.PlayOneShot(UIAudioTypes.OpenVar1);
        Object.SetActive(true);
        if (_frame is not null) GlobalTweenSettings.DefaultShow(_frame.Mover, _frame.Group);
        Register();
    }

    public sealed override void Hide() => Hide(visualize: true);

    public virtual void Hide(bool visualize)
    {
        Key.PassOverDoubleClick();
        AudioManager.Current?.PlayOneShot(UIAudioTypes.CloseVar1);
        Object.SetActive(false);
        OnHide?.Invoke();
        Unregister(visualize);
    }

    public virtual void NavigateBack(bool visualize = true) => Hide(visualize);
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    public override void UpdatePosition()
    {
        if (IsWorld) Object.Position = DialogData.WorldPosition;
        else Object.LocalPosition = new(LocalPosition.X, LocalPosition.Y, 0);
    }

    internal sealed override void Wear(Frame frame, GameState state)
    {
        (_frame, GameUIState) = (frame, state);
        frame.CloseKey?.Calling(Close);
    }

    protected void UpdateFonts()
    {
        foreach (var label in Object.GetBelow<Label>(evenInactive: true)) LocalizationHelper.UpdateLanguageFont(label);
    }

    /// <summary>Serves the dialogs that may open over the route creator, whose HUD then stays.</summary>
    protected ref GameState LeaveRoomForRoute()
    {
        (GameUIState.HUDPosition, GameUIState.VisibleUI) = UIRouteCreatorPanel.Current?.Route is null
            ? (HUDDisplayInfo.State.ShownAlt, HUDFlags.Resources)
            : (HUDDisplayInfo.State.Compact, HUDFlags.TopPanel);
        return ref GameUIState;
    }

    private void Close()
    {
        if (AllowBackNavigation) NavigateBack();
    }

    /// <summary>An upgrade on offer.</summary>
    /// <param name="Level">To which.</param>
    /// <param name="Cost">The price for all of them.</param>
    /// <param name="Count">How many things it concerns.</param>
    /// <param name="UpgradeAction">The deed of its key.</param>
    /// <param name="IDs">The things to upgrade.</param>
    public record struct UpgradeData(int Level, long Cost, int Count, Action<UpgradeData>? UpgradeAction, List<int> IDs);
}
