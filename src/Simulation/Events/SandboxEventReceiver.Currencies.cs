/*
 * Applies gains, losses and exchanges to the player's balances. The plain add, drop and support
 * handlers run on both sides and write straight to Player, while tokens and note conversion go
 * through _processor. Coin and fuel purchases act on the client alone: they find the offering by
 * the ID in the message, add its worth, and then play the sound, report the order and refresh the
 * overlays. Reward and offline fuel messages are applied on the server.
 */
using Simulation.Configuration;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Shopping;
using Simulation.Sounds;

namespace Simulation.Events;

/// <summary>The player's gains and exchanges.</summary>
public sealed partial class SandboxEventReceiver
{
    public void AddCoins(SimulationDataPacket packet) => Player.Coins += ReadAmount(packet);
    public void AddNotes(SimulationDataPacket packet) => Player.Notes += ReadAmount(packet);
    public void AddExperience(SimulationDataPacket packet) => Player.Experience += ReadAmount(packet);
    public void AddEventTickets(SimulationDataPacket packet) => Player.Events.Tickets += ReadAmount(packet);
    public void AddFuel(SimulationDataPacket packet) => Player.Fuel += ReadAmount(packet);
    public void AddTokens(SimulationDataPacket packet) => _processor.ProcessTokens(packet.GetData<PlayerTokenParam>().PlayerToken);
    public void ProcessTokens(SimulationDataPacket packet) => _processor.ProcessTokens(packet.GetData<PlayerTokenParam>().PlayerToken);

    /// <summary>
    /// The drop handlers read nothing from the packet; the balance becomes zero whatever it was.
    /// </summary>
    public void DropCoins(SimulationDataPacket packet) => Player.Coins = 0;
    public void DropFuel(SimulationDataPacket packet) => Player.Fuel = 0;
    public void DropNotes(SimulationDataPacket packet) => Player.Notes = 0;

    public void SupportCoins(SimulationDataPacket packet) => Player.Coins += ReadAmount(packet);
    public void SupportNotes(SimulationDataPacket packet) => Player.Notes += ReadAmount(packet);

    public void SupportTickets(SimulationDataPacket packet)
    {
        Player.Events.Tickets += ReadAmount(packet);
        // The tickets are added first, so the presenter already finds the new count.
        if (IsClient) Presenters.Rewards.EventTicketsChanged();
    }

    public void CoinPurchase(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        // What a coin offering is worth depends on the player's level when the message is handled,
        // so the same offering can bring different amounts.
        Player.Coins += ReadOffering(packet, Parameters.Current.CoinOfferings).GetCoinsForLevel(Player.LevelInfo.Level);
        Presenters.Sounds.Play(UIAudioTypes.GainCoins);
        Presenters.Orders.Granted(Order.Coins, nameof(CardType.SC));
        Presenters.Entities.AllOverlaysChanged();
    }

    /// <summary>The fuel was paid for, so it also comes while fuel is infinite.</summary>
    public void FuelPurchase(SimulationDataPacket packet)
    {
        if (!IsClient) return;
        // Unlike coins, a fuel offering has a fixed amount that doesn't look at the level.
        Player.Fuel += ReadOffering(packet, Parameters.Current.FuelOfferings).CurrencyAmount;
        Presenters.Sounds.Play(UIAudioTypes.GainFuel);
        Presenters.Orders.Granted(Order.Fuel, nameof(CardType.Fuel));
        Presenters.Entities.AllOverlaysChanged();
    }

    /// <summary>
    /// The amount is a long here, so ReadAmount, which expects an int payload, doesn't fit.
    /// </summary>
    public void PlayerConvertNotesToCoins(SimulationDataPacket packet) => _processor.ConvertPlayerNotesToCoins(packet.GetData<AmountParam<long>>().Amount);

    public void PlayerFuelCollected(SimulationDataPacket packet)
    {
        if (!IsClient) Player.CollectOfflineFuel();
    }

    /// <summary>
    /// Only reads the payload; the balance of notes isn't touched in this handler.
    /// </summary>
    public void PlayerNotesCollected(SimulationDataPacket packet) => Read<AmountParam<int>>(packet);

    public void RewardPlayer(SimulationDataPacket packet)
    {
        var data = packet.GetData<RewardPlayerParam>();
        // The client changes no balance here and only refreshes the leaderboard; the server hands
        // out the reward.
        if (IsClient) Presenters.Account.LeaderboardChanged();
        else SandboxEventProcessor.RewardPlayer(Sandbox, data);
    }

    /// <summary>Partners owe the player notes, which wait to be collected.</summary>
    public void OfferwallCompletion(SimulationDataPacket packet)
    {
        // Appended rather than replaced, so completions still waiting are kept: a list of 3 and a
        // message with 5 and 7 give 3, 5, 7.
        if (IsClient) Player.OfferwallCompletions.AddRange(packet.GetData<AmountParam<List<int>>>().Amount);
    }

    public void OfferwallDebug(SimulationDataPacket packet) => Read<AmountParam<int>>(packet);

    private static int ReadAmount(SimulationDataPacket packet) => packet.GetData<AmountParam<int>>().Amount;

    private static Parameters.Offering ReadOffering(SimulationDataPacket packet, List<Parameters.Offering> offerings)
    {
        var id = packet.GetData<IDTimestampParam<string>>().ID;
        // The first offering with this ID wins. An unknown ID throws before the caller adds
        // anything, so no sound or order report follows either.
        return offerings.Find(offering => offering.ID == id) ?? throw new ArgumentException($"Nobody sells {id}");
    }
}
