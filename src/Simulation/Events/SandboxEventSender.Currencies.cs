using Simulation.Configuration;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Chat;
using Simulation.Shopping;
using Simulation.Sounds;

namespace Simulation.Events;

/// <summary>The player's gains and exchanges.</summary>
public sealed partial class SandboxEventSender
{
    // This end has the amount already; these tell the other one.
    public void AddCoins(int amount) => SendAmount(SimulatonDataPacketTypes.AddCoins, amount);
    public void AddEventTickets(int amount) => SendAmount(SimulatonDataPacketTypes.AddEventTickets, amount);
    public void AddExperience(int amount) => SendAmount(SimulatonDataPacketTypes.AddExperience, amount);
    public void AddFuel(int amount) => SendAmount(SimulatonDataPacketTypes.AddFuel, amount);
    public void AddNotes(int amount) => SendAmount(SimulatonDataPacketTypes.AddNotes, amount);
    public void AddTokens(PlayerToken playerToken) => Send(SimulatonDataPacketTypes.AddTokens, new PlayerTokenParam { PlayerToken = playerToken });

    /// <summary>Adds or takes tokens, on this end too.</summary>
    public void ProcessTokens(PlayerToken playerToken)
    {
        _processor.ProcessTokens(playerToken);
        Send(SimulatonDataPacketTypes.ProcessTokens, new PlayerTokenParam { PlayerToken = playerToken });
    }

    public void DropCoins()
    {
        Player.Coins = 0;
        Send(SimulatonDataPacketTypes.DropCoins);
    }

    public void DropFuel()
    {
        Player.Fuel = 0;
        Send(SimulatonDataPacketTypes.DropFuel);
    }

    public void DropNotes()
    {
        Player.Notes = 0;
        Send(SimulatonDataPacketTypes.DropNotes);
    }

    /// <summary>Coins for notes. They come with the server's answer.</summary>
    /// <param name="offering">The offering to buy.</param>
    /// <param name="type">The cards of the shop that wait.</param>
    /// <param name="purchaseSource">Where the player came from.</param>
    /// <param name="callback">Runs when it is paid, with the coins.</param>
    public void CoinPurchase(Parameters.Offering offering, CardType type, string purchaseSource, Action<bool, int>? callback)
    {
        var coins = offering.GetCoinsForLevel(Player.LevelInfo.Level);
        if (!Player.TryPayNotes(offering.CurrencyAmount, ""))
        {
            Presenters.Sounds.Play(UIAudioTypes.Error);
            return;
        }

        Presenters.Orders.Placed(Order.Coins, type.ToString());
        Presenters.Analytics.CoinsBought(offering.ID, purchaseSource, coins, offering.CurrencyAmount);
        callback?.Invoke(true, coins);
        SendPurchase(SimulatonDataPacketTypes.CoinPurchase, offering);
    }

    /// <summary>Fuel for coins. It comes with the server's answer.</summary>
    /// <param name="fuelOffering">The offering to buy.</param>
    /// <param name="type">The cards of the shop that wait.</param>
    /// <param name="purchaseSource">Where the player came from.</param>
    /// <param name="callback">Runs when it is paid, with the fuel.</param>
    public void FuelPurchase(Parameters.Offering fuelOffering, CardType type, string purchaseSource, Action<bool, int>? callback)
    {
        var price = _processor.GetFuelPrice(fuelOffering);
        if (!Player.TryPayCoins(price, () => FuelPurchase(fuelOffering, type, purchaseSource, null)))
        {
            Presenters.Sounds.Play(UIAudioTypes.Error);
            return;
        }

        Presenters.Orders.Placed(Order.Fuel, type.ToString());
        Presenters.Analytics.FuelBought(fuelOffering.ID, purchaseSource, fuelOffering.CurrencyAmount, price);
        callback?.Invoke(true, fuelOffering.CurrencyAmount);
        SendPurchase(SimulatonDataPacketTypes.FuelPurchase, fuelOffering);
    }

    /// <summary>Buys coins that the player lacks for something. The caller knows that there are enough notes.</summary>
    public void PlayerConvertNotesToCoins(long coins)
    {
        _processor.ConvertPlayerNotesToCoins(coins);
        Send(SimulatonDataPacketTypes.PlayerConvertNotesToCoins, new AmountParam<long> { Amount = coins });
    }

    public void PlayerNotesCollected(int amount) => SendAmount(SimulatonDataPacketTypes.PlayerNotesCollected, amount);
    public void PlayerFuelCollected() => Send(SimulatonDataPacketTypes.PlayerFuelCollected);

    /// <summary>The rewards of the player's own invitations are added by whoever read the messages.</summary>
    public void RewardPlayer(string? source, string? fromPlayerID, string type)
    {
        var data = new RewardPlayerParam { Source = source, FromPlayerID = fromPlayerID, Type = type, Content = "" };
        Send(SimulatonDataPacketTypes.RewardPlayer, data);
        if (IsClient && type != "referral") SandboxEventProcessor.RewardPlayer(Sandbox, data);
    }

    /// <summary>Collects what partners have announced.</summary>
    public void OfferwallCompletion(List<int> amounts)
    {
        if (IsClient)
        {
            foreach (var amount in amounts) Player.OfferwallCompletions.Remove(amount);
            Player.Notes += amounts.Sum();
        }
        Send(SimulatonDataPacketTypes.OfferwallCompletion, new AmountParam<List<int>> { Amount = amounts });
    }

    public void OfferwallDebug(int amount) => SendAmount(SimulatonDataPacketTypes.OfferwallDebug, amount);

    private void SendAmount(SimulatonDataPacketTypes type, int amount) => Send(type, new AmountParam<int> { Amount = amount });

    private void SendPurchase(SimulatonDataPacketTypes type, Parameters.Offering offering) =>
        Send(type, new IDTimestampParam<string> { ID = offering.ID, Timestamp = Timekeeper.CurrentPhysicsStamp });
}
