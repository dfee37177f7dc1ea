using Engine.Scenes;

namespace Engine.Interface.Surveys;

/// <summary>A graphic as it lies on the screen. All places are pixels from the lower left.</summary>
/// <param name="Graphic">The graphic that is seen.</param>
/// <param name="Box">Around its rectangle; for a text, around its letters.</param>
/// <param name="Clip">The part of the screen that the masks above it leave free.</param>
/// <param name="Alpha">Its own and that of its groups together.</param>
/// <param name="IsOnMap">The graphic is on a canvas that stands in the world.</param>
/// <param name="Depth">Higher ones are drawn later.</param>
public sealed record Sight(Graphic Graphic, Rect Box, Rect Clip, float Alpha, bool IsOnMap, int Depth)
{
    private const float Faintest = 0.1f;

    /// <summary>The letters of each line of a text.</summary>
    public IReadOnlyList<Rect> Lines { get; init; } = [];

    /// <summary>As it is read; empty for pictures.</summary>
    public string Text { get; init; } = "";

    public SceneObject Object => Graphic.Object;

    /// <summary>The part of the box that the masks leave.</summary>
    public Rect Unmasked => Box.Within(Clip);

    /// <summary>There is something to see of it, as opposed to what is faded, empty, or only there to take hits.</summary>
    public bool IsPainted => Alpha >= Faintest && Box is { Width: > 0, Height: > 0 } && Graphic is not (Touchable or Image { Sprite: null });
}
