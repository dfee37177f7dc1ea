using Client.Friends;
using Client.Widgets;
using Simulation.Players;

namespace Client.Leaderboards;

/// <summary>How a company appears in rankings: its logo and its name wear its profile border.</summary>
public static class CompanyLooks
{
    public static void ShowCompany(this CompanyRow row, CompanyLogoData? logo, ProfileBorder border)
    {
        row.Logo!.SetLogoData(logo);
        row.Border!.Sprite = border.ObjectInfo.Sprite;
        row.Name.PaintFor(border);
    }
}
