using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A thing on a coloured stage with rays.</summary>
public sealed class StagePicture : Component
{
    /// <summary>Pictures of vehicles leave room above and below, so they may be higher than their stage.</summary>
    public const float VehicleZoom = 1.36f;

    private const float SideShare = 0.03f;

    public Image Stage = null!;
    public Image Picture = null!;

    public Tone Tone { set => Stage.Sprite = new($"stage/{value}"); }

    public void Show(Sprite? picture, Tone tone) => (Picture.Sprite, Tone) = (picture, tone);

    /// <param name="parent">Where it goes.</param>
    /// <param name="tone">Until it's shown with another.</param>
    /// <param name="zoom">The picture's height as a share of the stage's. It's never wider than the stage.</param>
    public static StagePicture Create(Spot parent, Tone tone = Tone.Blue, float zoom = 0.94f)
    {
        var stage = Part.Panel(parent, $"stage/{tone}");
        var picture = Part.Slot(stage).Filling();
        (picture.Rect.AnchorMin, picture.Rect.AnchorMax) = (new(SideShare, (1 - zoom) / 2), new(1 - SideShare, (1 + zoom) / 2));
        return stage.Object.Add(new StagePicture { Stage = stage, Picture = picture });
    }
}
