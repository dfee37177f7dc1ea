using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>How full a tank is: green, orange under a half, red under a fifth.</summary>
public sealed class FuelBar : Component
{
    public Slider Slider = null!;
    public Label Caption = null!;

    public void Show(float share, string text = "") => (Slider.Value, Caption.Text) = (share, text);

    public static FuelBar Create(Spot parent)
    {
        var slider = Bar.Create(parent, Tone.Green, out var caption).Sized(110, 23);
        // ink on a pale ground: white with an edge turns to mud on so small a bar
        slider.Get<Image>()!.Sprite = new($"bar/{Tone.Grey}");
        TextStyle.Figure.Apply(caption);
        var bar = new FuelBar { Slider = slider, Caption = caption };
        // whoever holds only the slider gets the colours too
        slider.ValueChanged.Bind(bar.Paint);
        return slider.Object.Add(bar);
    }

    private void Paint() => Slider.Paint(Slider.Share < 0.2f ? Tone.Red : Slider.Share < 0.5f ? Tone.Orange : Tone.Green);
}
