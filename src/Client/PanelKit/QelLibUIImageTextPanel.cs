/*
 * Shows a title, a text and keys under one fixed picture. Create builds the parts once; SetData
 * then refills them for each use, the keys through ReplaceButtons of the base class.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.PanelKit;

/// <summary>A text under a picture that never changes.</summary>
public sealed class QelLibUIImageTextPanel : QelLibUIPanelBase
{
    public Label Description = null!;

    private bool _allowBackNavigation = true;

    public override bool AllowBackNavigation => _allowBackNavigation;

    public static QelLibUIImageTextPanel Create(Spot parent)
    {
        var panel = Create(parent, "Information", new QelLibUIImageTextPanel());
        Part.Picture(panel.Frame.Content, "thing/amy-pointing").High(190);
        panel.Description = TextStyle.Sentence.WriteLines(panel.Frame.Content, alignment: Alignment.MiddleCenter);
        return panel;
    }

    public void SetData(QelLibUIImageTextParam param)
    {
        Title.Say(param.Title);
        Description.Say(param.Content);
        // One flag rules three ways out together: back navigation, a click beside the panel and
        // the close key. With false, the content's own keys have to close the panel.
        _allowBackNavigation = Frame.Beside!.Interactable = param.AllowBackNavigation;
        Frame.CloseKey!.SetActive(param.AllowBackNavigation);
        ReplaceButtons(param.Buttons);
    }
}
