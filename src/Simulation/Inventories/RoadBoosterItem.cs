namespace Simulation.Inventories;

public class RoadBoosterItem : BoosterItem;
