using Engine.Pictures;
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>Either a picture that widgets show, or one that covers a surface.</summary>
public class BaseTextureAsset
{
    public TextureType TextureType;
    public Sprite? sprite;
    public Texture? texture;

    [JsonIgnore] public Sprite? GetSprite => sprite;
    [JsonIgnore] public Texture? GetTexture => texture;
}
