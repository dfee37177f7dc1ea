/*
 * Charges the player in coins, notes, fuel, event tickets and tokens. The CouldPay methods only
 * look at balances, the PayWith methods and PayPrice take an amount without looking, and the
 * TryPay methods join the two and ask the player for what is missing. The questions all go through
 * IsClient, so CouldPay and TryPay answer no on the server, which has to charge directly. Coins
 * have the longest path: hanging coins are gathered first, then the missing rest is offered for
 * notes, and after that the attempted action runs again from its start.
 */
using Simulation.Contracts.Actions;

namespace Simulation.Players;

/// <summary>
/// How the player pays. Asking whether the player could, and trying to, belongs to the player's side; the server works out
/// what is due by itself and charges with <see cref="PayPrice"/> and the like.
/// </summary>
public sealed partial class PlayerData
{
    /// <summary>
    /// The amount is checked first, so a negative one is logged at both ends; after that the server
    /// gets false whatever the balance.
    /// </summary>
    public bool CouldPayCoins(long amount) => IsValid(amount) && IsClient && Coins >= amount;
    public bool CouldPayNotes(int amount) => IsValid(amount) && IsClient && Notes >= amount;
    public bool CouldPayEventTickets(int amount) => IsValid(amount) && IsClient && Events.Tickets >= amount;
    /// <summary>
    /// Infinite fuel makes any valid amount payable, even with an empty tank.
    /// </summary>
    public bool CouldPayFuel(int amount) => IsValid(amount) && IsClient && (Fuel >= amount || HasInfiniteFuel);

    /// <summary>
    /// A type the player has never held counts as 0, so only an amount of 0 passes for it.
    /// </summary>
    public bool CouldPayToken(PlayerToken playerToken) =>
        IsValid(playerToken.Amount) && IsClient && Tokens.GetValueOrDefault(playerToken.Type) >= playerToken.Amount;

    /// <summary>
    /// Coins go by Amount, which is a long; the other currencies go by Units. A new currency needs
    /// a case here, in TryPayPrice and in PayPrice, or it throws.
    /// </summary>
    public bool CouldPayPrice(Price price) => price.Currency.Value switch
    {
        Currency.CoinsString => CouldPayCoins(price.Amount),
        Currency.EventTicketsString => CouldPayEventTickets(price.Units),
        Currency.FuelString => CouldPayFuel(price.Units),
        Currency.NotesString => CouldPayNotes(price.Units),
        _ => throw new ArgumentOutOfRangeException(nameof(price), price.Currency, "unhandled currency"),
    };

    public bool CouldPayCompound(Price price, PlayerToken token) => CouldPayPrice(price) && CouldPayToken(token);

    /// <summary>Without enough coins the player is asked to buy the rest with notes.</summary>
    /// <param name="amount">Coins.</param>
    /// <param name="attemptedAction">Repeats what the coins are for, once they are there.</param>
    public bool TryPayCoins(long amount, Action attemptedAction)
    {
        // Must come before the check: with 80 coins, 30 hanging and a price of 100, the player can
        // pay and is not asked.
        GatherCoins(amount);
        if (CouldPayCoins(amount))
        {
            Coins -= amount;
            return true;
        }
        // Coins already includes what was gathered, so only the true rest is asked for.
        if (IsClient) AskForCoins(amount - Coins, attemptedAction);
        return false;
    }

    public bool TryPayNotes(int amount, string fromSource)
    {
        if (CouldPayNotes(amount))
        {
            PayWithNotes(amount);
            return true;
        }
        if (IsClient) Presenters.Players.NotesMissing(fromSource);
        return false;
    }

    public bool TryPayFuel(int amount)
    {
        if (CouldPayFuel(amount))
        {
            PayWithFuel(amount);
            return true;
        }
        if (IsClient) Presenters.Players.FuelMissing();
        return false;
    }

    public bool TryPayEventTickets(int amount)
    {
        if (!CouldPayEventTickets(amount)) return false;
        PayWithEventTickets(amount);
        return true;
    }

    /// <summary>Tokens can't be bought on the spot, so the action is never repeated.</summary>
    public bool TryPayToken(PlayerToken token, Action attemptedAction)
    {
        if (CouldPayToken(token))
        {
            PayWithToken(token);
            return true;
        }
        if (IsClient && token.Type == PlayerToken.TokenType.Voyage) Presenters.Players.VoyageTokensMissing(token);
        return false;
    }

    /// <summary>
    /// Only coins use the action, as only they can be bought on the spot and the payment repeated.
    /// </summary>
    public bool TryPayPrice(Price price, Action attemptedAction) => price.Currency.Value switch
    {
        Currency.CoinsString => TryPayCoins(price.Amount, attemptedAction),
        Currency.EventTicketsString => TryPayEventTickets(price.Units),
        Currency.FuelString => TryPayFuel(price.Units),
        Currency.NotesString => TryPayNotes(price.Units, ""),
        _ => throw Unhandled(price.Currency),
    };

    /// <summary>Both or neither; the player is told of everything that is missing.</summary>
    public bool TryPayCompound(Price price, PlayerToken token, Action attemptedAction)
    {
        // CouldPayPrice changes nothing, so hanging coins have to be brought in beforehand.
        if (price.Currency == Currency.Coins) GatherCoins(price.Amount);
        var hasPrice = CouldPayPrice(price);
        // No early return here: the token is still checked, so that both shortages can show in one
        // attempt.
        if (!hasPrice) AskFor(price, attemptedAction);
        var hasToken = CouldPayToken(token);
        if (!hasToken && token.Type == PlayerToken.TokenType.Voyage) Presenters.Players.VoyageTokensMissing(token);
        if (!hasPrice || !hasToken) return false;

        // Nothing is taken before this point, so a missing token can't cost the player the price.
        PayPrice(price);
        PayWithToken(token);
        return true;
    }

    /// <summary>The player agreed to buy the missing coins.</summary>
    public void NotEnoughSCActions(long coins, int notes, Action attemptedAction)
    {
        if (!CouldPayNotes(notes))
        {
            Presenters.Players.NotesMissing("");
            return;
        }
        // Only the coins are sent, not the notes they cost. Needs a sandbox.
        Sandbox!.SendEvent.PlayerConvertNotesToCoins(coins);
        Presenters.Analytics.CoinsBought("NotEnoughCoins", "MissingSoftCurrencyPanel", coins, notes);
        attemptedAction();
    }

    public void PayWithCoins(long amount) => Coins -= amount;
    public void PayWithNotes(int amount) => Notes -= amount;
    public void PayWithEventTickets(int amount) => Events.Tickets -= amount;

    public void PayWithFuel(int amount)
    {
        // Infinite fuel spares the tank, but the full amount is still reported as spent.
        if (!HasInfiniteFuel) Fuel -= amount;
        ReportSpending(amount, SpendData.FuelAsType);
    }

    public void PayPrice(Price price)
    {
        switch (price.Currency.Value)
        {
            case Currency.CoinsString: PayWithCoins(price.Amount); break;
            case Currency.EventTicketsString: PayWithEventTickets(price.Units); break;
            case Currency.FuelString: PayWithFuel(price.Units); break;
            case Currency.NotesString: PayWithNotes(price.Units); break;
            default: throw Unhandled(price.Currency);
        }
    }

    private void GatherCoins(long amount)
    {
        // Takes the hanging coins only when the balance falls short, and then whatever is handed
        // over, not just the gap.
        if (IsClient && Coins < amount) Coins += Presenters.Players.TakeHangingCoins();
    }

    private bool IsValid(long amount)
    {
        if (amount >= 0) return true;
        LogError("invalid amount", amount);
        return false;
    }

    /// <summary>
    /// Event tickets have no question to show, just as in TryPayEventTickets. Unknown currencies
    /// have already thrown in CouldPayPrice.
    /// </summary>
    private void AskFor(Price price, Action attemptedAction)
    {
        switch (price.Currency.Value)
        {
            case Currency.CoinsString: AskForCoins(price.Amount - Coins, attemptedAction); break;
            case Currency.FuelString: Presenters.Players.FuelMissing(); break;
            case Currency.NotesString: Presenters.Players.NotesMissing(""); break;
        }
    }

    private void AskForCoins(long missing, Action attemptedAction)
    {
        // The whole price, kept because the balance may change before the answer. With 300 coins
        // and 700 missing it is 1000.
        var price = Coins + missing;
        Presenters.Players.CoinsMissing(missing, GetNotesEquivalent(missing), BuyAndRetry);

        // Coins come in while the question stands.
        void BuyAndRetry()
        {
            GatherCoins(price);
            // If 200 more coins came in, 1000 - 500 leaves 500 to buy, and the notes are worked
            // out anew for that. Should the balance have dropped instead, the 700 first asked for
            // stays the limit. At 0 or less no notes are needed and the action simply runs.
            var lacking = Math.Min(missing, price - Coins);
            if (lacking > 0) NotEnoughSCActions(lacking, GetNotesEquivalent(lacking), attemptedAction);
            else attemptedAction();
        }
    }
}
