/*
 * Fills the configuration from the services and social JSON. The social tree is reshaped in memory
 * before it is filled in: short lists of numbers become lists of records, and the player rewards
 * are taken out, because CycleOf builds them separately, once for each cycle.
 */
using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using World.Tables;

namespace World.Filling;

/// <summary>Alliances, chat, logos, languages, and what comes from friends and platforms.</summary>
public static class Society
{
    /// <summary>The rewards of a project repeat after so many weeks.</summary>
    private const int Cycles = 4;

    private const string File = "social";

    public static void Fill(WorldTables tables, Parameters configuration)
    {
        tables.Fill(configuration, "services", tables.Json("services"));

        var json = tables.Json(File);
        Spell(json["AllianceLevels"], nameof(Parameters.AllianceLevelInfo.ExperienceRequirement));
        foreach (var scale in json.SelectTokens("AllianceProject.Scales[*].Tiers"))
            Spell(scale, nameof(Parameters.AllianceProjectScaledTierInfo.PointRequirement));
        var rewards = json.SelectToken("AllianceProject.PlayerRewards");
        // Removes the whole property, name included, so that the general Fill below does not meet
        // it. The detached token stays readable for CycleOf.
        rewards?.Parent!.Remove();
        tables.Fill(configuration, File, json);

        // Each round builds its own objects, so the cycles share no lists. Without player rewards
        // there are none.
        for (var cycle = 0; rewards is not null && cycle < Cycles; cycle++)
            configuration.AllianceProject.ProjectRewardPlayerCycles.Add(CycleOf(tables, rewards));
    }

    /// <summary>A list of numbers stands for a list of records with one value.</summary>
    private static void Spell(JToken? numbers, string name)
    {
        if (numbers is not JArray list) return;
        // With the name PointRequirement, [100, 250] becomes [{PointRequirement: 100},
        // {PointRequirement: 250}], changed in place.
        for (var i = 0; i < list.Count; i++) list[i] = new JObject { [name] = list[i] };
    }

    private static Parameters.AllianceProjectRewardPlayerCycleInfo CycleOf(WorldTables tables, JToken rewards)
    {
        var cycle = new Parameters.AllianceProjectRewardPlayerCycleInfo();
        tables.Fill(cycle.RewardChoices, File, rewards["RewardChoices"]!);
        // Tiers keep the order of the JSON; the property must be there, since null cannot be
        // enumerated.
        foreach (var tier in rewards["Tiers"]!)
        {
            var choices = new Parameters.AllianceProjectRewardPlayerInfo();
            tables.Fill(choices.RewardChoices, File, tier);
            cycle.Tiers.Add(choices);
        }
        return cycle;
    }
}
