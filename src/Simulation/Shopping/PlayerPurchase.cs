namespace Simulation.Shopping;

/// <summary>Something that the player bought in the store.</summary>
public sealed class PlayerPurchase
{
    public string ProductID = "";

    /// <summary>The bundle that it came in; none for a product sold by itself.</summary>
    public string? BundleID;

    public decimal PriceEUR;
}
