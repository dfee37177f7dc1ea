using Engine.Pointing;
using Engine.Scenes;
using Engine.Time;

namespace Engine.Interface;

public sealed class Button : Control, IPointerClick
{
    private double _restsUntil;
    private long _restedInFrame = long.MinValue / 2;

    /// <summary>The one whose listeners are running.</summary>
    public static Button? Answering { get; private set; }

    public Signal Clicked { get; } = new();

    // a click that waited through a slow frame was meant for what the player saw before it
    private bool IsResting => Clock.UnscaledNow < _restsUntil || Clock.FrameCount <= _restedInFrame + 1;

    /// <summary>As if it had been clicked; nothing happens while it doesn't work.</summary>
    public void Click()
    {
        if (!IsInteractable || IsResting) return;

        var outer = Answering;
        Answering = this;
        try { Clicked.Raise(); }
        finally { Answering = outer; }
    }

    /// <summary>It takes no clicks for a moment, and looks as ever.</summary>
    public void Rest(float seconds) => (_restsUntil, _restedInFrame) = (Clock.UnscaledNow + seconds, Clock.FrameCount);

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Primary) Click();
    }

    internal override void Activate() => Click();
}
