using Client.Hud;
using Client.Inventories;
using Simulation;
using Simulation.Catalog;
using Simulation.Inventories;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;
using Simulation.Sounds;
using static Simulation.Configuration.Parameters;

namespace Client.Rewards;

// The ways to fill it.
public sealed partial class UIReceivedItemsDialog
{
    /// <summary>Shows a purchase from the store. The bonus for a first purchase follows when this has closed.</summary>
    public void SetData(
        InAppProduct product, Action? rewardAct, bool doublePurchaseValue, BundleBase? bundle, RewardParameters.RewardContainer? bonusReward)
    {
        var name = product.GetLocalizedName();
        var value = product.NotesAmount * (doublePurchaseValue && product.Type == InAppProduct.IAPType.HC ? 2 : 1);
        if (bundle?.GetVariant(product.ID) is { } variant) SetData(name, variant, doublePurchaseValue, isPurchase: true);
        else if (product is { Type: InAppProduct.IAPType.HC, PurchaseType: InAppProduct.IAPPurchaseType.Overtime })
            SetDataDailyNotes(name, product.TickNotesAmount, rewardAct);
        else SetData(name, value, rewardAct, doublePurchaseValue, product.Type);

        var counters = product.Type == InAppProduct.IAPType.Token ? HUDFlags.TopPanelWithTokens : HUDFlags.TopPanel;
        (_waiting[^1].VisibleUI, _waiting[^1].MentionsOffer) = (counters, true);
        if (bonusReward is not null) EnqueueBonus(bonusReward.Reward);
    }

    public void SetData(string productName, BundleVariant variant, bool doublePurchaseValue, bool isPurchase) =>
        Enqueue(productName, [.. variant.Rewards.Select(proxy => DescribeBought(proxy.BundleReward, doublePurchaseValue, isPurchase))]);

    /// <summary>Notes or tokens. The value is what the player gets, doubled already if it is.</summary>
    public void SetData(string productName, int productValue, Action? rewardAct, bool doublePurchaseValue, InAppProduct.IAPType type)
    {
        var title = string.Format(LocalizedTerms.General.PROMPT_TITLE_PRODUCT_PURCHASED_PARAM_0, productName);
        if (type == InAppProduct.IAPType.Token) SetDataTokens(title, productValue, rewardAct);
        else SetDataNotes(title, productValue, rewardAct, doublePurchaseValue);
    }

    /// <summary>This one shows the dialog itself.</summary>
    public void SetBonusData(RewardParameters.RewardContainer bonusReward)
    {
        EnqueueBonus(bonusReward.Reward);
        Show();
    }

    /// <summary>
    /// The contents of a box. The server hears of each only from here, so they are handed out at once: use the box up in the
    /// same breath, and leaving the game can neither lose nor repeat them.
    /// </summary>
    public void SetData(List<Item> items)
    {
        Enqueue(LocalizedTerms.General.EVENT_REWARD_DIALOG_TITLE, items.ConvertAll(DescribeUnpacked));
        foreach (var item in items) InventoryBox.Unpack(item, SandboxData.Client!);
    }

    /// <summary>The reward for the jobs of a level.</summary>
    public void SetData(int playerLevel, Reward reward, Action? act) =>
        SetData(string.Format(LocalizedTerms.General.GOALS_LEVEL_REWARDS_PARAM_0, playerLevel), null, reward, act);

    /// <param name="title">As it is to be read.</param>
    /// <param name="rewards">A vehicle among them shows its level.</param>
    /// <param name="act">Runs now, before anything is revealed.</param>
    /// <param name="visibleUI">The counters that they fly to.</param>
    public void SetData(string title, List<Reward> rewards, Action? act, HUDFlags visibleUI = HUDFlags.TopPanel)
    {
        var items = rewards.ConvertAll(reward => reward is VehicleReward vehicles
            ? Describe(reward) with { Badge = $"{vehicles.Value.Level}", Receive = PrepareGrant(reward) }
            : Describe(reward) with { Receive = PrepareGrant(reward) + Presenters.Harbour.SeaportChanged });
        Enqueue(title, items, act).VisibleUI = visibleUI;
    }

    /// <param name="title">As it is to be read.</param>
    /// <param name="desc">Isn't shown.</param>
    /// <param name="reward">Is given when it's revealed.</param>
    /// <param name="act">Runs after that.</param>
    public void SetData(string title, string? desc, Reward reward, Action? act) =>
        Enqueue(title, [Describe(reward) with { Receive = PrepareGrant(reward) + act }]);

    /// <summary>Only shows: the player has the reward already.</summary>
    public void SetGrantedData(string title, Reward reward, Action? act) => Enqueue(title, [Describe(reward) with { Receive = act }]);

    public void GiveNotesDialog(int notes, Action? rewardAct) =>
        SetDataNotes(string.Format(LocalizedTerms.General.PRODUCT_PURCHASED_NOTES_ITEM_PARAM_0, notes), notes, rewardAct, false);

    public static PlayerRewardType TypeFromReward(Reward reward) => GetFlight(reward).Type;
    public static bool IsResourceFromReward(Reward reward) => GetFlight(reward).IsResource;
    public static int IntValueFromReward(Reward reward) => GetFlight(reward).Amount;

    private static (PlayerRewardType Type, bool IsResource, int Amount) GetFlight(Reward reward) => reward switch
    {
        VehicleRewardBase vehicles => (PlayerRewardType.Vehicle, false, vehicles.Value.Amount),
        BoosterRewardBase boosters => (PlayerRewardType.Booster, false, boosters.Value.Amount),
        BusStopBuildingReward or GasStationBuildingReward or WarehouseBuildingReward or DecorationReward => (PlayerRewardType.Building, false, 1),
        FacilityBuildingReward => (PlayerRewardType.Building, false, 0),
        CoinsReward coins => (PlayerRewardType.Coins, true, coins.Value),
        CoinsByNoteValueReward coins => (PlayerRewardType.Coins, true, coins.Value),
        EventTicketsReward tickets => (PlayerRewardType.EventTickets, true, tickets.Value),
        FuelReward fuel => (PlayerRewardType.Fuel, true, fuel.Value),
        NotesReward notes => (PlayerRewardType.Notes, true, notes.Value),
        PlayerXpReward experience => (PlayerRewardType.PlayerXP, true, experience.Value),
        PlayerTokenReward tokens => (PlayerRewardType.Token, true, tokens.Value.Amount),
        _ => throw new ArgumentOutOfRangeException(nameof(reward)),
    };

    /// <summary>
    /// Finds the deed that is left for the reveal. The server has given its side of a reward already, except vehicles and decorations: those
    /// exist only once this end has made them, so they don't wait for a reveal that the player may not stay for. Nor does a booster,
    /// whose time runs on the server already, nor fuel, since a tank that is full at one end only gets more by itself at the other.
    /// </summary>
    private static Action? PrepareGrant(Reward reward, bool isPurchase = false)
    {
        if (reward is not (VehicleRewardBase or DecorationReward or BoosterRewardBase or FuelReward)) return Give;

        Give();
        return null;

        void Give() => reward.GiveReward(SandboxData.Client!, isPurchase);
    }

    private static ReceivedItem Describe(Reward reward) => new(reward.GetImage(), GetCaption(reward), reward.GetClip())
    {
        Icon = reward is VehicleReward || FindsNoRoom(reward) ? null : reward.GetIcon(),
        Badge = reward is VehicleReward vehicles ? $"{vehicles.Value.Amount}" : null,
        SetupFlight = element =>
            SetupFlight(element, TypeFromReward(reward), IsResourceFromReward(reward), IntValueFromReward(reward)),
    };

    private static string GetCaption(Reward reward) =>
        FindsNoRoom(reward) ? Texts.Translate("Rewards/CHEST_FULL") : reward.GetRewardValue(doShort: true);

    private static bool FindsNoRoom(Reward reward) => reward is PlayerTokenReward tokens && tokens.IsLimited(out var left) && left.Amount <= 0;

    private static ReceivedItem DescribeUnpacked(Item item)
    {
        var thing = (InventoryItem)item.InnerType!;
        if (thing.FindReward() is not { } reward) return new(thing.GetImage(), thing.GetName(), UIAudioTypes.Notification);

        return Describe(reward) with
        {
            SetupFlight = element =>
            {
                var (type, isResource, amount) = GetFlight(reward);
                var image = element.GetFlyingSprite(isResource);
                element.PAEvents.SetupEventReward(element.ItemImage.Object, element.ItemIcon.Object, reward, type, image, amount, isResource);
            },
        };
    }

    private static ReceivedItem DescribeBought(PlayerBundleReward reward, bool isDoubled, bool isPurchase)
    {
        var player = PlayerData.Client!;
        var item = reward is ThingBundleReward
            ? new(reward.GetSprite(false), LocalizationHelper.FormatCount(reward.GetValueText2(false), reward.GetValueText1(player, false)), reward.GetClip())
            : DescribeBoughtAmount(reward, isDoubled, player);
        return item with
        {
            Badge = reward.HasExtraValue(out var level) ? LocalizationHelper.FormatInt(level) : null,
            Receive = () => reward.GiveReward(SandboxData.Client!, isDoubled, isPurchase),
            SetupFlight = element => SetupFlight(element, reward.Type, reward.IsResource, reward.IntValue),
        };
    }

    /// <summary>The figure is what the player gets; the picture is that of the card that he bought.</summary>
    private static ReceivedItem DescribeBoughtAmount(PlayerBundleReward reward, bool isDoubled, PlayerData player)
    {
        var factor = isDoubled && reward.Type != PlayerRewardType.GarageCapacity ? 2 : 1;
        var text = reward.Type is PlayerRewardType.DriverCount or PlayerRewardType.FuelPoolCapacity
            ? reward.GetValueText1(player, false)
            : LocalizationHelper.FormatBigLong(Convert(reward.IntValue * factor));
        return new(ObjectParams.Current.GetRewardSprite(reward.Type, Convert(reward.IntValue)), text, reward.GetClip()) { Icon = reward.GetSprite(true) };

        int Convert(int value) => reward.Type == PlayerRewardType.CoinsByNoteValue ? player.GetCoinsEquivalent(value) : value;
    }

    private static ReceivedItem DescribeCurrency(PlayerRewardType type, UIAudioTypes clip, int amount, int picturedAmount)
    {
        var looks = ObjectParams.Current;
        return new(looks.GetRewardSprite(type, picturedAmount), LocalizationHelper.FormatInt(amount), clip) { Icon = looks.GetRewardSprite(type) };
    }

    private static void SetupFlight(UIReceivedItemElement element, PlayerRewardType type, bool isResource, int amount) =>
        element.PAEvents.SetupEventReward(element.ItemImage.Object, type, element.GetFlyingSprite(isResource), amount, isResource);

    private void SetDataNotes(string title, int notes, Action? rewardAct, bool doublePurchaseValue)
    {
        var item = DescribeCurrency(PlayerRewardType.Notes, UIAudioTypes.GainNotes, notes, doublePurchaseValue ? notes / 2 : notes);
        Enqueue(title, [item with { Receive = rewardAct }]);
    }

    private void SetDataDailyNotes(string productName, int notes, Action? rewardAct)
    {
        var item = DescribeCurrency(PlayerRewardType.Notes, UIAudioTypes.GainNotes, notes, notes);
        var title = string.Format(LocalizedTerms.General.PROMPT_TITLE_PRODUCT_PURCHASED_PARAM_0, productName);
        Enqueue(title, [item with { Text = string.Format(LocalizedTerms.General.DAILY_VALUE_PARAM_0, notes), Receive = rewardAct }]);
    }

    private void SetDataTokens(string title, int tokens, Action? rewardAct) =>
        Enqueue(title, [DescribeCurrency(PlayerRewardType.Token, UIAudioTypes.GainTokens, tokens, tokens) with { Receive = rewardAct }]);

    /// <summary>Vehicles and decorations are only shown: they come from the server.</summary>
    private void EnqueueBonus(Reward bonus) => Enqueue(
        LocalizedTerms.General.FIRST_SPENDER_BONUS_TITLE,
        [Describe(bonus) with { Receive = bonus is VehicleRewardBase or DecorationReward ? null : PrepareGrant(bonus, isPurchase: true) }]);
}
