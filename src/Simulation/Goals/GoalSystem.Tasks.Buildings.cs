/*
 * Tasks for buying, placing, moving and upgrading buildings, which differ in their text and in
 * whether the standing buildings give them a starting count. Each class passes itself as T, so a
 * report of buying never fits a pattern for placing.
 */
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>Something that is done with a kind of building.</summary>
    public abstract class BuildingTask<T>(string term) : TaskDataTyped<T>, ITypedTask<HardCoded.Buildables> where T : BuildingTask<T>
    {
        public HardCoded.Buildables Type { get; set; }

        public override bool Match(T other) => Type == other.Type;
        public override string GetDescription() => LocalizationHelper.GetDescription(Type, Texts.Translate(term));
        public override Sprite? GetSprite() => ObjectParams.Current.GetSprite(Type);

        /// <summary>
        /// Warehouses and alliance offices are not counted and give 0, so CheckInitStatus reports
        /// nothing for them. Decorations count only once they are placed.
        /// </summary>
        protected long CountStanding(SandboxData sandbox) => Type switch
        {
            HardCoded.Buildables.GasStation => sandbox.GasStations.Count,
            HardCoded.Buildables.BusStop => sandbox.BusStops.Count,
            HardCoded.Buildables.Facility => sandbox.FacilityList.Count,
            HardCoded.Buildables.Decoration => sandbox.PlaceableBuildingList.Count(building => building.IsPlaced),
            _ => 0,
        };
    }

    public class Buy() : BuildingTask<Buy>("General/TASK_BUY_PARAM_0")
    {
        /// <summary>
        /// Three standing bus stops give a count of 3 and true; none gives 0 and false, and the
        /// caller then leaves the task's count alone.
        /// </summary>
        public override bool CheckInitStatus(SandboxData sandbox, out long count) => (count = CountStanding(sandbox)) > 0;
    }

    public class Place() : BuildingTask<Place>("General/TASK_PLACE_PARAM_0")
    {
        public override bool CheckInitStatus(SandboxData sandbox, out long count) => (count = CountStanding(sandbox)) > 0;
    }

    /// <summary>
    /// Inherits the check that finds nothing, as the standing buildings are not asked about moves.
    /// </summary>
    public class Move() : BuildingTask<Move>("General/TASK_MOVE_PARAM_0");

    public class Upgrade() : BuildingTask<Upgrade>("General/TASK_UPGRADE_PARAM_0");
}
