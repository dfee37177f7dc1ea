/*
 * Tells a Sprite from a Texture2D; None is zero and so the default.
 */
namespace Simulation.Catalog;

public enum TextureType { None, Sprite, Texture2D }
