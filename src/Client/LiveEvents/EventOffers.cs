/*
 * Builds the words the ticket shop shows for a reward: its names, its kind, its description and
 * the reason a price can't be paid yet. The methods choose by the runtime type of the reward.
 * Vehicles take their name and description from their catalog entry, which GetVehicle looks up,
 * while other rewards put their own value into a name or a translated term. Nothing is kept
 * between calls, and prices count event tickets.
 */
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.LiveEvents;

/// <summary>The words of the ticket shop about its things.</summary>
public static class EventOffers
{
    private const string Accent = "#1F7FD8";

    /// <summary>
    /// The reward has to name a type. The null-forgiving mark only quiets the compiler and checks
    /// nothing.
    /// </summary>
    public static Parameters.VehicleInfo GetVehicle(VehicleRewardBase reward) => Parameters.Current.VehicleInfos[reward.Value.Type!];

    public static string GetShortName(Reward reward) => reward is VehicleRewardBase vehicle ? GetName(vehicle) : reward.GetRewardValue(true);

    public static string GetName(Reward reward) => reward is VehicleRewardBase vehicle
        ? LocalizationHelper.GetLocalizedName(GetVehicle(vehicle), vehicle.Value.Variant ?? "")
        : reward.GetRewardValue(false);

    /// <summary>
    /// A kind without an arm falls back to the title of the shop's tab, so a new reward still gets
    /// a heading.
    /// </summary>
    public static string GetKind(Reward reward) => Texts.Translate(reward switch
    {
        VehicleRewardBase => "LiveEvents/KIND_VEHICLE",
        DecorationReward => "General/DECORATION_TEXT",
        CoinsReward or CoinsByNoteValueReward => "General/TYPE_COINS_PLURAL",
        FuelReward => "General/TYPE_FUEL_PLURAL",
        NotesReward => "General/TYPE_NOTES_PLURAL",
        PlayerTokenReward => "General/VOYAGE_TOKENS_NAME",
        BoosterRewardBase => "LiveEvents/KIND_BOOSTER",
        _ => "LiveEvents/TAB_SHOP",
    });

    /// <summary>
    /// A kind without an arm, such as PlayerTokenReward, gets an empty text. CoinsByNoteValueReward
    /// shares the term of the plain coins but fills in the text from GetRewardValue.
    /// </summary>
    public static string Describe(Reward reward, int price) => reward switch
    {
        VehicleRewardBase vehicle =>
            AddRemark(LocalizationHelper.GetLocalizedDesc(GetVehicle(vehicle), vehicle.Value.Variant ?? ""), "LiveEvents/TURN_THE_CARD"),
        DecorationReward decoration => AddRemark(Describe(decoration), "General/TYPE_DESC_COSMETIC_BUILDING"),
        CoinsReward coins => Term.Of("Event/COINS_DESC_PARAMS_0_1", price, coins.Value).Text,
        CoinsByNoteValueReward => Term.Of("Event/COINS_DESC_PARAMS_0_1", price, reward.GetRewardValue(true)).Text,
        FuelReward fuel => Term.Of("Event/FUEL_DESC_PARAMS_0_1", price, fuel.Value).Text,
        NotesReward notes => Term.Of("Event/NOTES_DESC_PARAMS_0_1", price, notes.Value).Text,
        BoosterRewardBase => Term.Of("LiveEvents/BOOSTER_DESC", price).Text,
        _ => "",
    };

    /// <summary>Why the key is grey, if it is.</summary>
    public static string DescribeMissing(int price) => PlayerData.Client!.CouldPayEventTickets(price)
        ? ""
        : $"\n\n<color={Accent}>{Term.Of("LiveEvents/TICKETS_MISSING_PARAM_0", price - PlayerData.Client.Events.Tickets)}</color>";

    /// <summary>
    /// Find yields null for an unknown type, and the pattern also refuses a missing or empty key,
    /// so each of these cases ends in an empty text.
    /// </summary>
    private static string Describe(DecorationReward decoration) =>
        ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == decoration.Value.Type) is { LocalizationDescKey: { Length: > 0 } term }
            ? Texts.Translate(term)
            : "";

    /// <summary>
    /// With an empty text the result would begin with the two line breaks; trimming them lets the
    /// remark stand on the first line.
    /// </summary>
    private static string AddRemark(string text, string term) => $"{text}\n\n<color={Accent}>{Texts.Translate(term)}</color>".TrimStart('\n');
}
