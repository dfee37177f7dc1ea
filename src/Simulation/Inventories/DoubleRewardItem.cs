namespace Simulation.Inventories;

public class DoubleRewardItem : BoosterItem;
