/*
 * Builds the widgets of the tooltip: one scrolling column with a sentence, a block of targets, a
 * block of missing sources and the red removal key. The templates stay hidden inside their blocks,
 * and the class copies them there when it is filled. Create sets all the fields that Refresh
 * relies on, so no view should be made without it.
 */
using Client.Tutorial.Targets;
using Client.Widgets;
using Engine.Interface;

namespace Client.Routes.Tooltips;

public sealed partial class UIRouteStatusTooltip
{
    /// <summary>
    /// Refresh takes the narrow width when a usable route shows only a sentence, and the full one
    /// otherwise.
    /// </summary>
    private const float Width = 480, SentenceWidth = 290;

    public static UIRouteStatusTooltip Create(Spot area)
    {
        var view = Create(area, new UIRouteStatusTooltip(), out var plate);
        view.Scroll = ScrollArea.Create(plate.Padded(12, 10), spacing: 14).Wide(Width);
        var column = view.Scroll.Content;
        view.TooltipText = TextStyle.Body.WriteLines(column, alignment: Alignment.MiddleCenter);

        var targets = Part.Column(column, "targets", 8).StretchingChildren();
        view.DataParent = targets.Object;
        view.TextTemplate = TextStyle.Value.WriteLines(targets).Hidden();
        view.TopicTemplate = TextStyle.Caption.Write(targets).Hidden();
        view.SuggestionTemplate = UIRouteStatusTooltipButton.Create(targets).Hidden();

        var sources = Part.Column(column, "sources", 8).StretchingChildren();
        view.SourceParent = sources.Object;
        TextStyle.Value.WriteLines(sources, "General/ROUTE_STATUS_SOURCE_MISSING");
        view.SourceSubTitle = TextStyle.Caption.Write(sources);
        view.SourceTemplate = UIRouteStatusTooltipButton.Create(sources).Hidden();

        // The unused rows are looked up at the press, not here, so the key acts on the list as it
        // then stands.
        view.RemoveRoutesButton = Key.Create(column, Tone.Red, sign: "Delete").High(50).Calling(static () => RemoveRoutes(GetUnused()));
        view.RemoveRoutesButton.Object.Add(new TutorialEntityComponent { Key = "RouteStatus_Remove" });
        return view;
    }
}
