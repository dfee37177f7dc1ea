/*
 * Reports what players do together and books the notes and coins it costs them. Plain actions go
 * through Report, while AllianceSpent books a cost without a separate event and AllianceUpgrade
 * does both. Prices given as an AlliancePriceTriple are reduced to their value in notes before
 * they are booked. Chat IDs are reduced to a kind by their prefix; the longer prefix
 * "alliancemanagement" has to be tested before "alliance", which would match it too, and an ID
 * with neither prefix is sent unchanged.
 */
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Players;
using TaskType = Simulation.Configuration.Parameters.AllianceProjectTaskType;

namespace Client.Services.Analytics;

/// <summary>Alliances, chat and invitations.</summary>
public static partial class AnalyticsManager
{
    public static void AlliancePanelOpen() => Report("AlliancePanelOpen");
    public static void AllianceJoin() => Report("AllianceJoin");

    /// <summary>The founder counts as the first who joins.</summary>
    public static void AllianceCreate(int costNotesCreate, int costNotesLogo) => Guard(() =>
    {
        // Sent before the costs, so the founder is counted even if booking them fails.
        Send("AllianceJoin");
        SendEventCurrencySink("AllianceCreate", Notes(costNotesCreate));
        // The logo is booked apart from the founding, under the name a later logo purchase uses.
        // Costs of 100 and 20 give two sinks; 100 and 0 give only the first.
        if (costNotesLogo != 0) SendEventCurrencySink("AllianceLogoPurchase", Notes(costNotesLogo));
    });

    /// <summary>
    /// Only a currency sink is sent for this, with the name as its identification; there is no
    /// event with parameters beside it.
    /// </summary>
    public static void AllianceOfficePurchase(int coinsCost) => AllianceSpent("AllianceOfficePurchase", Coins(coinsCost));
    public static void AllianceOfficeMove(int coinsCost) => AllianceSpent("AllianceOfficeMove", Coins(coinsCost));

    /// <summary>
    /// The notes value is worked out inside the Guard. Passed to AllianceSpent as an argument, it
    /// would be computed before that method's Guard begins, and a failure would reach the caller.
    /// </summary>
    public static void AllianceLogoPurchase(AlliancePriceTriple cost) =>
        Guard(() => SendEventCurrencySink("AllianceLogoPurchase", Notes(cost.GetNotesValue())));

    public static void AllianceCurrencyPurchase(int notesCost, AlliancePriceTriple amount) =>
        AllianceSpent("AllianceCurrencyPurchase", Notes(notesCost));

    public static void AllianceBoosterActivate(string id, int level, AlliancePriceTriple cost) =>
        Report("AllianceBoosterActivate", ("Booster", id), ("Level", level));

    /// <summary>
    /// The kind is both part of the event name and a parameter key: "Booster" gives
    /// AllianceBoosterUpgrade with the id under Booster.
    /// </summary>
    public static void AllianceBoosterUpgrade(string id, int level, AlliancePriceTriple cost) => AllianceUpgrade("Booster", id, level, cost);
    public static void AlliancePerkUpgrade(string id, int level, AlliancePriceTriple cost) => AllianceUpgrade("Perk", id, level, cost);

    public static void AllianceTaskSelect(TaskType type, int variant) => Report("AllianceTaskSelect", ("Type", type), ("Variant", variant));
    public static void AllianceTaskCollect(TaskType type, int variant) => Report("AllianceTaskCollect", ("Type", type), ("Variant", variant));
    public static void AllianceTaskClear(TaskType type, int variant) => Report("AllianceTaskClear", ("Type", type), ("Variant", variant));

    /// <summary>
    /// The cost is not passed in but read from the current configuration when the report is made,
    /// after the event has gone out. A task that had expired is reported with AllianceTaskClear
    /// instead, which books nothing.
    /// </summary>
    public static void AllianceTaskAbandon(TaskType type, int variant) => Guard(() =>
    {
        Send("AllianceTaskAbandon", ("Type", type), ("Variant", variant));
        SendEventCurrencySink("AllianceTaskAbandon", Notes(Parameters.Current.AllianceProject.TaskAbandonNotesCost));
    });

    /// <summary>The chats of all alliances count as two kinds.</summary>
    public static void ChatMessageSend(string chatID) => Guard(() => Send("ChatMessageSend", ("Type", chatID switch
    {
        _ when chatID.StartsWith("alliancemanagement", StringComparison.Ordinal) => "AllianceManagement",
        _ when chatID.StartsWith("alliance", StringComparison.Ordinal) => "Alliance",
        _ => chatID,
    })));

    /// <summary>
    /// The reward is a gain, so it goes through Earned and is booked as a source of notes.
    /// </summary>
    public static void DiscordRewardGiven(int reward) => Earned(Notes(reward), ItemType.Misc, "", "DiscordRewardGiven");

    public static void InvitationSent() => Report("InvitationSent");
    public static void InvitationClicked(string id, string source) => Report("InvitationClicked", ("ID", id), ("Source", source));
    public static void InvitationConsumed(string id, string source) => Report("InvitationConsumed", ("ID", id), ("Source", source));
    public static void InvitationReceived(string id, string source) => Report("InvitationReceived", ("ID", id), ("Source", source));

    public static void GiftSent(string fromID, string toID, string source) =>
        Report("GiftSent", ("From", fromID), ("To", toID), ("Source", source));

    /// <summary>
    /// The price is built by the caller before this Guard starts, so only the sending is covered.
    /// </summary>
    private static void AllianceSpent(string name, Price price) => Guard(() => SendEventCurrencySink(name, price));

    private static void AllianceUpgrade(string kind, string id, int level, AlliancePriceTriple cost) => Guard(() =>
    {
        // The same name labels the event and the sink, which ties an upgrade to its cost.
        var name = $"Alliance{kind}Upgrade";
        Send(name, (kind, id), ("Level", level));
        SendEventCurrencySink(name, Notes(cost.GetNotesValue()));
    });
}
