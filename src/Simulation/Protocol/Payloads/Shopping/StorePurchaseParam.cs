using Simulation.Players;

namespace Simulation.Protocol.Payloads.Shopping;

/// <summary>A product of the store, ordered and answered by the same message as an item of the shop.</summary>
public sealed class StorePurchaseParam : TypeStampParam
{
    public string? BundleID;
    public string? Source;

    /// <summary>The coins that the client has taken, to get them back if the answer is no. The server charges its own price.</summary>
    public int CoinsPaid;

    // The rest is the server's.
    public bool IsRefused;
    public bool IsDoubled;

    /// <summary>The end of a subscription.</summary>
    public Timestamp ValidUntil;

    /// <summary>After any other product.</summary>
    public PlayerData.Serialized? Player;
}
