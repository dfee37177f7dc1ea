namespace Simulation.Inventories;

public class UnlimitedRequestItem : BoosterItem;
