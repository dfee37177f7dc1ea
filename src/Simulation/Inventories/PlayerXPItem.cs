namespace Simulation.Inventories;

public class PlayerXPItem : ResourceItem;
