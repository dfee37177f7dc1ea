/*
 * Pairs a base material with optional ones for hover, press and disable, where a material counts
 * only if its Use flag is set.
 */
using Newtonsoft.Json;

namespace Simulation.Catalog.Designs;

public class ButtonMaterialSetting
{
    public MaterialNames BaseMaterial;
    public bool UseHover;
    public MaterialNames OnHoverMaterial;
    public bool UsePress;
    public MaterialNames OnPressMaterial;
    public bool UseDisable;
    public MaterialNames OnDisableMaterial;

    /// <summary>
    /// Derived from the flags and therefore kept out of the JSON. A single flag is enough: with
    /// only UsePress set it is true.
    /// </summary>
    [JsonIgnore] public bool UseMaterialChange => UseHover || UsePress || UseDisable;
}
