/*
 * Translates between the kinds of store products and the kinds of player rewards, for the five
 * that exist on both sides. The two switches mirror each other, so a new pair belongs in both.
 */
using Engine.Logs;

namespace Simulation.Configuration;

public partial class Parameters
{
    private const int NoType = -1;

    public static PlayerRewardType ConvertToType(InAppProduct.IAPType type) => type switch
    {
        InAppProduct.IAPType.HC => PlayerRewardType.Notes,
        InAppProduct.IAPType.Fuel => PlayerRewardType.Fuel,
        InAppProduct.IAPType.SC => PlayerRewardType.Coins,
        InAppProduct.IAPType.Token => PlayerRewardType.Token,
        InAppProduct.IAPType.EventTickets => PlayerRewardType.EventTickets,
        _ => (PlayerRewardType)Unconvertible(type),
    };

    public static InAppProduct.IAPType ConvertToType(PlayerRewardType type) => type switch
    {
        PlayerRewardType.Notes => InAppProduct.IAPType.HC,
        PlayerRewardType.Fuel => InAppProduct.IAPType.Fuel,
        PlayerRewardType.Coins => InAppProduct.IAPType.SC,
        PlayerRewardType.Token => InAppProduct.IAPType.Token,
        PlayerRewardType.EventTickets => InAppProduct.IAPType.EventTickets,
        _ => (InAppProduct.IAPType)Unconvertible(type),
    };

    /// <summary>
    /// Logs and returns a number instead of throwing. It is an int so that both switches can cast
    /// it to their own enum; the caller goes on with -1 as its type.
    /// </summary>
    private static int Unconvertible(Enum type)
    {
        Log.Error($"Unable to convert to type - from type: {type}");
        return NoType;
    }
}
