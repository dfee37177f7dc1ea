namespace Simulation.Shopping;

/// <summary>The kinds of cards in the shop.</summary>
public enum CardType { None, SC, HC, Fuel, Boost, Build, Warehouse, Decoration, Facility, Bundle, Inventory, Token, Offerwall, EventTickets }
