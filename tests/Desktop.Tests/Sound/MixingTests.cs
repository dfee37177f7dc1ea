/*
 * Checks the mixer by its output: how long voices last, how they fade, and how loud several are
 * together. Every voice plays the same constant tone, so the samples show the gain directly.
 * Buffers hold left and right samples in turn, which is why lengths are doubled and comparisons go
 * in steps of two.
 */
using Desktop.Sound;

namespace Desktop.Tests.Sound;

public class MixingTests
{
    private const int Length = 4410; // samples for each ear, a tenth of a second

    [TestCase(1f, false, Length)]
    [TestCase(2f, false, Length / 2)]
    [TestCase(0.5f, false, Length * 2)]
    [TestCase(1f, true, int.MaxValue)]
    public void PitchIsSpeedAndLoopsHaveNoEnd(float pitch, bool loop, int end)
    {
        var (mixing, voice) = Play(loop, pitch);

        // Stops 10 samples before the end, and the next 20 cross it: at pitch 2 the end is 2205,
        // so the voice is checked at 2195 and 2215. A loop is taken across its third seam instead.
        Fill(mixing, Math.Min(end, 3 * Length) - 10);
        Assert.That(voice.IsPlaying);
        Fill(mixing, 20);
        Assert.That(voice.IsPlaying, Is.EqualTo(loop));
    }

    [Test]
    public void AStoppedSoundFadesInsteadOfClicking()
    {
        var (mixing, voice) = Play(true, 1);
        Fill(mixing, 100);
        voice.Stop();

        var rest = Fill(mixing, Length);

        // The tone lies near 0.5, so the fade has to begin about there and not with a drop.
        Assert.That(rest[0], Is.GreaterThan(0.4f));
        // Compares neighbors of the same ear.
        for (var i = 2; i < rest.Length; i += 2) Assert.That(MathF.Abs(rest[i] - rest[i - 2]), Is.LessThan(0.01f));
        Assert.That(rest[^2], Is.Zero);
        Assert.That(voice.IsPlaying, Is.False);
    }

    [Test]
    public void ManyLoudSoundsTogetherStayInsideTheRange()
    {
        var mixing = new Mixing();
        for (var i = 0; i < 20; i++) Play(mixing, true, 1);

        // Unchecked, twenty tones of about 0.5 would add up to 10.
        Assert.That(Fill(mixing, 100).Max(), Is.InRange(0.6f, 0.8f));
    }

    [Test]
    public void ACrowdOfSoundsStepsBackByHalfOfWhatItIsTooLoud()
    {
        float LevelOf(int voices)
        {
            var mixing = new Mixing();
            for (var i = 0; i < voices; i++) Play(mixing, true, 1).Tune(0.5f, 1, 0);
            // Reads the last sample after a full second, when a gradual change of level has had
            // time to settle.
            return Fill(mixing, 10 * Length)[^1];
        }
        // Two equal voices would double the level; stepping back by half of that, in decibels,
        // leaves a factor of about 1.41.
        Assert.That(LevelOf(2) / LevelOf(1), Is.EqualTo(MathF.Sqrt(2)).Within(0.02f));
    }

    private static (Mixing Mixing, Voice Voice) Play(bool loop, float pitch)
    {
        var mixing = new Mixing();
        return (mixing, Play(mixing, loop, pitch));
    }

    private static Voice Play(Mixing mixing, bool loop, float pitch)
    {
        var tone = new short[2 * Length];
        Array.Fill(tone, (short)(short.MaxValue / 2));
        // The samples are already there as a finished task, so the voice needn't wait for them.
        var voice = new Voice(Task.FromResult(tone), loop);
        voice.Tune(1, pitch, 0);
        mixing.Add(voice);
        return voice;
    }

    private static float[] Fill(Mixing mixing, int samples)
    {
        var target = new float[2 * samples];
        mixing.Fill(target);
        return target;
    }
}
