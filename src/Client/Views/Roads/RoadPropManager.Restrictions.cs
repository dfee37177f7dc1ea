namespace Client.Views.Roads;

public static partial class RoadPropManager
{
    /// <summary>A stretch of a road that is kept free.</summary>
    /// <param name="Position">Its middle, 0 to 1 along the road.</param>
    /// <param name="Range">Half its length.</param>
    public readonly record struct Restrictions(float Position, float Range)
    {
        public float Start => Position - Range;
        public float End => Position + Range;
    }
}
