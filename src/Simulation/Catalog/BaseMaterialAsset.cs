using Engine.Pictures;
using Newtonsoft.Json;

namespace Simulation.Catalog;

public class BaseMaterialAsset
{
    [JsonProperty("material")] private Material? _material;

    [JsonIgnore] public Material? GetMaterial => _material;
}
