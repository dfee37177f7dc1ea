/*
 * Keys for the button design catalog in this namespace; None is zero and so the value of an unset
 * field.
 */
namespace Simulation.Catalog.Designs;

public enum ButtonDesign { None, Default, TallDefault, TallRedWarning, TallOrangeWarning, PlainWhite }
