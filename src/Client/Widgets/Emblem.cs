using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>An alliance's arms: a frame, a field and a figure, each a sign in its colour.</summary>
public sealed class Emblem : Component
{
    private const float FrameShare = 0.93f;

    /// <summary>A navy copy of the frame, a little larger.</summary>
    public Image Outline = null!;
    public Image Frame = null!;
    public Image Field = null!;
    public Image Figure = null!;

    public void Show((Sprite? Sign, Color Color) frame, (Sprite? Sign, Color Color) field, (Sprite? Sign, Color Color) figure)
    {
        (Frame.Sprite, Frame.Color) = frame;
        (Field.Sprite, Field.Color) = field;
        (Figure.Sprite, Figure.Color) = figure;
    }

    public static Emblem Create(Spot parent)
    {
        var box = Part.Box(parent, "emblem").Stock();
        return box.Object.Add(new Emblem
        {
            Outline = Part.Sign(box, "Shield").Covering(FrameShare).Tinted(Palette.Ink),
            Frame = Part.Sign(box, "Shield").Covering(FrameShare).Tinted(Palette.Of(Tone.Gold)),
            Field = Part.Sign(box, "Shield").Covering(0.73f).Tinted(Palette.Of(Tone.Blue)),
            Figure = Part.Sign(box, "Anchor").Covering(0.45f).Tinted(Palette.Of(Tone.Gold)),
        });
    }

    protected override void OnAfterWorld()
    {
        // a screen may hold the three images and nothing else
        Outline.Sprite = Frame.Sprite;

        // pictures lie on whole pixels, so an edge of one and a bit would be missing at one side
        var box = Get<UiRect>()!;
        var pixel = 1 / (box.Canvas?.ScaleFactor ?? 1);
        var edge = MathF.Ceiling(box.Height * (1 - FrameShare) / 2 / pixel) * pixel;
        Outline.Get<UiRect>()!.SizeDelta = Vector2.One * 2 * edge;
    }
}
