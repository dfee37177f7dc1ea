/*
 * Holds the goods against what makes, carries and buys them. Run goes through the goods once and
 * hands each but fuel to CheckMaking and CheckCarrying, then CheckFacilities looks from the side
 * of the makers. One Openings, built from the configuration, tells at which level a good comes,
 * and both methods for goods measure levels against it. Findings land on the row at fault, or on
 * the file where the row itself is missing.
 */
using Simulation.Configuration;
using World.Filling;

namespace World.Checks;

/// <summary>Every good can be made, carried and sold when it comes, and no chain waits for something later.</summary>
public static class GoodsCheck
{
    /// <summary>Cargo that no facility makes.</summary>
    private static readonly string[] WithoutMaker = [HardCodedTransportableType.Commoner, HardCodedTransportableType.Fuel];

    /// <summary>
    /// Bounds for a good's value as a multiple of its ingredients' worth, both included:
    /// ingredients worth 100 allow a value from 140 to 200.
    /// </summary>
    private const float LeastGain = 1.4f, MostGain = 2;

    /// <summary>Types that the game's own code asks for.</summary>
    private static readonly string[] Vehicles = ["Haicee", "Dora"];

    public static void Run(GameData data, Finding finding)
    {
        var configuration = data.Configuration;
        var openings = new Openings(configuration);
        foreach (var good in configuration.TransportableInfos.Values)
        {
            finding.Want(good.Value > 0, good, "Value", "must be more than 0: shares of it are worked out");
            finding.Want(Enum.IsDefined(good.MyTier), good, "MyTier", "must be 1 to 5");
            // Fuel answers only for the two rules above; no experience, maker, carrier or asking
            // town is demanded of it.
            if (good.Type == HardCodedTransportableType.Fuel) continue;

            // Less than 1 either way leaves room for rounding: a value of 45 gives 4.5, so 4 and 5
            // pass and 6 does not.
            finding.Want(MathF.Abs(good.XP - good.Value / 10f) < 1, good, "XP", $"must be about a tenth of the value, {good.Value / 10f:0.#}");
            CheckMaking(configuration, openings, good, finding);
            CheckCarrying(configuration, openings, good, finding);
            finding.Want(configuration.Areas.Exists(area => area.RequestTierWeights.Exists(weight => weight.Tier == good.MyTier)),
                good, "MyTier", "no town ever asks for goods of this tier");
        }
        CheckFacilities(data, finding);

        // Universal passes at once. Any other entry may name a single good or a whole category, so
        // both columns are searched.
        foreach (var vehicle in configuration.VehicleInfos.Values)
            foreach (var cargo in vehicle.CargoResources)
                finding.Want(cargo is HardCodedTransportableCategoryType.Universal
                    || configuration.TransportableInfos.Values.Any(good => good.Type == cargo || good.Category == cargo),
                    vehicle, "CargoResources", $"\"{cargo}\" is neither a good nor a category of goods");

        foreach (var type in Vehicles) finding.Want(configuration.VehicleInfos.ContainsKey(type), "vehicles.csv", $"the guided start needs the type {type}");
        foreach (var type in (string[])["Apples", .. WithoutMaker])
            finding.Want(configuration.TransportableInfos.ContainsKey(type), "goods.csv", $"the game needs the type {type}");
    }

    private static void CheckMaking(Parameters configuration, Openings openings, Parameters.TransportableInfo good, Finding finding)
    {
        var makers = configuration.FacilityInfos.Values.Where(facility => facility.Products.Contains(good.Type)).ToList();
        finding.Want(makers.Count > 0 || WithoutMaker.Contains(good.Type), good, "Type", $"no facility makes {good.Type}");
        // Player levels end at the count of their list, so a good that opens beyond it stays out
        // of reach.
        finding.Want(openings.Of(good.Type) <= configuration.PlayerLevelInfos.Count, good, "Requirements", $"{good.Type} can never be made");

        // A good without a maker is let off.
        finding.Want(makers.Count == 0 || good.WarehouseCategory != Parameters.WarehouseCategory.None, good, "WarehouseCategory", "no warehouse takes it");

        // An unknown ingredient counts as 0 here, because the loop below reports it by name. A
        // good without ingredients costs 0 and skips the rule on gain.
        var cost = good.RequirementsAsStrings.Sum(part => part.Value * (configuration.TransportableInfos.GetValueOrDefault(part.Key)?.Value ?? 0));
        finding.Want(cost == 0 || good.Value >= LeastGain * cost && good.Value <= MostGain * cost,
            good, "Value", FormattableString.Invariant(
                $"its ingredients are worth {cost:0}; a factory makes {LeastGain} to {MostGain} times as much of them"));

        var largestLoad = LargestLoad(configuration, good);
        foreach (var (name, count) in good.RequirementsAsStrings)
        {
            // The loop goes on to the next ingredient when this one is unknown; the lines below
            // rely on it being there.
            if (!finding.Want(configuration.TransportableInfos.TryGetValue(name, out var ingredient),
                good, "Requirements", $"there is no good \"{name}\"")) continue;

            // Every maker is compared, so even the earliest factory must not open before its
            // ingredients can be had.
            finding.Want(makers.TrueForAll(maker => openings.Of(name) <= maker.UnlockLevel),
                good, "Requirements", $"{name} comes at level {openings.Of(name)}, later than the factory that needs it");
            // A factory starts a load only when the ingredients for a full lorry are there.
            var room = count * largestLoad + LargestLoad(configuration, ingredient!) - 1;
            // The worst case is a store one short of a full load when the largest delivery
            // arrives. With 2 needed for each product, product lorries of 10 and ingredient
            // lorries of 8, 19 lie there and 8 come, so room is 2 * 10 + 8 - 1 = 27.
            finding.Want(configuration.FacilityStorageLimit >= room,
                good, "Requirements", $"a factory can never hold the {name} for a full lorry: it needs room for {room}");
        }
    }

    private static void CheckCarrying(Parameters configuration, Openings openings, Parameters.TransportableInfo good, Finding finding)
    {
        // The vehicle must be for sale for coins and open at its first level no later than the
        // good does.
        finding.Want(
            configuration.VehicleInfos.Values.Any(vehicle => vehicle.CanTransport(good)
                && vehicle is { IsPremium: false, ExcludeFromShop: false }
                && vehicle.LevelInfos[0].UnlockPlayerLevel <= openings.Of(good.Type)),
            good, "Category", $"no vehicle for coins carries {good.Type} when it comes");
        finding.Want(configuration.ShipInfos.Values.Any(ship => ship.CanTransport(good)), good, "Category", $"no ship carries {good.Type}");
    }

    /// <summary>
    /// Takes the last level of each vehicle, premium ones included, since the biggest lorry sets
    /// how much room a factory needs. Without any carrier the result is 0, where Max alone would
    /// throw.
    /// </summary>
    private static int LargestLoad(Parameters configuration, Parameters.TransportableInfo good) =>
        configuration.VehicleInfos.Values.Where(vehicle => vehicle.CanTransport(good))
            .Select(vehicle => vehicle.LevelInfos[^1].MaxCargoCount).DefaultIfEmpty(0).Max();

    private static void CheckFacilities(GameData data, Finding finding)
    {
        var configuration = data.Configuration;
        foreach (var facility in configuration.FacilityInfos.Values)
        {
            // The tier is compared only once the product is found, and is written as text: a
            // product of tier 3 needs "Tier 3".
            foreach (var product in facility.Products)
                if (finding.Want(configuration.TransportableInfos.TryGetValue(product, out var good), facility, "Products", $"there is no good \"{product}\""))
                    finding.Want(facility.Tier == $"Tier {(int)good!.MyTier}",
                        facility, "Tier", $"is another one than that of {product}, expected Tier {(int)good.MyTier}");

            // One of each kind may be bought; what stands on the map counts.
            var standing = data.Start.Facilities.FindAll(placed => placed.Type == facility.Type);
            // Compares two truths: being a factory must go together with having none on the map,
            // so both true or both false passes.
            finding.Want(facility.Category == Parameters.FacilityCategory.Factory == (standing.Count == 0),
                facility, "Category", "a factory is for sale and must not stand on the map; a farm or mine must");
            // With nothing standing there is no area to take a level from, and Min below would
            // throw on an empty list.
            if (standing.Count == 0) continue;

            // Area numbers start at 1 and the list at 0, hence the - 1. The earliest area wins:
            // farms in areas of levels 3 and 7 must unlock at 3. A place in no area counts as 0.
            var opens = standing.Min(placed =>
                data.Start.Areas.Where(area => area.Bounds.Contains(placed.Position))
                    .Select(area => configuration.Areas[area.Number - 1].PlayerLevelRequirement).FirstOrDefault());
            finding.Want(facility.UnlockLevel == opens, facility, "UnlockLevel", $"must be that of its first area, {opens}");
        }
    }
}
