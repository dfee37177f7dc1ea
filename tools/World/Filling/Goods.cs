/*
 * Builds the goods, warehouses, facilities and production chains of the configuration, in that
 * order, because later steps read what earlier ones stored. Goods open the warehouses of their
 * categories. FillFacilities has FillUpgrades load the upgrade rows, then prices each facility's
 * levels from them. ChainsOf comes last, as it looks up makers among the facilities and
 * ingredients among the goods. The warehouse rows in Rules only find warehouses that already
 * exist, so they need this Fill to have run.
 */
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

/// <summary>The goods, their makers, and the places where they are stored.</summary>
public static class Goods
{
    public static void Fill(WorldTables tables, Parameters configuration)
    {
        foreach (var row in tables["goods"])
        {
            var good = row.Fill(new Parameters.TransportableInfo { Type = row.Text("Type") });
            // A missing value becomes an empty dictionary, since ChainsOf and Openings loop over
            // the keys without a check for null.
            good.RequirementsAsStrings = row.Get<Dictionary<string, int>>("Requirements") ?? [];
            if (row.Want(configuration.TransportableInfos.TryAdd(good.Type, good), "Type", $"\"{good.Type}\" stands there twice"))
                AddToWarehouse(configuration, good);
        }
        FillFacilities(tables, configuration);
        // All chains go into a single outer entry. The spread runs the lazy iterator right here,
        // when goods and facilities are complete.
        configuration.ChainFacilities = [[.. ChainsOf(configuration)]];
    }

    private static void AddToWarehouse(Parameters configuration, Parameters.TransportableInfo good)
    {
        if (good.WarehouseCategory == Parameters.WarehouseCategory.None) return;

        // The first good of a category creates its warehouse, so a category without goods gets
        // none here.
        if (!configuration.WarehouseInfos.TryGetValue(good.WarehouseCategory, out var warehouse))
            configuration.WarehouseInfos[good.WarehouseCategory] = warehouse = new();
        warehouse.Products.Add(good.Type);
    }

    private static void FillFacilities(WorldTables tables, Parameters configuration)
    {
        // Must come before the loop: GetNotesToInvest reads the level infos that this call puts
        // into the configuration.
        var times = FillUpgrades(tables, configuration);
        foreach (var row in tables["facilities"])
        {
            var facility = row.Fill(new Parameters.FacilityInfo { Type = row.Text("Type") });
            row.Want(configuration.FacilityInfos.TryAdd(facility.Type, facility), "Type", $"\"{facility.Type}\" stands there twice");

            var upgrades = times[Parameters.FacilityCategoryToFacilityUpgradeCategory(facility.Category)];
            facility.LevelInfos = [.. upgrades.Select(_ => new Parameters.FacilityLevelInfo())];
            // One entry per upgrade row of the category, as in LevelInfos. Skipping an investment
            // costs the notes for the time plus those for the coins: 20 and 3 make 23.
            facility.LevelInvestmentInfos = [.. upgrades.Select((upgrade, i) => new Parameters.FacilityUpgradeTimeInfo
            {
                InvestmentSkipCost = i > 0 ? upgrade.NotesCost + GetNotesToInvest(tables, configuration, facility, i) : 0,
                // The first entry is the building itself, which takes each kind its own time.
                NotesCost = i > 0 ? upgrade.NotesCost : GetNotesToSkip(row.Get<QelTimespan>("BuildTime"), upgrades),
                TimeToUpgrade = i > 0 ? upgrade.TimeToUpgrade : row.Get<QelTimespan>("BuildTime"),
            })];
        }
    }

    /// <summary>The coins of a level, by what a note is worth when the facility usually gets it.</summary>
    private static int GetNotesToInvest(WorldTables tables, Parameters configuration, Parameters.FacilityInfo facility, int index)
    {
        var category = Parameters.FacilityCategoryToFacilityUpgradeCategory(facility.Category);
        // The index counts the rows of this category alone, in table order, which is also the
        // order in which FillUpgrades added the level infos.
        var row = tables["facility_upgrades"].Where(row => row.Get<Parameters.FacilityUpgradeCategory>("Category") == category).ElementAt(index);
        var coins = configuration.FacilityUpgradeLevelInfos[category][index].InvestmentInfos.Find(info => info.Tier == facility.Tier)?.InvestmentCost ?? 0;
        // A facility unlocked at level 5 with UsualFrom 8 is priced at level 8. Clamp throws if
        // UsualFrom lies beyond the last level.
        var level = Math.Clamp(facility.UnlockLevel, row.Int("UsualFrom"), tables["levels"].Count);
        // Levels count from 1 and rows from 0. The cast to decimal keeps the fraction for
        // rounding: 500 coins at 200 a note are 2.5 and become 3, where whole numbers would give
        // 2.
        return Rounding.Whole((decimal)coins / tables["levels"][level - 1].Int("CoinsPerNote"));
    }

    /// <summary>Building time is as dear as that of the first upgrade that takes as long, and never cheaper than the first row says.</summary>
    private static int GetNotesToSkip(QelTimespan time, List<Parameters.FacilityUpgradeTimeInfo> upgrades)
    {
        // Takes the first match in table order, or the last upgrade if the building takes longer
        // than all of them. The list has entries here, as the caller is itself walking through it.
        var like = upgrades.Find(upgrade => upgrade.TimeToUpgrade >= time) ?? upgrades[^1];
        // The price follows the share of time: 45 minutes against an upgrade of 60 minutes for 20
        // notes give 15. An upgrade without duration would mean dividing by zero, so it counts as
        // 0 and the first row's price applies.
        var notes = like.TimeToUpgrade.IsPositive ? (int)Math.Round(like.NotesCost * (time / like.TimeToUpgrade)) : 0;
        return Math.Max(upgrades[0].NotesCost, notes);
    }

    private static Dictionary<Parameters.FacilityUpgradeCategory, List<Parameters.FacilityUpgradeTimeInfo>> FillUpgrades(
        WorldTables tables, Parameters configuration)
    {
        // Every category gets a list, even without rows, so that lookups by a facility's category
        // find one.
        var times = Enum.GetValues<Parameters.FacilityUpgradeCategory>()
            .ToDictionary(category => category, _ => new List<Parameters.FacilityUpgradeTimeInfo>());
        foreach (var category in times.Keys) configuration.FacilityUpgradeLevelInfos[category] = [];

        foreach (var row in tables["facility_upgrades"])
        {
            var category = row.Get<Parameters.FacilityUpgradeCategory>("Category");
            var levels = configuration.FacilityUpgradeLevelInfos[category];
            levels.Add(row.Fill(new Parameters.FacilityUpgradeLevelInfo()));
            row.IsLevel(levels.Count);
            // The texts serve twice, as column names and as the Tier by which GetNotesToInvest
            // finds a facility's cost.
            foreach (var tier in (string[])["Tier 1", "Tier 2", "Tier 3", "Tier 4", "Tier 5"])
                levels[^1].InvestmentInfos.Add(new() { Tier = tier, InvestmentCost = row.Int(tier) });
            times[category].Add(row.Fill(new Parameters.FacilityUpgradeTimeInfo()));
        }
        return times;
    }

    /// <summary>The facilities from the field to the last factory, for each good that needs made goods.</summary>
    private static IEnumerable<List<string>> ChainsOf(Parameters configuration)
    {
        // If several facilities make a good, the first one in FacilityInfos stands for it.
        var makers = configuration.FacilityInfos.Values.SelectMany(facility => facility.Products.Select(product => (product, facility.Type)))
            .GroupBy(pair => pair.product).ToDictionary(pairs => pairs.Key, pairs => pairs.First().Type);

        foreach (var good in configuration.TransportableInfos.Values.Where(good => good.MyTier >= Parameters.TransportableInfo.Tier.Tier3))
        {
            var chain = new List<string>();
            AddMakers(good.Type);
            yield return chain;

            void AddMakers(string type)
            {
                // A maker that is already in the chain isn't followed again, which also ends
                // recipes that lead back to themselves. The good's own maker is added before those
                // of its ingredients: bread from a bakery, flour from a mill and wheat from a farm
                // give bakery, mill, farm.
                if (!makers.TryGetValue(type, out var maker) || chain.Contains(maker)) return;
                chain.Add(maker);
                foreach (var ingredient in configuration.TransportableInfos[type].RequirementsAsStrings.Keys)
                    if (configuration.TransportableInfos.ContainsKey(ingredient)) AddMakers(ingredient);
            }
        }
    }
}
