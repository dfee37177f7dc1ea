using Engine.Interface;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Over a place where something takes its time: a sign, and a bar with the time that is left.</summary>
public sealed class WorkTimer : Component
{
    public Image Sign = null!;
    public Slider Progress = null!;
    public Label Time = null!;

    public void Show(float share, string time) => (Progress.Value, Time.Text) = (share, time);

    public static WorkTimer Create(Spot parent, string sign = "HammerWrench")
    {
        var plate = Part.Plate(parent, "label").Sized(160, 38);
        plate.TakesHits = false;
        var bar = Bar.Create(plate, Tone.Blue, out var time).Filling(32, 10, 7, 7);
        var picture = Part.Picture(plate, $"solid/{sign}/orange").At(Alignment.MiddleLeft, -18, 0, 48, 48);
        return plate.Object.Add(new WorkTimer { Sign = picture, Progress = bar, Time = time });
    }
}
