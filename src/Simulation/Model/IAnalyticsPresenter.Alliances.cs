/*
 * Takes reports of alliance, chat and invitation actions for the statistics. Each method has an
 * empty body, so an implementer writes only those it counts and ignores the rest at no cost. A
 * default body belongs to the interface, so callers need a reference of that type to reach it.
 */
using Simulation.Alliances;
using Simulation.Alliances.Projects;

namespace Simulation.Model;

/// <summary>What the player does with other players.</summary>
public partial interface IAnalyticsPresenter
{
    void AllianceCreated(int notes, int notesForLogo) { }
    void AllianceJoined() { }
    void AllianceSuppliesDonated(int notes, AlliancePriceTriple amount) { }
    void AllianceLogoBought(AlliancePriceTriple price) { }
    void AllianceBoosterActivated(string id, int level, AlliancePriceTriple price) { }
    void AllianceBoosterUpgraded(string id, int level, AlliancePriceTriple price) { }
    void AlliancePerkUpgraded(string id, int level, AlliancePriceTriple price) { }
    void AllianceTaskSelected(TaskData task) { }
    void AllianceTaskCollected(TaskData task) { }
    /// <summary>
    /// The flag separates a task whose time had run out from one given up early.
    /// </summary>
    void AllianceTaskAbandoned(TaskData task, bool hadExpired) { }
    void ChatMessageSent(string chatID) { }
    void InvitationReceived(string fromPlayerID, string source) { }
    void InvitationConsumed(string fromPlayerID, string source) { }
}
