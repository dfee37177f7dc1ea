namespace Simulation.Inventories;

public class BusStopItem : DataItem;
