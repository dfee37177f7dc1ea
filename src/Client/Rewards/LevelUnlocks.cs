/*
 * Compares the rules for the reached level with what the player has already unlocked, and turns
 * what is new into cards. GetCards asks one method per kind of gain, in the order in which the
 * cards come out; a method with nothing to show gives null or an empty sequence, and the nulls are
 * dropped at the end. Better makes the cards for upgrades, New those for first unlocks, and
 * RewardCard.ForAmount those for amounts. No result is stored: player and rules are read when
 * asked, so the outcome depends on the moment of the call.
 */
using Client.Hud;
using Client.Widgets;
using Engine.Logs;
using Engine.Pictures;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using static Simulation.Configuration.Parameters;
using static Simulation.Localization.LocalizedTerms;

namespace Client.Rewards;

/// <summary>All that a level brings a company, as cards.</summary>
public sealed class LevelUnlocks(SandboxData sandbox, Parameters.PlayerLevelInfo reached)
{
    private static Parameters Rules => Parameters.Current;
    private static ObjectParams Looks => ObjectParams.Current;
    /// <summary>
    /// The sandbox must have a player whenever cards or new vehicles are asked for.
    /// </summary>
    private PlayerData Player => sandbox.Player!;
    private int Level => reached.Level;

    /// <summary>Those that can be bought from now on.</summary>
    public IEnumerable<VehicleInfo> NewVehicles => Rules.VehicleInfos.Values.Where(IsNew);

    public IEnumerable<RewardCard> GetCards()
    {
        // The array is filled at once, so the iterators below have run to their end before
        // GetCards returns.
        RewardCard?[] cards =
        [
            .. Rules.VehicleInfos.Values.Select(GetVehicle),
            GetRoads(),
            .. GetBusStops(),
            .. GetGasStations(),
            .. Enum.GetValues<WarehouseCategory>().Select(GetWarehouseLevel),
            .. Enum.GetValues<WarehouseCategory>().Select(GetWarehouseLimit),
            .. reached.Rewards.Select(GetResource),
            .. GetFeatures(),
            .. Rules.FacilityInfos.Values.Select(GetFacility),
        ];
        return cards.OfType<RewardCard>();
    }

    private static RewardCard Better(string what, Sprite? picture, int level) =>
        new(General.REWARD_CARD_UPGRADE_TITLE, what, picture, Tone.Teal) { Level = level };

    private static RewardCard New(string title, string description, Sprite? picture) => new(title, description, picture, Tone.Purple);

    /// <summary>
    /// Levels count from 1 and the list from 0; a category without a look gives null.
    /// </summary>
    private static Sprite? GetWarehouseSprite(WarehouseCategory category, int level) =>
        Looks.WarehouseLevelInfos[level - 1].Sprites.Find(look => look.Category == category)?.Sprite;

    /// <summary>
    /// New means that the first vehicle level opens at exactly this company level and isn't
    /// unlocked yet. Needs at least one entry in LevelInfos.
    /// </summary>
    private bool IsNew(VehicleInfo vehicle) =>
        !vehicle.IsPremium && vehicle.LevelInfos[0] is var first && first.UnlockPlayerLevel == Level && !vehicle.IsUnlocked(Player, first.Level - 1);

    private RewardCard? GetVehicle(VehicleInfo vehicle)
    {
        // Any vehicle level may open here, not just the first; if several do, the first one found
        // makes the card.
        if (vehicle.IsPremium || vehicle.LevelInfos.Find(info => info.UnlockPlayerLevel == Level) is not { } level) return null;

        var (name, looks) = (vehicle.GetLocalizedName(), vehicle.GetObjectInfo().LevelInfos);
        // Asked before the wreck rule, so a vehicle that is new gets its card even when a wreck
        // can bring it.
        if (IsNew(vehicle)) return New(General.NEW_VEHICLE_TEXT, string.Format(General.UNLOCKED_PARAM_0, name), looks[0].Sprite);
        // what was a wreck can only be traded in
        if (Rules.BrokenVehicleConfigurations.Exists(wreck => wreck.RewardedVehicleType == vehicle.Type)) return null;
        // There may be fewer looks than levels: level 5 with 3 looks takes looks[2], the last.
        return Better(name, looks[Math.Min(level.Level, looks.Count) - 1].Sprite, level.Level) with { Cargo = level.MaxCargoCount, Speed = level.Speed };
    }

    private RewardCard? GetRoads()
    {
        if (Player.UnlockedRoadLevel >= Level) return null;
        if (Rules.RoadLevelInfos.Find(info => info.UnlockPlayerLevel == Level && info.Level > Player.UnlockedRoadLevel) is not { } road) return null;
        return Better(string.Format(General.LEVEL_ROADS_UNLOCKED_PARAM_0, road.Level), Looks.RoadLevelInfos[road.Level - 1].Sprite, road.Level);
    }

    /// <summary>
    /// Gives up to two cards, for a better stop and for more of them. GetLimit may put in a null,
    /// which GetCards drops.
    /// </summary>
    private IEnumerable<RewardCard?> GetBusStops()
    {
        if (Rules.BusStopLevelInfos.Find(info => info.UnlockPlayerLevel == Level && info.Level > Player.UnlockedBusStopLevel) is { } stop)
            yield return Better(General.BUS_STOP_NAME, Looks.BusStopLevelInfos[stop.Level - 1].Sprite, stop.Level);
        yield return GetLimit(
            General.BUS_STOP_NAME, PlayerRewardType.BusStopMaxCount, Rules.BusStopUnlockLimitLevelInfos,
            Player.UnlockedBusStopBuildingLimitLevel, Player.BusStopBuildLimit);
    }

    private IEnumerable<RewardCard?> GetGasStations()
    {
        if (Rules.GasStationLevelInfos.Find(info => info.UnlockPlayerLevel == Level && info.Level > Player.UnlockedGasStationLevel) is { } station)
            yield return Better(General.GAS_STATION_NAME, Looks.GasStationLevelInfos[station.Level - 1].Sprite, station.Level);
        yield return GetLimit(
            General.GAS_STATION_NAME, PlayerRewardType.GasStationMaxCount, Rules.GasStationUnlockLimitLevelInfos,
            Player.UnlockedGasStationBuildingLimitLevel, Player.GasStationBuildLimit);
    }

    private RewardCard? GetLimit(string name, PlayerRewardType type, List<BuildingLimitLevelInfo> limits, int boughtLevel, int presentLimit)
    {
        if (limits.Find(info => info.UnlockPlayerLevel == Level && info.Level > boughtLevel) is not { } limit) return null;

        // The present limit counts this level's building already, and those of levels that wait behind it.
        var more = Math.Max(1, limit.BuildingLimit - presentLimit + 1);
        // With a new limit of 5 and 4 at present, more is 5 - 4 + 1 = 2. With 7 at present the sum
        // would be -1, and Max makes it 1.
        return RewardCard.ForAmount(name, more, Looks.GetRewardSprite(type, more));
    }

    private RewardCard? GetWarehouseLevel(WarehouseCategory category)
    {
        // A category without an entry counts as 0, so its first level passes as not yet bought.
        var bought = Player.UnlockedWarehouseLevels.GetValueOrDefault(category);
        var level = Rules.WarehouseInfos.GetValueOrDefault(category)?.LevelInfos.Find(info => info.UnlockPlayerLevel == Level && info.Level > bought);
        return level is null ? null : Better(LocalizationHelper.GetLocalizedNameAlt(category), GetWarehouseSprite(category, level.Level), level.Level);
    }

    private RewardCard? GetWarehouseLimit(WarehouseCategory category)
    {
        var bought = Player.UnlockedWarehouseBuildingLimitLevels.GetValueOrDefault(category);
        var limits = Rules.WarehouseInfos.GetValueOrDefault(category)?.UnlockLimitLevelInfos ?? [];
        // Two kinds of level meet here: the inner one is the company's, the outer one that of the
        // limit.
        if (!limits.Exists(info => info.BuildingLimitLevelInfo.UnlockPlayerLevel == Level && info.Level > bought)) return null;
        return New(General.WAREHOUSE_LIMIT_TEXT, LocalizationHelper.GetLocalizedNameAlt(category), GetWarehouseSprite(category, 1));
    }

    private RewardCard? GetResource(PlayerReward reward)
    {
        // Index 0 stands for level 1, so for level 5 this reads index 3, the entry of level 4. The
        // reached level has to be 2 or more.
        var before = Rules.PlayerLevelInfos[Level - 2];
        switch (reward.Type)
        {
            // The card shows the step from the level before, not the reward's own value: 12
            // drivers after 10 give 2.
            case PlayerRewardType.DriverCount: return Gain(General.REWARD_CARD_DRIVER_LIMIT_TITLE, reached.DriverCount - before.DriverCount);
            case PlayerRewardType.FuelPoolCapacity:
                // A higher temporary capacity counts as already there: 60 reached, 50 before and
                // 55 temporary show 5, and with 70 temporary there is no card.
                return Gain(General.FUEL_CAPACITY_TEXT, reached.FuelPoolCapacity - Math.Max(Player.TemporaryFuelCapacity, before.FuelPoolCapacity));
            case PlayerRewardType.Coins: return Pay(General.TYPE_COINS_PLURAL);
            case PlayerRewardType.Fuel: return Pay(General.TYPE_FUEL_PLURAL);
            case PlayerRewardType.Notes: return Pay(General.TYPE_NOTES_PLURAL);
            // Levels pay them, but they are counted only where events are played.
            case PlayerRewardType.EventTickets: return null;
            // Another type is logged and skipped, so the other cards still come.
            default:
                Log.Error($"{reward.Type} not handled here (LevelupDialogScript.GenerateResourceRewardCards)");
                return null;
        }

        // Adds to the card of a paid resource an OnTurned that has the HUD reveal the amount;
        // without a handler it does nothing.
        RewardCard? Pay(string title) => Gain(title, reward.IntValue) is { } card
            ? card with { OnTurned = () => ResourceUIHandler.Current?.Reveal(reward.Type, reward.IntValue) }
            : null;

        // Amounts under 1 give no card. The picture goes by the reward's value, not by the amount
        // shown.
        RewardCard? Gain(string title, int amount) =>
            amount < 1 ? null : RewardCard.ForAmount(title, amount, Looks.GetRewardSprite(reward.Type, reward.IntValue));
    }

    private IEnumerable<RewardCard> GetFeatures()
    {
        // Makes one card, even if several slots open at this level.
        if (sandbox.ContractSlots.Exists(slot => slot.UnlockLevel == Level))
            yield return New(General.CONTRACT_SLOT_TEXT, General.NEW_CONTRACT_SLOT_TEXT, Looks.PlayerRewardContractSlotSprite);
        if (Level == Rules.FacilityUpgradeAvailableLevel)
            yield return New(General.FACILITY_UPGRADE_UNLOCK_TEXT, General.UPGRADES_UNLOCKED_TEXT, Looks.PlayerRewardFacilityUpgradeUnlockSprite);
        foreach (var card in GetFriendPack()) yield return card;
        if (Level == Rules.EventParameters.EventLeagues[0].MinimumLevel) yield return New(General.EVENTS_TEXT, General.AVAILABLE_TEXT, Looks.EventHUDIcon);
        if (Level == Rules.dailyRewardsParameters.DailyRewardsUnlockedPlayerLevel)
            yield return New(General.DAILY_REWARDS_TEXT, General.AVAILABLE_TEXT, Looks.DailyRewardIcon);
        // Each ruin that opens here gets a card of its own, with the name and picture of its
        // target object.
        foreach (var seaport in Rules.EntityContainerInfos.Where(ruin => ruin.UnlockPlayerLevel == Level).Select(ruin => ruin.GetTargetObjectInfo()))
            yield return New(seaport.GetLocalizedName(), General.UNLOCKED_TEXT, seaport.GetSprite());
        if (Level == Rules.Chat.UnlockPlayerLevel) yield return New(General.CHAT_TEXT, General.UNLOCKED_TEXT, Looks.GetSprite("Chat"));
        // Areas that are already open are passed over, and only the first match gets a card.
        if (sandbox.Areas.Find(area => !area.Unlocked && area.GetUnlockLevel() == Level) is { } land)
            yield return new(General.NEW_AREA_TEXT, land.GetLocalizedName(), Looks.PlayerRewardAreaSprite, Tone.Green) { Type = PlayerLevelUnlockItem.CardType.Area };
        if (Level == Rules.AllianceOfficeLevelInfos[0].UnlockPlayerLevel)
            yield return New(Texts.Translate("Alliance/ALLIANCES_TEXT"), General.UNLOCKED_TEXT, Looks.GetSprite("Alliance"));
    }

    /// <summary>Reaching the level has claimed it.</summary>
    private IEnumerable<RewardCard> GetFriendPack()
    {
        // The pattern also fails for a missing invite or an inviter without an ID, so inviter is
        // never empty below.
        if (Level != Rules.InviteMinimumLevelToClaim || Player.Invite is not { Claimed: true, FromPlayerID: { Length: > 0 } inviter }) return [];

        return Rules.InviteeRewards.Select(proxy => proxy.BundleReward).Select(reward =>
            new RewardCard(General.REWARD_CARD_FRIEND_PACK_TITLE, reward.GetValueText1(Player, false), reward.GetSprite(false), Tone.Pink)
            {
                Source = Player.GetFriendCompanyName(inviter),
            });
    }

    private RewardCard? GetFacility(FacilityInfo kind)
    {
        // A kind that already stands in the sandbox gets no card.
        if (kind.UnlockLevel != Level || sandbox.FacilityList.Any(facility => facility.TypeInfo == kind)) return null;

        // Without a look the card still comes, with no picture.
        var picture = Looks.FacilityInfos.Find(look => look.Type == kind.Type)?.LevelInfos[0].Sprite;
        return New(LocalizationHelper.GetLocalizedName(kind), General.UNLOCKED_TEXT, picture);
    }
}
