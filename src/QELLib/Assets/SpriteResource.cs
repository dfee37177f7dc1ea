/*
 * Lets a sprite be named by path and loaded through the base class.
 */
using Engine.Pictures;

namespace QELLib.Assets;

public sealed class SpriteResource : AppResource<Sprite>;
