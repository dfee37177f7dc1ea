using Art.Modelling;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>One thing's picture.</summary>
/// <param name="name">The name by which it is kept.</param>
/// <param name="make">Its model.</param>
/// <param name="pose">How it is portrayed.</param>
/// <param name="size">Pixels of the largest copy that will be shown.</param>
/// <param name="finish">Draws the surroundings, such as a portrait's frame.</param>
public sealed class Thing(string name, Func<Shape> make, Pose? pose = null, int size = 256, Func<SKBitmap, SKBitmap>? finish = null)
    : KeptPicture($"things/{name}.png", () =>
    {
        var plain = Studio.Take(make, size, pose ?? new Pose());
        return finish is null ? plain : finish(plain);
    });
