/*
 * Builds the goals of each level and the list of contracts from their tables. Fill runs the two
 * halves, which do not depend on each other. A goal gets its task by reflection, from a type
 * nested in GoalSystem, while a contract gets its action from a fixed switch and its conditions
 * from that action. Cells that do not fit are reported through row.Want, and the task or action is
 * then left null.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Contracts.Conditions;
using Simulation.Goals;
using Simulation.Places;
using Simulation.Players;
using Simulation.Rewards;
using World.Tables;

namespace World.Filling;

/// <summary>Jobs and contracts: the same few kinds of things to do, with other numbers at each level.</summary>
public static class Tasks
{
    private const string Anything = "None";

    public static void Fill(WorldTables tables, Parameters configuration)
    {
        FillGoals(tables, configuration);
        FillContracts(tables, configuration);
    }

    private static void FillGoals(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["goals"])
        {
            var level = row.Int("Level");
            // The first row of a level creates its entry and sets the reward; later rows only add
            // goals.
            if (!configuration.LevelGoals.TryGetValue(level, out var goals))
                configuration.LevelGoals[level] = goals = new() { Reward = RewardOf(level) };
            // Goals count from 0 within their level, and the rows must come in that order, because
            // the name and the place in the list follow from the count so far.
            row.Want(row.Int("Goal") == goals.Goals.Count, "Goal", $"is out of order, expected {goals.Goals.Count}");

            // The count is read before the goal is added: the first goal of level 3 is named
            // Parameters/GOAL_03_1_NAME.
            goals.Goals.Add(row.Fill(new GoalSystem.GoalParameter
            {
                NameKey = Terms.Full(Terms.Goal(level, goals.Goals.Count) + "_NAME"),
                Tasks = [new() { Requirement = row.Int("Requirement"), Task = TaskOf(row) }],
            }));
        }

        // Level 1 is row 0 of the levels table. A level outside the table has no reward.
        Reward? RewardOf(int level) => level >= 1 && level <= tables["levels"].Count ? tables["levels"][level - 1].Get<Reward>("GoalReward") : null;
    }

    /// <summary>
    /// The Task cell must be the exact name of a public type nested in GoalSystem that derives from
    /// TaskData; TaskData itself is refused. Such a type needs a constructor without parameters.
    /// </summary>
    private static GoalSystem.TaskData? TaskOf(Row row)
    {
        var kind = typeof(GoalSystem).GetNestedType(row.Text("Task"));
        if (!row.Want(kind is not null && kind.IsSubclassOf(typeof(GoalSystem.TaskData)),
            "Task", $"there is no kind of task \"{row.Text("Task")}\"")) return null;

        var task = (GoalSystem.TaskData)Activator.CreateInstance(kind!)!;
        // A column is set only if the kind has a property of that name. Otherwise its cell must be
        // empty, so that a value without effect is noticed.
        foreach (var column in (string[])["Type", "Target", "Source", "Resource"])
        {
            var member = kind!.GetProperty(column);
            if (member is not null) member.SetValue(task, ValueOf(row, column, member.PropertyType));
            else row.Want(!row.Has(column), column, $"a task of the kind {kind.Name} has none; expected an empty cell");
        }
        return task;
    }

    /// <summary>
    /// An empty cell means no restriction or zero, depending on the type of the property. A pair
    /// takes the cell as its first half and always "None" as its second, so "Wood" gives ("Wood",
    /// "None"). Types without a default here go to row.Get even when the cell is empty.
    /// </summary>
    private static object? ValueOf(Row row, string column, Type type) =>
        type == typeof((string, string)) ? (row.Has(column) ? row.Text(column) : Anything, Anything)
        : row.Has(column) ? row.Get(column, type)
        : type == typeof(string) ? Anything
        : type == typeof(RequestLength) ? RequestLength.None
        : type == typeof(int) ? 0
        : row.Get(column, type);

    private static void FillContracts(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["contracts"])
        {
            var contract = row.Fill(new Parameters.Contract { ActionData = ActionOf(row) });
            // The same row fills both the contract and its full reward.
            var reward = row.Fill(new Parameters.ContractReward());
            // Lesser ratings get a share of the coins and experience only: of 500 SC, one star
            // gives 150, two stars 300 and three stars all 500.
            contract.OneStarRating = new() { PercentageRequired = row.Number("OneStar"), Reward = Part(reward, 0.3m) };
            contract.TwoStarRating = new() { PercentageRequired = row.Number("TwoStar"), Reward = Part(reward, 0.6m) };
            contract.ThreeStarRating = new() { Reward = reward };
            configuration.Contracts.Add(contract);
        }
    }

    /// <summary>Notes are for those who finish.</summary>
    private static Parameters.ContractReward Part(Parameters.ContractReward whole, decimal share) =>
        new() { SC = Rounding.Whole(whole.SC * share), PlayerXP = Rounding.Whole(whole.PlayerXP * share) };

    private static ContractActionData? ActionOf(Row row)
    {
        var types = row.List("Types");
        // The Types cell is a list for Transport, a currency for Spend and one name for
        // VehicleLevelUp; the other kinds do not use it.
        ContractActionData? action = row.Text("Kind") switch
        {
            "Transport" => new TransportData { TypeStrings = types },
            "Spend" => new SpendData { TypeString = row.Get<Currency>("Types").ToString() },
            "VehicleLevelUp" => new VehicleLevelUpData { TypeString = row.Text("Types") },
            "CityLevelUp" => new CityLevelUpData(),
            "RoadLevelUp" => new RoadLevelUpData(),
            "CompleteRequest" => new CompleteRequestData { Length = row.Get<RequestCompleteHelper.Length>("Length") },
            _ => null,
        };
        if (!row.Want(action is not null,
            "Kind", $"there is no kind of contract \"{row.Text("Kind")}\"; expected Transport, Spend, VehicleLevelUp, CityLevelUp, RoadLevelUp or CompleteRequest")) return null;

        action!.Filter = new NoFilter();
        action.Conditions = [.. ConditionsOf(row, action, types).Select(condition => new ContractConditionJsonProxy { Condition = condition })];
        return action;
    }

    /// <summary>
    /// Every contract has the level range. A vehicle contract adds one condition for its first
    /// type, or for an empty name if there is none; a transport contract adds one for each type, so
    /// two goods make three conditions in all.
    /// </summary>
    private static IEnumerable<ContractCondition> ConditionsOf(Row row, ContractActionData action, string[] types)
    {
        const RequireTransportable.ConditionFilter anyhow =
            RequireTransportable.ConditionFilter.AsRequest | RequireTransportable.ConditionFilter.AsExport | RequireTransportable.ConditionFilter.AsRequirement;

        yield return row.Fill(new RequirePlayerLevelRange());
        if (action is VehicleLevelUpData)
            yield return new RequireVehicleType { RequiredVehicleType = types.FirstOrDefault(""), Filter = RequireVehicleType.ConditionFilter.Owned };
        if (action is TransportData)
            foreach (var type in types) yield return new RequireTransportable { RequiredTransportable = type, FilterMask = anyhow };
    }
}
