using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

/// <summary>The small mark on a key that says how many things wait there, or that something is wrong.</summary>
public class BadgeDesignAsset
{
    public TextureNames Texture;
    public MaterialNames Material;
    [JsonConverter(typeof(CatalogColorConverter))] public Color Count;
    [JsonConverter(typeof(CatalogColorConverter))] public Color Warning;
    [JsonConverter(typeof(CatalogColorConverter))] public Color Outline;
}
