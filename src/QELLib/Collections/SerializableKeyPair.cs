/*
 * Pairs a key with a value; IsValid keeps the answer of the last Validate, so run that again after
 * a change.
 */
using Engine.Scenes;

namespace QELLib.Collections;

[Authored]
public class SerializableKeyPair<TKey, TValue>(TKey key, TValue value)
{
    public TKey Key = key;
    public TValue Value = value;
    public bool IsValid;

    private SerializableKeyPair() : this(default!, default!) { }

    /// <summary>
    /// Exactly one match is needed, so keys must include this pair's own.
    /// </summary>
    public void Validate(IEnumerable<TKey> keys) =>
        IsValid = Key is not (null or "") && keys.Count(key => CompareTo(key) == 1) == 1;

    /// <summary>1 when the keys are equal, else 0.</summary>
    public int CompareTo(TKey key) => EqualityComparer<TKey>.Default.Equals(Key, key) ? 1 : 0;
}
