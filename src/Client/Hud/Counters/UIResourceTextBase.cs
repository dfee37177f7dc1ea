using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;

namespace Client.Hud.Counters;

/// <summary>A figure that rolls to its new value. Each new value first ends the roll before it, so that none is skipped.</summary>
public abstract class UIResourceTextBase<T> : Component where T : struct, IEquatable<T>
{
    public Label TargetLabel = null!;
    public float ChangeDuration = 0.5f;
    public Ease ChangeEase = Ease.Linear;
    public bool DoPunch = true;
    public float PunchDuration = 0.25f;
    public Vector3 PunchScale = new(0.14f, 0.14f, 0);
    public int PunchVibrato = 4;
    public float PunchElasticity = 0.5f;

    public T CurrentValue { get; protected set; }
    public T TargetValue { get; protected set; }
    public Tween? Tween { get; private set; }
    public UiRect Rect => field ??= TargetLabel.Get<UiRect>()!;

    public void SetValue(T value)
    {
        Tween?.Complete();
        CurrentValue = TargetValue = value;
        SetText();
    }

    public void UpdateValue(T value)
    {
        Tween?.Complete();
        if (value.Equals(CurrentValue)) return;

        TargetValue = value;
        Animate();
    }

    public void Complete()
    {
        (Tween, CurrentValue) = (null, TargetValue);
        SetText();
    }

    public Tween PunchAnimation() => TargetLabel.Object.PunchScale(PunchScale, PunchDuration, PunchVibrato, PunchElasticity);

    /// <summary>Gives both values one that no figure has, so that the first real one is written.</summary>
    protected abstract void Init();

    protected abstract void SetText();

    /// <summary>The value at a share of the way.</summary>
    protected abstract T Mix(T from, T to, float share);

    protected static long Between(long from, long to, float share) => share >= 1 ? to : from + (long)Math.Round((to - (double)from) * share);

    protected override void OnCreated() => Init();
    protected override void OnLanguageChanged() => SetText();

    private void Animate()
    {
        var roll = Tweens.Sequence().Append(
            Tweens.To(this, static text => text.CurrentValue, static (text, value) => text.Roll(value), TargetValue, ChangeDuration, Mix));
        if (DoPunch) roll.Append(PunchAnimation());
        Tween = roll.SetEase(ChangeEase).SetTarget(this).OnComplete(Complete);
    }

    private void Roll(T value)
    {
        CurrentValue = value;
        SetText();
    }
}
