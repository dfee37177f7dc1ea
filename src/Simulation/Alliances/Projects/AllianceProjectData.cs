using Simulation.Configuration;

namespace Simulation.Alliances.Projects;

/// <summary>An alliance's work in one week. Four such projects are a season; both are numbered from the epoch on.</summary>
public partial class AllianceProjectData
{
    public const int ProjectsPerSeason = 4;
    public const float SeasonsPerProject = 1f / ProjectsPerSeason;

    /// <summary>A Thursday.</summary>
    public static readonly Timestamp Epoch = Timestamp.From(2021, 9, 9, 16, 0, 0, 0);

    public static readonly QelTimespan ProjectDuration = QelTimespan.FromDays(7);

    public AllianceProjectData(int startMembers) => Scale = FindScale(startMembers)!;

    public AllianceProjectData(Serialized data)
    {
        (CurrenciesGained, ExperienceGained, Points) = (data.CurrenciesGained, data.ExperienceGained, data.Points);
        Scale = Parameters.FindLevel(Parameters.Current.AllianceProject.Scales, data.Scale);
    }

    public AlliancePriceTriple CurrenciesGained { get; set; }
    public int ExperienceGained { get; set; }
    public int Points { get; set; }

    /// <summary>The size of the project, by the members that the alliance had when the week began.</summary>
    public Parameters.AllianceProjectScaleInfo Scale { get; }

    public int TiersReached => CountTiersReachedBy(Points);

    public static Parameters.AllianceProjectScaleInfo? FindScale(int members) =>
        Parameters.Current.AllianceProject.Scales.FindLast(scale => scale.MemberRequirement <= members);

    public static Timestamp GetProjectStart(int id) => new(Epoch.Milliseconds + ProjectDuration.Milliseconds * id);
    public static Timestamp GetSeasonStart(int id) => new(Epoch.Milliseconds + ProjectDuration.Milliseconds * id * ProjectsPerSeason);

    /// <summary>The project of a moment, for showing only: it may be wrong for some seconds around the end of a week.</summary>
    public static int TimestampToProjectID(Timestamp stamp) => (int)CountWeeksRoughly(stamp);

    public static int TimestampToSeasonID(Timestamp stamp) => (int)(CountWeeksRoughly(stamp) * SeasonsPerProject);
    public static int CountWholeWeeks(Timestamp stamp) => (int)((stamp - Epoch).Milliseconds / ProjectDuration.Milliseconds);
    public static bool DidProjectStartASeason(int id) => GetPlaceInSeason(id) == 0;

    /// <summary>From 0 on, also in a week before the epoch: that is what a clock says which was never set.</summary>
    public static int GetPlaceInSeason(int id) => (id % ProjectsPerSeason + ProjectsPerSeason) % ProjectsPerSeason;

    public static bool ProjectsOnSameSeason(int a, int b) => a / ProjectsPerSeason == b / ProjectsPerSeason;

    public int CountTiersReachedBy(int points) => Scale.Tiers.TakeWhile(tier => tier.PointRequirement <= points).Count();

    private static float CountWeeksRoughly(Timestamp stamp) => (stamp - Epoch).Milliseconds / (float)ProjectDuration.Milliseconds;
}
