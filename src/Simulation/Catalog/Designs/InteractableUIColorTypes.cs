/*
 * Keys for the widget colour catalog; None means that a design sets no colour, and Apply then
 * skips the tint.
 */
namespace Simulation.Catalog.Designs;

public enum InteractableUIColorTypes { None, Default, RedWarning, OrangeWarning, PlainWhite, HandleBlue, HUDIconButton }
