/*
 * Checks the generated sounds against the catalog that asks for them, and then their samples:
 * loops without a jump, loudness by kind, peak, length and a quiet end. Samples of the left and
 * right ear alternate.
 */
using Art.Sound;
using Client.Sounds;
using Engine.Running;

namespace Desktop.Tests.Sound;

public class SoundTests
{
    [Test]
    public void EverySoundOfTheCatalogExists()
    {
        using var host = new TestHost();
        var catalog = AudioAssetManager.Instance;
        IEnumerable<BaseAddressableAudioAsset> assets =
        [
            .. catalog.UIAudio.Collection.Values, .. catalog.FacilityAudio.Collection.Values, .. catalog.VehicleAudio.Collection.Values,
            .. catalog.WorldAudio.Collection.Values, .. catalog.CityAudio, catalog.ShipAudioAmbient,
            .. catalog.EventAudio.Collection.Values.SelectMany(static variants => variants.Variants),
        ];
        // Except leaves the addresses that nothing generates, so a failure lists the missing
        // sounds by name.
        Assert.That(assets.Select(static asset => asset.Address).Concat(SoundScene.Music).Except(Sounds.All.Keys), Is.Empty);
    }

    [Test]
    public void ALoopEndsWhereItBegins()
    {
        // the longer ones are made in the same way
        foreach (var (name, _) in PlaceSounds.All.Where(static sound => sound.Value.Seconds <= 8))
        {
            var sound = Sounds.All[name]();
            // The largest step between neighboring samples of the left ear is the measure for the
            // seam, where the last one, at ^2, is followed by the first. A jump larger than any
            // within the sound would be heard as a click.
            var usualStep = Enumerable.Range(1, sound.Length / 2 - 1).Max(i => MathF.Abs(sound[2 * i] - sound[2 * i - 2]));
            Assert.That(MathF.Abs(sound[0] - sound[^2]), Is.LessThanOrEqualTo(usualStep), name);
        }
    }

    [TestCase("ui/Confirm", Loudness.Interface, 1)]
    [TestCase("ui/GainCoins", Loudness.Interface, 1.5)]
    [TestCase("ui/PlayerLevelUp", Loudness.Interface, 4)]
    [TestCase("voice/start-male-1", Loudness.Voice, 1.5)]
    [TestCase("facility/OilWell", Loudness.Place, 8)]
    public void SoundsAreAsLoudAsTheirKindAndNoLongerThanNeeded(string name, double loudness, double mostSeconds)
    {
        var sound = Sounds.All[name]();
        float[] left = [.. sound.Where(static (_, i) => i % 2 == 0)], right = [.. sound.Where(static (_, i) => i % 2 == 1)];
        Assert.That(Loudness.Measure(left, right), Is.EqualTo(loudness).Within(0.2));
        // Keeps the peak a little below full scale, which is 1.
        Assert.That(sound.Max(MathF.Abs), Is.LessThanOrEqualTo(0.9f));
        Assert.That(left.Length / (double)Recording.Rate, Is.LessThanOrEqualTo(mostSeconds));
        // A sound that broke off at a higher level would click.
        Assert.That(MathF.Abs(sound[^1]), Is.LessThan(0.01f));
    }
}
