/*
 * Shows a figure beside a text, with answers below. Create builds the empty panel once; SetData
 * then fills it in two halves, SetDialogData for the words and the figure and SetButtons for the
 * answers and the ways to close. Either half can be called alone, and replaces what it set before.
 * The red key's action is kept in a field, and Close runs it instead of hiding the panel.
 */
using Client.Interface.Controls;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.PanelKit;

/// <summary>Somebody from the company speaks to the player.</summary>
public sealed class QelLibUICharacterPanel : QelLibUIPanelBase
{
    private const float FigureSize = 300, FigureOverhang = 64;

    public Label Description = null!;
    public SceneObject CharacterParent = null!;
    public SceneObject CloseButton = null!;

    private bool _allowBackNavigation = true;
    private SceneObject? _characterObject;
    private Action? _panelCloseAction;

    public override bool AllowBackNavigation => _allowBackNavigation;

    public static QelLibUICharacterPanel Create(Spot parent)
    {
        var panel = Create(parent, "Message", new QelLibUICharacterPanel());
        var frame = panel.Frame;
        panel.CloseButton = frame.CloseKey!.Object;
        panel.CharacterParent = Part.Box(panel.PanelRect, "figure").At(Alignment.LowerLeft, -FigureOverhang, -10, FigureSize, FigureSize).Free().Object;
        // Keeps the text clear of the figure, which reaches 300 - 64 = 236 into the panel; less
        // 44, that leaves a padding of 192.
        frame.Window!.Body.Get<ColumnLayout>()!.Padding = new(FigureSize - FigureOverhang - 44, 0, 0, 0);
        panel.Description = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleLeft);
        panel.Description.TakesHits = true;
        panel.Description.Object.Add(new TextLinkInteraction { OpenURL = true });
        return panel;
    }

    /// <summary>The copy that is made of it next has the pose.</summary>
    public static SceneObject? GetCharacterTemplate(Character character, CharacterPose pose) => TutorialDialogCharacter.GetTemplate(character, pose);

    public void SetData(QelLibUICharacterParam param)
    {
        SetDialogData(param);
        SetButtons(param);
    }

    public void SetDialogData(QelLibUICharacterParam param)
    {
        Title.Say(param.Title);
        _allowBackNavigation = param.AllowBackNavigation;
        SayIfAny(Description, param.Content);
        // The old figure goes first, or each new text would add another. Without a template the
        // field becomes null and nobody is shown.
        _characterObject?.Destroy();
        _characterObject = GetCharacterTemplate(param.Character, param.CharacterPosition)?.Copy(CharacterParent);
        PanelRect.Width = param.PanelWidth;
        // Changes only the colour of the area beside the panel; whether it takes clicks is up to
        // SetButtons.
        Frame.Beside!.Object.Get<Graphic>()!.Color = param.IsDimmed ? Frame.Dimming : default;
    }

    public void SetButtons(QelLibUICharacterParam param)
    {
        ReplaceButtons(param.Buttons, param.DisableButtonOnClick);
        CloseButton.SetActive(param.EnableCloseDialogButtons);
        // Goes with the red key, so that a panel that must be answered can't be left by a click
        // beside it.
        Frame.Beside!.Interactable = param.EnableCloseDialogButtons;
        _panelCloseAction = param.CloseDialogAction;
    }

    public void CloseButtonPressed() => _panelCloseAction?.Invoke();

    public override void Close()
    {
        // A red key that nobody listens to would be a dead end.
        if (_panelCloseAction is null) Hide();
        else CloseButtonPressed();
    }
}
