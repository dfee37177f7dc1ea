/*
 * Fills the creator's two card lists: the main one, with the garage's cards or the route's
 * vehicles depending on DisplayRoute, and a sheet with the idle vehicles of one type that slides
 * over it. UpdateLoopListItems lays out the garage and sets the counts, Redraw then lets the lists
 * ask GetListItem for each card, and the actions given there lead back into this class. InitLists
 * has to come first. While the pointer is over the cards, their places are kept, and CloseUpCards
 * catches up once it has left.
 */
using Client.Cameras;
using Client.Tutorial;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Vehicles;

namespace Client.Routes;

// The list of cards, and the list of one type that rises over it.
public sealed partial class UIRouteCreatorPanel
{
    /// <summary>
    /// Which template NewItem takes; the vehicle card serves both lists.
    /// </summary>
    private const int VehicleCard = 0, ShopCard = 1;

    public RecyclingList VehiclesLoopListView = null!, AvailableLoopListView = null!;

    /// <summary>The list of one type with its ground and its key.</summary>
    public UiRect AvailableSheet = null!;

    public SceneObject TipObjectGarage = null!, TipObjectRoute = null!;
    public float NewDist = 672, RecycleDist = 832;
    public float ListShowTweenYOffset = -160, ListShowTweenDuration = 0.5f;
    public Ease ListShowTweenEase = Ease.OutSine;

    private GarageCards? _cards;
    private List<VehicleData> _availableList = [];
    private Sequence? _listTween;
    /// <summary>
    /// _hasKeptPlaces remembers how the garage was last laid out, for CloseUpCards. _closesList is
    /// set once a vehicle was sent from the sheet, and cleared when the sheet opens again.
    /// </summary>
    private bool _hasKeptPlaces, _closesList;

    private string? _forcedType;

    /// <summary>The vehicles on the garage's cards.</summary>
    public List<VehicleData> ViewList => Cards.Vehicles;

    /// <summary>What the route is best driven with.</summary>
    [NotAuthored] public Parameters.VehicleInfo? SuggestedType { get; private set; }

    public bool IsAvailableListOpen { get; private set; }

    /// <summary>The next click must meet the card that it was aimed at.</summary>
    private bool KeepsPlaces => !TutorialTrigger.IsActive && VehiclesLoopListView.Get<UiRect>()!.Contains(Pointer.Position);

    private bool IsPointerOverList => AvailableSheet.Contains(Pointer.Position);

    /// <summary>
    /// Made at first use and then kept, with the types in the order in which players unlock their
    /// first level.
    /// </summary>
    private GarageCards Cards =>
        _cards ??= new([.. Parameters.Current.VehicleInfos.Values.OrderBy(static type => type.LevelInfos[0].UnlockPlayerLevel)]);

    /// <summary>The best one last.</summary>
    public static List<VehicleData> GetIdleVehicles(Parameters.VehicleInfo type) =>
        [.. GarageCards.SortFromWorst(SandboxData.Client!.VehicleList.Where(vehicle => vehicle.Route is null && vehicle.TypeInfo == type))];

    public void UpdateLoopListItems()
    {
        if (Route is not { } route) return;

        // Counts only vehicles that can carry this route's goods, and does so in both views, as
        // the garage tab shows the number either way.
        var idle = SandboxData.Client!.VehicleList.FindAll(vehicle => vehicle.Route is null && vehicle.TypeInfo.CanTransport(route.TransportableInfo));
        // Must precede SetCount, since laying out decides how many cards there are.
        if (!DisplayRoute) LayOutCards(idle);
        VehiclesLoopListView.SetCount(DisplayRoute ? route.Vehicles.Count : Cards.Count);
        // in a lesson Mira says what to click, and no card turns
        TipObjectGarage.SetActive(!DisplayRoute && !TutorialTrigger.IsActive);
        TipObjectRoute.SetActive(DisplayRoute && !TutorialTrigger.IsActive);
        TabController.Bar.Tabs[0].Text = WithCount("UI/GARAGE_TAB_TEXT_IN_GARAGE", idle.Count);
        TabController.Bar.Tabs[1].Text = WithCount("General/ON_ROUTE_TEXT", route.Vehicles.Count);
    }

    /// <summary>The list, the tabs and every card, as things are now.</summary>
    public void Redraw()
    {
        _isOutdated = false;
        if (Route is null) return;

        UpdateLoopListItems();
        VehiclesLoopListView.Redraw();
        // Redrawing may have given the menu's card another vehicle, and the menu would then act on
        // the wrong one.
        if (ContextMenu.IsVisible && _menuCard?.DisplayedVehicle != _menuVehicle) ContextMenu.HideAndClear();
    }

    public void ShowAvailableVehicles(UIRouteCreatorVehicleCard card)
    {
        _availableList = card.AvailableVehicles;
        (IsAvailableListOpen, _closesList) = (true, false);
        AvailableSheet.SetActive(true);
        // Starts two of its own heights below its place, at -600 for a height of 300, and slides
        // up from there. HideAvailableVehicles sends it back to the same spot.
        AvailableSheet.AnchoredPosition = new(0, -2 * AvailableSheet.Height);
        // The main cards stay active during the slide and go only when the sheet has arrived.
        MoveLists(0, ListShowTweenYOffset).OnComplete(() => VehiclesLoopListView.SetActive(false));
        AvailableLoopListView.SetCount(_availableList.Count, resetPosition: true);
        AvailableLoopListView.Redraw();
    }

    public void HideAvailableVehicles(bool visualize = true)
    {
        IsAvailableListOpen = false;
        // Switched on before the slide, so that the cards can be seen coming back.
        VehiclesLoopListView.SetActive(true);
        var tween = MoveLists(-2 * AvailableSheet.Height, 0).OnComplete(() => AvailableSheet.SetActive(false));
        // Completing the tween at once puts both lists at their end and hides the sheet without a
        // visible slide.
        if (!visualize) tween.Complete();
    }

    /// <summary>Lets the guided start allow only the card of one type.</summary>
    public void ForceOnVehicleType(string type)
    {
        _forcedType = type;
        var place = ViewList.FindIndex(vehicle => vehicle.TypeInfo.Type == type);
        if (place >= 0) JumpTo(place);
        // Jumps first, then locks the cards in view. If the type has no card, place is -1, which
        // no row equals, so every vehicle card in view is locked.
        foreach (var item in VehiclesLoopListView.Shown)
            if (item.Row != place) GetCard(item)?.IsInteractable = false;
    }

    /// <summary>The first card without a suggestion. The list stays where it is when the suggested type has no card.</summary>
    public void MoveToSuggestedCard(bool atOnce)
    {
        // A card must not slide away under the pointer; atOnce overrides this, as when the panel
        // has just been filled.
        if (KeepsPlaces && !atOnce) return;

        SuggestedType = VehicleHelper.GetSuggestedVehicle(Route);
        foreach (var item in VehiclesLoopListView.Shown) GetCard(item)?.ShowSuggestion();
        var place = Cards.FindPlace(SuggestedType);
        if (place < 0) return;

        if (atOnce) JumpTo(place);
        else GlideTo(place);
    }

    private void LayOutCards(List<VehicleData> idle)
    {
        // Read once, so that the flag kept for later and the layout made now agree even if the
        // pointer moves.
        _hasKeptPlaces = KeepsPlaces;
        if (TutorialTrigger.IsActive) Cards.Clear();
        Cards.LayOut(idle, keepsEmpty: _hasKeptPlaces);
    }

    /// <summary>The pointer has left: what the cards have put off meanwhile.</summary>
    private void CloseUpCards()
    {
        if (!_hasKeptPlaces || DisplayRoute || KeepsPlaces) return;

        // A card whose vehicle already has a route is one that was kept though it is spent. This
        // is looked up before Redraw, which lays the cards out without such places.
        var hasEmptyCard = ViewList.Exists(static card => card.Route is not null);
        Redraw();
        if (hasEmptyCard) MoveToSuggestedCard(atOnce: false);
    }

    /// <summary>
    /// Leaves out the brackets at zero, so no tab reads (0).
    /// </summary>
    private static string WithCount(string term, int count) => count < 1 ? Texts.Translate(term) : $"{Texts.Translate(term)} ({count})";

    /// <summary>
    /// Searches inactive objects too, as a pooled item's card may be switched off.
    /// </summary>
    private static UIRouteCreatorVehicleCard? GetCard(ListItem item) => item.Object.GetFirstBelow<UIRouteCreatorVehicleCard>(evenInactive: true);

    /// <summary>
    /// Every vehicle card of either list comes from here, already carrying its list and vehicle.
    /// The callers add the actions, which differ by list and state.
    /// </summary>
    private static (ListItem Item, UIRouteCreatorVehicleCard Card) NewCard(RecyclingList list, VehicleData vehicle)
    {
        var item = list.NewItem(VehicleCard)!;
        var card = GetCard(item)!;
        card.ParentLoopList = list;
        card.SetData(vehicle);
        return (item, card);
    }

    private void InitLists()
    {
        // Both start with no cards; the counts come later from UpdateLoopListItems and
        // ShowAvailableVehicles.
        VehiclesLoopListView.Init(0, GetListItem, NewDist, RecycleDist);
        AvailableLoopListView.Init(0, GetAvailableItem, NewDist, RecycleDist);
    }

    private void ShowCards()
    {
        TabController.ActivateTab(DisplayRoute ? 1 : 0);
        _forcedType = null;
        // Lays the cards out before MoveToSuggestedCard looks for a place among them.
        Redraw();
        if (DisplayRoute) return;

        // The comparison with false matters: without a PlayerView the result is null, and the
        // camera is left alone.
        if (PlayerView.Current?.TryVisit(Route!.Source.Position, Route.Destination.Position) == false) FocusCameraToSourceFacility(new CameraEffect());
        MoveToSuggestedCard(atOnce: true);
    }

    private void JumpTo(int place) => VehiclesLoopListView.MoveTo(place, ListFrame.ShadowRoom);

    /// <summary>Just far enough for the whole card to be seen.</summary>
    private void GlideTo(int place)
    {
        const float step = UIRouteCreatorVehicleCard.Width + CardGap;
        var list = VehiclesLoopListView;
        // The card's left edge as seen in the window; Content's X falls as the list scrolls on.
        var left = place * step + list.Content.AnchoredPosition.X;
        list.Stop();
        // Moves by the difference between the edge and its nearest allowed place. With a step of
        // 200 and a window of 900, an edge at 1000 goes to 700, a move of -300; one at -100 moves
        // by 100; one at 400 stays. The Max keeps the upper limit from dropping below 0, where
        // Math.Clamp would throw.
        list.Scroll.GlideBy(new(Math.Clamp(left, 0, MathF.Max(0, list.ViewportLength - step)) - left, 0));
    }

    private Sequence MoveLists(float sheetY, float cardsY)
    {
        // Ends the slide under way, so that opening and closing don't pull at the same two rects.
        _listTween?.Kill();
        return _listTween = Tweens.Sequence()
            .Append(AvailableSheet.AnchorTo(new(0, sheetY), ListShowTweenDuration).SetEase(ListShowTweenEase))
            .Join(VehiclesLoopListView.Get<UiRect>()!.AnchorTo(new(0, cardsY), ListShowTweenDuration).SetEase(ListShowTweenEase))
            .SetTarget(this);
    }

    private ListItem? GetListItem(RecyclingList list, int index)
    {
        // Null tells the list that there is no card for this index. The shop card is held back in
        // a lesson.
        if (Route is null) return null;
        if (DisplayRoute) return Route.Vehicles.ElementAtOrDefault(index) is { } driving ? GetRouteItem(list, driving, index) : null;
        if (Cards.IsShop(index)) return TutorialTrigger.IsActive ? null : list.NewItem(ShopCard);
        if (Cards.GetVehicle(index) is not { } vehicle) return null;

        var (item, card) = NewCard(list, vehicle);
        // Three cases: a lesson allows only sending, a spent card that keeps its place allows
        // nothing, and an idle one can be sent, held to open its type's sheet, or tapped to turn.
        if (TutorialTrigger.IsActive) card.SetActions(drop: SendAndTell);
        else if (vehicle.Route is not null) card.SetActions();
        else card.SetActions(drop: card.AddVehicle, hold: () => ShowAvailableVehicles(card), tap: card.Flip);
        return item;

        // the second half of a double click may come before the next step, which waits for a lorry of its own
        void SendAndTell()
        {
            // The handler is taken before the vehicle is added, so the step that was waiting at
            // this moment is the one told. Without a handler nothing is sent.
            if (OnVehicleAdd is not { } tell) return;

            card.AddVehicle();
            tell();
        }
    }

    private ListItem GetRouteItem(RecyclingList list, VehicleData vehicle, int index)
    {
        var (item, card) = NewCard(list, vehicle);
        card.SetActions(tap: () =>
        {
            GlideTo(index);
            OpenCardContext(card);
            // The camera follows only a vehicle that has a view; the menu opens regardless.
            if (vehicle.ClientScript is { } view) CameraScript.Current?.StartFollowVehicle(view.Object, AvoidUIOverlapOffset);
        });
        return item;
    }

    /// <summary>The list closes when the pointer leaves it: the next click must not meet the cards that slide in from behind.</summary>
    private void SendFromList(UIRouteCreatorVehicleCard card)
    {
        card.AddVehicle();
        // Set after the vehicle is added. With the pointer still on the sheet, the redraw finds
        // the vehicle on a route and shows its card as sent; otherwise the sheet closes right
        // away.
        _closesList = true;
        if (IsPointerOverList) AvailableLoopListView.Redraw();
        else HideAvailableVehicles();
    }

    private void CloseLeftList()
    {
        // Opening the sheet and leaving it again isn't enough: something must have been sent from
        // it.
        if (_closesList && IsAvailableListOpen && !IsPointerOverList) HideAvailableVehicles();
    }

    private ListItem? GetAvailableItem(RecyclingList list, int index)
    {
        // The sheet works on the list taken when it opened, so a sent vehicle keeps its place
        // there and the other cards don't shift.
        if (_availableList.ElementAtOrDefault(index) is not { } vehicle) return null;

        var (item, card) = NewCard(list, vehicle);
        // Each card here stands for a single vehicle, so there is no amount to show.
        card.AmountObject.SetActive(false);
        if (vehicle.Route is null) card.SetActions(tap: card.Flip, drop: () => SendFromList(card));
        else card.ShowSent();
        return item;
    }
}
