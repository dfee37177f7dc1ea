/*
 * Builds and plays the timed run that counts an order and pays for it. DoSequence resets the
 * panel, then chains five stages into one master sequence: appearing, cargo, player experience,
 * coins and city experience. Each gain is paid by a callback within its own stage, so cutting a
 * run off without completing it would leave later gains unpaid. EndRun follows at the end and
 * clears the master sequence, which Show and Hide read as the sign of a running count.
 */
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Sequences;

// The five stages of a run. Times are seconds.
public sealed partial class RequestCompletedSequence
{
    private const float BonusPunch = 1.5f;

    public SequenceSettings AppearSequenceSettings = new(), ResourceCountSequenceSettings = new();
    public SequenceSettings PlayerXpGainSequenceSettings = new(), SoftCurrencyGainSequenceSettings = new(), CityXpGainSequenceSettings = new();
    public float TEMP_PRE_TEXT_INTERVAL = 0.5f;
    public Ease TextCounterEase = Ease.OutQuad;
    public Vector3 ShakeStrenght = Vector3.One;
    public float ShakeDuration = 0.1f, ShakeRandomness = 90, ShakeElasticity = 1;
    public int ShakeVibrato = 10;
    /// <summary>
    /// An offset from the resting place at zero: cargo and title wait 1000 units to the left.
    /// </summary>
    public Vector2 ElementHidePosition = new(-1000, 0);

    public static Tween DoCounter(int value1, int endValue, float duration, Label target) =>
        DoCounterWithFormat(value1, endValue, duration, "{0}", target);

    /// <summary>
    /// The start is given as a constant, so the label's present text is never read back. The format
    /// needs a {0}, which receives the localized number.
    /// </summary>
    public static Tween DoCounterWithFormat(int value1, int endValue, float duration, string format, Label target) =>
        Tweens.To(target, _ => value1, (label, value) => label.Text = string.Format(format, LocalizationHelper.FormatInt(value)), endValue, duration);

    /// <summary>A run with fixed figures, to try the stages out. It pays them on this end only.</summary>
    public void DoSequence() => DoSequence(1000, new(50, 100), new(100, 200), new(25, 50), 1, UIAudioTypes.RequestCompletedSmall);

    private void DoSequence(
        int count, GainValues playerXp, GainValues softCurrency, GainValues cityXp, float resourceDuration, UIAudioTypes completeSound)
    {
        // During the welcome the pay is also added to its totals. This happens at the start, ahead
        // of the payment callbacks.
        if (ReturnXpActive) ReturnExperienceHandler.Instance.ReturnData.Add(playerXp.Final, softCurrency.Final, cityXp.Final);
        ResetPanel();

        // The city is kept in a local, so the last callback pays the city of this order whatever
        // the field holds by then. For a facility that is no city it is null and nothing is paid.
        var (run, start, city) = (Tweens.Sequence(), 0f, _cityData);
        Add(AppearSequenceSettings, CreateAppearSequence());
        Add(ResourceCountSequenceSettings, CreateResourceCountSequence(count, resourceDuration, completeSound));
        AddGain(PlayerXpGainSequenceSettings, PlayerXpElement, playerXp, UIAudioTypes.CompletedSequenceStep1,
            () => PlayerData.Client!.Experience += playerXp.Final);
        AddGain(SoftCurrencyGainSequenceSettings, SoftCurrencyElement, softCurrency, UIAudioTypes.CompletedSequenceStep2,
            () => PlayerData.Client!.Coins += softCurrency.Final);
        AddGain(CityXpGainSequenceSettings, CityXpElement, cityXp, UIAudioTypes.CompletedSequenceStep3, () => city?.Experience += cityXp.Final);
        // The field is set only once the run is complete in its parts. From here until EndRun,
        // Hide hurries instead of closing.
        _masterSequence = run.OnComplete(EndRun);

        void AddGain(SequenceSettings settings, RequestGain view, GainValues gain, UIAudioTypes sound, Action pay) =>
            Add(settings, CreateRewardGainSequence(settings, view, gain, sound, pay));

        void Add(SequenceSettings settings, Sequence stage)
        {
            // Stages are placed by start time, so they may overlap. With the default settings and
            // a small order, appearing takes 1 second and the cargo 0.5 + 0.33 + 0.5 + 0.1 = 1.43,
            // so the first gain begins at 2.43. A TimeOffset of 0.2 on the cargo would make that
            // 2.23.
            run.Insert(start, stage);
            start += stage.Duration - settings.TimeOffset;
        }
    }

    private Sequence CreateAppearSequence()
    {
        // Two steps follow one another, each with half the time: the panel unfolds, then the cargo
        // slides in.
        var (seconds, ease) = (AppearSequenceSettings.Duration / 2, AppearSequenceSettings.Ease);
        return Tweens.Sequence()
            .Append(ParentRect.Object.ScaleTo(1, seconds).SetEase(ease))
            .Append(ResourceParent.AnchorTo(Vector2.Zero, seconds).SetEase(ease));
    }

    /// <summary>A larger order takes longer to count.</summary>
    private Sequence CreateResourceCountSequence(int count, float resourceDuration, UIAudioTypes completeSound)
    {
        // A third of the stage is the least time for counting and the time for the title to slide
        // in. By default that is 0.33 seconds, so a large order's 2 seconds win, while a duration
        // of 0 falls back to 0.33.
        var seconds = ResourceCountSequenceSettings.Duration / 3;
        var countSeconds = Math.Max(seconds, resourceDuration);
        return Tweens.Sequence()
            .Append(DoCounter(0, count, countSeconds, ResourceCount).SetEase(TextCounterEase))
            .Join(Tweens.To(this, static _ => 0f, static (panel, share) => panel.FillRing(share), 1f, countSeconds))
            .AppendCallback(() =>
            {
                // The row becomes visible here, but its figures still have scale 0 and grow in
                // their own stages.
                DetailsGroup.Alpha = 1;
                ResourceEmitter.Restart();
                // Must come after the ring is full, because FillRing switches the rotator on with
                // each step.
                EffectRotator.SetActive(false);
                AudioManager.Current?.PlayOneShot(completeSound);
            })
            .Append(ResourceParent.Object.ShakeScale(ShakeStrenght, ShakeDuration, ShakeVibrato, ShakeRandomness))
            .Join(TitleTextParent.AnchorTo(Vector2.Zero, seconds))
            .AppendInterval(TEMP_PRE_TEXT_INTERVAL)
            .Append(Punch(TitleTextParent.Object));
    }

    private Sequence CreateRewardGainSequence(SequenceSettings settings, RequestGain view, GainValues gain, UIAudioTypes sound, Action pay)
    {
        // With a bonus the time is split between base and total, so the stage keeps its length.
        // For 50 and 100 in 1 second, the base counts to 50 in the first half and the second label
        // to 100 in the other. Without one, the base has the whole second.
        var seconds = gain.Bonus < 1 ? settings.Duration : settings.Duration / 2;
        var stage = Tweens.Sequence()
            .Append(view.Element.ScaleTo(1, seconds).SetEase(settings.Ease))
            .Join(DoCounter(0, gain.Base, seconds, view.Count).SetEase(TextCounterEase));
        if (gain.Bonus > 0)
        {
            // Counts to the total, not to the bonus alone.
            var counting = DoCounterWithFormat(0, gain.Final, seconds, LocalizedTerms.Utility.PLUS_VALUE_PARAMS_0, view.BonusCount);
            stage.Append(view.BonusElement.ScaleTo(1, seconds).SetEase(settings.Ease)).Join(counting.SetEase(TextCounterEase));
        }

        stage.AppendCallback(() =>
        {
            // The whole sum is paid at one stroke after the counting. The labels are mere show and
            // don't touch the company's figures.
            pay();
            view.Emitter.Restart();
            AudioManager.Current?.PlayOneShot(sound);
        });
        stage.Append(Punch(view.Element));
        // Join lets both punches start together, the bonus with one and a half times the force.
        return gain.Bonus > 0 ? stage.Join(Punch(view.BonusElement, BonusPunch)) : stage;
    }

    private Tween Punch(SceneObject thing, float force = 1) => thing.PunchScale(ShakeStrenght * force, ShakeDuration, ShakeVibrato, ShakeElasticity);

    private void FillRing(float share)
    {
        // One share from 0 to 1 drives both the fill and the turn, so the star stays with the end
        // of the ring.
        ResourceFillImage.Fill = EffectRotator.TEST_Delta = share;
        // ResetPanel leaves the rotator off, and the first step of the count turns it on.
        EffectRotator.SetActive(true);
    }

    /// <summary>
    /// Has to run before the tweens are built, since a panel shown a second time still carries the
    /// end state of its last run.
    /// </summary>
    private void ResetPanel()
    {
        // Height 0 at full width, so the panel unfolds vertically.
        ParentRect.Object.LocalScale = new(1, 0, 1);
        ResourceParent.AnchoredPosition = TitleTextParent.AnchoredPosition = ElementHidePosition;
        (DetailsGroup.Alpha, ResourceFillImage.Fill, ResourceCount.Text) = (0, 0, "0");
        EffectRotator.SetActive(false);
        foreach (var gain in new[] { PlayerXpElement, SoftCurrencyElement, CityXpElement }) gain.Reset(RewardGainEmitCount);
    }

    public sealed class SequenceSettings
    {
        public float Duration = 1;
        public Ease Ease = Ease.OutQuint;

        /// <summary>So much sooner the next stage begins.</summary>
        public float TimeOffset;
    }
}
