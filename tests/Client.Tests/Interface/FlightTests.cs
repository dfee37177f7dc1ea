/*
 * Checks the icons that fly to a counter after a purchase or a reward, and the short text prompts
 * on the screen. The flights all go through one global ParticleAttractorGlobal, whose pool keeps
 * the flying icons in an active queue, and the tests count that queue. SpawnShopCard launches at
 * once, while SetupShopCard only prepares a flight that Spawn then starts. Time passes only
 * through Host, so a test decides how far the icons have come.
 */
using Client.Hud.Prompts;
using Client.Rewards.Flights;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Shopping;
using static Client.Hud.Prompts.UIPromptBase;

namespace Client.Tests.Interface;

public class FlightTests
{
    private OpenInterface _game = null!;

    private static ParticleAttractorGlobal Flights => ParticleAttractorGlobal.Instance;
    private static Queue<SceneObject> Flying => Flights.OverlayParticleAttractorPool.GetActiveQueue();
    private static SceneObject Middle => Canvases.For(ScreenOrder.Dialogs);

    [SetUp] public void SetUp() => _game = new();
    [TearDown] public void TearDown() => _game.Dispose();

    /// <summary>
    /// With coins and notes the amount is 0, so the number of icons comes from the product's name
    /// alone, and an unknown one gets 20. A name matters for fuel as well: 250 gives 100 icons for
    /// a tank but 5 for a gift.
    /// </summary>
    [TestCase(CardType.SC, "VaultofCoins", 0, 150)]
    [TestCase(CardType.SC, "unknown", 0, 20)]
    [TestCase(CardType.SC, "coins_1", 0, 20)]
    [TestCase(CardType.SC, "coins_4", 0, 110)]
    [TestCase(CardType.HC, "notes.3", 0, 40)]
    [TestCase(CardType.HC, "notes", 0, 10)]
    [TestCase(CardType.Fuel, "tank", 250, 100)]
    [TestCase(CardType.Fuel, "FUEL_GIFT", 250, 5)]
    [TestCase(CardType.Boost, "BOOSTER_REWARD", 3, 1)]
    public void AProductFliesByItsSize(CardType type, string product, int amount, int icons)
    {
        Flights.SpawnShopCard(Middle, type, product, amount);
        Assert.That(Flying, Has.Count.EqualTo(icons));
    }

    [TestCase("notes.1", true)]
    [TestCase("notes.2", false)]
    [TestCase("NOTES_GIFT.1", false)]
    [TestCase("notes_once_1", false)]
    [TestCase("notes_daily", true)]
    public void AProductGoesOnBringingNotesByItsNameUnlessTheTablesKnowBetter(string product, bool goesOn)
    {
        // Only the out value counts here. "notes.1" and "notes.2" have the same form and still
        // differ, so the form of a name does not settle it.
        ParticleAttractorHelper.GetNotesAmountByProductID(product, out var isSubscription);
        Assert.That(isSubscription, Is.EqualTo(goesOn));
    }

    [Test]
    public void TheCounterWaitsForTheFirstIconAndNoneVanishesOnItsWay()
    {
        // Takes the coin counter that is already on the screen, or else puts one up, so that the
        // icons have somewhere to fly.
        var counter = FlightTarget.Find(HudTarget.Coins)
            ?? Part.Box(Middle, "counter").At(Alignment.UpperRight, 20, 20, 60, 60).Object.Add(new FlightTarget { Part = HudTarget.Coins }).Object;
        var counted = 0;
        Flights.SetupShopCard(Middle, CardType.SC, "PileofCoins", 0);
        Flights.RunOnParticleDone(() => counted++);
        // Two seconds without Spawn must start nothing and count nothing.
        _game.Host.Run(2);
        Flights.Spawn(Middle);
        // The second Spawn must not send the same card again: 20 icons are expected, not 40.
        Flights.Spawn(Middle);
        var icons = Flying.ToArray();
        _game.Host.Run(0.6f);
        Assert.That((icons.Length, counted), Is.EqualTo((20, 0)));

        for (var frame = 0; frame < 60; frame++)
        {
            // Looked at frame by frame, since a hidden icon keeps the place where it vanished only
            // until it is used again. That place must be within 10 of the counter.
            _game.Host.Frame();
            Assert.That(icons.Where(icon => !icon.ActiveSelf).Select(icon => ((Vector2)icon.Position - _game.Host.PointOf(counter)).Length),
                Has.All.LessThan(10));
        }
        // All 20 icons have landed, but the callback has run once for the whole flight.
        Assert.That((Flying.Count, counted), Is.EqualTo((0, 1)));
    }

    [Test]
    public void IconsAreLimitedAndUsedAgain()
    {
        for (var round = 0; round < 2; round++)
        {
            // Each flight asks for 150 icons, and two would make 300, but the pool stops at 200.
            // The second round reaches 200 again only if the first has given its icons back.
            for (var flight = 0; flight < 2; flight++) Flights.SpawnShopCard(Middle, CardType.SC, "VaultofCoins", 0);
            Assert.That(Flying, Has.Count.EqualTo(200));
            _game.Host.Run(1.5f);
        }
        Flights.SpawnCollectAllRequest(Middle, Middle, coinsAmount: 2, playerXP: 20);
        // Two coins fly and the experience adds no icon to this pool. It still has 200 children,
        // so the two were taken from those that had flown before.
        Assert.That((Flying.Count, Flights.OverlayParticleAttractorPool.Object.Children.Count), Is.EqualTo((2, 200)));
    }

    [Test]
    public void PromptsTakeTurnsStayInsideAndFade()
    {
        // A prompt before Activate is dropped. It does not turn up later either, as the list
        // further down shows.
        UIPromptManager.Prompt(Vector3.Zero, "too early");
        Assert.That(Shown(), Is.Empty);
        UIPromptManager.Activate();
        for (var i = 1; i <= 5; i++) UIPromptManager.Prompt(Screen.Size, $"text {i}");
        // Both texts carry the same hashID, so "new" takes the place of "old" and does not stand
        // beside it.
        foreach (var text in (string[])["old", "new"]) UIPromptManager.Prompt(Vector3.Zero, text, false, MoveDirection.Up, 1, 0.2f, Vector2.One, 20, hashID: 7);

        _game.Host.Run(1.5f);
        Assert.That(Shown().Select(prompt => prompt.Text.Text), Is.EquivalentTo(new[] { "new", "text 2", "text 3", "text 4", "text 5" }));
        // The numbered prompts were asked for at the very corner of the screen, so they fit only
        // if they are pushed inwards.
        Assert.That(Shown().Select(prompt => prompt.Object.ToWorld(prompt.Self.Rect.Max).X), Has.All.InRange(0, Screen.Size.X));
        _game.Host.Run(0.4f);
        Assert.That(Shown(), Is.Empty);

        static List<UITextPrompt> Shown() => Stage.FindAll<UITextPrompt>();
    }
}
