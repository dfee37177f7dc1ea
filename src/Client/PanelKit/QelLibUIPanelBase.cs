using Client.Interface.Dialogs;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.PanelKit;

/// <summary>A panel whose keys are made anew for each content.</summary>
public abstract class QelLibUIPanelBase : UIDialog
{
    public UiRect PanelRect = null!;
    public Image PanelBackground = null!;
    public SceneObject ButtonsParent = null!;
    public Label Title = null!;

    /// <summary>After a click on any of its keys.</summary>
    public UIAudioTypes AudioClip = UIAudioTypes.Confirm;

    public List<SceneObject> Buttons { get; private set; } = [];

    public void DeleteOldButtons()
    {
        foreach (var button in Buttons) button.Destroy();
    }

    public void CreateButtonsByType(List<QelLibUIParamBase> buttons, bool disableButtonOnClick)
    {
        Buttons = [];
        foreach (var record in buttons)
        {
            var button = record.GetTemplate().Load()!.Copy(ButtonsParent);
            Buttons.Add(button);
            record.IniButton(button, () => AfterClick(button, disableButtonOnClick));
        }
        Frame.MainKey = buttons is [{ TakesEnter: true }, ..] ? Buttons[0].Get<Key>() : null;
    }

    /// <summary>Gives the panel a frame with a foot for its keys.</summary>
    protected static T Create<T>(Spot parent, string sign, T panel) where T : QelLibUIPanelBase
    {
        var frame = Frame.Question(parent, null, sign);
        (panel.PanelRect, panel.PanelBackground) = (frame.Window!.Get<UiRect>()!, frame.Window.Get<Image>()!);
        (panel.Title, panel.ButtonsParent) = (frame.Title, frame.Foot.Object);
        return frame.Dress(panel);
    }

    /// <summary>A text that takes no room without words.</summary>
    protected static void SayIfAny(Label label, Term? text) => label.Say(text).SetActive(label.Text.Length > 0);

    protected void ReplaceButtons(List<QelLibUIParamBase> buttons, bool disableButtonOnClick = false)
    {
        // The answer to one content may be the next, which must not fade with it.
        if (!IsShowingDialog) Tweener?.EndTween();
        DeleteOldButtons();
        CreateButtonsByType(buttons.FindAll(static button => !button.IsLeftOut), disableButtonOnClick);
    }

    private void AfterClick(SceneObject button, bool disable)
    {
        AudioManager.Current?.PlayOneShot(AudioClip);
        if (disable && button.IsAlive()) button.Get<Button>()!.Interactable = false;
    }
}
