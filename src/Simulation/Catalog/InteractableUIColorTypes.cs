/*
 * Keys for the widget colour catalog; None is zero, so it is what an unset field holds.
 */
namespace Simulation.Catalog;

public enum InteractableUIColorTypes { None, Default, RedWarning, OrangeWarning, PlainWhite, HandleBlue, HUDIconButton }
