/*
 * Passes a GradientCollection to the base, so that its values go through the gradient converter in
 * JSON.
 */
namespace Simulation.Catalog;

public sealed class GradientAssets() : AssetCatalog<ProfileColor, TextGradient>(new GradientCollection<ProfileColor>());
