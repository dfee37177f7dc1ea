namespace Simulation.Inventories;

public class InfiniteFuelItem : BoosterItem;
