/*
 * Builds a toggle whose ground and knob are painted from Toggle.IsChecked, the only state there
 * is. Changed and OnEnabled both lead to Refresh, which needs the fields that Create fills first.
 */
using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>On or off: a knob that slides, on green when it's on.</summary>
public sealed class Switch : Component
{
    public Toggle Toggle = null!;
    public Image Ground = null!;
    public UiRect Knob = null!;

    public static Switch Create(Spot parent)
    {
        var ground = Part.Add<Image>(parent, "switch").Stock();
        var made = new Switch { Ground = ground, Toggle = ground.Object.Add<Toggle>() };
        made.Knob = Part.Picture(ground, "round/handle").At(Alignment.MiddleLeft, 0, 0, 40, 40).Rect;
        ground.Object.Add<PressSound>();
        made.Toggle.Changed.Bind(made.Refresh);
        made.Refresh();
        ground.Object.Add(made);
        return made.Sized(76, 30);
    }

    protected override void OnEnabled() => Refresh();

    private void Refresh()
    {
        var side = Toggle.IsChecked ? 1 : 0;
        Ground.Sprite = new(Toggle.IsChecked ? "bar/green" : "bar/grey");
        // Anchor and pivot share one side, so on a ground 76 wide the knob of 40 spans -4 to 36
        // when off and 40 to 80 when on.
        Knob.AnchorMin = Knob.AnchorMax = Knob.Pivot = new(side, 0.5f);
        Knob.AnchoredPosition = new(side == 1 ? 4 : -4, 0);
    }
}
