/*
 * Lays out a grid of company logos, one row for each background shape and one column for each
 * sign, from the catalog in Parameters.Current, which must be loaded by then.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Configuration;

namespace Client.Gallery;

/// <summary>Each shape of the company logos with each sign.</summary>
internal static class LogoPreview
{
    [Preview("logos")]
    public static void Show()
    {
        Sample.Backdrop();
        var canvas = Canvases.For(ScreenOrder.Dialogs);
        var catalog = Parameters.Current.CompanyLogo;
        // The remainder lets a palette be shorter than the grid. With four background colors, row
        // 2 and column 3 take color 5 % 4 = 1, and neighbours in a row differ.
        for (var row = 0; row < catalog.Backgrounds.Count; row++)
            for (var column = 0; column < catalog.Illustrations.Count; column++)
                UICompanyLogoElement.Create(canvas).At(Alignment.UpperLeft, 40 + column * 102, 40 + row * 102, 90, 90).SetLogoData(new()
                {
                    Background = catalog.Backgrounds[row],
                    Illustration = catalog.Illustrations[column],
                    BackgroundColor = catalog.BackgroundColors[(row + column) % catalog.BackgroundColors.Count],
                    ForegroundColor = catalog.ForegroundColors[column % catalog.ForegroundColors.Count],
                });
    }
}
