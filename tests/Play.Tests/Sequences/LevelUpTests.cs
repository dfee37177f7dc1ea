/*
 * Earns levels by experience rewards and plays the celebration that follows: the cards are dealt,
 * turned and confirmed, and new areas open. Earn starts it, DealCards and TurnCards take it
 * through the dialog in that order, and PassWelcome leads back to it after a restart or reload.
 * The tests let time pass, cut the link, reload or quit in between, and check that a level pays
 * once and that the counters catch up with what the player owns.
 */
using Client.Country;
using Client.Hud;
using Client.Rewards;
using Client.Sequences;
using Client.Sequences.Areas;
using Client.Services.Notifications;
using Client.Views;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Rewards;

namespace Play.Tests.Sequences;

public sealed class LevelUpTests : PlayedTest
{
    /// <summary>
    /// Looked up at each use, because another dialog may have taken over after a second level, a
    /// reload or a restart.
    /// </summary>
    private static LevelUpRewardsDialog Dialog => LevelUpRewardsDialog.Current!;
    /// <summary>
    /// A point near the left edge, at half the height of a 720 window, away from the cards.
    /// </summary>
    private static readonly Vector2 Anywhere = new(10, 360);

    // From level 15 to 16 more fuel comes at a time; the fuel that the level pays fills a tank that was nearly full.
    [TestCase(3)]
    [TestCase(40)]
    public void FuelThatComesWhileTheCardsAreLookedAtIsTheSameAtBothEnds(int missing)
    {
        var pilot = Start(new PilotOptions { Company = 15, Arrange = world => world.Player!.Fuel = world.Player.FuelCapacity - missing });
        // Read before the level is earned, so the gain checked at the end includes the fuel that
        // the level pays.
        var fuel = pilot.Owner.Fuel;
        Earn(pilot, levels: 1);

        // Lets one interval of fuel generation pass while the cards are still open.
        pilot.Hurry(Parameters.Current.FuelGenerationInterval.ToTimeSpan());
        pilot.ClickThrough();

        pilot.Agree();
        Assert.That(pilot.Owner.Fuel, Is.GreaterThan(fuel + 10));
    }

    /// <summary>Infinite fuel has filled the tank, and what the level pays comes on top, even if the booster runs out before the cards close.</summary>
    [TestCase(60)]
    [TestCase(1)]
    public void ALevelThatIsReachedWithInfiniteFuelLeavesTheTankAndItsClockAlike(int minutes)
    {
        var pilot = Start(new PilotOptions { Company = 15, Arrange = world => world.Player!.Fuel = 0 });
        pilot.World.SendEvent.StartBooster("tank", 1, Parameters.PurchasedCurrencyConversion.CustomType.InfinityFuel, QelTimespan.FromMinutes(minutes));
        // Read after the booster has started, since that has already filled the tank that was
        // arranged empty.
        var fuel = pilot.Owner.Fuel;
        Earn(pilot, levels: 1);
        Assert.That(pilot.Owner.Fuel, Is.EqualTo(fuel + pilot.Owner.LevelInfo.Rewards.Find(static reward => reward.Type == Parameters.PlayerRewardType.Fuel)!.IntValue));

        pilot.Hurry(Parameters.Current.FuelGenerationInterval.ToTimeSpan());
        pilot.ClickThrough();

        pilot.Agree();
    }

    [Test]
    public void AnHourThatEndsWhileTheCardsAreLookedAtIsWorthTheSameAtBothEnds()
    {
        var pilot = Start(company: 6);
        Earn(pilot, levels: 1);

        pilot.Hurry(DynamicScoreData.Interval.ToTimeSpan());
        pilot.ClickThrough();

        pilot.Agree();
    }

    [Test]
    public void TwoLevelsAtOncePlayInTurnAndOpenTheMeadows()
    {
        var pilot = Start(company: 2);
        // Both are fetched while the player is at level 2: the info of level 3, whose coins the
        // film boosts, and the area that opens with level 4.
        var (third, meadows) = (pilot.Owner.LevelInfo.NextLevel!, pilot.World.Areas[1]);
        FloatingNotices.Post("Well driven");
        // Taken before the pay, as the counters must still show these sums while the cards lie
        // face down.
        var before = Owned(pilot);
        Earn(pilot, levels: 2);

        Assert.That(pilot.Read("LevelUpRewardsDialog.LevelText"), Is.EqualTo("3"));
        Assert.That(pilot.CanSee("Well driven"), Is.False, "it would cover the title");
        // Escape must not close the dialog here; dealing the cards right after it relies on that.
        pilot.Press("Escape");
        DealCards(pilot);
        Assert.That(Dialog.Rewards.Where(card => card.Tapped), Is.Empty, "the click on the shield turns no card");
        Assert.That(Owned(pilot), Is.Not.EqualTo(before));
        Assert.That(Counted(), Is.EqualTo(before), "the counters don't give the cards away");
        pilot.Hover(pilot.Locate(Dialog.Rewards[^1].Object));
        pilot.Press("Space");
        // Hover and Space between them have turned the first and the last card. Others are still
        // face down, so the OK key has to stay away.
        Assert.That(Dialog.Rewards.Where(card => card.Tapped), Is.EqualTo(new[] { Dialog.Rewards[0], Dialog.Rewards[^1] }));
        pilot.SeesNo("FinalOKButton");

        TurnCards(pilot);
        Assert.That(Counted(), Is.EqualTo(Owned(pilot)));
        var coins = pilot.Owner.Coins;
        pilot.Click("LevelUpRewardsDialog.AdButton");
        pilot.Click("Services/CONSENT_AGREE");
        var bonus = (int)(LevelUpRewardsDialog.FindCoins(third)!.IntValue * Parameters.Current.LevelUpAdRewardBoost);
        // By now the next level has paid as well, before any of its cards is turned. If level 3
        // gives 100 coins, the boost is 1.5 and level 4 gives 120, the gain is 150 + 120 = 270.
        Assert.That(pilot.Owner.Coins - coins, Is.EqualTo(bonus + LevelUpRewardsDialog.FindCoins(third.NextLevel!)!.IntValue));

        Assert.That(pilot.Read("LevelUpRewardsDialog.LevelText"), Is.EqualTo("4"), "the film has closed the first, and the second follows");
        DealCards(pilot);
        TurnCards(pilot);
        pilot.Sees("Cream Meadows");
        pilot.Click("FinalOKButton");
        pilot.Sees("Well driven");
        // The area counts as unlocked before its towns appear; they follow while the sequence is
        // still running.
        pilot.PlayUntil(() => meadows.Unlocked);
        Assert.That(meadows.Cities.Select(city => city.ClientScript!.Object.ActiveSelf), Is.All.False, "before the camera is there");
        pilot.PlayUntil(() => !GameSequenceManager.IsExecuting, mostSeconds: 15);

        Assert.That(meadows.Cities.Select(city => city.ClientScript!.Object.ActiveSelf), Is.All.True);
        Assert.That(LevelMarkersContainer.Instance.LevelMarkers[1].CloudSceneObject!.ActiveSelf, Is.False);
        pilot.Click(meadows.Cities[0]);
        pilot.Sees("Garage");
        // The level must also have been kept, not just shown.
        pilot.Restart();
        Assert.That(pilot.Owner.LevelInfo.Level, Is.EqualTo(4));
    }

    [Test]
    public void ALevelThatIsInterruptedAgainAndAgainPaysOnce()
    {
        var pilot = Start(new PilotOptions { Company = 3, KeepsWelcome = true });
        pilot.ClickThrough();
        // What the player should own at the end, with the notes of level 4 added once. Each
        // interruption below is a chance to pay them twice or lose them.
        var notes = pilot.Owner.Notes + pilot.Owner.LevelInfo.NextLevel!.Rewards.Find(reward => reward.Type == Parameters.PlayerRewardType.Notes)!.IntValue;
        Earn(pilot, levels: 1);

        DealCards(pilot);
        pilot.Quit();
        pilot.Open();
        PassWelcome(pilot);
        DealCards(pilot);
        // Turns one card, so that the reload comes with the cards partly turned.
        pilot.Tap(Anywhere);
        Interruption.Reload(pilot);
        PassWelcome(pilot);

        DealCards(pilot);
        // The cards are turned and confirmed without a link, which returns before the clouds fade.
        pilot.CutLink();
        TurnCards(pilot);
        pilot.Click("FinalOKButton");
        pilot.MendLink();
        // Waits for the very step that fades the clouds, so that the reload cuts the opening of
        // the area in half. The area must be open afterwards all the same.
        pilot.PlayUntil(() => GameSequenceManager.Instance.CurrentSequence?.GetStepName() == nameof(FadeClouds));
        Interruption.Reload(pilot);
        pilot.ClickThrough();

        Assert.That((pilot.Owner.LevelInfo.Level, pilot.Owner.Notes, pilot.World.Areas[1].Unlocked), Is.EqualTo((4, notes, true)));
        pilot.Click(pilot.World.Areas[1].Cities[0]);
    }

    [Test]
    public void LevelsEarnedDuringACelebrationWaitTheirTurnAndOneWithoutCardsEnds()
    {
        var pilot = Start(company: 20);
        // Asks the levels after the first for their cards, not just the two that are played, so a
        // card without picture or description fails here.
        var allCards = Parameters.Current.PlayerLevelInfos.Skip(1).SelectMany(level => new LevelUnlocks(pilot.World, level).GetCards());
        Assert.That(allCards.Where(card => card.Picture is null || card.Description.Length == 0), Is.Empty);
        Earn(pilot, levels: 1);
        // Comes while the first celebration is still on, so it has to wait in the queue.
        Earn(pilot, levels: 1);
        // Takes the cards away from the open dialog, which must still reach its OK key.
        Dialog.Cleanup();

        pilot.Click(Anywhere);
        Assert.That(pilot.Read("BandText"), Is.EqualTo("Level 21"));
        pilot.Click("FinalOKButton");
        Assert.That(Dialog.LevelText.Text, Is.EqualTo("22"));
        pilot.ClickThrough();
        Assert.That(Counted(), Is.EqualTo(Owned(pilot)), "pay without a card is counted in the end");
        pilot.Click("Garage");
    }

    private static (long Coins, int Notes) Owned(Pilot pilot) => (pilot.Owner.Coins, pilot.Owner.Notes);

    /// <summary>
    /// Reads the values the counters are heading for, so a count that is still running doesn't
    /// disturb the comparison.
    /// </summary>
    private static (long Coins, int Notes) Counted() =>
        (ResourceUIHandler.Current!.SoftCurrency.TargetValue, ResourceUIHandler.Current.HardCurrency.TargetValue);

    private static void Earn(Pilot pilot, int levels)
    {
        // Adds up the experience of the current level and those after it, then takes off what the
        // player has. From level 2 with two levels to earn, the infos at index 1 and 2 count: 100
        // + 150 with 30 in hand would give a reward of 220.
        var missing = Parameters.Current.PlayerLevelInfos.Skip(pilot.Owner.LevelInfo.Level - 1).Take(levels).Sum(level => level.Experience);
        new PlayerXpReward { Value = missing - pilot.Owner.Experience }.GiveRewardAsItem(pilot.World);
        pilot.Play(0.5);
    }

    private static void PassWelcome(Pilot pilot)
    {
        pilot.Play(1);
        // Stops after five presses, so a welcome that doesn't end fails at the check below and
        // can't hang the test.
        for (var i = 0; i < 5 && ReturnExperienceHandler.IsActive; i++) pilot.Press("Escape");
        pilot.Sees("Rewards/LEVEL_REACHED");
    }

    private static void DealCards(Pilot pilot)
    {
        // This first click brings the cards out and turns none. Turning has to wait until they are
        // all in place.
        pilot.Click(Anywhere);
        pilot.PlayUntil(() => Dialog.Rewards.TrueForAll(card => card.OnPlace));
    }

    private static void TurnCards(Pilot pilot)
    {
        // Each tap turns a card, wherever it lands. There are as many taps as cards, even if some
        // are already turned.
        foreach (var _ in Dialog.Rewards) pilot.Tap(Anywhere);
        pilot.Sees("FinalOKButton");
    }
}
