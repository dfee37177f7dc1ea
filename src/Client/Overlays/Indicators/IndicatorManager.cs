/*
 * Turns a picked cargo into indicators aimed at the overlay icons that answer to it.
 * DoUpdateTargets raises a static event, which HandleOnUpdateTargets receives in a live manager;
 * it switches the canvas, FindTargets gathers icons from the facilities through FindIcons, and
 * PointAt hands them to a growing pool of elements. The pool is kept in ascending priority after
 * each round, and the spacing pass reads it from the end, so the order decides which indicator
 * keeps its place. OnCreated must have filled the style tables before the first event arrives.
 */
using Client.Overlays.Elements;
using Client.Overlays.Icons;
using Client.Views;
using Engine.Interface;
using Engine.Logs;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;
using Simulation.Players;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Indicators;

/// <summary>Points to the other places that matter for the cargo that the player has picked: who has it, who wants it, who needs it.</summary>
public sealed partial class IndicatorManager : Component
{
    /// <summary>
    /// Caps how many icons PointAt aims at. Icons are taken in the order found, not by priority, so
    /// with 5 the sixth is dropped whatever its style.
    /// </summary>
    public int MaxElementCount = 5;
    public StyleSetting Default = new();
    public StyleSetting Request = new(), RequestFacility = new(), RequestEntityContainer = new(), RequestShip = new();
    public StyleSetting Export = new(), Ingredient = new(), Stored = new();

    /// <summary>The first one; the others are copies beside it.</summary>
    public IndicatorElement Element = null!;

    /// <summary>
    /// Reused from round to round and reordered by the sort in PointAt, so an index does not stay
    /// with the same element.
    /// </summary>
    private readonly List<IndicatorElement> _elements = [];
    private readonly Dictionary<Style, int> _priority = [];
    private readonly Dictionary<Style, StyleSetting> _styleDict = [];

    /// <summary>
    /// The event is static and outlives a single manager, so its handlers are dropped at a reload.
    /// </summary>
    static IndicatorManager() => Statics.AtReload(static () => OnUpdateTargets = null);

    public delegate void OnUpdateTargetsCallback(Parameters.TransportableInfo[] transportables, ElementSourceType type);

    public static event OnUpdateTargetsCallback? OnUpdateTargets;

    public enum Style { None, Request, Export, Ingredient, Stored, RequestFacility, RequestEntityContainer, RequestShip }

    public UiCanvas Canvas => field ??= Object.GetAbove<UiCanvas>()!;

    /// <param name="type">The kind of thing that was picked.</param>
    /// <param name="transportables">Its cargo; none ends the pointing.</param>
    public static void DoUpdateTargets(ElementSourceType type, params Parameters.TransportableInfo[]? transportables)
    {
        if (OnUpdateTargets is null) Log.Warning("No Listeners for Indicator Manager! Add IndicatorManager to scene!");
        else OnUpdateTargets(transportables ?? [], type);
    }

    /// <summary>
    /// A style without an entry, such as None, gets 0, the same as Request.
    /// </summary>
    public int GetPriority(Style style) => _priority.GetValueOrDefault(style);
    public StyleSetting GetStyle(Style style) => _styleDict.GetValueOrDefault(style, Default);

    public void HandleOnUpdateTargets(Parameters.TransportableInfo[] transportables, ElementSourceType type)
    {
        if (SandboxData.Client is null || PlayerData.Client is null) return;

        // Only the first cargo is checked. No cargo, a leading empty one or an undefined type
        // hides the whole canvas and leaves the elements as they were.
        Canvas.Enabled = transportables is [var first, ..] && first != HardCodedTransportable.EmptyTransportable && type != ElementSourceType.Undefined;
        if (Canvas.Enabled) FindTargets(transportables, type);
    }

    public void FindTargets(Parameters.TransportableInfo[] transportables, ElementSourceType type)
    {
        List<ElementAndStyle> found = [];
        foreach (var place in SandboxData.Client!.DataChildFacilityList)
        {
            // A place without a view or an overlay has no icon to aim at.
            if (place.GetClientScript() is not { } view || UIOverlayManager.Current?.Get(view) is not { } overlay) continue;
            foreach (var cargo in transportables) found.AddRange(FindIcons(place, overlay, cargo, type));
        }
        // One icon can be found twice, by two cargos or by both ingredient lookups in FindIcons.
        // The same icon with two styles stays as two entries.
        PointAt([.. found.Distinct()]);
    }

    /// <summary>At the first few of them.</summary>
    public void PointAt(IReadOnlyList<ElementAndStyle> found)
    {
        // Covers elements left from the last round too: with 2 found and 4 in the pool, the first
        // two are aimed and the other two lose their target; with 7 found, the cap of 5 holds.
        var count = Math.Min(MaxElementCount, Math.Max(found.Count, _elements.Count));
        for (var index = 0; index < count; index++)
        {
            if (index < found.Count) Aim(Get(index), found[index].SubTransportable, found[index].Style);
            else Get(index).Init(null, null);
        }
        // Sorted only after the loop, which relies on steady indexes. Bringing them to the front
        // in ascending order leaves the highest priority on top.
        _elements.Sort(static (a, b) => a.Priority.CompareTo(b.Priority));
        foreach (var element in _elements) element.Object.ToFront();
    }

    public IndicatorElement Get(int index)
    {
        // The first slot is the authored element itself. Get(2) on an empty pool adds it and then
        // two copies under the same parent.
        if (_elements.Count == 0) _elements.Add(Element);
        while (index >= _elements.Count) _elements.Add(Element.Copy(Element.Object.Parent));
        return _elements[index];
    }

    /// <summary>The icons of one place that answer to what was picked.</summary>
    internal static List<ElementAndStyle> FindIcons(
        SandboxDataChildFacility place, UIOverlayElementBase overlay, Parameters.TransportableInfo cargo, ElementSourceType type)
    {
        List<ElementAndStyle> found = [];
        // Something that asks for cargo is answered by those that have it. Asks and Offers share
        // no type, so an asking type returns right below.
        if (Asks(type)) Add(overlay.FindSubElementAsType<UIOverlaySubExport>(cargo), place.IsStorage() ? Style.Stored : Style.Export);
        if (!Offers(type)) return found;

        if (!place.IsStorage())
        {
            Add(overlay.FindSubElementAsType<UIOverlaySubExport>(cargo), Style.Export);
            Add(overlay.FindSubElementAsType<UIOverlaySubRequestCity>(cargo), Style.Request);
            Add(overlay.FindSubElementAsType<UIOverlaySubRequestEntityContainer>(cargo), Style.RequestEntityContainer);
            Add(overlay.FindSubElementAsType<UIOverlaySubRequestShip>(cargo), Style.RequestShip);
            Add(overlay.FindSubElementAsType<UIOverlaySubIngredient>(cargo), Style.Ingredient);
        }
        else if (cargo != HardCodedTransportable.EmptyTransportable) Add(overlay.FindSubElementAsType<UIOverlaySubExport>(cargo), Style.Stored);
        // Only a picked export goes on, at storage places as well: to the icons that use it as an
        // ingredient, and to exports looked up by recipe.
        if (type != ElementSourceType.Export) return found;

        Add(overlay.FindSubElementAsType<UIOverlaySubIngredient>(cargo), Style.Ingredient);
        Add(overlay.FindSubElementAsRecipe<UIOverlaySubExport>(cargo), Style.Export);
        return found;

        void Add(UIOverlaySubTransportable? icon, Style style)
        {
            if (icon is not null) found.Add(new(icon, style));
        }
    }

    protected override void OnCreated()
    {
        InitStyles();
        // Subscribed after the styles are ready; the canvas then stays hidden until something is
        // picked.
        OnUpdateTargets += HandleOnUpdateTargets;
        Canvas.Enabled = false;
    }

    /// <summary>
    /// Otherwise the static event would go on calling a destroyed manager.
    /// </summary>
    protected override void OnDestroyed() => OnUpdateTargets -= HandleOnUpdateTargets;

    private static bool Asks(ElementSourceType type) => type is ElementSourceType.Request or ElementSourceType.Recipe or ElementSourceType.Stored
        or ElementSourceType.StoredEmpty or ElementSourceType.RequestFacility or ElementSourceType.RequestEntityContainer or ElementSourceType.RequestShip;

    private static bool Offers(ElementSourceType type) => type is ElementSourceType.Export or ElementSourceType.Facility or ElementSourceType.BusStop
        or ElementSourceType.Warehouse or ElementSourceType.FacilityUpgrading or ElementSourceType.AllianceOffice;

    private void InitStyles()
    {
        (Style Kind, StyleSetting Look, int Priority)[] kinds =
        [
            (Style.Request, Request, 0),
            (Style.RequestFacility, RequestFacility, 1),
            (Style.RequestEntityContainer, RequestEntityContainer, 1),
            (Style.RequestShip, RequestShip, 1),
            (Style.Export, Export, 2),
            (Style.Ingredient, Ingredient, 3),
            (Style.Stored, Stored, 4),
        ];
        foreach (var (kind, look, priority) in kinds) (_styleDict[kind], _priority[kind]) = (look, priority);
    }

    private void Aim(IndicatorElement element, UIOverlaySubTransportable icon, Style style)
    {
        // Without a view, the position held by the simulation serves instead.
        var focus = icon.Facility.GetClientScript()?.FocusWorldPosition ?? icon.Facility.Position;
        element.InitIndicator(icon.Data, focus, icon.Get<UiRect>()!, style, icon.Facility, settings: null);
        element.SetStyle(GetStyle(style));
        element.Object.SetActive(true);
        element.Priority = GetPriority(style);
    }

    /// <summary>
    /// Compared by value, which is what lets Distinct drop repeats.
    /// </summary>
    public readonly record struct ElementAndStyle(UIOverlaySubTransportable SubTransportable, Style Style);

    [Authored]
    public sealed class StyleSetting
    {
        [Optional] public Sprite? Background;
        public Vector2 Size = new(100, 100);
        public Color Color = Color.White;
    }
}
