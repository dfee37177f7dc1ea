/*
 * Names the colour sets of tabs, as the keys of TabColorAssets.
 */
namespace Simulation.Catalog;

public enum TabColors { None, Default, SoftCurrencyYellow, HardCurrencyGreen, FuelPurple, BoostRed, TokenGreen, SettingsBlue }
