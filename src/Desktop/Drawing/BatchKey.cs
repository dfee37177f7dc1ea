using Engine.Pictures;

namespace Desktop.Drawing;

/// <param name="Shape">A mesh or a model.</param>
/// <param name="Material">How it's drawn.</param>
/// <param name="Texture">The picture that is laid over the shape.</param>
internal readonly record struct BatchKey(object Shape, Material Material, Sprite? Texture);
