using Client.Widgets;
using Engine.Interface;
using Engine.Running;

namespace Client.Hud;

/// <summary>
/// Where the game may say something without covering a window, a counter or the tooltip below one: between the company's plate
/// and the counters, or right below them where a side has pushed them together. If a wide window has its title there: beside that.
/// </summary>
/// <param name="Middle">In pixels.</param>
/// <param name="Width">In canvas units, as for all sizes in a layout.</param>
public readonly record struct HeadRoom(Vector2 Middle, float Width)
{
    private const float Narrowest = 400, Margin = 30, FromTop = 50, BelowCounters = 124;

    public static HeadRoom Find()
    {
        if (ResourceUIHandler.Current is not { } hud) return new(new(Screen.Size.X / 2, Screen.Size.Y - FromTop), Narrowest);

        var scale = hud.Get<UiRect>()!.Canvas!.ScaleFactor;
        var (left, right) = (hud.PlayerInfo.HUDElement.GetPixels().XMax, hud.ResourcesMoveParent.GetPixels().XMin);
        var width = (right - left) / scale - 2 * Margin;
        if (width >= Narrowest) return new(new((left + right) / 2, Screen.Size.Y - FromTop * scale), width);

        if (Frame.Shown.LastOrDefault(static frame => frame.Kind == FrameKind.Wide) is { } wide) return FindBeside(wide.Title, scale);

        var free = Screen.Size.X / scale - (Frame.Shown.Any(static frame => frame.Kind == FrameKind.Side) ? Frame.SideRoom : 0);
        return new(new(free / 2 * scale, Screen.Size.Y - BelowCounters * scale), free - 2 * BelowCounters);
    }

    /// <summary>A title's rectangle reaches as far as the head is free.</summary>
    private static HeadRoom FindBeside(Label title, float scale)
    {
        var line = title.Get<UiRect>()!.GetPixels();
        var left = line.XMin + title.PreferredWidth * scale;
        return new(new((left + line.XMax) / 2, line.Center.Y), (line.XMax - left) / scale - 2 * Margin);
    }
}
