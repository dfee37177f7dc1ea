/*
 * Keys for the tab colour catalog; a design with None gets white from the tab colour methods.
 */
namespace Simulation.Catalog.Designs;

public enum TabColors { None, Default, SoftCurrencyYellow, HardCurrencyGreen, FuelPurple, BoostRed, TokenGreen, SettingsBlue }
