namespace Simulation.Players;

/// <summary>What the player keeps for later.</summary>
public sealed partial class PlayerData
{
    public int InventoryLevel;

    private void ReadInventory(Serialized data)
    {
        InventoryLevel = data.InventoryLevel;
    }

    public sealed partial class Serialized
    {
        public int InventoryLevel;

        private void WriteInventory(PlayerData master)
        {
            InventoryLevel = master.InventoryLevel;
        }
    }
}
