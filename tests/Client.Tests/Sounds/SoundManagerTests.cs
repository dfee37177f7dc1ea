/*
 * Checks how the sound manager chooses, limits, mutes and mixes sounds, together with the widgets
 * and world objects that use it. Most tests build a TestSound, ask the manager for something,
 * advance the host by frames or seconds, and then compare what reached the speaker, the mixer's
 * decibels or the stored settings. Frames matter because loading, fading and queued playing go on
 * only while the host runs. Settings, the mixer and the game state are reached through static
 * members, so tests set or restore what they depend on.
 */
using Client.Cameras;
using Client.Sounds;
using Client.Startup;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Sound;
using Engine.Storage;
using Simulation.Sounds;

namespace Client.Tests.Sounds;

public class SoundManagerTests
{
    [Test]
    public void MutedSourcesAreOff()
    {
        using var test = new TestSound();
        for (var i = 0; i < 2; i++)
        {
            // one alone, one through the pool
            TestSound.Manager.PlayOneShot(UIAudioTypes.Confirm);
            // The second round runs muted, so the list still has to hold just the two names of the
            // first round.
            TestSound.Manager.PlayOneShot(UIAudioTypes.Tap);
            test.Host.Frame(2);
            Assert.That(test.Played, Is.EqualTo(new[] { "ui/Confirm", "ui/Tap" }));
            if (i == 0) TestSound.Manager.ToggleSFX(false);
        }
        Assert.That(TestSound.Manager.Object.GetBelow<AudioSource>().Any(source => source.Enabled), Is.False);
        // Muting is stored as a setting and also pulls the mixer down to -80 decibels.
        Assert.That((Settings.GetInt("mutedSFX"), Mixer.GetDecibels("volSFX")), Is.EqualTo((1, -80f)));

        TestSound.Manager.ToggleSFX(true);
        TestSound.Manager.PlayOneShot(UIAudioTypes.Tap);
        Assert.That(test.Played, Has.Count.EqualTo(3));
    }

    /// <summary>
    /// A frame between the starts gives the sounds different ages. Six frames are far shorter than
    /// a sound, so none ends by itself, and "5" has to take the first source from "0".
    /// </summary>
    [Test]
    public void TheSixthSoundTakesTheSourceOfTheOldest()
    {
        using var test = new TestSound();
        for (var i = 0; i < 6; i++)
        {
            TestSound.Manager.PlayAudioEvent(new AudioClip($"{i}"), 1);
            test.Host.Frame();
        }
        var playing = TestSound.Manager.Object.GetBelow<AudioSource>().Where(source => source.IsPlaying).Select(source => source.Clip!.Name);
        Assert.That(playing, Is.EqualTo(new[] { "5", "1", "2", "3", "4" }));
    }

    /// <summary>
    /// Sixty requests in sixty frames must be thinned out to between 14 and 20. The lower bound
    /// catches a limiter that swallows nearly everything.
    /// </summary>
    [Test]
    public void ARowOfTapsNeverRattles()
    {
        using var test = new TestSound();
        for (var i = 0; i < 60; i++)
        {
            TestSound.Manager.BufferAudioEvent("Tap", i / 60f, 20);
            test.Host.Frame();
        }
        Assert.That(test.Played, Has.Count.InRange(14, 20));
        Assert.That(test.Played, Has.All.StartsWith("event/tap"));
    }

    [Test]
    public void WhatSeveralAskForTogetherIsPlayedOnce()
    {
        using var test = new TestSound();
        for (var frame = 0; frame < 12; frame++)
        {
            // Thirty-six requests are made in twelve frames. The level-up sound in the second
            // frame must get through although the card sound is being held back.
            for (var i = 0; i < 3; i++) TestSound.Manager.PlayOneShot(UIAudioTypes.SequenceDealCard);
            if (frame == 1) TestSound.Manager.PlayOneShot(UIAudioTypes.CityLevelUp);
            test.Host.Frame();
        }
        // a fifth of a second has room for four, and the other one comes in between
        Assert.That(test.Played.Count(static name => name == "ui/SequenceDealCard"), Is.InRange(3, 4));
        Assert.That(test.Played.Count(static name => name == "ui/CityLevelUp"), Is.EqualTo(1));
    }

    [Test]
    public void ALoopIsHandedOverOnceSoThatItCanBeStopped()
    {
        using var test = new TestSound();
        var sources = new List<AudioSource?>();
        for (var i = 0; i < 2; i++)
        {
            TestSound.Manager.PlayLooping(UIAudioTypes.PlayerLevelUpAmbient, sources.Add);
            // Three seconds outlast a one-second sound, so a source that still plays must be
            // looping.
            test.Host.Run(3);
            Assert.That((sources.Count, sources[i]?.IsPlaying), Is.EqualTo((i + 1, true)));
            sources[i]!.Stop();
        }
        // Asking for no sound answers with null straight away, without a frame in between.
        TestSound.Manager.PlayLooping(UIAudioTypes.None, sources.Add);
        Assert.That(sources[2], Is.Null);
    }

    [Test]
    public void AMissingSoundIsSaidEachTime()
    {
        using var test = new TestSound();
        test.Missing.Add("ui/Open");
        var answers = new List<AudioSource?>();
        for (var i = 1; i <= 2; i++)
        {
            TestSound.Manager.PlayLooping(UIAudioTypes.Open, answers.Add);
            // The answer must not come before a frame has run, so the count still stands at that
            // of the round before.
            Assert.That(answers, Has.Count.EqualTo(i - 1));
            test.Host.Frame();
            // Taking the lines empties the log, so one message in each round shows that the second
            // request reports the missing sound again.
            Assert.That(test.Host.TakeLines().Select(line => line.Text), Is.EqualTo(new[] { "Missing UI Audio! : Open" }));
            Assert.That(answers, Has.Count.EqualTo(i));
        }
        TestSound.Manager.PlayTest();
        Assert.That(test.Host.TakeLines().Single().Text, Is.EqualTo("PlayAudioEvent Error, attempted to play Test event, not found!"));
    }

    [Test]
    public void ASoundIsLoadedOnceForAllWhoWait()
    {
        using var test = new TestSound();
        var asset = new BaseAddressableAudioAsset("town/village");
        var answers = new List<string>();
        void Ask(string who) => asset.LoadAsset(_ => answers.Add(who), () => answers.Add($"{who} fails"));

        // The first one waiting throws when the sound arrives. The others must still be answered,
        // and the exception must end up in the log.
        asset.LoadAsset(_ => throw new InvalidOperationException("one who breaks"), () => { });
        Ask("first");
        Ask("second");
        Assert.That(answers, Is.Empty);
        test.Host.Frame();
        // By now the sound is loaded, so this request is answered at once, without another frame
        // or a second look at the resource.
        Ask("third");
        Assert.That(answers, Is.EqualTo(new[] { "first", "second", "third" }));
        Assert.That(test.Asked.Count(path => path == "town/village"), Is.EqualTo(1));
        Assert.That(test.Host.TakeLines().Single().Text, Does.Contain("one who breaks"));
    }

    /// <summary>
    /// The decibels are 20 times the base-10 logarithm of the ratio, so 0.1 gives -20 and 0 gives
    /// negative infinity.
    /// </summary>
    [TestCase(1f, 0f)]
    [TestCase(0.1f, -20f)]
    [TestCase(0f, float.NegativeInfinity)]
    public void VolumesAreKeptInDecibels(float ratio, float decibels)
    {
        using var test = new TestSound();
        TestSound.Manager.MusicVolume = ratio;
        // The fallback of 7 matches no case, so a setting that was never written fails the test.
        Assert.That((Settings.GetFloat("volMusic", 7), Mixer.GetDecibels("volMusic")), Is.EqualTo((decibels, decibels)));

        TestSound.Manager.ToggleMusic(false, isSystem: false);
        // Muting leaves the stored volume alone. MusicVolume is set as a ratio but read in
        // decibels, and reads -80 while muted.
        Assert.That((AudioManager.GetMusicVol(), TestSound.Manager.MusicVolume, Mixer.GetDecibels("volMusic")), Is.EqualTo((decibels, -80f, -80f)));
    }

    [Test]
    public void WhoMutedTheMusicStartsInSilence()
    {
        // The setting has to exist before the scene is built, so it is written in the
        // constructor's callback. Pausing and resuming must not start the music either.
        using var test = new TestSound(static () => Settings.Set("mutedMusic", 1));
        TestSound.Manager.Init();
        test.Host.Run(2);
        GameLoop.SetPaused(true);
        GameLoop.SetPaused(false);
        test.Host.Run(2);
        Assert.That(test.Played, Is.Empty);
    }

    [Test]
    public void BeginnersHearThePiecesInTheirOrder()
    {
        using var test = new TestSound();
        TestSound.Manager.Init();
        test.Host.Frame(2);
        // The music fades in: almost silent after two frames, near full volume some seconds later.
        Assert.That(TestSound.Manager.MusicSource.Volume, Is.LessThan(0.1f));
        test.Host.Run(4.5f);
        // Pieces last a second each, so within about 4.5 seconds the fifth has begun and the sixth
        // has not.
        Assert.That(test.Played, Is.EqualTo(SoundScene.Music[..5]));
        Assert.That(TestSound.Manager.MusicSource.Volume, Is.GreaterThan(0.9f));

        GameLoop.SetPaused(true);
        // A pause switches the source off without writing the mute setting, so resuming brings the
        // music back by itself.
        Assert.That((TestSound.Manager.MusicSource.Enabled, Settings.Has("mutedMusic")), Is.EqualTo((false, false)));
        GameLoop.SetPaused(false);
        Assert.That(TestSound.Manager.MusicSource.IsPlaying);
    }

    [Test]
    public void APieceThatComesLateIsNextAllTheSame()
    {
        using var test = new TestSound();
        var late = TestSound.Manager.MusicClips[1..];
        // Only the first piece is there when the music starts. The rest are added afterwards, and
        // the second piece must still follow the first instead of the first being repeated.
        TestSound.Manager.MusicClips.RemoveRange(1, late.Count);
        TestSound.Manager.Init();
        TestSound.Manager.MusicClips.AddRange(late);
        test.Host.Run(1.5f);
        Assert.That(test.Played, Is.EqualTo(SoundScene.Music[..2]));
    }

    [Test]
    public void APlaceIsHeardAsNearAsItIs()
    {
        using var test = new TestSound();
        var view = CameraRig.Build(new(500, 0, 500));
        var town = new SceneObject("town") { Position = new(530, 0, 500) }.Add<SmartAudioSource>();
        var clip = new AudioClip("hum");
        (town.Radius, town.Audio) = (60, clip);

        test.Host.Run(1);
        // The town is 30 away with a radius of 60, which gives a target of 1 - 30/60 = 0.5. After
        // one second the volume is halfway there, so it rises by about a quarter per second.
        Assert.That(TestSound.Manager.GetOrAddSource(clip).Volume, Is.EqualTo(0.25f).Within(0.02f));
        test.Host.Run(2);
        Assert.That(TestSound.Manager.GetOrAddSource(clip).Volume, Is.EqualTo(0.5f).Within(0.001f));

        // it has grown and sounds otherwise
        town.Audio = new AudioClip("roar");
        // Three seconds are enough for the old clip to fade out and the new one to reach 0.5.
        test.Host.Run(3);
        Assert.That((TestSound.Manager.GetOrAddSource(clip).Volume, TestSound.Manager.GetOrAddSource(town.Audio).Volume), Is.EqualTo((0f, 0.5f)));

        // another one that is farther away doesn't take its voice
        var far = new SceneObject("far town") { Position = new(556, 0, 500) }.Add<SmartAudioSource>();
        (far.Radius, far.Audio) = (60, town.Audio);
        // The farther town is 56 away and would give only about 0.07. Both share one clip and so
        // one source, where the nearer town's volume must win.
        test.Host.Run(3);
        Assert.That(TestSound.Manager.GetOrAddSource(town.Audio).Volume, Is.EqualTo(0.5f).Within(0.001f));

        // The view is now 130 away from the nearer town, beyond its radius, and the volume must be
        // zero after a single frame instead of fading out.
        view.Object.Position = view.SupposedPosition = new(400, 0, 500);
        test.Host.Frame();
        Assert.That(TestSound.Manager.GetOrAddSource(town.Audio).Volume, Is.Zero);
    }

    [Test]
    public void TheWorldIsHeardAsSoonAsItIsThere()
    {
        using var test = new TestSound();
        var view = CameraRig.Build(new(500, 0, 500));
        // The loading state is static, so it is kept here and put back in the finally block, or
        // later tests would start from a changed game.
        var before = GameLoader.State;
        try
        {
            GameLoader.State = GameLoader.LoadingState.LoadingData;
            view.SetZoomRelative(0.1f);
            test.Host.Frame();
            // While data is still loading, the ambience stays at -80 whatever the zoom is.
            Assert.That(Mixer.GetDecibels("ambientLow"), Is.EqualTo(-80));
            GameLoader.State = GameLoader.LoadingState.Loaded;
            test.Host.Frame();
            var (low, high) = (Mixer.GetDecibels("ambientLow"), Mixer.GetDecibels("ambientHigh"));
            Assert.That((low, high), Is.EqualTo((TestSound.Manager.GetLowAmbient(0.1f), TestSound.Manager.GetHighAmbient(0.1f))));
            Assert.That(low, Is.InRange(-3, 0));

            // At a relative zoom of 0.1 the low ambience is nearly full. At 1 it must drop by more
            // than 5 decibels while the high one rises.
            view.SetZoomRelative(1);
            test.Host.Frame();
            Assert.That(Mixer.GetDecibels("ambientLow"), Is.LessThan(low - 5));
            Assert.That(Mixer.GetDecibels("ambientHigh"), Is.GreaterThan(high));
        }
        finally { GameLoader.State = before; }
    }

    [Test]
    public void AKeyThatDoesNothingSoundsDull()
    {
        using var test = new TestSound();
        var key = Key.Create(Canvases.For(ScreenOrder.Dialogs), Tone.Green).Centered(200, 50);
        // Clicks the key and returns only the sounds of that click, since the list is cleared
        // first.
        string Press()
        {
            test.Played.Clear();
            test.Host.Click(key.Object);
            test.Host.Run(0.1f);
            return string.Join(' ', test.Played);
        }
        Assert.That(Press(), Is.EqualTo("ui/Click"));
        // A pending key is silent, whereas a locked or disabled one answers with the error sound.
        key.IsPending = true;
        Assert.That(Press(), Is.Empty);
        key.IsPending = false;
        key.LockReason = "Level 28";
        Assert.That(Press(), Is.EqualTo("ui/Error"));
        (key.LockReason, key.Button.Interactable) = ("", false);
        Assert.That(Press(), Is.EqualTo("ui/Error"));
    }

    [Test]
    public void TheCountryStepsBackWhileThereIsMusic()
    {
        using var test = new TestSound();
        TestSound.Manager.Init();
        test.Host.Run(5);
        // Music lowers the ambience by 5 decibels, and muting the music lifts it back to 0. The
        // five seconds leave time for the change.
        Assert.That(Mixer.GetDecibels("ambient"), Is.EqualTo(-5));
        TestSound.Manager.ToggleMusic(false, isSystem: false);
        test.Host.Run(5);
        Assert.That(Mixer.GetDecibels("ambient"), Is.Zero);
    }

    [Test]
    public void TheSliderAndItsSwitchAgree()
    {
        using var test = new TestSound();
        var canvas = new SceneObject("canvas");
        canvas.Add<UiRect>();
        canvas.Add<UiCanvas>();
        var setting = new VolumeSetting
        {
            Type = VolumeSetting.VolumeTypes.SFX,
            Label = canvas.Add<Label>(),
            VolumeSlider = new SceneObject("slider", canvas).Add<Slider>(),
            MuteToggle = new SceneObject("toggle", canvas).Add<Toggle>()
        };
        canvas.Add(setting);
        setting.Init();
        (float, bool, float) State() => (setting.VolumeSlider.Value, setting.MuteToggle.IsChecked, AudioManager.GetSFXVol());
        Assert.That(State(), Is.EqualTo((1f, true, 0f)));

        setting.VolumeSlider.Value = 0.1f;
        setting.MuteToggle.IsChecked = false;
        // Switching off shows the slider at 0 but keeps the stored -20 decibels, from which
        // switching on restores 0.1.
        Assert.That(State(), Is.EqualTo((0f, false, -20f)));
        setting.MuteToggle.IsChecked = true;
        Assert.That(State(), Is.EqualTo((0.1f, true, -20f)));

        setting.VolumeSlider.Value = 0;
        // Moving the slider itself to 0 also clears the switch, but here it overwrites the stored
        // volume. No handle was released at an earlier value, so switching on again falls back to
        // full volume.
        Assert.That(State(), Is.EqualTo((0f, false, float.NegativeInfinity)));
        setting.MuteToggle.IsChecked = true;
        Assert.That(State(), Is.EqualTo((1f, true, 0f)));

        // dragged down to nothing from where it was let go before
        setting.VolumeSlider.Value = 0.1f;
        setting.VolumeSlider.HandleReleased.Raise();
        // The values passed on the way down must not be remembered: switching on returns to 0.1,
        // where the handle was last released above zero, and not to 0.01.
        foreach (var onTheWay in (float[])[0.06f, 0.01f, 0]) setting.VolumeSlider.Value = onTheWay;
        setting.VolumeSlider.HandleReleased.Raise();
        setting.MuteToggle.IsChecked = true;
        Assert.That(State(), Is.EqualTo((0.1f, true, -20f)));

        setting.VolumeSlider.Value = 1;
        Assert.That((State(), TestSound.Manager.IsSFXMuted), Is.EqualTo(((1f, true, 0f), false)));
    }

    /// <summary>
    /// Some types have a clip of their own or share one by kind, and the rest get the factory loop.
    /// Matching is case-sensitive, so "coal mine" counts as unknown.
    /// </summary>
    [TestCase("Milk farm", "facility/FarmMilk")]
    [TestCase("Coal mine", "facility/MineLoop")]
    [TestCase("Salt works", "facility/MineLoop")]
    [TestCase("Honey farm", "facility/FarmLoop")]
    [TestCase("coal mine", "facility/FactoryLoop")]
    [TestCase("Something new", "facility/FactoryLoop")]
    public void FacilitiesSoundByTheirKind(string type, string expected)
    {
        using var test = new TestSound();
        AudioClip? got = null;
        AudioAssetManager.Instance.GetFacilityAudioClip(type, clip => got = clip, static () => { });
        test.Host.Frame();
        Assert.That(got?.Name, Is.EqualTo(expected));
    }
}
