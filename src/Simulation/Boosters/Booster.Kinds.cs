/*
 * Defines the kinds of booster, each answering to one CustomType, by overriding the steps that
 * Booster runs. Start joins the player's list and then calls Enable, Resume sets the timer and
 * calls Enable, and End leaves the list before it calls Disable. Being in the list is the effect
 * itself, so only kinds that must change something else, such as roads, the tank or note payments,
 * do more than tell the presenters. Those are called on the client alone.
 */
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Timed;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Simulation.Boosters;

public abstract partial class Booster
{
    /// <summary>Traffic is faster on every road that is there when it starts.</summary>
    public class BoostAllRoads : Booster
    {
        public override string GetName() => LocalizedTerms.General.BOOSTER_BOOST_ALL_ROADS_NAME;
        public override bool IsOfType(CustomType type) => type == CustomType.BoostAllRoads;

        /// <summary>The roads have kept the ends of their own boosts.</summary>
        public override void Resume(SandboxData sandbox) => BoosterTimedEvent.Create(sandbox, this);

        public override void Check(SandboxData sandbox)
        {
            base.Check(sandbox);
            if (!sandbox.IsClient) return;
            foreach (var road in sandbox.Roads) Presenters.Roads.BoosterStarted(road);
        }

        /// <summary>
        /// Start calls this even if the booster must wait for another, so the roads get its own
        /// length and not the time until its end. If another runs for 2 more hours and this one
        /// lasts 1, GetRemaining gives 3 hours but GetRelativeRemaining gives 1. Join must have set
        /// the stamps before. Resume skips this step, so loading doesn't start the roads' boosts
        /// again.
        /// </summary>
        protected override void Enable(SandboxData sandbox)
        {
            foreach (var road in sandbox.Roads) RoadSpeedBoosterEndTimedEvent.StartRoadSpeedBooster(road, GetRelativeRemaining());
        }
    }

    public class Drivers : Booster
    {
        public int Amount;

        /// <summary>
        /// SetupAmong then ignores the others and starts it now, so each driver booster keeps its
        /// own end.
        /// </summary>
        public override bool AllowSimultaneous => true;

        public override string GetName() => LocalizedTerms.General.BOOSTER_DRIVERS_NAME;
        public override bool IsOfType(CustomType type) => type == CustomType.ExtraDrivers;

        public override string GetDescription() =>
            string.Format(LocalizedTerms.General.TOOLTIP_DRIVER_LIMIT_AMOUNT_AND_TIME_PARAMS_01, Amount, DescribeRemaining());

        protected override void Enable(SandboxData sandbox)
        {
            if (sandbox.IsClient) Presenters.Boosters.DriversArriving();
        }

        /// <summary>
        /// End has already taken the booster off the list, so whoever counts drivers from here on
        /// no longer finds it.
        /// </summary>
        protected override void Disable(SandboxData sandbox)
        {
            if (sandbox.IsClient) Presenters.Players.DriversChanged();
        }
    }

    /// <summary>Nothing takes fuel from the tank, and it is full before and afterwards.</summary>
    public class Fuel : Booster
    {
        public override string GetName() => LocalizedTerms.General.IAP_CARD_INFINITE_FUEL;
        public override string GetDescription() => string.Format(LocalizedTerms.General.TOOLTIP_FUEL_RESOURCE_INFINITE_PARAM_0, DescribeRemaining());
        public override bool IsOfType(CustomType type) => type == CustomType.InfinityFuel;

        /// <summary>
        /// Turns the base order round: the tank is filled while this booster is not yet in the
        /// list. The arrival is shown here and not in Enable, so Resume fills the tank without it.
        /// </summary>
        public override void Start(SandboxData sandbox, QelTimespan timespan)
        {
            Enable(sandbox);
            Join(sandbox, timespan);
            if (sandbox.IsClient) Presenters.Boosters.InfiniteFuelArriving();
        }

        protected override void Enable(SandboxData sandbox) => sandbox.Player!.FillTank();

        protected override void Disable(SandboxData sandbox)
        {
            sandbox.Player!.NoteEndOfInfiniteFuel();
            sandbox.Player.FillTank();
            if (sandbox.IsClient) Presenters.Players.FuelChanged(0);
        }
    }

    /// <summary>Pays some notes every now and then.</summary>
    public class Notes : Booster
    {
        public DateTime Created;
        /// <summary>
        /// The next payment is counted from here. ConvertToType doesn't make this kind, so its
        /// maker must set the trickle fields before Start, where Enable passes the booster on.
        /// </summary>
        public Timestamp LastTrickle;
        public int TrickleAmount;
        public QelTimespan TrickleTimespan;

        public override string GetName() => LocalizedTerms.General.BOOSTER_NOTES_NAME;
        public override bool IsOfType(CustomType type) => type == CustomType.BoostNotes;

        public override string GetDescription() => string.Format(
            LocalizedTerms.General.TOOLTIP_DAILY_NOTES_PARAM_012,
            TrickleAmount, GetRemaining().DaysUncapped, GetRemainingToTrickle().ToStringLocalizedReadableShortPartial());

        /// <summary>
        /// With the last payment at 10:00, a timespan of 24 hours and the time now 16:00, 18 hours
        /// remain. It is negative while a payment is overdue.
        /// </summary>
        public QelTimespan GetRemainingToTrickle() => LastTrickle + TrickleTimespan - Timekeeper.CurrentPhysicsStamp;

        /// <summary>
        /// Runs on Resume as well as on Start, so the payments are also set up for a booster that
        /// came with the player's record.
        /// </summary>
        protected override void Enable(SandboxData sandbox) => IAPRewardTrickleTimedEvent.Initialize(sandbox, this);
    }

    /// <summary>Something about the requests of towns.</summary>
    public abstract class Requests : Booster
    {
        /// <summary>They come without end.</summary>
        public class Generation : Requests
        {
            public override string GetName() => LocalizedTerms.General.BOOSTER_REQUEST_GENERATION_NAME;
            public override bool IsOfType(CustomType type) => type == CustomType.InfiniteRequestGeneration;
        }

        /// <summary>They pay double.</summary>
        public class Rewards : Requests
        {
            /// <summary>
            /// Doesn't wait for a Generation booster: SetupAmong compares exact types, not the
            /// shared base.
            /// </summary>
            public override string GetName() => LocalizedTerms.General.BOOSTER_REQUEST_REWARDS_NAME;
            public override bool IsOfType(CustomType type) => type == CustomType.IncreasedRequestRewards;
        }
    }
}
