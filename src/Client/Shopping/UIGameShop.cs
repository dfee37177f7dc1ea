using Client.Inventories;
using Client.Shopping.Cards;
using Client.Startup;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Time;
using Simulation.Catalog.Designs;
using Simulation.DailyRewards;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Shopping;
using CustomType = Simulation.Configuration.Parameters.PurchasedCurrencyConversion.CustomType;

namespace Client.Shopping;

/// <summary>One dialog with two faces: the shop, and the menu of all that can be built.</summary>
public sealed partial class UIGameShop : UIBaseShop
{
    public const float UpdateFreqSec = 1;

    private static readonly List<CardType> BuildCategories = [CardType.Build, CardType.Facility, CardType.Warehouse, CardType.Decoration];
    private static readonly List<CardType> ShopCategories = [CardType.HC, CardType.SC, CardType.Fuel, CardType.Boost, CardType.Token];

    public List<UIShopTab> ShopTabs = [];
    public TabBar tierButtonParent = null!;

    /// <summary>The first is that of tier 1.</summary>
    public List<ShopTierButton> tierButtons = [];

    public SceneObject NextRewardGo = null!;
    public Image NextRewardIcon = null!;
    public Label NextRewardText = null!;
    public Empty NoCards = null!;

    /// <summary>That nothing here costs real money.</summary>
    public Label Promise = null!;

    /// <summary>Whoever saves for a pack must know that he saves against his own growth.</summary>
    public Label PriceNote = null!;

    private Metronome _updateTimer = new(UpdateFreqSec);

    static UIGameShop() => Statics.AtReload(static () => (_products, TutorialShowTrigger) = (null, null));

    /// <summary>Whenever it has opened during the guided start.</summary>
    public static Action? TutorialShowTrigger { get; set; }

    /// <summary>The reason that has sent the player here, until he takes something from the store or leaves.</summary>
    [NotAuthored] public string NavigationSource { get; set; } = "";

    public List<CardType> ActiveCategories { get; private set; } = ShopCategories;

    /// <summary>Today's present, or tomorrow's once that is taken.</summary>
    public static Reward? GetDisplayReward(out bool hasNext)
    {
        var today = DailyRewardContainer.ShopReward.GetCurrentProduct();
        hasNext = today is { Claimed: true };
        return hasNext ? PlayerData.Client!.ShopRewards.GetNextReward().Reward : today?.Reward;
    }

    public static TabDesignTypes CardToTabDesign(CardType type) => type switch
    {
        CardType.SC => TabDesignTypes.SoftCurrency,
        CardType.HC => TabDesignTypes.HardCurrency,
        CardType.Fuel => TabDesignTypes.Fuel,
        CardType.Boost => TabDesignTypes.Boost,
        CardType.Token => TabDesignTypes.Token,
        CardType.Build => TabDesignTypes.Transport,
        CardType.Facility => TabDesignTypes.Facility,
        CardType.Warehouse => TabDesignTypes.Warehouse,
        CardType.Decoration => TabDesignTypes.Decoration,
        _ => TabDesignTypes.None,
    };

    public int GetShopTagCount() => GetProductsOfType(ShopCategories).Sum(card => card.GetTagCount());
    public int GetBuildTagCount() => GetProductsOfType(BuildCategories).Sum(card => card.GetTagCount());

    public List<CardType> GetCategories(CardType type) =>
        ShopCategories.Contains(type) ? ShopCategories : BuildCategories.Contains(type) ? BuildCategories : ActiveCategories;

    public override void NavigateTo(CardType type)
    {
        if (type == CardType.Inventory)
        {
            UIHeadquartersPanel.Current?.Show(UIHeadquartersPanel.HeadquartersContentType.Inventory);
            return;
        }

        if (!IsVisible && AreProductsOutdated) HardRefresh();
        if (type == CardType.Facility) ChooseUsefulTier();
        base.NavigateTo(type);
    }

    /// <summary>Opens the factories at the tier of the one that is wanted.</summary>
    /// <param name="path">As goals name it, "Facility/Tailor".</param>
    public void NavigateToFactory(string path)
    {
        NavigateTo(CardType.Facility);
        var wanted = GetProductsOfType(CardType.Facility).OfType<UIGameCard.FacilityCardData>()
            .FirstOrDefault(card => path == $"{Matcher.Facility}/{card.ProductID}");
        var tier = Enumerable.Range(1, tierButtons.Count).FirstOrDefault(tier => GetTierName(tier) == wanted?.FacilityTier);
        if (tier > 0) SetFacilityFilter(tier);
    }

    public override void SetSelectedType(CardType type)
    {
        ActiveCategories = GetCategories(type);
        base.SetSelectedType(type);
        tierButtonParent.SetActive(type == CardType.Facility);
        PriceNote.SetActive(type == CardType.HC);
        ShowFace(isBuildMenu: ActiveCategories == BuildCategories);
        SetTabs();
        SetTexts();
        UpdateNextReward();
    }

    public void SetSelectedTypeAsFacilities() => SetSelectedType(CardType.Facility);

    /// <param name="tier">From 1.</param>
    public void SetFacilityFilter(int tier)
    {
        LoopList.FacilityTier = GetTierName(tier);
        tierButtonParent.Choose(tier - 1);
        SetSelectedTypeAsFacilities();
    }

    /// <summary>A company at its first level builds roads, and nothing else yet.</summary>
    public override void Show(bool visualize = true)
    {
        if (PlayerData.Client?.LevelInfo.Level > 1 || SelectedType == CardType.Build) base.Show(visualize);
    }

    public override void Refresh()
    {
        base.Refresh();
        if (IsVisible) SetTexts();
    }

    /// <summary>There are other products now.</summary>
    public void HardRefresh()
    {
        LoopList.HardRefresh();
        if (IsVisible) SetTexts();
        if (Store.IsPending) SetPending(CardType.HC);
        UpdateNextReward();
    }

    /// <summary>An endless tank makes the other fuel needless, and a telephone that renews the other ones. Of what has an end one may want more.</summary>
    public void DropNeedlessCards()
    {
        if (!AreProductsOutdated) return;
        var hasTelephone = PlayerData.Client!.GetsAnyway(CustomType.InfiniteRequestGeneration);
        if (SelectedType == CardType.Fuel || (SelectedType == CardType.Boost && hasTelephone)) HardRefresh();
    }

    public void UpdateNextReward()
    {
        var reward = GetDisplayReward(out var hasNext);
        var isShown = hasNext && ShopCategories.Contains(SelectedType);
        NextRewardGo.SetActive(isShown);
        FitFoot();
        if (!isShown) return;

        var wait = PlayerData.Client!.ShopRewards.TimeTillNextReward(SandboxData.Client!).ToStringLocalizedReadableLong();
        (NextRewardIcon.Sprite, NextRewardText.Text) = (reward!.GetIcon(), Term.Of("General/NEXT_FREE_REWARD_TIMER_PARAMS0", wait).Text);
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        if (TutorialTrigger.IsActive) TutorialShowTrigger?.Invoke();
    }

    protected override void OnHideStart()
    {
        base.OnHideStart();
        NavigationSource = "";
    }

    protected override void OnFrame()
    {
        if (!IsVisible || SandboxData.Client is not { } sandbox || !_updateTimer.Advance()) return;

        DailyRewardHandler.UpdateShop(sandbox);
        UpdateNextReward();
    }

    protected override void OnLanguageChanged() => UpdateNextReward();

    private static string GetTierName(int tier) => $"Tier {tier}";

    /// <summary>Answers a click on a tab.</summary>
    private void ChooseTab(CardType type)
    {
        if (type == CardType.Facility) ChooseUsefulTier();
        SetSelectedType(type);
    }

    /// <summary>The factories open at a tier where something can be built. A lesson says itself where to look.</summary>
    private void ChooseUsefulTier()
    {
        var counts = CountFactoriesToBuild();
        if (TutorialTrigger.IsActive || counts.Where((count, index) => count > 0 && GetTierName(index + 1) == LoopList.FacilityTier).Any()) return;

        var tier = Array.FindIndex(counts, static count => count > 0);
        if (tier < 0) return;
        LoopList.FacilityTier = GetTierName(tier + 1);
        tierButtonParent.Choose(tier);
    }

    private int[] CountFactoriesToBuild()
    {
        var factories = GetProductsOfType(CardType.Facility).OfType<UIGameCard.FacilityCardData>().ToLookup(card => card.FacilityTier);
        return [.. tierButtons.Select((_, index) => factories[GetTierName(index + 1)].Sum(card => card.GetTagCount()))];
    }

    [WorldReady(LoadStep.Shop)]
    private static void Prepare() => Current?.Init(force: true);

    /// <summary>Without content it leaves its room to the cards. A single line of them always keeps the same place.</summary>
    private void FitFoot() => Frame.Foot.SetActive(LoopList.HasSingleLine || Frame.Foot.Object.Children.Any(static part => part.ActiveSelf));

    private void SetTabs()
    {
        foreach (var tab in ShopTabs) SetTab(tab, isActive: tab.cardType == SelectedType);
    }

    private void SetTab(UIShopTab tab, bool isActive)
    {
        tab.SetActive(ActiveCategories.Contains(tab.cardType));
        tab.LoadTab(interactable: !isActive, tab.cardType, CardToTabDesign(tab.cardType));
    }

    /// <summary>The red marks, and the sentence for a tab without cards.</summary>
    private void SetTexts()
    {
        foreach (var tab in ShopTabs) tab.UpdateTag();

        foreach (var (tier, count) in tierButtons.Zip(CountFactoriesToBuild())) tier.Tag.Count = count;

        NoCards.SetActive(LoopList.DataSource.TotalItemCount == 0);
        NoCards.Sentence.Say(SelectedType switch
        {
            CardType.HC => "Shopping/NO_NOTES",
            CardType.Token => "Shopping/NO_TOKENS",
            _ => "Shopping/NO_CARDS",
        });
    }
}
