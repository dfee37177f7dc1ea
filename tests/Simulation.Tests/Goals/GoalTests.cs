/*
 * Checks how deeds are matched to tasks, counted for the levels of a player, fitted to an old save
 * and rewarded. The counting tests write small rules with Earn into the static Parameters.Current
 * before they touch the player, then change Coins and read the progress with Counts. The others
 * use TwoEnds with the game's own rules, except the road test, which replaces them. Dialog stands
 * in for the window that holds a reward back until it is closed.
 */
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Tests.Events;
using static Simulation.Goals.GoalSystem;

namespace Simulation.Tests.Goals;

public sealed class GoalTests
{
    /// <summary>
    /// Each row is a pattern, a deed and whether they match. "Any" covers each name of its own kind
    /// but no other kind, and names must agree as a whole, so Ash is not Ashby. A road may be given
    /// from either end, yet both named ends are needed. In AddVehicle the length is compared when
    /// the flag is true and ignored when it is false.
    /// </summary>
    private static readonly object[][] Deeds =
    [
        [new Delivery(), new Delivery(), true],
        [new Delivery { Target = "City/Any" }, new Delivery { Target = "City/Ash" }, true],
        [new Delivery { Target = "City/Any" }, new Delivery { Target = "Facility/Ash" }, false],
        [new Delivery { Source = "City/Ash" }, new Delivery { Source = "City/Ashby" }, false],
        [new Delivery { Target = "Warehouse/Retail" }, new Delivery { Target = "WarehouseData/Retail" }, true],
        [new Delivery { Target = "Warehouse/Any" }, new Delivery { Target = "BusStop" }, false],
        [new Delivery { Resource = "Resource/Wood" }, new Delivery { Resource = "Wood" }, true],
        [new Delivery { Resource = "Resource/Wood" }, new Delivery { Resource = "Iron" }, false],
        [new BuildRoad { Target = ("City/Ash", "None") }, new BuildRoad { Target = ("None", "City/Ash") }, true],
        [new BuildRoad { Target = ("City/Ash", "City/Elm") }, new BuildRoad { Target = ("None", "City/Elm") }, false],
        [new AddVehicle { Type = (true, RequestLength.Large) }, new AddVehicle { Type = (true, RequestLength.Small) }, false],
        [new AddVehicle { Type = (false, RequestLength.Large) }, new AddVehicle { Type = (false, RequestLength.None) }, true],
        [new CompleteCityRequest { Type = RequestLength.Medium }, new CompleteCityRequest { Type = RequestLength.Small }, false],
        [new UpgradeVehicle { Type = "No Vehicle", Target = 5 }, new UpgradeVehicle { Type = "Lorry", Target = 4 }, false],
        [new UpgradeVehicle { Type = "Lorry" }, new UpgradeVehicle { Type = "Lorry", Target = 4 }, true],
        [new WatchAd { Type = (true, RewardedPlacement.Fuel) }, new WatchAd { Type = (false, RewardedPlacement.Driver) }, false],
        [new Gain { Type = Currency.Coins }, new Spend { Type = Currency.Coins }, false],
        [new Gain { Type = Currency.Coins }, new Gain { Type = Currency.Fuel }, false],
    ];

    [TestCaseSource(nameof(Deeds))]
    public void ADeedCountsWhereItFits(TaskData pattern, TaskData deed, bool counts) => Assert.That(pattern.Match(deed), Is.EqualTo(counts));

    [Test]
    public void OnlyReachedLevelsCountAndNoneBeyondWhatItAsksFor()
    {
        using var world = new TestWorld { IsClient = true };
        var early = Earn(100);
        early.Goals[0].LevelUnrestricted = true;
        Parameters.Current.LevelGoals = new() { [1] = Earn(5), [2] = Earn(100), [3] = early, [0] = Earn(7) };
        List<int> told = [];
        GoalManager.OnJobProgressEvent += (_, level) => told.Add(level);

        world.Player.Coins += 7;
        world.Player.Coins += 1;

        // In the order in which the rules list the levels: level 1 stops at 5 of the 7 coins,
        // level 2 isn't reached, level 3 is unrestricted and gets 7 + 1, and level 0 is full from
        // the start. So the second gain is told for level 3 only, and level 0 is never told.
        Assert.That(Counts(world.Player), Is.EqualTo("5 0 8 7"));
        Assert.That(told, Is.EqualTo((int[])[1, 3, 3]));
        // The level that was passed before the game began pays nothing.
        Assert.That(GoalManager.Notify(out var waiting) ? waiting : 0, Is.EqualTo(1));
    }

    [Test]
    public void TheServerCountsForALevelWhoseShowIsStillRunning()
    {
        using var world = new TestWorld();
        Parameters.Current.LevelGoals = new() { [2] = Earn(100) };
        world.Player.Coins += 1;

        // Experience now suffices for level 2 while LevelInfo still says 1. The coin gained before
        // doesn't count, the 10 after it do, so the result is 10 and not 11.
        world.Player.Experience = world.Player.LevelInfo.Experience;
        world.Player.Coins += 10;

        Assert.That((world.Player.LevelInfo.Level, Counts(world.Player)), Is.EqualTo((1, "10")));
    }

    [Test]
    public void ASaveIsFittedToChangedJobs()
    {
        using var world = new TestWorld();
        Parameters.Current.LevelGoals = new() { [1] = Earn(50, 9), [2] = Earn(20, 30), [3] = Earn(40) };
        world.Record.Level = 2;
        world.Record.LevelGoals = new()
        {
            [1] = new() { RewardCollected = true, GoalList = [Saved(3)] },
            [2] = new() { GoalList = [Saved(25, 1), Saved(4), Saved(6)] },
            [9] = new() { GoalList = [Saved(1)] },
        };

        // Level 1 was collected, so its tasks are filled to 50 and 9 whatever was saved. In level
        // 2 the 25 is cut to 20, the 4 stays, and the surplus task and goal are dropped. Level 3
        // starts at 0, and level 9 disappears because no rule knows it.
        Assert.That(Counts(world.Player), Is.EqualTo("50 9 20 4 0"));
        Assert.That(world.Player.LevelGoals.Values.Select(goals => goals.RewardCollected), Is.EqualTo((bool[])[true, false, false]));

        static Goal.Serialized Saved(params long[] counts) => new() { Tasks = [.. counts.Select(count => new GoalSystem.Task.Serialized { Count = count })] };
    }

    [Test]
    public void ARewardThatIsAskedForTwiceWhileItIsShownComesOnce()
    {
        using var ends = new TwoEnds();
        var dialog = new Dialog();
        // Has to be in place before the events go out, since the reward is handed to whatever
        // presenter is set.
        Presenters.Jobs = dialog;
        var jobs = ends.Client.Player!.LevelGoals[31];

        ends.Client.SendEvent.CollectGoalsReward(31);
        ends.Client.SendEvent.CollectGoalsReward(31);
        ends.Deliver();
        Assert.That(jobs.RewardCollected, Is.False);
        dialog.Close();

        Assert.That(jobs.RewardCollected, Is.True);
        // Dialog chains each reward that it is shown, so a second showing would be paid here as
        // well.
        Assert.That(ends.Client.Player.Notes, Is.EqualTo(100_000 + ((NotesReward)jobs.Reward!).Value));
        Assert.That(ends.Differences(), Is.Empty);
    }

    [TestCase("City/Merribrook", true)]
    [TestCase("City/Ashmantle", false)]
    [TestCase("City/Atlantis", true)]
    [TestCase("None", false)]
    public void TheWorldTellsWhetherARoadIsThere(string target, bool isThere)
    {
        using var ends = new TwoEnds();
        // A fresh object, because TwoEnds shares its loaded rules between tests and the change
        // below would stay in them.
        Parameters.Current = JSON.From<Parameters>("{}")!;
        Parameters.Current.LevelGoals[1] = new() { Goals = [new() { Tasks = [new() { Task = new BuildRoad { Target = (target, "None") } }] }] };
        ends.Client.Player!.LevelGoals = GoalSystem.Goals.Convert(Parameters.Current.LevelGoals, playerLevel: 1);

        // No road is built here, so only this look at the existing world can complete the goal.
        GoalSystem.Goals.CheckInitStatus(ends.Client);

        Assert.That(ends.Client.Player.LevelGoals[1].IsComplete, Is.EqualTo(isThere));
    }

    [Test]
    public void EveryJobAndContractOfTheGameHasItsWords()
    {
        using var ends = new TwoEnds();
        var tasks = ends.Client.Player!.LevelGoals.Values.SelectMany(goals => goals.GoalList).SelectMany(goal => goal.Tasks).ToList();
        var units = Parameters.Current.Contracts.Select(contract => contract.ActionData!.GetUnitsString(contract.CompletionCount));

        // The pattern rejects blanks at either end, a final colon and braces left over from
        // unfilled placeholders; two blanks in a row would betray an empty word in the middle.
        Assert.That(tasks.Select(task => task.GetDescription()).Concat(units), Has.All.Match(@"^\S[^{}]*[^\s:]$").And.None.Contains("  "));
        Assert.That(tasks[2].GetDescription(), Is.EqualTo("Deliver apple juice from the juicery"));
        Assert.That(TargetsHelper.TargetsListing(), Is.SupersetOf((string[])["City/Any", "City/Creamley", "Facility/Juicery", "Warehouse/Retail"]));
        Assert.That(ends.TakeErrors(), Is.Empty);
    }

    /// <summary>
    /// One goal with a single task for each amount, so Earn(50, 9) makes two goals.
    /// </summary>
    private static GoalParameters Earn(params long[] amounts) => new()
    {
        Reward = new NotesReward { Value = 1 },
        Goals = [.. amounts.Select(coins => new GoalParameter { Tasks = [new() { Requirement = coins, Task = new Gain { Type = Currency.Coins } }] })],
    };

    /// <summary>
    /// Levels come in the order of the dictionary, not sorted by number.
    /// </summary>
    private static string Counts(PlayerData player) =>
        string.Join(' ', player.LevelGoals.Values.SelectMany(goals => goals.GoalList).SelectMany(goal => goal.Tasks).Select(task => task.Count));

    private sealed class Dialog : IJobPresenter
    {
        public Action Close { get; private set; } = () => { };

        /// <summary>
        /// The reward is given before the game is told that it was taken; both wait until the test
        /// calls Close.
        /// </summary>
        public void RewardReceived(SandboxData sandbox, int level, Reward reward, Action taken) =>
            Close += (() => reward.GiveReward(sandbox, isPurchase: false)) + taken;
    }
}
