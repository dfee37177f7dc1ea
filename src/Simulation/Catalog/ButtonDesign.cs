/*
 * Keys for the button design catalog; None comes first, so it is what an unset field holds.
 */
namespace Simulation.Catalog;

public enum ButtonDesign { None, Default, TallDefault, TallRedWarning, TallOrangeWarning, PlainWhite }
