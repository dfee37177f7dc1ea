/*
 * Checks that every kind of job and contract counts what a player does, and that client and server
 * agree on it. TakeOnEverything turns the Deeds table into rules, gives them to both ends, starts
 * a new company and accepts the contracts. ADeedCounts then acts out one deed at a time in that
 * shared company until its counter moves, and compares the two ends. NoKindIsLeftOut keeps the
 * table complete. A deed's place in the table links it to its job or contract, so WriteRules,
 * CreateContract and GetCount must agree on it.
 */
using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Goals;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using Buildables = Simulation.Goals.GoalSystem.HardCoded.Buildables;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Server.Tests.Rules;

public sealed partial class ScriptTests
{
    /// <summary>The company has a job and a contract of every kind. Each is moved by what a player really does, and as far on both ends.</summary>
    public sealed class DeedTests
    {
        /// <summary>No company has passed it, so its jobs begin open.</summary>
        private const int JobLevel = 99;

        /// <summary>
        /// Close below the largest int (2,147,483,647), so no job or contract is completed and
        /// replaced while the cases share one company.
        /// </summary>
        private const int Endless = 2_000_000_000;

        /// <summary>
        /// The order matters twice. The cases change the same company one after the other: the
        /// third deed brings both roads to level 3, so going on to 5 is two levels for each, 4 in
        /// all. The index also becomes the contract's ID, negated, so RoadLevelUpData at index 3
        /// has ID -3. A task stands first, which keeps the ID 0 out of use.
        /// </summary>
        private static readonly Deed[] Deeds =
        [
            new(new GoalSystem.BuildRoad { Target = ("None", "None") }, Play(Types.RoadCreation), 1),
            new(new GoalSystem.SellRoad(), Play(Types.RoadRemoval), 1),
            new(new GoalSystem.UpgradeRoad { Target = 3 }, world => UpgradeRoads(world, 3, 406, 408), 2),
            new(new RoadLevelUpData(), world => UpgradeRoads(world, 5, 406, 408), 4),
            new(new GoalSystem.UpgradeVehicle { Type = "Haicee" }, world => UpgradeVehicles(world, 4, world.VehicleList[0]), 3),
            new(new VehicleLevelUpData { TypeString = "Dora" }, world => UpgradeVehicles(world, 3, world.VehicleList[1]), 2),
            new(new GoalSystem.SellVehicle(), Play(Types.VehicleSell), 1),
            new(new GoalSystem.Place { Type = Buildables.BusStop }, Play(Types.BusStopCreation), 1),
            new(new GoalSystem.Move { Type = Buildables.BusStop }, Play(Types.FacilityRelocation), 1),
            new(new GoalSystem.Upgrade { Type = Buildables.Warehouse }, Play(Types.WarehouseUpgrade), 1),
            new(new GoalSystem.Buy { Type = Buildables.Warehouse }, Play(Types.WarehouseCreation), 1),
            new(new GoalSystem.Buy { Type = Buildables.Decoration }, Play(Types.PlaceableBuildingCreation) + Play(Types.CheckNewPlaceableBuilding), 2),
            new(new GoalSystem.Gain { Type = Currency.EventTickets }, Play(Types.AddEventTickets), 15),
            new(new GoalSystem.ReachResource { Type = Currency.Fuel }, Play(Types.AddFuel)),
            new(new GoalSystem.Spend { Type = Currency.Notes }, Play(Types.CoinPurchase)),
            new(new SpendData { TypeString = SpendData.NotesAsType }, Play(Types.CoinPurchase)),
            new(new SpendData { TypeString = SpendData.CoinsAsType }, Play(Types.FuelPurchase)),
            new(new SpendData { TypeString = SpendData.FuelAsType }, Play(Types.GasStationRefuel), 2),
            new(new GoalSystem.CollectAction(), Play(Types.GoalTrackCollectible), 1),
            new(new GoalSystem.TaskAction { Type = GoalSystem.HardCoded.Actions.EnterShopFuel }, Play(Types.GoalInvokeTaskAction), 1),
            new(new GoalSystem.TaskAction { Type = GoalSystem.HardCoded.Actions.JoinDiscord }, Play(Types.JoinDiscord), 1),
            new(new GoalSystem.WatchAd(), Play(Types.PlayerRewardedAdWatched), 1),
            new(new GoalSystem.CompleteFacilityRequest { Target = "Facility/Logging camp" }, SupplyBuilders, 1),
            new(new GoalSystem.BuyVehicle { Type = "Dora" }, Play(Types.VehiclePurchase), 1),
            new(new GoalSystem.AddVehicle { Type = (true, RequestLength.Small) }, Drive, 1),
            new(new GoalSystem.Delivery { Source = "Facility/Apple orchard", Target = "City/Merribrook", Resource = "Resource/Apples" }, Drive),
            new(new TransportData { TypeStrings = ["Apples"] }, Drive),
            new(new GoalSystem.CompleteCityRequest { Target = "City/Any", Type = RequestLength.Small }, FulfilRequest, 1),
            new(new CompleteRequestData { Length = RequestCompleteHelper.Length.Small }, FulfilRequest, 1),
            new(new GoalSystem.CityLevelUp { Target = "City/Merribrook" }, FulfilRequest, 1),
            new(new CityLevelUpData(), FulfilRequest, 1),
            new(new GoalSystem.PlayerLevelReached { Type = 31 }, Play(Types.PlayerLevelUpCompleted), 1),
        ];

        private Duet _duet = null!;

        /// <summary>
        /// Runs once for all cases, since a new company for each would be slow to set up and the
        /// table relies on earlier deeds. The rules must be in place on both ends before BeginAnew,
        /// as the company gets its jobs and contracts from them.
        /// </summary>
        [OneTimeSetUp]
        public void TakeOnEverything()
        {
            _duet = new();
            // Taken before Populate, because CreateContract copies the first contract of the
            // current rules as its template.
            var rules = WriteRules();
            Assert.That(_duet.Server.Ask($"rules {rules}"), Is.EqualTo("done"));
            // The client gets the same text as the server, otherwise the two would count against
            // different goals.
            JSON.Populate(rules, Parameters.Current);
            _duet.BeginAnew();

            // FindAll makes a list of its own, so filling the slots doesn't disturb the loop.
            foreach (var slot in HeadlessClient.World.ContractSlots.FindAll(slot => slot.IgContract is null))
            {
                HeadlessClient.World.SendEvent.ContractCreated(new() { Index = slot.Index });
                // The new contract has to reach the client before the slot can accept it; the
                // acceptances themselves go out with the last delivery after the loop.
                _duet.Deliver();
                slot.AcceptContract();
            }
            _duet.Deliver();
        }

        [OneTimeTearDown]
        public void EndDuet()
        {
            // Parameters.Current is static, so the rules written here would otherwise stay for
            // whatever runs next.
            _duet.Dispose();
            Parameters.Current = null!;
        }

        /// <summary>
        /// Compares the counter with its value before the deed, as earlier cases may have moved it
        /// already: from 5, a Count of 2 must lead to 7.
        /// </summary>
        [TestCaseSource(nameof(Deeds))]
        public void ADeedCounts(Deed deed)
        {
            var before = GetCount(deed);
            // One act may be just a preparation, such as creating a request, so it is repeated
            // until something counts. After 30 tries the loop gives up and the assertion below
            // fails on a difference of 0.
            for (var patience = 0; patience < 30 && GetCount(deed) == before; patience++)
            {
                deed.Act(HeadlessClient.World);
                _duet.Deliver();
                // Delegates to the same static method are equal, so this picks out the deeds that
                // need time for a vehicle to travel.
                if (deed.Act == Drive) _duet.Step(50);
            }

            Assert.That(GetCount(deed) - before, deed.Count is null ? Is.Positive : Is.EqualTo(deed.Count));
            Assert.That(_duet.FindDifferences(), Is.Empty);
            Assert.That(_duet.TakeComplaints(), Is.Empty);
        }

        /// <summary>
        /// Finds the concrete task and contract kinds by reflection, so a newly added one fails
        /// here until it has a deed. Several deeds may share a kind, as the three with SpendData
        /// do.
        /// </summary>
        [Test]
        public void NoKindIsLeftOut()
        {
            var kinds = typeof(GoalSystem).Assembly.GetTypes()
                .Where(type => !type.IsAbstract && (type.IsSubclassOf(typeof(GoalSystem.TaskData)) || type.IsSubclassOf(typeof(ContractActionData))));

            Assert.That(Deeds.Select(deed => deed.Aim.GetType()), Is.SupersetOf(kinds));
        }

        /// <summary>
        /// Borrows the act of the first row of that type from the script, found when the deed runs.
        /// The row's Before and Condition aren't applied, and a type without a row ends in a null
        /// reference.
        /// </summary>
        private static Action<SandboxData> Play(Types type) => world => Array.Find(Script, row => row.Type == type)!.Act(world);

        /// <summary>
        /// Takes one step per call. It first sees to an open request for apples, then gives the
        /// second vehicle its route, and after that leaves the rest to the time that ADeedCounts
        /// lets pass.
        /// </summary>
        private static void Drive(SandboxData world)
        {
            if (City(world).Requests[0] is { IsNone: true } or { IsCompleted: true }) FulfilRequest(world);
            else if (world.VehicleList[1].Route is null) world.SendEvent.VehicleRouteChange(world.VehicleList[1], AppleRoute(world));
        }

        /// <summary>
        /// Moves the city's first request on by one stage per call: none is created, an open one is
        /// completed at once, a completed one is collected. Starting from none, the reward comes
        /// with the third call.
        /// </summary>
        private static void FulfilRequest(SandboxData world)
        {
            var request = City(world).Requests[0];
            if (request.IsNone) world.SendEvent.CityRequestCreation(City(world), Cargo("Apples"), RequestLength.Small, 50);
            else if (request.IsCompleted) world.SendEvent.FacilityRequestCollection(request);
            else City(world).TryPurchaseRequestInstantComplete(request);
        }

        private static void SupplyBuilders(SandboxData world)
        {
            var camp = world.FacilityDictionary[SampleCompany.Camp];
            // Read once, so that PayCoins and the investment use the same sum, which covers the
            // whole cost before the camp's request is completed.
            var coins = camp.UpgradeStatus.RequiredCost;
            PayCoins(world, coins);
            world.SendEvent.FacilityUpgradeInvestment(camp, coins);
            camp.TryPurchaseRequestInstantComplete(camp.Requests[0]);
        }

        /// <summary>
        /// Finds a contract by its negated index and a job by the number of tasks before it, the
        /// order in which WriteRules lists them. UpgradeVehicle at index 4 has three tasks and one
        /// contract before it, so it is GoalList[3]; VehicleLevelUpData at index 5 is the contract
        /// with ID -5.
        /// </summary>
        private static long GetCount(Deed deed)
        {
            var (world, place) = (HeadlessClient.World, Array.IndexOf(Deeds, deed));
            return deed.Aim is ContractActionData
                ? world.ContractSlots.Find(slot => slot.IgContract?.ID == -place)!.IgContract!.CompletedCount
                : world.Player!.LevelGoals[JobLevel].GoalList[Deeds.Take(place).Count(other => other.Aim is GoalSystem.TaskData)].GetCount();
        }

        /// <summary>
        /// Gives each task a goal of its own, so that its counter can be read alone. The unlock
        /// levels are all 0, which opens a slot for each contract from the start.
        /// </summary>
        private static string WriteRules()
        {
            var jobs = Deeds.Select(deed => deed.Aim).OfType<GoalSystem.TaskData>()
                .Select(task => new GoalSystem.GoalParameter { LevelUnrestricted = true, Tasks = [new() { Requirement = Endless, Task = task }] });
            var contracts = Deeds.Where(deed => deed.Aim is ContractActionData).Select(CreateContract).ToList();
            return JSON.To(new
            {
                LevelGoals = new Dictionary<int, GoalSystem.GoalParameters> { [JobLevel] = new() { Goals = [.. jobs] } },
                Contracts = contracts,
                // The sample company has a contract of its own.
                ContractUnlockLevels = new int[contracts.Count + 1],
            });
        }

        /// <summary>So heavy that the game's own contracts aren't drawn.</summary>
        private static Parameters.Contract CreateContract(Deed deed)
        {
            var contract = Parameters.Current.Contracts[0].Copy(copyID: true);
            (contract.ID, contract.Weight, contract.CompletionCount) = (-Array.IndexOf(Deeds, deed), 100_000_000, Endless);
            // The aim itself goes in, not a copy, so setting the filter changes the object in
            // Deeds too. NoFilter lets the deed count wherever it is done.
            contract.ActionData = (ContractActionData)deed.Aim;
            contract.ActionData.Filter = new NoFilter();
            return contract;
        }

        /// <param name="Aim">The aim of a job or a contract.</param>
        /// <param name="Act">Is repeated until something has counted.</param>
        /// <param name="Count">None for anything above 0.</param>
        public sealed record Deed(object Aim, Action<SandboxData> Act, int? Count = null)
        {
            public override string ToString() => Aim.GetType().Name;
        }
    }
}
