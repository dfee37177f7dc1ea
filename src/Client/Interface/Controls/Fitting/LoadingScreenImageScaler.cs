using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls.Fitting;

/// <summary>Lets a picture cover its canvas and keep its proportions.</summary>
public sealed class LoadingScreenImageScaler : Component
{
    public UiCanvas ParentCanvas = null!;
    public Vector2 ImageSize = Vector2.One;

    public Vector2 CanvasSize => ParentCanvas.PixelSize / ParentCanvas.ScaleFactor;
    public float Canvas_WidthToHeight => CanvasSize.X / CanvasSize.Y;
    public float Canvas_HeightToWidth => CanvasSize.Y / CanvasSize.X;
    public float Image_WidthToHeight => ImageSize.X / ImageSize.Y;
    public float Image_HeightToWidth => ImageSize.Y / ImageSize.X;

    /// <summary>As wide as the canvas, and as high as that makes it.</summary>
    public void MatchHeight() => Get<UiRect>()!.SizeDelta = new(CanvasSize.X, CanvasSize.X * Image_HeightToWidth);

    public void MatchWidth() => Get<UiRect>()!.SizeDelta = new(CanvasSize.Y * Image_WidthToHeight, CanvasSize.Y);

    protected override void OnFrame()
    {
        if (Canvas_WidthToHeight > Image_WidthToHeight) MatchHeight();
        else MatchWidth();
    }
}
