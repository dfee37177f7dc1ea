/*
 * Shows a pulsing sign over a grey veil while the connection is lost. Create builds the parts
 * hidden, ShowConnectionLost switches them on and off, and OnFrame moves the pulse and thickens
 * the veil while they show. The flag _showIndicator ties these together: without it a frame does
 * nothing.
 */
using Client.Hud;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;

namespace Client.Startup;

/// <summary>Says that the server doesn't answer. The player can go on; the longer it lasts, the paler the country.</summary>
public sealed class ConnectionIndicator : Component
{
    /// <summary>
    /// From 1 down to 0.6 at 0.5 a second takes 0.8 seconds, so a full pulse lasts about 1.6.
    /// </summary>
    private const float PulsePerSecond = 0.5f, DarkestPulse = 0.6f;
    /// <summary>
    /// The veil reaches its full 0.5 after 0.5 / 0.08 = 6.25 seconds.
    /// </summary>
    private const float FadePerSecond = 0.08f, FullFade = 0.5f;

    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f, 0);

    public SceneObject ParentGo = null!;
    public Image FillImage = null!;
    public Image LostImage = null!;

    private float _pulsator = 1;
    private bool _showIndicator, _upDown;

    public bool IsShown => _showIndicator;

    public void ShowConnectionLost(bool doShow)
    {
        // Repeated reports of the same state stop here, or each would set pulse and veil back to
        // their beginning.
        if (_showIndicator == doShow) return;

        _showIndicator = doShow;
        if (doShow) (_pulsator, FillImage.Color) = (1, Grey);
        ParentGo.SetActive(doShow);
    }

    public static ConnectionIndicator Create(Spot parent)
    {
        const float size = 72;
        var indicator = new ConnectionIndicator();
        var outside = Part.Box(parent, "connection").Filling();
        var all = Part.Box(outside, "lost").Filling();
        indicator.ParentGo = all.Object;
        indicator.FillImage = Part.Picture(all, "white").Filling();
        indicator.FillImage.KeepsAspect = false;
        indicator.LostImage = Part.Picture(all, "key/red/flat").Centered(size, size);
        indicator.LostImage.KeepsAspect = false;
        Part.Sign(indicator.LostImage, "WifiOff", Tone.Red).Filling(14, 14, 14, 14);
        all.Object.SetActive(false);
        // The component sits on the outer box, which stays active; only the inner one is switched
        // on and off.
        outside.Object.Add(indicator);
        return indicator;
    }

    protected override void OnFrame()
    {
        if (!_showIndicator) return;

        _pulsator += (_upDown ? PulsePerSecond : -PulsePerSecond) * Clock.Delta;
        // The pulse may overstep a limit by one frame's move; the direction then turns for the
        // next frame.
        if (_pulsator >= 1) _upDown = false;
        else if (_pulsator < DarkestPulse) _upDown = true;
        // Looked up anew in each frame, so the sign follows when the free room changes.
        var room = HeadRoom.Find();
        LostImage.Object.Position = new(room.Middle.X, room.Middle.Y, 0);
        LostImage.Color = new(_pulsator, _pulsator, _pulsator, 1);
        if (FillImage.Color.A < FullFade) FillImage.Color = Grey.WithAlpha(FillImage.Color.A + FadePerSecond * Clock.Delta);
    }
}
