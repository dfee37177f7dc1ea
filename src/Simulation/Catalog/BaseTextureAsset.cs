using Engine.Pictures;
using Newtonsoft.Json;

namespace Simulation.Catalog;

/// <summary>Either a picture that widgets show, or one that covers a surface.</summary>
public class BaseTextureAsset
{
    public TextureType TextureType;
    [JsonProperty("sprite")] private Sprite? _sprite;
    [JsonProperty("texture")] private Texture? _texture;

    [JsonIgnore] public Sprite? GetSprite => _sprite;
    [JsonIgnore] public Texture? GetTexture => _texture;
}
