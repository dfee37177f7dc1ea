using Art.Sound;
using Client.Cameras;
using Client.Garage;
using Client.PanelKit;
using Client.Sounds;
using Player.Clicking;
using Player.Piloting;

namespace Bench;

/// <summary>The loudness of the game for somebody who plays it, and for somebody who only looks on.</summary>
public sealed class SoundMix : IDisposable
{
    private const int Level = 12;
    private const double Zoom = 0.15, Settling = 5;

    private readonly Headphones _headphones = new();
    private readonly Pilot _pilot;

    public SoundMix() => _pilot = new(new()
    {
        Company = Level,
        Arrange = world => world.VehicleList.ForEach(lorry => lorry.Fuel = 1),
        Prepare = _headphones.PutOn,
    });

    /// <summary>A town near by, and no hand on the mouse.</summary>
    public LoudnessMeter WatchATown(double seconds)
    {
        CameraScript.Instance.SetZoomRelative((float)Zoom);
        CameraScript.Instance.SetPosition(_pilot.World.Cities.First(town => town.Area is { Unlocked: true }).Position);
        return Hear(() => _pilot.Play(seconds));
    }

    /// <summary>The sound that is left between two pieces.</summary>
    public LoudnessMeter WatchWithoutMusic(double seconds)
    {
        AudioManager.Instance.ToggleMusic(false, isSystem: true);
        var meter = Hear(() => _pilot.Play(seconds));
        AudioManager.Instance.ToggleMusic(true, isSystem: true);
        return meter;
    }

    /// <summary>How full a tank may be, to and fro.</summary>
    public LoudnessMeter DragASlider(double seconds)
    {
        _pilot.Click("GarageIcon");
        _pilot.Click(UIGaragePanel.Instance.RefuelButton);
        var slider = QelLibUIManager.Instance.SliderPanel.Slider;
        var handle = _pilot.Locate(slider.Handle!.Object);
        _pilot.Hold(handle);
        var meter = Hear(() =>
        {
            for (var end = _pilot.SecondsPlayed + seconds; _pilot.SecondsPlayed < end; _pilot.Play(0))
                _pilot.Host.MoveTo(_pilot.Host.PointOf(slider.Object) + new Vector2(150 * MathF.Sin((float)_pilot.SecondsPlayed * 2), 0));
        });
        _pilot.LetGo();
        _pilot.CloseEverything();
        return meter;
    }

    /// <summary>The clicks come as fast as they can, so it's the worst that the ears have to bear.</summary>
    public LoudnessMeter PlayByClicks(double seconds) => Hear(() => new Clicker(_pilot, new(TextWriter.Null, tellsAll: false)).PlayFor(seconds));

    /// <summary>How often each sound begins while a new company grows.</summary>
    public static Dictionary<string, int> CountSounds(double seconds)
    {
        using var headphones = new Headphones();
        using var pilot = new Pilot(new() { Prepare = headphones.PutOn });
        new Clicker(pilot, new(TextWriter.Null, tellsAll: false)) { IsPatient = true }.PlayFor(seconds);
        return headphones.Counts;
    }

    public void Dispose()
    {
        _pilot.Dispose();
        _headphones.Dispose();
    }

    private LoudnessMeter Hear(Action deed)
    {
        _pilot.Play(Settling);
        _headphones.Meter = new();
        deed();
        var meter = _headphones.Meter;
        _headphones.Meter = null;
        return meter;
    }
}
