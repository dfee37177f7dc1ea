/*
 * Builds its parts once in Create and refills them in SetData, where a null in the param hides the
 * second text, the icon or the embedded row. Callers fill the panel and then show it. An embedded
 * object belongs to the panel from Embed on: it is destroyed when another takes its place or when
 * hiding ends.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.PanelKit;

/// <summary>Up to two texts, under an icon or under something that the caller has built.</summary>
public sealed class QelLibUIInfoPanel : QelLibUIPanelBase
{
    public Label Content1 = null!;
    public Label Content2 = null!;
    public SceneObject EmbeddedObjectParent = null!;
    public Image Icon = null!;
    public Button CloseButton = null!;
    public Button CloseBackgroundButton = null!;

    private SceneObject? _embeddedObject;

    public static QelLibUIInfoPanel Create(Spot parent)
    {
        var panel = Create(parent, "Information", new QelLibUIInfoPanel());
        var frame = panel.Frame;
        (panel.CloseButton, panel.CloseBackgroundButton) = (frame.CloseKey!.Button, frame.Beside!);
        panel.Icon = Part.Picture(frame.Content, "thing/coin").High(140);
        panel.EmbeddedObjectParent = Part.Row(frame.Content, "embedded", 0, Alignment.MiddleCenter).Object;
        panel.Content1 = TextStyle.Sentence.WriteLines(frame.Content, alignment: Alignment.MiddleCenter);
        panel.Content2 = TextStyle.Body.WriteLines(frame.Content, alignment: Alignment.MiddleCenter).Tinted(Palette.SoftInk);
        return panel;
    }

    public void SetData(QelLibUIInfoParam param)
    {
        // First: a closing that it cuts short destroys what is embedded.
        ReplaceButtons(param.Buttons);
        Title.Say(param.Title);
        Content1.Say(param.Content1);
        Content2.Say(param.Content2).SetActive(param.Content2 is not null);
        Icon.Sprite = param.Icon;
        Icon.SetActive(param.Icon is not null);
        Embed(param);
        PanelBackground.Sprite = param.BackgroundSprite;
        // Go by the value and not by the name: true shows the close key and lets a click beside
        // the panel close it.
        CloseButton.SetActive(param.IsHideCloseButtonActive);
        CloseBackgroundButton.Interactable = param.IsHideCloseButtonActive;
        PanelRect.Width = param.PanelWidth;
    }

    protected override void OnHideEnd(bool visualize)
    {
        _embeddedObject?.Destroy();
        base.OnHideEnd(visualize);
    }

    private void Embed(QelLibUIInfoParam param)
    {
        // Filling the panel again with the same object must keep that object alive, so it is
        // destroyed only if the new one differs.
        if (_embeddedObject != param.EmbeddedObject) _embeddedObject?.Destroy();
        _embeddedObject = param.EmbeddedObject;
        EmbeddedObjectParent.SetActive(_embeddedObject is not null);
        if (_embeddedObject is null) return;

        // Without keeping its world position the object takes its place relative to the row,
        // wherever the caller built it.
        _embeddedObject.SetParent(EmbeddedObjectParent, keepWorld: false);
        param.OnEmbeddedObjectActions?.Invoke(_embeddedObject);
    }
}
