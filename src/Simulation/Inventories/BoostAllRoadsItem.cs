namespace Simulation.Inventories;

public class BoostAllRoadsItem : BoosterItem;
