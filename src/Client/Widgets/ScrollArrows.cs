using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A key at each end of a sideways list, for as long as there's more that way.</summary>
internal sealed class ScrollArrows : Component
{
    private const float Size = 46, PageShare = 0.7f, NearEnd = 4;

    public ScrollView Scroll = null!;
    public Key Back = null!;
    public Key On = null!;

    private UiRect Window => Scroll.Viewport!;

    public static void Create(Spot frame, ScrollView scroll)
    {
        var arrows = new ScrollArrows { Scroll = scroll };
        arrows.Back = Key.CreateSquare(frame, Tone.Blue, "ArrowLeftBold").At(Alignment.MiddleLeft, -10, 0, Size, Size).Calling(() => arrows.Turn(-1)).Hidden();
        arrows.On = Key.CreateSquare(frame, Tone.Blue, "ArrowRightBold").At(Alignment.MiddleRight, -10, 0, Size, Size).Calling(() => arrows.Turn(1)).Hidden();
        frame.Object.Add(arrows);
    }

    protected override void OnAfterWorld()
    {
        // cards that come to rest in the middle have their frame's arrows
        var way = Get<RecyclingList>() is { Snaps: true } ? 0 : Scroll.Content.Width - Window.Width;
        var gone = Scroll.NormalizedPosition.X * way;
        Back.SetActive(gone > NearEnd);
        On.SetActive(way - gone > NearEnd);
    }

    private void Turn(int direction) => Scroll.GlideBy(new(-direction * Window.Width * PageShare, 0));
}
