namespace Engine.Tweening;

public enum Looping
{
    /// <summary>Each time from the start again.</summary>
    Restart,

    /// <summary>To the end and back; each way counts as one loop.</summary>
    ToAndFro,
}
