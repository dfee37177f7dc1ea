namespace Simulation.Shopping;

/// <summary>What a card in the shop is paid with.</summary>
public enum CardPrice { None, IAP, SC, HC }
