/*
 * Builds a round button whose look depends on two things: the button's own state and IsChosen,
 * which its owner sets. Create binds StateChanged to Refresh, which paints face, picture and ring
 * from both. A click doesn't change IsChosen by itself.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A round key with the picture of a thing, to pick that thing from a row. Gold when it's chosen.</summary>
public sealed class RoundKey : Component
{
    // of the key's size
    private const float PictureShare = 0.72f;

    public Button Button = null!;
    public Image Face = null!;
    public Image Picture = null!;
    public Image Ring = null!;

    public bool IsChosen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    }

    public Signal Clicked => Button.Clicked;

    public static RoundKey Create(Spot parent, string picture)
    {
        var face = Part.Add<Image>(parent, "round key").Stock();
        var key = new RoundKey { Face = face, Button = face.Object.Add<Button>() };
        key.Ring = Part.Picture(face, "ring/round").Filling();
        key.Picture = Part.Picture(face, picture);
        // With a share of 0.72 the anchors run from 0.14 to 0.86, so the picture stays centred and
        // grows with the key; the zero SizeDelta adds nothing to that.
        key.Picture.Rect.AnchorMin = new((1 - PictureShare) / 2, (1 - PictureShare) / 2);
        key.Picture.Rect.AnchorMax = Vector2.One - key.Picture.Rect.AnchorMin;
        key.Picture.Rect.SizeDelta = Vector2.Zero;
        face.Object.Add<PressSound>();
        key.Button.StateChanged.Bind(key.Refresh);
        key.Refresh();
        face.Object.Add(key);
        return key;
    }

    protected override void OnEnabled() => Refresh();

    private void Refresh()
    {
        var state = Button.State;
        // Being chosen wins over the pointer, so a chosen key keeps its face while the pointer is
        // over it.
        Face.Sprite = new(IsChosen ? "round/chosen" : state == ControlState.Over ? "round/over" : "round");
        Picture.Alpha = state == ControlState.Off ? 0.4f : 1;
        Picture.Object.LocalScale = Vector3.One * (state == ControlState.Pressed ? 0.9f : 1);
        Ring.Object.SetActive(Button.IsFocused);
    }
}
