/*
 * Fills a CompanyRow from a profile in two calls, the name and figures first and then the logo
 * with its border, and gives a role's name as a Term for use in sentences.
 */
using Client.Leaderboards;
using Client.Widgets;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Members;

/// <summary>Shows another player's company.</summary>
internal static class ProfileRows
{
    public static void ShowProfile(this CompanyRow row, ProfileInfo profile, string second)
    {
        row.Show(profile.CompanyName, profile.Level, second, LocalizationHelper.FormatBigLong(profile.CompanyValue, 8));
        row.ShowCompany(profile.CompanyLogo, profile.Border);
    }

    public static Term GetName(this AllianceRole role) => role.Info.Localization;
}
