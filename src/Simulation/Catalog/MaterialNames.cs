/*
 * Keys of MaterialAssets; None is zero, so a field left unset holds None.
 */
namespace Simulation.Catalog;

public enum MaterialNames { None, ColorizedUI, ColorizedOutlinedUI, OutlinedUI, UI, ReverseColorizedOutlinedUI, FastUI, ShopHUDIconShine }
