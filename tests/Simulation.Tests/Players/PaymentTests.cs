/*
 * Checks how a player pays, earns and is asked for coins, notes, fuel, tickets and tokens. Each
 * test calls Enter, which builds a world with a known balance and a price of 100 coins for a note.
 * A Screen installed as the shared presenter turns each prompt into text and keeps the action
 * offered for buying coins, so a test can read the prompts with Take and go on by calling Accept.
 * TearDown puts a silent presenter back and disposes the last world.
 */
using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Tests.Players;

public sealed class PaymentTests
{
    private Screen _screen = null!;
    private TestWorld _world = null!;

    private PlayerData Player => _world.Player;

    [SetUp]
    public void SetUp() => Presenters.Players = _screen = new();

    [TearDown]
    public void TearDown()
    {
        Presenters.Players = new Nobody();
        _world.Dispose();
    }

    /// <summary>The player's side pays or says what is missing; the server's side never pays by trying.</summary>
    [TestCase(Currency.CoinsString, 1000, true, "")]
    [TestCase(Currency.CoinsString, 1001, false, "1 coins for 1 notes")]
    [TestCase(Currency.NotesString, 50, true, "")]
    [TestCase(Currency.NotesString, 51, false, "notes")]
    [TestCase(Currency.FuelString, 30, true, "")]
    [TestCase(Currency.FuelString, 31, false, "fuel")]
    [TestCase(Currency.EventTicketsString, 7, true, "")]
    [TestCase(Currency.EventTicketsString, 8, false, "")]
    [TestCase(Currency.NotesString, 0, true, "")]
    public void TryingPaysToTheUnit(string currency, int amount, bool pays, string prompt)
    {
        var price = new Price(amount, new(currency));
        foreach (var isClient in new[] { true, false })
        {
            Enter(isClient);
            var before = Balance(currency);

            Assert.That(Player.CouldPayPrice(price), Is.EqualTo(pays && isClient));
            // The retry action is Assert.Fail, since trying must never run it by itself; that is
            // left to the player's answer to the prompt.
            Assert.That(Player.TryPayPrice(price, Assert.Fail), Is.EqualTo(pays && isClient));
            Assert.That(before - Balance(currency), Is.EqualTo(pays && isClient ? amount : 0));
            // Both calls above lead to one prompt at most, so one of them has to stay silent.
            // Missing tickets leave no text at all.
            Assert.That(_screen.Take(), Is.EqualTo(isClient ? prompt : ""));
            // The client's world must go before Enter replaces it, while the server's world, the
            // last one, is left to TearDown.
            if (isClient) _world.Dispose();
        }
    }

    /// <summary>Whoever charges without asking takes exactly that much, on both ends, and may leave a debt.</summary>
    [TestCase(Currency.CoinsString)]
    [TestCase(Currency.NotesString)]
    [TestCase(Currency.FuelString)]
    [TestCase(Currency.EventTicketsString)]
    public void ChargingAndCreditingAreTheSameOnBothEnds(string currency)
    {
        foreach (var isClient in new[] { true, false })
        {
            Enter(isClient);
            var before = Balance(currency);

            // 2000 is more than any of the balances, so 50 notes become -1950, and the credit of
            // 2003 then brings them to 53.
            Player.PayPrice(new(2000, new(currency)));
            Assert.That(Balance(currency), Is.EqualTo(before - 2000));
            Player.AddPrice(new(2003, new(currency)));
            Assert.That(Balance(currency), Is.EqualTo(before + 3));
            if (isClient) _world.Dispose();
        }
    }

    [Test]
    public void MissingCoinsAreBoughtAndTheActionRepeated()
    {
        Enter(isClient: true);
        _ = _world.Sandbox;
        var built = 0;
        void Build()
        {
            // The method hands itself over as the retry, so the counter rises only on the pass
            // that really pays.
            if (Player.TryPayCoins(1250, Build)) built++;
        }

        Build();
        Assert.That((_screen.Take(), Player.Coins, built), Is.EqualTo(("250 coins for 3 notes", 1000L, 0)));

        _screen.Accept!();
        // The missing 250 coins cost 2.5 notes, rounded up to 3. Just the 250 are credited, not
        // the 300 that three notes are worth, so that nothing is left after paying.
        Assert.That((Player.Coins, Player.Notes, built), Is.EqualTo((0L, 47, 1)));
        Assert.That(Player.MaxNotesPlayerEverHad, Is.EqualTo(50));
    }

    [Test]
    public void WithoutNotesTheMissingCoinsCannotBeBought()
    {
        Enter(isClient: true);
        Player.TryPayCoins(100_000, Assert.Fail);
        _screen.Take();

        _screen.Accept!();

        // 99,000 coins are missing, far more than 50 notes can buy. Accepting asks for notes,
        // changes no balance and must not run the retry.
        Assert.That((_screen.Take(), Player.Coins, Player.Notes), Is.EqualTo(("notes", 1000L, 50)));
    }

    [TestCase(500, 3, true, "")]
    [TestCase(1100, 3, false, "100 coins for 1 notes")]
    [TestCase(500, 9, false, "9 tokens")]
    [TestCase(1100, 9, false, "100 coins for 1 notes, 9 tokens")]
    public void APriceWithTokensIsPaidWholeOrNotAtAll(int coins, int tokens, bool pays, string prompts)
    {
        Enter(isClient: true);

        // Both parts are checked before either is taken. If both fall short, both prompts appear,
        // and the one for tokens names the full price of 9 rather than the one that is missing.
        Assert.That(Player.TryPayCompound(Price.NewCoinPrice(coins), Voyage(tokens), Assert.Fail), Is.EqualTo(pays));

        Assert.That((Player.Coins, Tokens), Is.EqualTo(pays ? (1000L - coins, 8 - tokens) : (1000L, 8)));
        Assert.That(_screen.Take(), Is.EqualTo(prompts));
    }

    [TestCase(8, 1, false, 9)]
    [TestCase(8, 5, false, 10)]
    [TestCase(8, 5, true, 13)]
    [TestCase(12, 5, false, 12)]
    [TestCase(8, -3, false, 5)]
    [TestCase(8, 0, false, 8)]
    public void TokensAreEarnedUpToTheLimit(int held, int change, bool isPurchase, int result)
    {
        Enter(isClient: false);
        Player.Tokens[PlayerToken.TokenType.Voyage] = held;

        // The limit is 10 and binds only what is earned, so 8 + 5 gives 10, but 13 when bought. A
        // balance already above it, such as 12, neither grows nor is cut back.
        if (isPurchase) Player.AddToken(Voyage(change), true);
        else Player.ModifyTokens(Voyage(change));

        Assert.That(Tokens, Is.EqualTo(result));
    }

    [TestCase(1, false)]
    [TestCase(1_000_000, true)]
    public void AskingForRoomEntersTheKindAndShowsItIfThereIsSome(int addition, bool isLimited)
    {
        Enter(isClient: true);
        // Without an entry for the kind, the check has to make one itself; the index below then
        // reads 0.
        Player.Tokens.Clear();
        var display = new TokenDisplay();
        // Takes the place of the Screen, because only a refresh of the tokens matters here.
        Presenters.Players = display;

        Assert.That(Player.CheckTokenLimit(addition, PlayerToken.TokenType.Voyage, out _), Is.EqualTo(isLimited));
        Assert.That((Player.Tokens[PlayerToken.TokenType.Voyage], display.IsRefreshed), Is.EqualTo((0, !isLimited)));
    }

    [Test]
    public void SenselessPricesAreRefused()
    {
        Enter(isClient: true);

        Assert.That(Player.TryPayNotes(-5, ""), Is.False);
        Assert.That(_world.TakeErrors(), Is.EqualTo(new[] { "ERROR client invalid amount -5" }));
        Assert.That(() => Player.PayPrice(new(5, new("Shells"))), Throws.Exception.With.Message.EqualTo("unhandled currency Shells"));
        // The amount does not fit into an int. Cut to 32 bits it would be 0 and the payment would
        // pass for free, so it has to throw instead.
        Assert.That(() => Player.PayPrice(new(1L << 32, Currency.Notes)), Throws.TypeOf<OverflowException>());
        Assert.That(Player.Notes, Is.EqualTo(50));
    }

    [TestCase(0, 0)]
    [TestCase(1, 1)]
    [TestCase(123_456, 1200)]
    public void NotesThatBuyCoinsAreRoundedToTwoDigits(int coins, int notes)
    {
        Enter(isClient: false);

        // At 100 coins a note, 123,456 coins make 1234.56 notes, which becomes 1200. A single coin
        // still costs a whole note, and nothing costs nothing.
        Assert.That(Player.GetNotesEquivalent(coins), Is.EqualTo(notes));
    }

    private int Tokens => Player.Tokens[PlayerToken.TokenType.Voyage];

    private static PlayerToken Voyage(int amount) => new(amount, PlayerToken.TokenType.Voyage);

    private void Enter(bool isClient)
    {
        _world = new() { IsClient = isClient };
        // Ten notes for 1000 coins set the rate that the expected prompts rest on.
        Parameters.Current.CoinOfferings.Add(new() { CurrencyAmount = 10, CoinsLevels = { 1000 } });
        var record = _world.Record;
        (record.Coins, record.Notes, record.Fuel, record.Events, record.MaxCashPlayerEverHad) = (1000, 50, 30, new(7), 50);
        record.Tokens = new() { [PlayerToken.TokenType.Voyage] = 8 };
    }

    /// <summary>
    /// Tickets are the fallback, so a currency added to the test cases needs its own arm here or it
    /// is compared with the tickets.
    /// </summary>
    private long Balance(string currency) => currency switch
    {
        Currency.CoinsString => Player.Coins,
        Currency.NotesString => Player.Notes,
        Currency.FuelString => Player.Fuel,
        _ => Player.Events.Tickets,
    };

    private sealed class Nobody : IPlayerPresenter;

    private sealed class Screen : IPlayerPresenter
    {
        private readonly List<string> _prompts = [];

        public Action? Accept { get; private set; }

        /// <summary>
        /// Reading also clears the list, so each call returns just the prompts since the last one.
        /// </summary>
        public string Take()
        {
            var prompts = string.Join(", ", _prompts);
            _prompts.Clear();
            return prompts;
        }

        public void CoinsMissing(long coins, int notes, Action buyAndRetry)
        {
            _prompts.Add($"{coins} coins for {notes} notes");
            // Only the latest offer is kept, and it stays until another replaces it.
            Accept = buyAndRetry;
        }

        public void NotesMissing(string source) => _prompts.Add("notes");
        public void FuelMissing() => _prompts.Add("fuel");
        public void VoyageTokensMissing(PlayerToken token) => _prompts.Add($"{token.Amount} tokens");
    }

    private sealed class TokenDisplay : IPlayerPresenter
    {
        public bool IsRefreshed { get; private set; }

        public void TokensChanged() => IsRefreshed = true;
    }
}
