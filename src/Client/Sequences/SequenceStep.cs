using Client.Sounds;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Sequences;

/// <summary>The common part of most steps: they play one tween, end with it, and are skipped by jumping to its end.</summary>
public abstract class SequenceStep : IGameplaySequenceStep
{
    private Tween? _sequence;

    public bool RequireInput { get; set; }
    public bool AllowSkip { get; set; }
    public GameSequenceManager.OnStepComplete? OnStepComplete { get; set; }

    public abstract void ExecuteActions();

    /// <summary>A step ends once, however often it is told to.</summary>
    public virtual void Complete()
    {
        (var notify, OnStepComplete) = (OnStepComplete, null);
        notify?.Invoke();
    }

    public virtual void Skip()
    {
        _sequence?.Complete();
        if (OnStepComplete is not null) Complete();
    }

    public void Drop()
    {
        OnStepComplete = null;
        _sequence?.Kill();
    }

    protected static void Sound(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);

    /// <summary>The step goes on after it.</summary>
    protected void Play(Tween tween) => (_sequence = tween).Play();

    protected void PlayToEnd(Tween tween) => Play(tween.OnComplete(Complete));
}
