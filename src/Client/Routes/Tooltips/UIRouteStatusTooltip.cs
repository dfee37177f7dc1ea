/*
 * Explains what is wrong with a route and offers buttons that lead to a remedy. SetContent stores
 * the data and calls Refresh, which fills three parts in turn: a general sentence, the targets
 * still to be served and the sources still missing. Buttons for targets and sources are bound to
 * open a route, to finish an upgrade or, where nobody makes the cargo, to look for a maker. For a
 * route that isn't usable a key removes all unused rows of the list, and a one-time listener is
 * told.
 */
using Client.Flows;
using Client.Interface.Tooltips;
using Client.Overlays;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Vehicles;
using static Client.Routes.Tooltips.UIRouteStatusTooltipTarget;

namespace Client.Routes.Tooltips;

/// <summary>The fault of a route, and the routes that would mend it.</summary>
public sealed partial class UIRouteStatusTooltip : UIPointedTooltip
{
    /// <summary>
    /// GetGroup passes this value through unchanged, so as long as no RouteType is -1 it differs
    /// from each group, and the first target gets a heading.
    /// </summary>
    private const RouteType BeforeTheFirst = (RouteType)(-1);

    public ScrollArea Scroll = null!;
    public Key RemoveRoutesButton = null!;
    public Label SourceSubTitle = null!;
    public SceneObject SourceParent = null!, DataParent = null!;

    // hidden; their copies stand beside them
    public Label TextTemplate = null!, TopicTemplate = null!;
    public UIRouteStatusTooltipButton SuggestionTemplate = null!, SourceTemplate = null!;

    /// <summary>
    /// Pools of copies. ShowTargets hides them and Append takes hidden ones again, so they grow
    /// only to the greatest number shown at once.
    /// </summary>
    private readonly List<Label> _texts = [], _topics = [];
    private readonly List<UIRouteStatusTooltipButton> _targetGos = [];
    private RouteStatusDataProvider? _data;

    static UIRouteStatusTooltip() => Statics.AtReload(static () => OnRouteDelete = null);

    /// <summary>The guided start hears once that routes were removed here.</summary>
    public static Action? OnRouteDelete { get; set; }

    public override bool HasKeys => true;

    /// <summary>
    /// Each row must have a route, as those from GetUnused do.
    /// </summary>
    public static void RemoveRoutes(UIRouteData[] routes)
    {
        foreach (var row in routes)
        {
            // The listener is taken out before it is called, so one listener hears of the first
            // removal only, however many rows follow. With no rows it isn't called and stays
            // registered.
            SandboxData.Client!.SendEvent.VehicleRouteDelete(row.Data!);
            (var listener, OnRouteDelete) = (OnRouteDelete, null);
            listener?.Invoke();
        }
        UITooltipManager.Hide();
        UIRoutesPanel.Current?.Refresh();
    }

    /// <summary>Whether the two belong under different headings.</summary>
    public static bool SplitCategory(RouteType a, RouteType b) => GetGroup(a) != GetGroup(b);

    /// <summary>
    /// The group decides, not the exact type: facility requests and storage share the sentences of
    /// city requests, and None shares that of Supply. Within the city group depth 0 has a fixed
    /// sentence, and any other depth names the place passed in. Other types give an empty heading.
    /// </summary>
    public static string GetTypeText(RouteType targetType, int errorDepth, string targetName) => GetGroup(targetType) switch
    {
        RouteType.Supply => Texts.Translate("General/ROUTE_STATUS_DESTINATION_STEP_MISSING"),
        RouteType.RequestCity when errorDepth == 0 => Texts.Translate("General/ROUTE_STATUS_DESTINATION_END_MISSING_ALT2"),
        RouteType.RequestCity => Term.Of("General/ROUTE_STATUS_DESTINATION_STEP_AFTER_MISSING_PARAMS_0", targetName).Text,
        _ => "",
    };

    public void SetContent(RouteStatusDataProvider data)
    {
        _data = data;
        Refresh();
    }

    /// <summary>
    /// False until content has been set.
    /// </summary>
    public bool MatchWith(List<RouteData> routes) => _data is not null && routes.Contains(_data.Route);

    /// <summary>
    /// Draws the stored data anew without fetching any, and does nothing before the first
    /// SetContent. Fresh findings need another SetContent.
    /// </summary>
    public void Refresh()
    {
        if (_data is not { } data) return;

        // Missing sources matter only for a usable route. The general sentence appears only when
        // there are neither end targets nor sources to show, so it never stands beside
        // suggestions.
        var showSources = data is { IsUsable: true, MissingSources.Count: > 0 };
        ShowGenericInformation(data, showGenericText: data.EndTargets.Count == 0 && !showSources);
        ShowTargets(data);
        SourceParent.SetActive(showSources);
        if (showSources) ShowSources(data);
        // Must follow ShowGenericInformation, which decides whether the sentence is active.
        Scroll.Wide(data.IsUsable && TooltipText!.Object.ActiveSelf ? SentenceWidth : Width);
        Get<FitToContent>()!.MaxHeight = ParentTransform.Height;
        Scroll.MoveToStart();
    }

    /// <summary>
    /// Merges types that share a heading. Both SplitCategory and GetTypeText go through it, so a
    /// type moved here changes where headings fall and what they say.
    /// </summary>
    private static RouteType GetGroup(RouteType type) => type switch
    {
        RouteType.None => RouteType.Supply,
        RouteType.RequestFacility or RouteType.Storage => RouteType.RequestCity,
        _ => type,
    };

    /// <summary>
    /// With neither problem, the text depends on whether the route has a request. With both, the
    /// two sentences are joined as they are, drop-off first.
    /// </summary>
    private static string DescribeTraffic(RouteStatusDataProvider data) =>
        !data.DropOffProblem && !data.PickUpProblem
            ? Texts.Translate(data.Route.Request is null ? "Routes/ALL_WELL_AND_GOES_ON" : "General/ROUTE_STATUS_INFO_OK_TEXT")
            : (data.DropOffProblem ? Texts.Translate("General/ROUTE_STATUS_DROP_OFF_PROBLEM_TEXT") : "")
              + (data.PickUpProblem ? Texts.Translate("General/ROUTE_STATUS_PICK_UP_PROBLEM_TEXT") : "");

    /// <summary>The first copy that isn't in use, below all that are.</summary>
    private static T Append<T>(List<T> copies, T template) where T : Component
    {
        // Three pools share one parent, so a reused copy may sit anywhere among the others. Moving
        // each to the end restores the order of the calls: heading, topic, then buttons.
        var copy = copies.Find(static copy => !copy.Object.ActiveSelf);
        if (copy is null) copies.Add(copy = template.Copy(template.Object.Parent!));
        copy.SetActive(true);
        copy.Object.ToFront();
        return copy;
    }

    private static void OpenRoute(Parameters.TransportableInfo cargo, SandboxDataChildFacility? source, SandboxDataChildFacility target) =>
        BackButtonManager.TransitionToState(() =>
        {
            UITooltipManager.Hide();
            // where nobody makes the cargo yet, at least the place that wants it is shown
            if (source is null) UIManager.Instance.DemandSelected(cargo, target);
            else UIManager.Instance.CreateRoute(cargo, source, target);
        });

    private static void OfferToFinish(
        SandboxDataChildFacility place, Parameters.TransportableInfo cargo, SandboxDataChildFacility? source, SandboxDataChildFacility? target)
    {
        // Only a facility can be upgraded. For any other place the press does nothing and the
        // tooltip stays open.
        if (place is not FacilityData facility) return;

        UITooltipManager.Hide();
        UIManager.Instance.DoFacilityUpgrading(facility, cargo, source, target);
    }

    private static void Bind(UIRouteStatusTooltipButton button, Parameters.TransportableInfo cargo, Action clicked)
    {
        button.Image.Sprite = cargo.GetObjectInfo()?.IconAndBackgroundSprite;
        // Buttons are reused. Without clearing, a press would also run the actions of the targets
        // they showed before.
        button.Key.Clicked.Clear();
        button.Key.Clicked.Add(clicked);
    }

    private static void SuggestTarget(UIRouteStatusTooltipButton button, RouteEndTargets end, SandboxDataChildFacility target)
    {
        var (cargo, source) = (end.Transportable, end.PotentialSource);
        // A target counts as rebuilt when the end has no type of its own but the place accepts the
        // cargo for a facility request. Its button turns grey and leads to the upgrade instead of
        // to a new route.
        var isRebuilt = end.Type == RouteType.None && target.ValidEndNodeForTransportable(out var kind) && kind == RouteType.RequestFacility;
        var request = target.Requests.Find(request => request.TransportableInfo == cargo);
        Bind(button, cargo, isRebuilt ? () => OfferToFinish(target, cargo, source, target) : () => OpenRoute(cargo, source, target));
        button.EventIcon.SetActive(UIRouteData.CountsForEvent(target, cargo));
        // The button gets a function and not a number, so it can read the remaining count again
        // while the tooltip is open. Without a matching request there is no count.
        button.SetData(target.GetLocalizedName(), end.Type, isValid: !isRebuilt, request is null ? null : () => request.RemainingCount);
    }

    /// <summary>The key leads to the route that would bring the ingredient, or to the factories when nobody makes it yet.</summary>
    internal static void SuggestSource(UIRouteStatusTooltipButton button, RouteIngredientSource missing)
    {
        // A potential target is taken for granted here; only the source may be missing.
        var (cargo, target) = (missing.Transportable, missing.PotentialTarget!);
        button.EventIcon.SetActive(false);
        if (missing.PotentialSource is not { } source)
        {
            Bind(button, cargo, () => UIOverlayManager.OfferFactories(cargo));
            button.SetData(Texts.Translate("Routes/NO_MAKER"), RouteType.Supply, isValid: true, countFunc: null);
            return;
        }

        // a warehouse is an end of routes too, but it is never rebuilt
        var isRebuilt = source is FacilityData && source.ValidEndNodeForTransportable(out _);
        // A source under upgrade must be finished before it can deliver, so its button is grey and
        // opens the upgrade.
        Bind(button, cargo, isRebuilt ? () => OfferToFinish(source, cargo, source, target) : () => OpenRoute(cargo, source, target));
        button.SetData(source.GetLocalizedName(), RouteType.Supply, isValid: !isRebuilt, countFunc: null);
    }

    private void ShowGenericInformation(RouteStatusDataProvider data, bool showGenericText)
    {
        var text = data.IsUsable ? DescribeTraffic(data) : Texts.Translate("General/ROUTE_STATUS_INFO_REMOVE_UNUSED_PARAMS_0");
        WriteOrHide(TooltipText!, showGenericText ? text : "");
        // The key's number covers all unused rows of the list, not just this route, because a
        // press removes them all.
        RemoveRoutesButton.SetActive(!data.IsUsable);
        if (!data.IsUsable) RemoveRoutesButton.Text = Term.Of("General/ROUTE_STATUS_INFO_REMOVE_TEXT_PARAMS_0", GetUnused().Length).Text;
    }

    private static UIRouteData[] GetUnused() => UIRoutesPanel.Instance.LoopList.DataSource.GetUnused();

    private void ShowTargets(RouteStatusDataProvider data)
    {
        // Hides the templates along with the copies, and thereby frees the copies for Append.
        foreach (var child in DataParent.Children) child.SetActive(false);
        DataParent.SetActive(data.EndTargets.Count > 0);

        var (type, depth, source) = (BeforeTheFirst, -1, (SandboxDataChildFacility?)null);
        // Headings rely on the sort order to bring targets of one group together.
        foreach (var end in data.EndTargets.OrderDescending())
        {
            if (end.PotentialTarget is not { } target) continue;

            // A new heading comes when the group changes or the depth leaves 0. Take (RequestCity,
            // 0), (RequestFacility, 0), (RequestCity, 1): the first opens a heading, the second
            // shares its group and depth and gets none, the third opens another because the depth
            // went from 0 to 1.
            var isSplit = SplitCategory(type, end.Type) || depth == 0 && end.ErrorDepth != 0;
            if (isSplit) Append(_texts, TextTemplate).Text = GetTypeText(end.Type, end.ErrorDepth, LocalizationHelper.InSentence(data.Route.Destination.GetLocalizedName()));
            // A heading is followed by a topic even if the source is the same as before. Below one
            // heading, a new topic appears only when the source changes; without a source it is
            // blank.
            if (isSplit || end.PotentialSource != source) Append(_topics, TopicTemplate).Text = end.PotentialSource?.GetLocalizedName() ?? "";
            SuggestTarget(Append(_targetGos, SuggestionTemplate), end, target);
            (type, depth, source) = (end.Type, end.ErrorDepth, end.PotentialSource);
        }
    }

    private void ShowSources(RouteStatusDataProvider data)
    {
        // The ingredients are missing at the route's source, so that place is the subtitle, while
        // the buttons name the places that could send them.
        SourceSubTitle.Text = data.Route.Source.GetLocalizedName();
        SourceTemplate.ShowEach(data.MissingSources, SuggestSource);
    }
}
