/*
 * Times voices by Clock.AudioTime alone: one that isn't a loop ends once its clip's length is used
 * up at its pitch, a loop only by Stop.
 */
using Engine.Time;

namespace Engine.Sound;

/// <summary>Plays into nothing: what plays ends when it would.</summary>
public sealed class SilentSpeaker : ISpeaker
{
    public IVoice Play(AudioClip clip, bool loop) => new Voice(clip.Length, loop);

    private sealed class Voice(double length, bool loop) : IVoice
    {
        private double _left = length;
        private double _since = Clock.AudioTime;
        private float _pitch = 1;

        public bool IsPlaying => loop ? _left > 0 : _left > (Clock.AudioTime - _since) * _pitch;

        public void Tune(float loudness, float pitch, float pan)
        {
            if (_pitch == pitch) return;
            // Books the time played at the old pitch first: 10 seconds, tuned to pitch 2 after 4,
            // leave 6, which end 3 seconds later.
            if (!loop) _left -= (Clock.AudioTime - _since) * _pitch;
            (_since, _pitch) = (Clock.AudioTime, pitch);
        }

        public void Stop() => (loop, _left) = (false, 0);
    }
}
