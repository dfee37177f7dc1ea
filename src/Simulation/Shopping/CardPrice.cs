namespace Simulation.Shopping;

/// <summary>The means to pay for a card in the shop.</summary>
public enum CardPrice { None, IAP, SC, HC }
