using Art.Modelling;
using Art.Pictures;

namespace Art.Models;

/// <summary>How one kind of cargo looks: as a thing, and as what lies on a lorry.</summary>
public sealed record Good(Func<Shape> Make)
{
    public Pose Pose { get; init; } = new();

    /// <summary>Fills a bed of this length; without it the thing itself stands there as often as it fits.</summary>
    public Func<float, Shape>? Load { get; init; }
}
