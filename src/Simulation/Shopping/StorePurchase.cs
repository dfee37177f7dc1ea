using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Simulation.Shopping;

/// <summary>A product of the store that is paid for.</summary>
/// <param name="Product">The product that was sold.</param>
/// <param name="Bundle">None for a product sold by itself.</param>
/// <param name="Source">The screen on which it was bought.</param>
/// <param name="Stamp">When, on the server.</param>
/// <param name="IsDoubled">The server has found the double offer running.</param>
public sealed record StorePurchase(Parameters.InAppProduct Product, Parameters.BundleBase? Bundle, string Source, Timestamp Stamp, bool IsDoubled)
{
    public IEnumerable<Parameters.PlayerBundleReward> Rewards => Bundle?.GetVariant(Product.ID)?.Rewards.Select(proxy => proxy.BundleReward) ?? [];

    /// <summary>Gives what nobody has to reveal first: the product's own notes or tokens, and a bundle's notes and fuel.</summary>
    public void GiveCurrencies(PlayerData player)
    {
        var factor = IsDoubled ? 2 : 1;
        if (Product.Type == Parameters.InAppProduct.IAPType.Token) player.AddToken(new(Product.NotesAmount, PlayerToken.TokenType.Voyage), isPurchase: true);
        else if (Product.NotesAmount > 0) player.Notes += Product.NotesAmount * factor;

        foreach (var reward in Rewards)
        {
            if (reward.Type == Parameters.PlayerRewardType.Notes) player.Notes += reward.IntValue * factor;
            if (reward.Type == Parameters.PlayerRewardType.Fuel) player.AddFuel(reward.IntValue * factor, isPurchase: true);
        }
    }

    /// <summary>
    /// A reward that was bought, or the present for a first purchase. Vehicles and decorations come from the server, like those of a
    /// bundle: a client that was closed before the answer couldn't make them any more.
    /// </summary>
    public static void GiveBonus(SandboxData sandbox, RewardParameters.RewardContainer bonus)
    {
        switch (bonus.Reward)
        {
            case VehicleRewardBase or DecorationReward when sandbox.IsClient: break;
            case VehicleRewardBase vehicles: vehicles.Value.Create(sandbox); break;
            case DecorationReward { Value: var decoration }: decoration.Create(sandbox); break;
            case var other: other.GiveReward(sandbox, isPurchase: true); break;
        }
    }

    /// <summary>The bundle's other rewards, except those that need a number: vehicles, ships and decorations.</summary>
    public void GiveOtherRewards(SandboxData sandbox)
    {
        foreach (var reward in Rewards)
            if (reward.Type is not (Parameters.PlayerRewardType.Notes or Parameters.PlayerRewardType.Fuel))
                reward.GiveReward(sandbox, IsDoubled, isPurchase: true);
    }
}
