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
        row.Logo!.SetLogoData(profile.CompanyLogo);
        row.Border!.Sprite = profile.Border.ObjectInfo.Sprite;

        // The plain border's colours are white, which can't be read on paper.
        var isPlain = profile.Border == ProfileBorder.Default;
        row.Name.Gradient = isPlain ? null : profile.Border.ObjectInfo.Gradient;
        if (isPlain) TextStyle.Value.Apply(row.Name);
        else row.Name.Edged();
    }

    public static Term GetName(this AllianceRole role) => role.Info.Localization;
}
