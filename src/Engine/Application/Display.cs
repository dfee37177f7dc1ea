using Engine.Cameras;
using Engine.Interface;
using Engine.Running;

namespace Engine.Application;

/// <summary>How finely the world is drawn. The display's own mode is never touched: a lower resolution draws the world smaller and stretches it.</summary>
public static class Display
{
    /// <summary>0 looks best.</summary>
    public const int QualityLevels = 4;

    /// <summary>Sharp edges and soft shadows cost most; each level gives up one more thing.</summary>
    public static int Quality
    {
        get;
        set
        {
            if (field == value) return;
            field = Math.Clamp(value, 0, QualityLevels - 1);
            QualityChanged?.Invoke();
        }
    } = 1;

    /// <summary>In each pixel of the world, against steps along edges. None leaves it to the quality.</summary>
    public static int? Samples
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            QualityChanged?.Invoke();
        }
    }

    public static event Action? QualityChanged;

    /// <summary>How long frames wait for the screen: 0 for not at all, 2 for twice as long as usual.</summary>
    public static int SyncInterval { get; set; } = 1;

    /// <summary>The size of the screen on which the window lies, in pixels.</summary>
    public static Vector2 NativeSize { get; set; } = new(1920, 1080);

    /// <summary>Pictures that this screen shows in a second; 0 where nobody knows.</summary>
    public static float RefreshRate { get; set; }

    /// <summary>Pixels that the world is drawn with, if it filled the whole screen.</summary>
    public static Vector2 Resolution
    {
        get => new((int)(NativeSize.X * RenderScale + 0.5f), (int)(NativeSize.Y * RenderScale + 0.5f));
        set => RenderScale = Math.Clamp(value.X / NativeSize.X, 0.25f, 1);
    }

    /// <summary>A share of the window's own pixels, in each direction.</summary>
    public static float RenderScale { get; private set; } = 1;

    /// <summary>A part of the picture, in pixels, that an opaque panel hides: no world is drawn there.</summary>
    public static Rect Covered { get => Showcase is null ? field : default; set; }

    /// <summary>While there is one, it has the picture to itself: one camera in plain daylight, and one canvas over it.</summary>
    public static (Camera Camera, UiCanvas Canvas)? Showcase { get; set; }

    /// <summary>Nothing of the world is to be seen.</summary>
    public static bool IsCovered => Covered.Width >= Screen.Size.X && Covered.Height >= Screen.Size.Y;

    /// <summary>The last picture lacks a model or a sprite that is still being made or read.</summary>
    public static bool IsIncomplete { get; set; }

    /// <summary>The window obeys when it can.</summary>
    public static bool IsFullScreen
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            FullScreenChanged?.Invoke();
        }
    }

    public static event Action? FullScreenChanged;

    /// <summary>Pixels of the world in the window.</summary>
    public static (int Width, int Height) WorldSize =>
        (Math.Max(1, (int)(Screen.Size.X * RenderScale + 0.5f)), Math.Max(1, (int)(Screen.Size.Y * RenderScale + 0.5f)));

    internal static void Reset() =>
        (Quality, Samples, SyncInterval, NativeSize, RefreshRate, RenderScale, Covered, IsFullScreen, Showcase, IsIncomplete) =
        (1, null, 1, new(1920, 1080), 0, 1, default, false, null, false);
}
