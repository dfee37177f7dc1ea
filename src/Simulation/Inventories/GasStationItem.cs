namespace Simulation.Inventories;

public class GasStationItem : DataItem;
