using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

/// <summary>A texture of a resource bar with colours of its own, where <see cref="ResourceUITexture"/> names one of the palette.</summary>
public class ResourceUITextureAsset
{
    public TextureNames Texture;
    public Color Color;

    [JsonProperty] private bool HasDisabledColor { get; set; }
    [JsonProperty] private Color DisabledColor { get; set; }
}
