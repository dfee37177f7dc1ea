/*
 * Keys text gradients by ProfileColor, with a GradientCollection handed to the base as the store.
 */
namespace Simulation.Catalog;

public sealed class ProfileBorderGradients() : AssetCatalog<ProfileColor, TextGradient>(new GradientCollection<ProfileColor>());
