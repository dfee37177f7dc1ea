namespace Engine.Values;

public enum PathShape
{
    /// <summary>Straight from point to point.</summary>
    Straight,

    /// <summary>One bend through all points.</summary>
    Smooth,
}
