/*
 * Holds one optional picture for a catalog entry; lookups read the field directly, so a null
 * reaches their caller.
 */
using Engine.Pictures;

namespace Simulation.Catalog;

public class BaseSpriteAsset
{
    public Sprite? sprite;
}
