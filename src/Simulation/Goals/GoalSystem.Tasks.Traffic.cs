/*
 * Tasks about vehicles and roads. A pattern may leave out its vehicle, level, length or place, and
 * both Match and the text then follow the wider meaning, so the two have to change together. Road
 * building and road upgrades can also start from the roads that the world already has, through
 * CheckInitStatus; the vehicle tasks and road sales count from reports alone.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Roads;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>A vehicle gets a route; if the first item says so, one for a request of the length.</summary>
    public class AddVehicle : TaskDataTyped<AddVehicle>, ITypedTask<(bool, RequestLength)>
    {
        public (bool, RequestLength) Type { get; set; }

        /// <summary>
        /// The report's first item is not read. With false in the pattern any length fits; with
        /// true the second items are compared.
        /// </summary>
        public override bool Match(AddVehicle other) => !Type.Item1 || Matcher.MatchType(Type.Item2, other.Type.Item2);
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("Routes");

        public override string GetDescription() => Type.Item1
            ? Texts.Format("General/TASK_ADD_VEHICLE_PARAMS_0", LocalizationHelper.GetDescription(Type.Item2))
            : Texts.Format("General/TASK_ADD_VEHICLE_NO_PARAM");
    }

    public class BuyVehicle : TaskDataTyped<BuyVehicle>, ITypedTask<string?>
    {
        public string? Type { get; set; }

        public override bool Match(BuyVehicle other) => Matcher.MatchType(Type, other.Type);
        /// <summary>
        /// A task for any vehicle may have a null Type, which the lookup gets as an empty name.
        /// </summary>
        public override Sprite? GetSprite() => ObjectParams.Current.GetVehicleSprite(Type ?? "");

        public override string GetDescription() => Texts.Format(
            Matcher.IsAnyVehicle(Type) ? "General/TASK_BUY_VEHICLE_PARAM_NO_PARAM" : "General/TASK_BUY_VEHICLE_PARAM_0",
            Matcher.LocalizeVehicle(Type));
    }

    public class SellVehicle : TaskDataTyped<SellVehicle>
    {
        /// <summary>
        /// The base class has already checked that the report is of this kind, and there is nothing
        /// more to compare.
        /// </summary>
        public override bool Match(SellVehicle other) => true;
        public override string GetDescription() => Texts.Format("General/TASK_SELL_VEHICLE");
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("Vehicle");
    }

    /// <summary>A level below 1 stands for any.</summary>
    public class UpgradeVehicle : TaskDataTyped<UpgradeVehicle>, ITypedTask<string?>, ITargetedTask<int>
    {
        public int Target { get; set; }
        public string? Type { get; set; }

        /// <summary>
        /// The level must be hit exactly: a target of 3 accepts an upgrade to 3 but not one to 4,
        /// while a target of 0 accepts both.
        /// </summary>
        public override bool Match(UpgradeVehicle other) => Matcher.MatchType(Type, other.Type) && (Target < 1 || Target == other.Target);
        public override Sprite? GetSprite() => ObjectParams.Current.GetVehicleSprite(Type ?? "");

        public override string GetDescription()
        {
            // The digits in the keys name the arguments the text uses, 0 for the level and 1 for
            // the vehicle. A certain vehicle with a target of 0 gives (false, true) and so the
            // text with the vehicle alone.
            var term = (Matcher.IsAnyVehicle(Type), Target < 1) switch
            {
                (true, true) => "General/TASK_UPGRADE_VEHICLE_NO_PARAM",
                (true, false) => "General/TASK_UPGRADE_VEHICLE_PARAM_0",
                (false, true) => "General/TASK_UPGRADE_VEHICLE_PARAM_1",
                (false, false) => "General/TASK_UPGRADE_VEHICLE_PARAM_01",
            };
            return Texts.Format(term, Target, Matcher.LocalizeVehicle(Type));
        }
    }

    /// <summary>A road with an end at the first target.</summary>
    public class BuildRoad : TaskDataTyped<BuildRoad>, ITargetedTask<(string, string)>
    {
        public (string, string) Target { get; set; }

        /// <summary>
        /// The direction of building does not matter: a pattern for A is tried against both ends of
        /// a road from B to A. The pattern's own second item is not used.
        /// </summary>
        public override bool Match(BuildRoad other) =>
            Matcher.MatchPath(Target.Item1, other.Target.Item1) || Matcher.MatchPath(Target.Item1, other.Target.Item2);

        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("Road");

        public override string GetDescription() => Target.Item1 == Matcher.NONE
            ? Texts.Format("General/TASK_BUILD_ROAD_NO_PARAM")
            : Texts.Format("General/TASK_BUILD_ROAD_PARAM_0", Matcher.LocalizeTarget(Target.Item1));

        /// <summary>Nobody can build a road to a place that the world lacks, so that counts as done.</summary>
        public override bool CheckInitStatus(SandboxData sandbox, out long count)
        {
            // The case without a place must come first, or the next one would search the entities
            // for the value that stands for no target. It counts each road that the world does not
            // own, while the other two cases give at most 1.
            if (Target.Item1 == Matcher.NONE) count = sandbox.Roads.Count(road => !road.WorldOwned);
            else if (!sandbox.DataChildEntityList.Exists(entity => entity.CommonType == Target.Item1)) count = 1;
            else count = sandbox.Roads.Exists(EndsAtTarget) ? 1 : 0;
            return count > 0;
        }

        /// <summary>
        /// Only facilities have a name here; a road's end at another kind of node gives an empty
        /// one.
        /// </summary>
        private static string NameBuilding(SandboxDataChildNode node) => node is SandboxDataChildFacility ? node.CommonType : "";

        /// <summary>
        /// Puts the road into a report and asks Match, so existing roads and newly built ones
        /// follow the same rule. Only the first and last nodes count, not those between, and a road
        /// with fewer than two nodes has no pair of ends.
        /// </summary>
        private bool EndsAtTarget(RoadData road) =>
            road.Nodes.Count > 1 && Match(new BuildRoad { Target = (NameBuilding(road.Nodes[0]), NameBuilding(road.Nodes[^1])) });
    }

    public class SellRoad : TaskDataTyped<SellRoad>
    {
        /// <summary>
        /// Any sale fits, as the kind was checked before and a sale carries no details.
        /// </summary>
        public override bool Match(SellRoad other) => true;
        public override string GetDescription() => Texts.Format("General/TASK_SELL_ROAD");
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("Road");
    }

    public class UpgradeRoad : TaskDataTyped<UpgradeRoad>, ITargetedTask<int>
    {
        public int Target { get; set; }

        public override bool Match(UpgradeRoad other) => Matcher.MatchType(Target, other.Target);
        public override string GetDescription() => Texts.Format("General/TASK_UPGRADE_ROAD_PARAM_0", Target);
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite("Road");

        /// <summary>
        /// Counts roads, not steps: a player's road at level 4 adds 1, the same as one at level 2.
        /// Roads at level 1 and those owned by the world add nothing.
        /// </summary>
        public override bool CheckInitStatus(SandboxData sandbox, out long count) =>
            (count = sandbox.Roads.Count(road => road is { WorldOwned: false, Level: > 1 })) > 0;
    }
}
