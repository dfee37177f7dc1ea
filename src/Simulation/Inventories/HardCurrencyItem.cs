namespace Simulation.Inventories;

public class HardCurrencyItem : ResourceItem;
