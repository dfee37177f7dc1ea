namespace Simulation.Inventories;

public class DriverItem : BoosterItem;
