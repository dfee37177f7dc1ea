using Client.Interface.Dialogs;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Shopping;

namespace Client.Sequences.Returning;

/// <summary>Lists the orders that wait to be collected, with what they pay now and what they would pay doubled.</summary>
public sealed partial class UIRequestCollectionPanel : UIDialog<UIRequestCollectionPanel>
{
    public UIRewardsProduct RewardsProduct = null!;
    public Label NumberOfRequestsText = null!;
    public Label TimeText = null!;
    public Label DoubleRewardsInfoText = null!;
    public Key CollectAllButton = null!;
    public Key SkipButton = null!;
    public Button DoubleRewardsButton = null!;
    public UIRequestsSummary Summary = null!;

    /// <summary>All is paid, and is flying to the counters.</summary>
    public bool IsCollecting { get; private set; }

    /// <summary>Nothing can be collected: while the doubler is on its way, the server has it already and would pay more than this end.</summary>
    public bool IsBusy => IsCollecting || RewardsProduct.ConfirmElement.IsPending;

    [NotAuthored]
    public int RequestCount
    {
        get;
        set => NumberOfRequestsText.Say(Term.Of("General/RETURN_REQUEST_COLLECT_TITLE_PARAMS_0", field = value));
    }

    public static string GetTimeText(Parameters.PurchasedCurrencyConversion product) =>
        Texts.Language == "Finnish" ? GetDuration(product) : $"{LocalizedTerms.Utility.TIME_FOR_TEXT}\n{GetDuration(product)}";

    public void SetData(int requestCount, Func<List<CityData>> cities)
    {
        Summary.SetData(cities());
        RequestCount = requestCount;
        var product = IAPShop.GetFirstDoubleRewardsPurchase();
        RewardsProduct.SetActive(product is not null);
        DoubleRewardsInfoText.SetActive(product is not null);
        if (product is null) return;

        TimeText.Say(Term.Of(() => GetTimeText(product)));
        RewardsProduct.SetData(product);
        DoubleRewardsInfoText.Say(Term.Of("General/RETURN_REQUEST_COLLECT_DOUBLEREWARDS_INFO_PARAMS_0", Term.Of(() => GetDuration(product))));
    }

    public void CollectAllRequests()
    {
        if (IsBusy) return;

        IsCollecting = true;
        Summary.CollectRequestsAction();
        foreach (var button in new[] { DoubleRewardsButton, CollectAllButton.Button, SkipButton.Button }) button.Interactable = false;
    }

    /// <summary>Closes the panel. Orders that aren't collected stay over their towns.</summary>
    public void SkipAction() => ReturnExperienceHandler.Current?.ReturnElements.OfType<RequestCollectionExperience>().Single().EndSequence();

    public override void Close() => SkipAction();

    /// <summary>An open question closes first.</summary>
    public override void NavigateBack(bool visualize = true)
    {
        if (UITooltipManager.Current is not { IsOpenByClick: true }) SkipAction();
    }

    public void Refresh() => RewardsProduct.Refresh();

    private static string GetDuration(Parameters.PurchasedCurrencyConversion product) =>
        product.GetPurchaseDurationInterval().ToStringLocalizedReadableLong();
}
