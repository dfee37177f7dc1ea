using Client.Sounds;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Sequences;

// The five stages of a run, a second each.
public sealed partial class RequestCompletedSequence
{
    private const float StageSeconds = 1, PreTextInterval = 0.5f, ShakeDuration = 0.1f, BonusPunch = 1.5f;
    private const Ease StageEase = Ease.OutQuint;

    private static readonly Vector2 ElementHidePosition = new(-1000, 0);

    public static Tween DoCounter(int value1, int endValue, float duration, Label target) => DoCounterWithFormat(value1, endValue, duration, "{0}", target);

    public static Tween DoCounterWithFormat(int value1, int endValue, float duration, string format, Label target) =>
        Tweens.To(target, _ => value1, (label, value) => label.Text = string.Format(format, LocalizationHelper.FormatInt(value)), endValue, duration);

    private static Sequence CreateRewardGainSequence(RequestGain view, GainValues gain, UIAudioTypes sound, Action pay)
    {
        var seconds = gain.Bonus < 1 ? StageSeconds : StageSeconds / 2;
        var stage = Tweens.Sequence().Append(view.Element.ScaleTo(1, seconds).SetEase(StageEase)).Join(DoCounter(0, gain.Base, seconds, view.Count));
        if (gain.Bonus > 0)
            stage.Append(view.BonusElement.ScaleTo(1, seconds).SetEase(StageEase))
                .Join(DoCounterWithFormat(0, gain.Final, seconds, LocalizedTerms.Utility.PLUS_VALUE_PARAMS_0, view.BonusCount));
        stage.AppendCallback(() =>
        {
            pay();
            view.Emitter.Restart();
            AudioManager.Current?.PlayOneShot(sound);
        });
        stage.Append(view.Element.PunchScale(Vector3.One, ShakeDuration));
        return gain.Bonus > 0 ? stage.Join(view.BonusElement.PunchScale(Vector3.One * BonusPunch, ShakeDuration)) : stage;
    }

    private void DoSequence(int count, GainValues playerXp, GainValues softCurrency, GainValues cityXp, UIAudioTypes completeSound)
    {
        if (ReturnXpActive) ReturnExperienceHandler.Instance.ReturnData.Add(playerXp.Final, softCurrency.Final, cityXp.Final);
        ResetPanel();
        var city = _cityData;
        _masterSequence = Tweens.Sequence()
            .Append(ParentRect.Object.ScaleTo(1, StageSeconds / 2).SetEase(StageEase))
            .Append(ResourceParent.AnchorTo(Vector2.Zero, StageSeconds / 2).SetEase(StageEase))
            .Append(CreateResourceCountSequence(count, completeSound))
            .Append(CreateRewardGainSequence(PlayerXp, playerXp, UIAudioTypes.CompletedSequenceStep1, () => PlayerData.Client!.Experience += playerXp.Final))
            .Append(CreateRewardGainSequence(SoftCurrency, softCurrency, UIAudioTypes.CompletedSequenceStep2, () => PlayerData.Client!.Coins += softCurrency.Final))
            .Append(CreateRewardGainSequence(CityXp, cityXp, UIAudioTypes.CompletedSequenceStep3, () => city?.Experience += cityXp.Final))
            .OnComplete(EndRun);
    }

    private Sequence CreateResourceCountSequence(int count, UIAudioTypes completeSound)
    {
        const float Seconds = StageSeconds / 3;
        return Tweens.Sequence()
            .Append(DoCounter(0, count, Seconds, ResourceCount))
            .Join(ResourceFillImage.FillTo(1, Seconds))
            .AppendCallback(() =>
            {
                DetailsGroup.Alpha = 1;
                ResourceEmitter.Restart();
                AudioManager.Current?.PlayOneShot(completeSound);
            })
            .Append(ResourceParent.Object.ShakeScale(Vector3.One, ShakeDuration))
            .Join(TitleTextParent.AnchorTo(Vector2.Zero, Seconds))
            .AppendInterval(PreTextInterval)
            .Append(TitleTextParent.Object.PunchScale(Vector3.One, ShakeDuration));
    }

    private void ResetPanel()
    {
        ParentRect.Object.LocalScale = new(1, 0, 1);
        ResourceParent.AnchoredPosition = TitleTextParent.AnchoredPosition = ElementHidePosition;
        (DetailsGroup.Alpha, ResourceFillImage.Fill, ResourceCount.Text) = (0, 0, "0");
        foreach (var gain in new[] { PlayerXp, SoftCurrency, CityXp }) gain.Reset();
    }
}
