/*
 * Supplies the keys of ThemedBundleIconAssets. None is zero, the default, and the underscores are
 * part of each name wherever it is written as text.
 */
namespace Simulation.Catalog;

/// <summary>The pictures of bundles with a theme.</summary>
public enum ThemedIconNames
{
    None,
    Black_Friday_Bundle,
    Glacial_Bundle,
    Valentines_Bundle,
    Galactic_Bundle,
    Easter_Bundle,
    Sakura_Bundle,
    New_Year_Bundle,
    Maythe4th_Bundle,
    DarkSide_Bundle,
    Independence_Bundle,
    Miami_Nights_Bundle,
    Burning_Wheels_Bundle,
    Luxury_Bundle,
    Futuristic_Bundle,
    CustomTrucks_Bundle,
    Halloween_Bundle,
    Cosmic_Bundle,
    Festive_Bundle,
}
