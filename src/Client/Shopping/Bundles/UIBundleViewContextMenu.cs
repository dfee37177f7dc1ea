/*
 * Shows a small menu of explanations beside a target, together with a button over the whole screen
 * that catches clicks outside it. The button is a sibling of the menu, not a child, so Show and
 * Hide have to switch it separately. They also register the menu with the BackButtonManager and
 * take it off again, which is how NavigateBack gets its call while the menu is open.
 */
using Client.Flows;
using Client.Interface.ContextMenus;
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;

namespace Client.Shopping.Bundles;

/// <summary>Explains the bars on the back of an offer's card. Any click closes it, and so does Escape.</summary>
public sealed class UIBundleViewContextMenu : UIContextMenuBase, IBackButtonHandler
{
    /// <summary>As large as the screen, below the menu.</summary>
    public Button HideButton = null!;

    private GameState _gameUIState = GameState.Modal;

    public ref GameState GameState => ref _gameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => true;

    public static UIBundleViewContextMenu Create(Spot parent)
    {
        var beside = Part.Add<Touchable>(parent, "beside").Filling().Hidden().Object.Add<Button>();
        var menu = Create(parent, new UIBundleViewContextMenu { HideButton = beside }, UIPivot.Left);
        beside.Clicked.Bind(menu.Hide);
        TextStyle.Body.WriteLines(menu.Content, "Shopping/BARS_EXPLAINED").Wide(340);
        return menu;
    }

    public void Show(UiRect target)
    {
        Target = target;
        HideButton.SetActive(true);
        Register();
        Show();
    }

    public override void Hide()
    {
        // The bundle view calls this whenever it closes, even if the menu was never opened, so a
        // hidden menu must not be unregistered.
        if (!IsVisible) return;

        HideButton.SetActive(false);
        Unregister();
        base.Hide();
    }

    public void NavigateBack(bool visualize = true)
    {
        Target = null;
        Hide();
    }

    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);
}
