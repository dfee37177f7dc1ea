namespace Simulation.Inventories;

public class SoftCurrencyItem : ResourceItem;
