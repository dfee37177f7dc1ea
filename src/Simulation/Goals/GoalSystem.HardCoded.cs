/*
 * Names the buildings, collectibles and actions that task patterns and reports compare by plain
 * equality.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Simulation.Goals;

public static partial class GoalSystem
{
    /// <summary>Things that tasks speak about and that no table lists.</summary>
    public static class HardCoded
    {
        /// <summary>
        /// Written to JSON by name, so renaming a member breaks data that holds the old name, while
        /// reordering does not affect those names. The first member is also what a task has when
        /// its Type is not set.
        /// </summary>
        [JsonConverter(typeof(StringEnumConverter))]
        public enum Buildables { GasStation, BusStop, Warehouse, Facility, Decoration, AllianceOffice }

        [JsonConverter(typeof(StringEnumConverter))]
        public enum Collectibles { Calendar, Consecutive, Progressive, Ad, Shop }

        [JsonConverter(typeof(StringEnumConverter))]
        public enum Actions
        {
            RefuelAllVehicles,
            CancelAllRoutes,
            EnterShopCoins,
            EnterShopNotes,
            EnterShopFuel,
            EnterShopBoosts,
            JoinDiscord,
            GiftFriend,
            AddFriend,
            UseFindMe,
            RequestInstantComplete,
            ViewCompetition,
            ViewOfferwall,
        }
    }
}
