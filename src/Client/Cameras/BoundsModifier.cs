namespace Client.Cameras;

/// <summary>How far the view may go as the country opens up.</summary>
public enum BoundsModifier
{
    /// <summary>Always as far as its author said.</summary>
    None,

    /// <summary>Over the first area while that is the only open one, then over all of them.</summary>
    FirstThenAll,

    /// <summary>Over the open areas.</summary>
    IncrementUnlocked,
}
