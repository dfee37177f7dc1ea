/*
 * Holds one material; JSON carries the field and skips the property that repeats it.
 */
using Engine.Pictures;
using Newtonsoft.Json;

namespace Simulation.Catalog;

public class BaseMaterialAsset
{
    public Material? material;

    [JsonIgnore] public Material? GetMaterial => material;
}
