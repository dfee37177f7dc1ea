namespace Engine.Tweening;

/// <summary>Tweens, pauses and callbacks in an order of time. What is added no longer plays by itself.</summary>
public sealed class Sequence : Tween
{
    /// <summary>After everything that is there.</summary>
    public Sequence Append(Tween tween) => this;

    /// <summary>At the same time as what was added last.</summary>
    public Sequence Join(Tween tween) => this;
    public Sequence Insert(float atSecond, Tween tween) => this;
    public Sequence AppendInterval(float seconds) => this;
    public Sequence AppendCallback(Action action) => this;
    public Sequence InsertCallback(float atSecond, Action action) => this;
}
