/*
 * Fills the list with the rows of one category and picks a template for each. SetCategory sets the
 * filter and calls OnDataUpdate, which sizes the cards, redraws them and goes back to the start.
 * HardRefresh is for changed products, while RefreshVisible only renews the cards on show and
 * leaves the list where it is.
 */
using Client.Interface.Lists;
using Client.Services.Ads;
using Client.Widgets;
using Engine.Interface;
using Simulation.Configuration;
using Simulation.Shopping;

namespace Client.Shopping.Cards;

/// <summary>The cards of one tab of the shop, five in a line.</summary>
public sealed partial class UILoopListViewCards : UILoopListBase<UILoopListDataCards>
{
    /// <summary>
    /// The filter reads it when it tests a row, so a new value needs no new filter, but setting it
    /// redraws nothing.
    /// </summary>
    public string FacilityTier = "Tier 1";

    public override UILoopListDataCards DataSource { get; } = new();
    public bool HasSingleLine => DataSource.TotalItemCount <= PerLine;

    public override void Init()
    {
        if (_initDone) return;
        _initDone = true;
        DataSource.Init();

        // until a tab is chosen there is nothing to draw
        LoopListView.Init(Object.ActiveInHierarchy ? DataSource.TotalItemCount : 0, OnGetItemByIndex, createDistance: 0);
    }

    /// <summary>
    /// Lets the next Init set up the data source and the list again.
    /// </summary>
    public void ResetInit() => _initDone = false;

    public override ListItem GetNewListViewItem(RecyclingList listView) => throw new NotSupportedException("Each row chooses its template");

    public override ListItem? OnGetItemByIndex(RecyclingList listView, int index) =>
        BindRow(index, DataSource.GetItemDataByIndex, GetTemplate)?.Sized(_cardSize.X, _cardSize.Y);

    public override void OnDataUpdate()
    {
        Init();
        base.OnDataUpdate();
        // Must come before RedrawRows, which would otherwise bind the cards at the size of the
        // last category.
        CenterSingleLine();
        RedrawRows();
        LoopListView.MoveToStart();
    }

    public override void Refresh() => OnDataUpdate();

    /// <summary>There are other products now.</summary>
    public void HardRefresh()
    {
        DataSource.ResetListData();
        // A hidden view drops its old rows all the same, but isn't drawn.
        if (Object.ActiveInHierarchy) Refresh();
    }

    /// <summary>The same rows in the same places.</summary>
    public void RefreshVisible()
    {
        // Factory and offerwall cards have no UILoopListItemCard and are passed over.
        foreach (var item in LoopListView.Shown) item.Get<UILoopListItemCard>()?.Refresh();
    }

    public void SetCategory(CardType category)
    {
        DataSource.SetFilter(GetFilterFunc(category));
        OnDataUpdate();
    }

    protected override void OnCreated() => AdManager.OnRewardedAvailabilityChanged += OnRewardedAvailabilityChanged;
    /// <summary>
    /// The event belongs to AdManager and would otherwise keep calling a view that is gone.
    /// </summary>
    protected override void OnDestroyed() => AdManager.OnRewardedAvailabilityChanged -= OnRewardedAvailabilityChanged;

    /// <summary>
    /// The first match wins. A product that isn't found fails the second case and falls through to
    /// the later ones.
    /// </summary>
    private static LoopListTemplateName GetTemplate(UIGameCardData row) => row.Data switch
    {
        { Type: CardType.Facility } => LoopListTemplateName.ShopCardFacility,
        var card when Parameters.Current.FindProduct(card.ProductID) is { IsVipTier: true } => LoopListTemplateName.ShopCardSubscription,
        { ProductID: Parameters.CollectionItemOfferwall } => LoopListTemplateName.ShopCardOfferwall,
        _ => LoopListTemplateName.ShopCardTemplate,
    };

    /// <summary>
    /// Null means no filter, so for those categories IsVisible isn't asked here.
    /// </summary>
    private Predicate<UIGameCardData>? GetFilterFunc(CardType category) => category switch
    {
        CardType.None or CardType.Bundle or CardType.Inventory or CardType.EventTickets => null,
        CardType.Facility => row => row is { Data: UIGameCard.FacilityCardData card, IsVisible: true } && card.FacilityTier == FacilityTier,
        _ => row => row.Type == category && row.IsVisible,
    };

    private void OnRewardedAvailabilityChanged(bool isAvailable)
    {
        if (Object.ActiveInHierarchy) RefreshVisible();
    }
}
