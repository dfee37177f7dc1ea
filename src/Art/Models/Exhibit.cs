using Art.Modelling;
using Art.Pictures;
using Engine.Drawing;
using Engine.Scenes;

namespace Art.Models;

/// <summary>Something that the game's catalog names: it stands in the world, has its picture taken, or both.</summary>
public sealed record Exhibit(Func<Shape> Make)
{
    /// <summary>Metres in the world for one of the model's own.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Drives or sails.</summary>
    public bool IsTravelling { get; init; }

    /// <summary>Only stands in the world: no card shows it.</summary>
    public bool IsScenery { get; init; }

    /// <summary>Finds the light that its lamps throw around it.</summary>
    public Func<Mesh, Mesh?> Light { get; init; } = LampLight.Of;

    /// <summary>Puts into its template what the game looks for there, besides the model itself.</summary>
    public Action<SceneObject>? Furnish { get; init; }

    /// <summary>The model for the picture, if that shows more than the thing itself: a lorry has something on it.</summary>
    public Func<Shape>? Portrait { get; init; }

    public Pose Pose { get; init; } = new();

    /// <summary>Pixels of the largest picture that will be shown.</summary>
    public int PictureSize { get; init; } = 256;
}
