using Engine.Drawing;
using Engine.Scenes;
using Engine.Time;

namespace Client.Country;

/// <summary>Fades the world to grey behind a dialog that asks for it, and back.</summary>
public sealed class GrayOutController : SceneSingleton<GrayOutController>
{
    private float _timer, _lastValue;
    private bool _isFading, _isGray;

    /// <summary>Seconds that a fade takes.</summary>
    public float GrayOutTime { get; set; } = 0.5f;

    /// <summary>How grey it gets; 1 is without any colour.</summary>
    public float GrayOutValue { get; set; } = 0.8f;

    [NotAuthored] public float Filter { get; private set; }

    /// <summary>While set, the world keeps its colours whatever dialogs ask for.</summary>
    public bool IsDisableGrayOutWorld { get; set; }

    public void ChangeGrayOut(bool grayout)
    {
        if (IsDisableGrayOutWorld) grayout = false;
        if (grayout == _isGray) return;
        if (grayout) StartGrayOut();
        else EndGrayOut();
    }

    public void StartGrayOut() => Fade(toGray: true);
    public void EndGrayOut() => Fade(toGray: false);

    protected override void OnFrame()
    {
        if (_isFading)
        {
            _timer += Clock.Delta;
            if (_timer > GrayOutTime) (_timer, _isFading) = (GrayOutTime, false);
            var share = _timer / GrayOutTime;
            Filter = GrayOutValue * (_isGray ? share : 1 - share);
        }
        if (Filter == _lastValue) return;
        _lastValue = Filter;
        Shading.Globals.Set(Shading.GrayoutFilter, Maths.Clamp01(Filter));
    }

    protected override void UnregisterInstance()
    {
        base.UnregisterInstance();
        Shading.Globals.Set(Shading.GrayoutFilter, 0);
    }

    /// <summary>A fade that turns round starts at the other end again.</summary>
    private void Fade(bool toGray) => (_timer, _isFading, _isGray) = (0, true, toGray);
}
