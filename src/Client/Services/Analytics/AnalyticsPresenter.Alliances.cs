/*
 * Translates what happens in alliances, chat and invitations into calls on AnalyticsManager, which
 * names the events and does the booking. Most methods pass their arguments straight on; those for
 * tasks take the type and the variant's level out of the TaskData first. No state is kept here.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;

namespace Client.Services.Analytics;

internal sealed partial class AnalyticsPresenter
{
    public void AllianceCreated(int notes, int notesForLogo) => AnalyticsManager.AllianceCreate(notes, notesForLogo);
    public void AllianceJoined() => AnalyticsManager.AllianceJoin();
    public void AllianceSuppliesDonated(int notes, AlliancePriceTriple amount) => AnalyticsManager.AllianceCurrencyPurchase(notes, amount);
    public void AllianceLogoBought(AlliancePriceTriple price) => AnalyticsManager.AllianceLogoPurchase(price);
    public void AllianceBoosterActivated(string id, int level, AlliancePriceTriple price) => AnalyticsManager.AllianceBoosterActivate(id, level, price);
    public void AllianceBoosterUpgraded(string id, int level, AlliancePriceTriple price) => AnalyticsManager.AllianceBoosterUpgrade(id, level, price);
    public void AlliancePerkUpgraded(string id, int level, AlliancePriceTriple price) => AnalyticsManager.AlliancePerkUpgrade(id, level, price);
    /// <summary>
    /// The variant is reported by its level number. The task must not be null, since it is read
    /// here, before the manager's Guard begins.
    /// </summary>
    public void AllianceTaskSelected(TaskData task) => AnalyticsManager.AllianceTaskSelect(task.Type, task.Variant.Level);
    public void AllianceTaskCollected(TaskData task) => AnalyticsManager.AllianceTaskCollect(task.Type, task.Variant.Level);
    /// <summary>
    /// The full ID is handed over; the manager reduces alliance chats to their kind.
    /// </summary>
    public void ChatMessageSent(string chatID) => AnalyticsManager.ChatMessageSend(chatID);
    public void InvitationReceived(string fromPlayerID, string source) => AnalyticsManager.InvitationReceived(fromPlayerID, source);
    public void InvitationConsumed(string fromPlayerID, string source) => AnalyticsManager.InvitationConsumed(fromPlayerID, source);

    /// <summary>
    /// The flag decides whether a cost is booked: an expired task is only reported as cleared,
    /// while one given up in time also books the configured note cost.
    /// </summary>
    public void AllianceTaskAbandoned(TaskData task, bool hadExpired)
    {
        if (hadExpired) AnalyticsManager.AllianceTaskClear(task.Type, task.Variant.Level);
        else AnalyticsManager.AllianceTaskAbandon(task.Type, task.Variant.Level);
    }
}
