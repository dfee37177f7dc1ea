using Art.Sound;
using Engine.Sound;

namespace Desktop.Sound;

/// <summary>One sound on its way through the mixer, at any speed. Volume changes glide, so nothing clicks.</summary>
internal sealed class Voice(Task<short[]> sound, bool loop) : IVoice
{
    private const float Glide = 1 / (0.02f * Recording.Rate); // all the way in 20 ms
    private const float Unit = 1 / SoundBook.Loudest;

    private double _at;
    private float _left, _right;
    private volatile float _wantedLeft, _wantedRight, _pitch = 1;
    private volatile bool _isStopped, _isOver, _hasBegun;

    public bool IsPlaying => !_isStopped && !_isOver;

    private bool IsSilent => _left == 0 && _right == 0;

    public void Tune(float loudness, float pitch, float pan)
    {
        (_wantedLeft, _wantedRight) = (loudness * MathF.Sqrt(1 - pan), loudness * MathF.Sqrt(1 + pan));
        _pitch = Math.Clamp(pitch, 0.01f, 8);
    }

    public void Stop() => _isStopped = true;

    /// <summary>Adds what it plays to left and right in turn. False when that was the last of it.</summary>
    public bool Mix(Span<float> target)
    {
        if (!sound.IsCompletedSuccessfully) return !_isStopped;
        var samples = sound.Result;
        int count = samples.Length / 2;
        if (!_hasBegun) (_left, _right, _hasBegun) = (_wantedLeft, _wantedRight, true);
        if (loop && count > 0 && !_isStopped && IsSilent && _wantedLeft == 0 && _wantedRight == 0)
        {
            // the world is full of loops that are too far away to be heard
            _at = (_at + _pitch * (target.Length / 2)) % count;
            return true;
        }
        for (int i = 0; i + 1 < target.Length; i += 2)
        {
            if (_at >= count && !TryBeginAnew(count)) return false;
            GlideVolume();
            Add(samples, ref target[i], ref target[i + 1]);
            _at += _pitch;
            if (_isStopped && IsSilent) return false;
        }
        return !_isOver;
    }

    private bool TryBeginAnew(int count)
    {
        _isOver = !loop || count == 0;
        if (!_isOver) _at -= count;
        return !_isOver;
    }

    private void GlideVolume()
    {
        _left = Maths.MoveTowards(_left, _isStopped ? 0 : _wantedLeft, Glide);
        _right = Maths.MoveTowards(_right, _isStopped ? 0 : _wantedRight, Glide);
    }

    /// <summary>At most speeds the place lies between two samples.</summary>
    private void Add(short[] samples, ref float left, ref float right)
    {
        int from = (int)_at, to = 2 * from + 2 < samples.Length ? from + 1 : loop ? 0 : from;
        float part = (float)(_at - from);
        left += float.Lerp(samples[2 * from], samples[2 * to], part) * Unit * _left;
        right += float.Lerp(samples[2 * from + 1], samples[2 * to + 1], part) * Unit * _right;
    }
}
