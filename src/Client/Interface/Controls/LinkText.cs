using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Hears clicks on the links of the label beside it, which must take hits.</summary>
public abstract class LinkText : Component, IPointerDown, IPointerUp
{
    public bool HighlightOnTap;
    public Color OnTapColor = Color.White, NormalColor = Color.White;

    private int _lastTapId = -1;

    private Label Text => field ??= Get<Label>()!;

    public bool FindLink(Vector2 position, out int id) => (id = Text.FindLink(position)) >= 0;
    public TextLink GetLink(int index) => Text.Links[index];
    public void ColorLink(TextLink linkInfo, Color color) => Text.SetColor(linkInfo.FirstCharacter, linkInfo.Length, color);

    public void OnPointerDown(PointerEvent e)
    {
        if (!HighlightOnTap || !FindLink(e.Position, out var id)) return;
        ColorLink(GetLink(id), OnTapColor);
        _lastTapId = id;
    }

    public void OnPointerUp(PointerEvent e)
    {
        // who drags the text scrolls it
        if (!e.IsDragging && FindLink(e.Position, out var id)) TapLink(id, e.Position);
        // the click may have brought another text
        if (_lastTapId >= 0 && _lastTapId < Text.Links.Count) ColorLink(GetLink(_lastTapId), NormalColor);
        _lastTapId = -1;
    }

    public abstract void TapLink(int index, Vector2 position);
}
