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
        // The borders' colours are light: on paper they need an edge, and the plain one reads better as ink.
        var isPlain = border.Value is null or ProfileBorder.DefaultString;
        row.Name.Gradient = isPlain ? null : border.ObjectInfo.Gradient;
        if (isPlain) (row.Name.Color, row.Name.EdgeWidth) = (Palette.Ink, 0);
        else row.Name.Edged();
    }
}
