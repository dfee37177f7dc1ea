using Engine.Drawing;
using Engine.Scenes;
using Engine.Time;

namespace Desktop.Previews.Quillow;

/// <summary>Leads the sun through a day of 160 seconds: dusk and dawn take 20 each.</summary>
internal sealed class DayCycle : Component
{
    private const float HoursInASecond = 0.15f;

    public float StartHour { get; set; } = 10;

    protected override void OnStart() => OnFrame();

    protected override void OnFrame()
    {
        var light = Daylight.At(StartHour + (float)(Clock.Now % 1600) * HoursInASecond);
        light.Show();
        Object.Forward = -light.Sun;
    }
}
