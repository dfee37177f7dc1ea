/*
 * Binds the inherited loading by path to materials.
 */
using Engine.Pictures;

namespace QELLib.Assets;

public sealed class MaterialResource : AppResource<Material>;
