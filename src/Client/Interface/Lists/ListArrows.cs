using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;

namespace Client.Interface.Lists;

/// <summary>Keys at the ends of a list that lies on its side, each there while more lies beyond it.</summary>
public sealed class ListArrows : Component
{
    // so much of what was in view goes out with a click
    private const float PageShare = 0.75f;
    private const float Hair = 2;

    public ScrollView Scroll = null!;
    public Key Earlier = null!, Further = null!;

    public static ListArrows Create(ScrollView scroll)
    {
        var arrows = new ListArrows { Scroll = scroll };
        arrows.Earlier = CreateKey("ChevronLeft", Alignment.MiddleLeft, "Tooltips/EARLIER").Calling(() => arrows.Turn(-1));
        arrows.Further = CreateKey("ChevronRight", Alignment.MiddleRight, "Tooltips/FURTHER").Calling(() => arrows.Turn(1));
        return scroll.Object.Add(arrows);

        Key CreateKey(string sign, Alignment side, Term name) =>
            Key.CreateSquare(scroll, Tone.Blue, sign).At(side, -14, 0, 48, 64).WithName(name).Hidden();
    }

    protected override void OnAfterWorld()
    {
        var hidden = Scroll.Content.Width - Get<UiRect>()!.Width;
        var passed = Scroll.NormalizedPosition.X * hidden;
        Earlier.SetActive(passed > Hair);
        Further.SetActive(hidden - passed > Hair);
    }

    private void Turn(int way)
    {
        var notches = Get<RecyclingList>() is { Snaps: true } ? 1 : Get<UiRect>()!.Width * PageShare / Scroll.WheelStep;
        Scroll.OnWheel(new PointerEvent { Wheel = new(way * notches, 0) });
    }
}
