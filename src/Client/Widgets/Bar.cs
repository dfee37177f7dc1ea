/*
 * Builds bars from a ground image that carries the slider and a fill image stretched over it.
 * CreateGround makes this base, which ignores hits; the other factories add a caption or a handle
 * to it.
 */
using Engine.Interface;

namespace Client.Widgets;

/// <summary>How far something has come, and a handle for what the player decides himself.</summary>
public static class Bar
{
    /// <summary>Shows a share; its text lies over it.</summary>
    public static Slider Create(Spot parent, Tone tone, out Label caption)
    {
        var slider = CreateGround(parent, tone);
        caption = TextStyle.OnBar.Write(slider, alignment: Alignment.MiddleCenter).Filling(8, 8, -6, -6);
        return slider;
    }

    public static Slider Create(Spot parent, Tone tone) => CreateGround(parent, tone);

    /// <summary>The same with a handle to drag.</summary>
    public static Slider CreateSlider(Spot parent, Tone tone)
    {
        const float handle = 40;
        var slider = CreateGround(parent, tone);
        slider.Get<Image>()!.TakesHits = true;
        // Inset by half a handle, 20 at each end, so the handle's edge stops at the bar's end: on
        // a bar 200 wide its centre travels 160.
        var way = Part.Box(slider, "way").Filling(handle / 2, handle / 2);
        slider.Handle = Part.Picture(way, "round/handle").At(Alignment.MiddleLeft, 0, 0, handle, handle).Rect;
        slider.Handle.Pivot = new(0.5f, 0.5f);
        slider.Handle.Get<Image>()!.TakesHits = true;
        return slider;
    }

    /// <summary>
    /// Needs a slider whose Fill is set and has an Image, as CreateGround leaves it.
    /// </summary>
    public static void Paint(this Slider bar, Tone tone) => bar.Fill!.Get<Image>()!.Sprite = new($"bar/{tone}");

    private static Slider CreateGround(Spot parent, Tone tone)
    {
        var ground = Part.Add<Image>(parent, "bar").Stock();
        (ground.Sprite, ground.TakesHits) = (new("bar"), false);
        var slider = ground.Object.Add<Slider>();
        var fill = Part.Add<Image>(ground, "fill");
        (fill.Sprite, fill.TakesHits) = (new($"bar/{tone}"), false);
        // Anchors at opposite corners and no extra size make the fill as large as the ground.
        fill.Rect.AnchorMin = Vector2.Zero;
        fill.Rect.AnchorMax = Vector2.One;
        fill.Rect.SizeDelta = Vector2.Zero;
        slider.Fill = fill.Rect;
        return slider;
    }
}
