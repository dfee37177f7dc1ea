/*
 * Checks when an audio source counts as playing and how mixer volumes turn into factors. Playback
 * is judged by the host's clock, which Host.Run moves forward, and not by any audible output. The
 * volume test sets decibels by name and reads the resulting loudness from the groups.
 */
using Engine.Scenes;
using Engine.Sound;

namespace Engine.Tests.Sound;

public class AudioSourceTests : EngineTest
{
    private static readonly AudioClip Second = new("a second");

    /// <summary>
    /// Playing time is the clip's length divided by pitch: at 2 it ends after 0.5 seconds, at 0.5
    /// after 2.
    /// </summary>
    [TestCase(1f, 0.9f, true)]
    [TestCase(1f, 1.1f, false)]
    [TestCase(2f, 0.6f, false)]
    [TestCase(0.5f, 1.8f, true)]
    public void AClipEndsInItsTimeThoughNobodyHearsIt(float pitch, float after, bool isPlaying)
    {
        var source = new SceneObject("source").Add<AudioSource>();
        (source.Clip, source.Pitch) = (Second, pitch);
        source.Play();
        Host.Run(after);
        Assert.That(source.IsPlaying, Is.EqualTo(isPlaying));
    }

    [Test]
    public void ASourceThatIsOffStartsNothing()
    {
        var source = new SceneObject("source").Add<AudioSource>();
        (source.Clip, source.Loop) = (Second, true);
        source.Play();
        source.Enabled = false;
        Assert.That(source.IsPlaying, Is.False);

        // Requests made while the source is off are dropped, not kept, and switching it on doesn't
        // resume the earlier loop either.
        source.Play();
        source.PlayOneShot(Second);
        source.Enabled = true;
        Assert.That(source.IsPlaying, Is.False);
    }

    /// <summary>
    /// The factor is 10^(dB / 20), so -20 gives 0.1. At -80 that would be 0.0001, but exact silence
    /// is expected, as for NaN.
    /// </summary>
    [TestCase(0, 1)]
    [TestCase(-20, 0.1f)]
    [TestCase(-80, 0)]
    [TestCase(float.NegativeInfinity, 0)]
    [TestCase(float.NaN, 0)]
    public void VolumesAreDecibels(float decibels, float factor)
    {
        Mixer.SetDecibels("volSFX", decibels);
        Assert.That(MixerGroup.UI.Loudness, Is.EqualTo(factor).Within(1e-6f));
        Assert.That(MixerGroup.Music.Loudness, Is.EqualTo(1));
    }
}
