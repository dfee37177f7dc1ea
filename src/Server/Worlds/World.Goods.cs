namespace Server.Worlds;

public sealed partial class World
{
    /// <summary>The last building that the player has put up, and the number of that event.</summary>
    public (int Number, int ID) Built { get; set; }
}
