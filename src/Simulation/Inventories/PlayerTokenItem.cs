namespace Simulation.Inventories;

public class PlayerTokenItem : ResourceItem;
