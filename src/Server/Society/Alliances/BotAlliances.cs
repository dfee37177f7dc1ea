/*
 * Fills a new society with its bot alliances. Create deals the bots out to crews by the plans,
 * builds an alliance from each plan and crew, and sets values that fit the running season. It has
 * to run before any other alliance takes an ID or enters the register: Includes knows these
 * alliances by their low IDs alone, and SetValues writes to all that are registered.
 */
using Server.Society.Companies;
using Simulation.Alliances;
using Simulation.Alliances.Projects;
using Simulation.Configuration;
using Simulation.Localization;

namespace Server.Society.Alliances;

/// <summary>The alliances that are there before any player has founded one. They have the first IDs.</summary>
internal static class BotAlliances
{
    /// <summary>Every third bot stays free, for the alliances of players.</summary>
    private const int StrideOfFreeBots = 3;

    /// <summary>
    /// A crew of 6 thus gains 2100 for each week that counts as past.
    /// </summary>
    private const int ValueOfAWeekPerMember = 350;

    /// <summary>
    /// The order decides the IDs, from 1 to 8. In a society that exists already, a ninth plan would
    /// make Includes take the alliance with ID 9 for one of these, even if a player founded it.
    /// </summary>
    private static readonly Plan[] Plans =
    [
        new("Open Road", "en", "International", AllianceEnlistmentMode.Open, Members: 6, Level: 3),
        new("Lantern League", "en", "NorthAmerica", AllianceEnlistmentMode.Invite, Members: 7, Level: 4),
        new("Early Birds", "en", "Oceania", AllianceEnlistmentMode.Open, Members: 3, Level: 2),
        new("Harbour Circle", "en", "Europe", AllianceEnlistmentMode.Closed, Members: 8, Level: 6),
        new("Fuhrleute", "de", "Europe", AllianceEnlistmentMode.Open, Members: 5, Level: 3),
        new("Gute Fahrt", "de", "Europe", AllianceEnlistmentMode.Invite, Members: 4, Level: 2),
        new("さくら運送会", "ja", "Asia", AllianceEnlistmentMode.Open, Members: 4, Level: 2),
        new("みなと連合", "ja", "Asia", AllianceEnlistmentMode.Invite, Members: 3, Level: 4),
    ];

    public static bool Includes(AllianceData alliance) => alliance.ID <= Plans.Length;

    /// <summary>As if they had been at work until the running week began.</summary>
    public static void Create(SocietyKeeper society, SocietySave save, Timestamp now)
    {
        save.Week = AllianceProjectData.CountWholeWeeks(now);
        save.WorkedUntil = AllianceProjectData.GetProjectStart(save.Week);

        // Dealt out like cards from the highest level down, so that each has large and small companies and the largest leads.
        var bots = new Queue<Bot>(society.Companies.Bots.Where(bot => bot.Number % StrideOfFreeBots != 0).Reverse());
        var crews = Plans.Select(_ => new List<Bot>()).ToArray();
        // Each round gives one bot to every plan that still has a seat. Rounds 0 to 2 serve all
        // eight, round 3 leaves out the two with 3 members, and round 7 serves only the one with
        // 8. The first bot dealt to a crew gets seat 0 and so becomes its head.
        for (var seat = 0; bots.Count > 0 && seat < Plans.Max(plan => plan.Members); seat++)
            foreach (var (plan, crew) in Plans.Zip(crews))
                if (seat < plan.Members) crew.Add(bots.Dequeue());

        var alliances = society.Alliances;
        foreach (var (plan, crew) in Plans.Zip(crews)) alliances.All.Add(Create(alliances.TakeID(), plan, crew));
        // Last season's winners are picked while the values stand for a whole season. Only then do
        // the values of the running one replace them; early in a season those may all be 0 and
        // would rank nobody.
        SetValues(AllianceProjectData.ProjectsPerSeason);
        save.LastSeasonWinners = alliances.ListMostValuable(Projects.Winners);
        SetValues(AllianceProjectData.GetPlaceInSeason(save.Week));
        society.Bots.WriteFirstTips();
        society.SaveSoon();

        // Sets the value and doesn't add to it, so a second call leaves nothing of the first.
        void SetValues(int weeks) => alliances.All.ForEach(alliance => alliance.Value = weeks * alliance.Members.Count * ValueOfAWeekPerMember);
    }

    private static AllianceData Create(int id, Plan plan, List<Bot> crew)
    {
        // The dice start from the ID. Sorting the tags by a drawn value and taking the first few
        // gives a random choice in which no tag comes twice.
        var (rules, dice) = (Parameters.Current, new Dice(id));
        var alliance = new AllianceData(
            new AllianceData.Serialized
            {
                ID = id,
                Name = $"{plan.Name} {Bot.Mark}",
                Description = Texts.Translate("Chat/BOT_ALLIANCE_DESCRIPTION", Texts.GetName(plan.Language)),
                Language = plan.Language,
                Region = plan.Region,
                EnlistmentMode = plan.Mode,
                EnlistmentLevelRequirement = rules.AllianceOfficeLevelInfos[0].UnlockPlayerLevel,
                Level = Math.Min(plan.Level, rules.AllianceLevels.Count),
                Tags = [.. rules.AllianceTags.OrderBy(_ => dice.Value).Take(rules.AllianceTagCount).Select(tag => tag.ID)],
                Logo = new(DrawLogo(id)),
                Members = [.. crew.Select((bot, seat) => new AllianceMemberData.Serialized { Profile = bot.ID, Role = GetRole(seat) })],
            },
            isClient: false);
        alliance.Project = new(crew.Count);
        // Nobody pays for this logo, so its premium parts are entered as owned.
        alliance.LogoOwnedParts.Append(alliance.Logo.GetUnownedPremiumParts(alliance));
        return alliance;
    }

    /// <summary>
    /// Seat 0 alone is CEO, so each crew has the one head that AllianceExtensions.Head looks for.
    /// </summary>
    private static AllianceRole GetRole(int seat) => seat switch
    {
        0 => AllianceRole.CEO,
        1 => AllianceRole.Manager,
        _ => AllianceRole.Member,
    };

    private static AllianceLogoData DrawLogo(int id)
    {
        var parts = Parameters.Current.AllianceLogo;
        return new()
        {
            BackgroundColor = Pick(parts.BackgroundColors),
            ForegroundColor = parts.ForegroundColors[0],
            Frame = Pick(parts.Frames),
            Illustration = Pick(parts.Illustrations),
        };

        // IDs begin at 1, so the index does at 0. With 5 choices, the IDs 1 to 8 take 0, 1, 2, 3,
        // 4, 0, 1, 2.
        T Pick<T>(List<T> choice) => choice[(id - 1) % choice.Count];
    }

    private sealed record Plan(string Name, string Language, string Region, AllianceEnlistmentMode Mode, int Members, int Level);
}
