/*
 * Floats a menu at a tapped row, with one key that removes and one that opens an alliance's
 * details. The owner calls SetData first, which sets the target and binds the keys, and then Show.
 * Hide clears the target, stops the countdown and gives up the back button. The countdown works on
 * the confirm element's own key: it locks it and writes the time left over its caption.
 */
using Client.Flows;
using Client.Interface.ContextMenus;
using Client.Interface.Controls;
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Simulation.Localization;

namespace Client.Leaderboards;

/// <summary>Offers all that can be done with a row of a board: end a friendship, or look at an alliance.</summary>
public sealed class UILeaderboardContextMenu : UIContextMenuBase, IBackButtonHandler
{
    private const string RemoveTerm = "General/REMOVE_TEXT";
    private const int RemoveCooldownSeconds = 3;

    public GameState GameUIState = GameState.Modal;
    public ConfirmElement RemoveConfirm = null!;
    public Button RemoveButton = null!, AllianceDetailsButton = null!;
    public Label RemoveText = null!;

    /// <summary>All around it.</summary>
    public Button HideButton = null!;

    private Routine? _countdown;

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => false;

    /// <param name="parent">As large as the screen.</param>
    public static UILeaderboardContextMenu Create(Spot parent)
    {
        // Fills the parent but is switched on only between Show and Hide, so it catches taps
        // beside the menu just while that is open.
        var beside = Part.Add<Touchable>(parent, "beside").Filling().Hidden().Object.Add<Button>();
        var menu = Create(parent, new UILeaderboardContextMenu { HideButton = beside }, UIPivot.Bottom);
        beside.Clicked.Bind(menu.Hide);
        menu.RemoveConfirm = AsKey(ConfirmElement.Create(menu.Content, Tone.Red, RemoveTerm, "AccountRemove"));
        var removeKey = menu.RemoveConfirm.Get<Key>()!;
        (menu.RemoveButton, menu.RemoveText) = (removeKey.Button, removeKey.Caption);
        menu.AllianceDetailsButton = menu.AddKey(Tone.Blue, "Alliance/ALLIANCES_DETAILS_TEXT").Button;
        return menu;
    }

    /// <summary>Shows a key for each action that is given.</summary>
    public void SetData(UiRect row, Action? onRemove, Action? onViewAllianceDetails)
    {
        Target = row;
        // A cooldown begun for one row must not keep the key locked for the next.
        StopCountdown();
        RemoveConfirm.SetElement(onRemove, "General/LEADERBOARDS_FRIEND_REMOVE_BUTTON_TOOLTIP");
        AllianceDetailsButton.SetActive(onViewAllianceDetails is not null);
        ActionToButton(AllianceDetailsButton, onViewAllianceDetails);
    }

    /// <summary>Keeps the key from being used for a few seconds, which it counts down.</summary>
    public void SetRemoveCountdown()
    {
        // Without this, two routines could write to the same caption.
        StopCountdown();
        _countdown = StartRoutine(CountDown());
    }

    public void StopCountdown()
    {
        _countdown?.Stop();
        ReleaseRemoveKey();
    }

    public override void Show()
    {
        // SetData alone moves an open menu to another row; going on here would register the back
        // handler a second time.
        if (IsVisible) return;

        base.Show();
        HideButton.SetActive(true);
        Register();
    }

    public override void Hide() => Hide(visualize: true);

    public void NavigateBack(bool visualize = true)
    {
        if (!IsIgnoreHideAndClear) Hide(visualize);
    }

    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);

    private void Hide(bool visualize)
    {
        // The panel calls Hide without asking whether the menu is open, so a closed one must not
        // unregister again.
        if (!IsVisible) return;

        base.Hide();
        Target = null;
        StopCountdown();
        HideButton.SetActive(false);
        Unregister(visualize);
    }

    private IEnumerator<Wait?> CountDown()
    {
        RemoveButton.Interactable = false;
        for (var seconds = RemoveCooldownSeconds; seconds > 0; seconds--)
        {
            // The lambda may be read later, so it captures a value made for this pass; the loop
            // variable is shared by all passes and would have moved on.
            var left = QelTimespan.FromSeconds(seconds);
            RemoveText.Say(Term.Of(() => left.ToStringLocalizedReadableShortPartial()));
            yield return Wait.Seconds(1);
        }
        ReleaseRemoveKey();
    }

    /// <summary>
    /// Reached both when the countdown runs out after three seconds and when it is stopped early,
    /// so the key comes back either way.
    /// </summary>
    private void ReleaseRemoveKey()
    {
        (_countdown, RemoveButton.Interactable) = (null, true);
        RemoveText.Say(RemoveTerm);
    }
}
