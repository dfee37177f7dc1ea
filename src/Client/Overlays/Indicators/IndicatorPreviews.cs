/*
 * Lays out five indicators for a preview, each aimed at a disc placed at a set point and fed with
 * a factory's first export. It takes elements straight from the manager's pool, without the event
 * or the search.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using static Client.Overlays.Indicators.IndicatorManager;

namespace Client.Overlays.Indicators;

internal static class IndicatorPreviews
{
    [Preview("indicators")]
    public static void ShowIndicators()
    {
        (Style Style, float X, float Y)[] targets =
            [(Style.Request, 1500, -200), (Style.Export, -1400, 300), (Style.Ingredient, 300, -900), (Style.Stored, -500, 1000), (Style.Request, 320, 120)];
        var indicators = Sample.Screen<IndicatorManager>();
        // Exports[0] is read below, so factories without exports are left out; at least five must
        // remain.
        var factories = Sample.Company().FacilityList.FindAll(factory => factory.Exports.Count > 0);
        // The manager hides its canvas on creation, and no event is raised here to show it.
        indicators.Canvas.Enabled = true;
        foreach (var (index, (style, x, y)) in targets.Index())
        {
            var place = Part.Picture(Canvases.For(ScreenOrder.Overlays), "disc").At(Alignment.MiddleCenter, x, y, 76, 76).Rect;
            var element = indicators.Get(index);
            element.InitIndicator(factories[index].Exports[0], factories[index].Position, place, style, factories[index], settings: null);
            element.SetStyle(indicators.GetStyle(style));
            element.SetActive(true);
        }
    }
}
