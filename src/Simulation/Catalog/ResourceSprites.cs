/*
 * Keys the large pictures; ResourceAssetManager.GetSprite answers None with a failure before any
 * lookup.
 */
namespace Simulation.Catalog;

public enum ResourceSprites { None, GameIllustration }
