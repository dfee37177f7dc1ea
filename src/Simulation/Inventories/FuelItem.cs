namespace Simulation.Inventories;

public class FuelItem : ResourceItem;
