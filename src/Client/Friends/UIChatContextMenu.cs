/*
 * Shows a menu of keys for dealing with another player, tied to the row that was clicked. SetData
 * comes first: it takes the target and builds the keys from the given records, and Show then
 * displays them. Show and Hide also keep the menu registered for the back button while it is
 * visible.
 */
using Client.Flows;
using Client.Interface.ContextMenus;
using Client.Interface.Navigation;
using Client.Interface.Tooltips;
using Client.PanelKit;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Friends;

/// <summary>Offers all that can be done about another player; its keys are made anew for each one.</summary>
public sealed class UIChatContextMenu : UIContextMenuBase, IBackButtonHandler
{
    public bool InheritState = true;
    public GameState GameUIState;

    public List<SceneObject> Buttons { get; } = [];

    public ref GameState GameState => ref GameUIState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => InheritState;

    public static UIChatContextMenu Create(Spot parent) => Create(parent, new UIChatContextMenu(), UIPivot.Right);

    public void SetData(QelLibContextParam param)
    {
        Target = param.RectTransformTarget;
        Object.ToFront();
        foreach (var button in Buttons) button.Destroy();
        Buttons.Clear();

        foreach (var record in param.Buttons)
        {
            var button = record.GetTemplate().Load()!.Copy(Content.Object);
            Buttons.Add(button);
            record.IniButton(button, null);

            // The record leaves a key unbound that counts down.
            if (record is QelLibUIContextButtonParam { Timespan: not null, OnButtonClick: { } clicked })
                button.Get<Button>()!.Clicked.Add(clicked);
        }
    }

    public override void Show()
    {
        // Registers only on the change from hidden to visible, so a second Show while open adds no
        // second handler; IsVisible has to be read before the base call changes it.
        if (!IsVisible) Register();
        base.Show();
    }

    public override void Hide()
    {
        if (IsVisible) Unregister();
        base.Hide();
    }

    public void HideAndClear()
    {
        // While IsIgnoreHideAndClear is set, the target and the open menu both stay as they are.
        if (IsIgnoreHideAndClear) return;

        Target = null;
        Hide();
    }

    /// <summary>
    /// True means the menu was open on this very rect, which lets the caller treat a second click
    /// as closing.
    /// </summary>
    public bool HideAndClearIfPossible(UiRect rect)
    {
        if (!IsVisible || !IsSameTarget(rect)) return false;

        HideAndClear();
        return true;
    }

    public void NavigateBack(bool visualize = true) => Hide();
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize);
}
