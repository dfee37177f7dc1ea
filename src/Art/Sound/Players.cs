namespace Art.Sound;

/// <summary>The instruments that accompany a tune.</summary>
[Flags]
public enum Players
{
    None = 0,
    Pad = 1,
    Bass = 2,
    Strings = 4,
    Drums = 8,

    /// <summary>A second voice below the tune.</summary>
    Second = 16,

    /// <summary>Small bells that go with the tune, an octave higher.</summary>
    Bells = 32,

    Quiet = Pad | Strings,
    Trio = Pad | Strings | Bass,
    All = Trio | Drums,
}
