/*
 * Drives the jobs and contracts panel as a player would, by clicks and keys that a Pilot performs
 * on a running game. A test starts a company at a chosen level, and an Arrange function may first
 * change its world, for example by completing levels or removing vehicles. The test then works
 * through the panel and compares the screen with the simulation's own data, such as LevelGoals,
 * ContractSlots and the owner's coins. Restarts in between show that a claim has been stored. The
 * private helpers at the end prepare worlds and turn the reward cards.
 */
using Client.Boosters;
using Client.Hud;
using Client.Jobs;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Rewards;

namespace Play.Tests.Jobs;

public sealed class JobsAndContractsTests : PlayedTest
{
    [Test]
    public void TheJobsOfTwoLevelsAreClaimed()
    {
        // Both levels are finished and unpaid, which is why the badge starts at 2, falls to 1
        // after the first claim and is empty after the second.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FinishJobsOfLevels19And20 });
        var (icon, goals) = (ResourceUIHandler.Instance.ContractIcon, pilot.Owner.LevelGoals);
        // The two halves of the test need one reward of each kind: level 19 pays at once, level 20
        // asks first. If the configuration changes either, the test stops here and not at a
        // puzzling click further down.
        Assert.That((icon.Badge.Text, goals[19].Reward!.IsInstantReward(), goals[20].Reward!.IsInstantReward()), Is.EqualTo(("2", true, false)));

        // what is paid at once leads on to the next level
        pilot.Click("ContractIcon");
        pilot.Sees("Level 19");
        pilot.Click("RewardElement");
        pilot.Click(GiftDeeds.TakeIt);
        pilot.Click("General/OK_TEXT");
        pilot.Sees("Level 20");
        Assert.That((goals[19].RewardCollected, icon.Badge.Text), Is.EqualTo((true, "1")));

        // a booster asks when it is to be used, and gets its disc
        pilot.Click("RewardElement");
        pilot.Click(GiftDeeds.TakeIt);
        pilot.Click("General/INVENTORY_USE_BTN");
        pilot.Click("General/OK_TEXT");
        pilot.Sees("General/JOBS_PANEL_CLAIMED");
        pilot.Press("Escape");
        // The boost is waited for, up to 5 seconds, so that the comparison below is made once it
        // is active.
        pilot.PlayUntil(static () => PlayerBoostHolder.Instance.Boosts.Exists(static boost => boost.IsActive), mostSeconds: 5);
        Assert.That((pilot.Owner.HasBoostAllRoads, icon.Badge.Text), Is.EqualTo((true, "")));

        pilot.Restart();
        Assert.That(pilot.Owner.LevelGoals[20].RewardCollected);
        // Two hours have to be longer than the booster runs, or the last check would fail.
        pilot.Skip(TimeSpan.FromHours(2));
        Assert.That(PlayerBoostHolder.Instance.Boosts.Exists(static boost => boost.IsActive), Is.False, "the booster has run out");
    }

    [Test]
    public void TheLongNameOfExtraDriversFitsOnItsTile()
    {
        // Completing the jobs of level 5 makes its reward ready to claim, and German supplies the
        // long name.
        var pilot = Start(new PilotOptions { Company = 5, Language = "de", Arrange = world => world.Player!.LevelGoals[5].Complete() });
        pilot.Click("ContractIcon");
        pilot.Click("RewardElement");
        pilot.Click(GiftDeeds.TakeIt);
        pilot.Click(GiftDeeds.UseNow);

        pilot.Sees("UIReceivedItemsDialog > Aushilfsfahrer");
        pilot.CheckScreen();
    }

    [Test]
    public void JobsAreCountedOnWhileTheyAreLookedAt()
    {
        var pilot = Start(new PilotOptions { Company = 5 });
        // A job whose first task is to gain something is chosen because its count rises while the
        // company simply runs, without any click that would leave the panel.
        var purse = pilot.Owner.LevelGoals[5].GoalList.Find(static job => job.Tasks[0].Data!.Task is GoalSystem.Gain)!;
        // the plate beside the key leads there as well
        pilot.Click("ToggleButton");
        pilot.Click("JobElement");
        pilot.Sees("Jobs/TITLE");
        // The card is taken before the count changes, so the check below concerns the very card
        // that was on show. Single fails if two cards bear the same name.
        var card = Stage.FindAll<UIJobItem>().Single(row => row.NameLabel.Text == purse.GetNameLocalized());
        var earned = purse.GetCount();

        // Without a real rise the slider could pass with the value it had when the panel opened.
        pilot.PlayUntil(() => purse.GetCount() > earned);
        pilot.Play(0.2);

        // The cast comes before the division, so that 50 of 200 gives 0.25 and not a whole number.
        Assert.That(card.ProgressSlider.Value, Is.EqualTo((float)purse.GetCount() / purse.GetRequirement()));
    }

    [Test]
    public void AJobLeadsToWhereItIsDone()
    {
        var pilot = Start(new PilotOptions { Company = 3 });
        pilot.Click("ContractIcon");
        pilot.Click("Jobs/AT_GARAGE");
        pilot.Sees("UIVehicleSelectorPanel > Squirrel");
        pilot.Press("Escape");
        pilot.Press("Escape");

        pilot.Click("ContractIcon");
        pilot.Click("Jobs/AT_TOWN");
        Assert.That(UIJobsContractsPanel.Current!.IsVisible, Is.False);
        // The panel is hidden by now, so this text has to be found somewhere other than on the
        // job's card.
        pilot.Sees("Jobs/AT_TOWN");
        pilot.Sees("Merribrook");
        pilot.Click("ContractIcon");
    }

    [Test]
    public void TheJobOnThePlateLeadsToTheFirstBus()
    {
        var pilot = Start(new PilotOptions { Company = 17, Arrange = SellBuses });
        // The panel is left on its contracts tab on purpose: the plate then has to bring the jobs
        // forward by itself, or "All aboard" could not be clicked.
        pilot.Click("ContractIcon");
        pilot.Click("ContractsTab");
        pilot.Press("Escape");

        pilot.Click("ToggleButton");
        pilot.Click("JobElement");
        pilot.Click("All aboard");
        pilot.Sees("UIVehicleSelectorPanel > Bumblebee");

        // Vehicles are removed by what their type can carry, so the company is left with none that
        // takes a Commoner, whatever the models are called.
        static void SellBuses(SandboxData world) =>
            world.VehicleList.RemoveAll(static vehicle => vehicle.TypeInfo.CanTransport(Parameters.Current.TransportableInfos["Commoner"]));
    }

    /// <summary>
    /// The third argument is what has to appear after the click: one job shows the key for a town,
    /// the other opens the shop. The map must reach the named town in both cases.
    /// </summary>
    [TestCase("Friends in Windrow", "Windrow", "Jobs/AT_TOWN")]
    [TestCase("The road to Skerrin", "Skerrin", "UIGameShop")]
    public void AJobThatNamesATownTakesTheMapThere(string job, string name, string next)
    {
        var pilot = Start(company: 28);
        pilot.Click("ContractIcon");
        pilot.Click(job);
        pilot.Sees(next);
        pilot.Press("Escape");
        pilot.Play(2);

        var town = pilot.World.Cities.Single(place => place.GetLocalizedName() == name);
        // The point (640, 360) is the middle of a 1280 by 720 picture. A town drawn at (645, 367)
        // is about 8.6 pixels away and passes, while one at (646, 368) is exactly 10 away and
        // fails.
        Assert.That(Vector2.Distance(pilot.PixelOf(town.Position), new(640, 360)), Is.LessThan(10));
    }

    /// <summary>
    /// All the names are removed from the world, but only the first is looked for in the shop. At
    /// level 17 both mills of the cloth trade are missing, and the card of the Tailor's has to be
    /// the one shown.
    /// </summary>
    [TestCase(5, "Flour mill")]
    [TestCase(17, "Tailor's", "Weaving mill")]
    public void AJobForAFactoryThatIsStillMissingLeadsToItsCard(int level, params string[] missing)
    {
        var pilot = Start(new PilotOptions { Company = level, Arrange = world => world.FacilityList.RemoveAll(place => missing.Contains(place.GetLocalizedName())) });
        pilot.Click("ContractIcon");
        pilot.Click("Jobs/AT_BUILD");
        pilot.Sees($"UIGameShop > {missing[0]}");
    }

    [Test]
    public void NobodyIsPromisedJobsAfterTheLastLevel()
    {
        var pilot = Start(new PilotOptions { Company = 60, Arrange = TakeAllRewards });
        pilot.Click("ContractIcon");
        pilot.Click("JobsTab");
        pilot.Sees("Jobs/HINT_ALL_TAKEN");

        // Each level is completed and also marked as paid. A level that still had a reward waiting
        // would give the jobs tab something to show instead of the hint.
        static void TakeAllRewards(SandboxData world)
        {
            foreach (var goals in world.Player!.LevelGoals.Values)
            {
                goals.Complete();
                goals.RewardCollected = true;
            }
        }
    }

    [Test]
    public void OneContractEarnsThreeStarsAndAnotherFails()
    {
        // The contract in slot 0 asks for spending worth two rerolls, so rerolling the
        // neighbouring slot twice fulfils it without any other purchase.
        var pilot = Start(new PilotOptions { Company = 20, Arrange = OfferToSpendTwoRerolls });
        var (slots, cards) = (pilot.World.ContractSlots, UIJobsContractsPanel.Instance.ContractsView.Cards);
        // The reward is read now because slot 0 receives another contract once this one has been
        // collected.
        var reward = slots[0].IgContract!.Contract!.ThreeStarRating.Reward;
        pilot.Click("ContractIcon");
        pilot.Click("ContractsTab");
        pilot.Sees("Contracts/LOCKED");
        pilot.Click(cards[0].AcceptButton);
        pilot.Sees("Contracts/RUNNING");

        var (firstOffer, coins) = (slots[1].IgContract!.ID, pilot.Owner.Coins);
        pilot.Click(cards[1].RerollButton);
        Assert.That(slots[1].IgContract!.ID, Is.Not.EqualTo(firstOffer));
        // One reroll is half of the required spending and reaches the first of the contract's
        // rewards. The price must have been taken exactly once.
        Assert.That((pilot.Owner.Coins, slots[0].IgContract!.CompletedRewardCount()), Is.EqualTo((coins - RerollPrice, 1)));
        // This second reroll completes the spending for slot 0, and the offer it brings is the one
        // that is accepted next and left to run out.
        pilot.Click(cards[1].RerollButton);
        pilot.Click(cards[1].AcceptButton);

        // nothing is paid before the last key, and Escape doesn't get past it
        (coins, var notes) = (pilot.Owner.Coins, pilot.Owner.Notes);
        pilot.Click("Contracts/COLLECT");
        pilot.Sees("Contracts/FULFILLED");
        pilot.Press("Escape");
        TurnCards(pilot);
        Assert.That(pilot.Owner.Coins, Is.EqualTo(coins));
        // The double click tries to collect twice. The exact sums below would show a reward that
        // was paid a second time.
        pilot.DoubleClick(pilot.Locate("FinalOKButton"));
        // Collecting is over when the slot is no longer pending and holds a contract that has not
        // been accepted, which means that the replacement has arrived.
        pilot.PlayUntil(() => slots[0] is { IsPending: false, IgContract.IsAccepted: false }, mostSeconds: 5);
        Assert.That((pilot.Owner.Coins, pilot.Owner.Notes), Is.EqualTo((coins + reward.SC, notes + reward.HC)));
        pilot.Agree();

        // the other runs out while its card is looked at
        pilot.Click("ContractIcon");
        // The two extra seconds carry the clock past the end of the contract and not just up to
        // it.
        pilot.Skip(slots[1].IgContract!.RemainingTime.ToTimeSpan() + TimeSpan.FromSeconds(2));
        pilot.Sees("Contracts/FAILED");
        coins = pilot.Owner.Coins;
        pilot.Click("Contracts/GET_NEW");
        pilot.Sees("Contracts/LOCKED");
        // Replacing a failed contract costs nothing, unlike a reroll: the coins must be unchanged.
        Assert.That((slots[1].IgContract!.IsAccepted, pilot.Owner.Coins), Is.EqualTo((false, coins)));
        Assert.That(UIJobsContractsPanel.Instance.ContractsBadgeText.Text, Is.EqualTo("2"));
        pilot.Restart();
    }

    [Test]
    public void ALevelThatIsReachedOverTheCardsOfAContractIsCelebratedWhenTheyClose()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FulfilOneForCoins });
        pilot.Click("ContractIcon");
        pilot.Click("ContractsTab");
        pilot.Click("Contracts/COLLECT");
        // The whole requirement of the current level is given, not just what is lacking, so it
        // suffices however much experience was there before. It has to arrive while the cards are
        // open.
        new PlayerXpReward { Value = pilot.Owner.LevelInfo.Experience }.GiveRewardAsItem(pilot.World);

        TurnCards(pilot);
        pilot.Click("FinalOKButton");
        pilot.Sees("Rewards/LEVEL_REACHED");

        static void FulfilOneForCoins(SandboxData world)
        {
            Offer<SpendData>(world, completionCount: 1);
            var contract = world.ContractSlots[0].IgContract!;
            (contract.IsAccepted, contract.CompletedCount) = (true, 1);
            // Without experience in its own reward, the contract can't raise the level, and the
            // celebration must come from the experience that the test hands out.
            contract.GetReward()!.PlayerXP = 0;
        }
    }

    [Test]
    public void AContractThatCountsOneModelNamesIt()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => Offer<VehicleLevelUpData>(world, completionCount: 3) });
        pilot.Click("ContractIcon");
        pilot.Click("ContractsTab");

        // Card 0 belongs to slot 0, which Offer has filled, so its description must name the model
        // and not vehicles in general.
        Assert.That(UIJobsContractsPanel.Instance.ContractsView.Cards[0].DescriptionText.Text, Does.Contain("Squirrel"));
    }

    /// <summary>The levels between have been paid.</summary>
    [TestCase(15)]
    [TestCase(20)]
    public void AFinishedLevelIsPaidFirstAndThenComesTheOneThatIsOpen(int open)
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = FinishJobsOfLevel17 });
        pilot.Click("ContractIcon");
        pilot.Sees("Level 17");
        pilot.Click("RewardElement");
        pilot.Click(GiftDeeds.TakeIt);
        pilot.Click("General/OK_TEXT");
        pilot.Sees($"Level {open}");

        void FinishJobsOfLevel17(SandboxData world)
        {
            var goals = world.Player!.LevelGoals;
            goals[17].Complete();
            // With open at 15, levels 17, 20 and 15 are unpaid: 17 is finished and comes first,
            // then 15 is shown before 20. With open at 20, the last two assignments meet in the
            // same level.
            goals[17].RewardCollected = goals[20].RewardCollected = goals[open].RewardCollected = false;
            // Setting one job back to zero is enough to make the level unfinished.
            foreach (var task in goals[open].GoalList[0].Tasks) task.Count = 0;
        }
    }

    [Test]
    public void ABoosterIsKeptForLater()
    {
        var pilot = Start(new PilotOptions { Company = 20, Arrange = static world => world.Player!.LevelGoals[20].Complete() });
        var items = pilot.Owner.InventoryItems.Count;
        pilot.Click("ContractIcon");
        pilot.Click("RewardElement");
        pilot.Click(GiftDeeds.TakeIt);
        // Choosing the inventory here, where the first test chooses to use the booster, must store
        // one more item and leave the boost inactive.
        pilot.Click("QelLibUIItemPanel > General/INVENTORY_TITLE");
        pilot.Sees("Level 21");

        pilot.Restart();
        var owner = pilot.Owner;
        Assert.That((owner.LevelGoals[20].RewardCollected, owner.InventoryItems.Count, owner.HasBoostAllRoads), Is.EqualTo((true, items + 1, false)));
    }

    private static int RerollPrice => Parameters.Current.ContractReRollCostSC;

    /// <summary>
    /// The number of cards needn't be known: clicking stops as soon as the final key is in view.
    /// After twelve clicks the loop ends without complaint, and the caller's click on that key has
    /// to reveal the failure.
    /// </summary>
    private static void TurnCards(Pilot pilot)
    {
        for (var click = 0; click < 12 && !pilot.CanSee("FinalOKButton"); click++) pilot.Click(new Vector2(200, 600));
    }

    private static void FinishJobsOfLevels19And20(SandboxData world)
    {
        foreach (var level in (int[])[19, 20])
        {
            world.Player!.LevelGoals[level].Complete();
            // The reward is marked as unpaid after completing, since a company of level 20 may
            // already have collected those of earlier levels.
            world.Player.LevelGoals[level].RewardCollected = false;
        }
    }

    private static void OfferToSpendTwoRerolls(SandboxData world)
    {
        // lorries might fulfil the contract that is to run out
        foreach (var route in world.Routes.ToArray()) route.Delete();
        Offer<SpendData>(world, 2 * RerollPrice);
    }

    /// <summary>
    /// Puts the first configured contract whose action data is a T into slot 0, replacing what was
    /// there. First throws if the configuration has none of that kind.
    /// </summary>
    private static void Offer<T>(SandboxData world, int completionCount)
    {
        var offer = Parameters.Current.Contracts.First(static contract => contract.ActionData is T).Copy(copyID: true);
        // The count is set on the copy, so that the contracts in Parameters.Current keep their own
        // for other tests.
        offer.CompletionCount = completionCount;
        world.ContractSlots[0].IgContract = ContractManager.CreateContract(world, new() { Contract = offer });
    }
}
