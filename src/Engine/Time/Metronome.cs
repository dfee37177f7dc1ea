namespace Engine.Time;

/// <summary>The beat of things that are redrawn now and then, and not in every frame.</summary>
public struct Metronome(float seconds)
{
    private readonly float _interval = seconds;
    private float _left = seconds;

    /// <summary>Once in each frame; true whenever the interval has passed.</summary>
    public bool Advance()
    {
        _left -= Clock.Delta;
        if (_left > 0) return false;

        _left = _interval;
        return true;
    }
}
