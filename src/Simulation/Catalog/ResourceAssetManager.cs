using Engine.Pictures;
using Engine.Storage;

namespace Simulation.Catalog;

/// <summary>Gives the few pictures that are too large to be kept.</summary>
public class ResourceAssetManager
{
    public ResourceSpriteCollection Sprites = new();

    /// <summary>Answers through one of the two before it returns.</summary>
    public void GetSprite(ResourceSprites sprite, Action<Sprite>? success, Action<string>? failed)
    {
        if (sprite == ResourceSprites.None || !Sprites.Collection.TryGetValue(sprite, out var asset))
            failed?.Invoke("ResourceSpriteCollection.GetSprite Failed: missing resource sprite");
        else if (Resources.Load<Sprite>(asset.Path) is { } found) success?.Invoke(found);
        else failed?.Invoke($"ResourceSpriteCollection.GetSprite Failed: {asset.Path} not found");
    }
}
