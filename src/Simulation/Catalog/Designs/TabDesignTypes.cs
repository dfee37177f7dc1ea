/*
 * Keys for the tab design catalog; TabDesigns answers None itself, without a lookup.
 */
namespace Simulation.Catalog.Designs;

public enum TabDesignTypes { None, SoftCurrency, HardCurrency, Fuel, Boost, Token, Transport, Facility, Warehouse, Decoration, GamePlaySettings, MiscSettings }
