/*
 * Names a font by path; AppResource<T> does the loading.
 */
using Engine.Pictures;

namespace QELLib.Assets;

public sealed class FontAssetResource : AppResource<Font>;
