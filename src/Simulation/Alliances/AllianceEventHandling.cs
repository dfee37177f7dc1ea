/*
 * Passes alliance news to whoever has subscribed, through static events that the Notify and
 * Receive methods raise. Subscribers are called synchronously, and an event without any is
 * skipped. Three methods do more: NotifyBoostersChanged plans an event for the booster's end,
 * TryIncreaseTaskProgress advances the player's alliance task, and ReceiveAllianceTask may create
 * an office request. The static constructor arranges for all subscriptions to be dropped through
 * Statics.AtEnd.
 */
using Engine.Running;
using Simulation.Alliances.Boosts;
using Simulation.Configuration;
using Simulation.Model;

namespace Simulation.Alliances;

/// <summary>Tells the screens what happens in the player's alliance, and the alliance's tasks what the player does.</summary>
public static partial class AllianceEventHandling
{
    /// <summary>
    /// Runs before the first use of the class, so the clearing is registered before anybody can
    /// subscribe. An event added to this class has to be added here as well, or its subscribers
    /// stay attached after the clearing.
    /// </summary>
    static AllianceEventHandling() => Statics.AtEnd(static () =>
    {
        // A chained assignment needs one delegate type, hence the groups: events without an
        // argument, then those with a string, then those with a bool. The tuple takes the three
        // whose types differ.
        AllianceInfoChanged = AllianceMemberInfoChanged = AllianceProjectProgressed = AllianceProjectSwitched = AllianceTaskChanged = null;
        AllianceTaskReceived = BoostersChanged = ClientJoinedAlliance = PerksChanged = TaskProgressIncreased = null;
        AllianceMemberJoined = AllianceMemberLeft = AllianceOwnedLogoPartsChanged = ApplicationsChanged = null;
        ApplicationCheckResultReceived = DescriptionCheckResultReceived = NameCheckResultReceived = null;
        (AllianceCurrenciesChanged, SearchResultReceived, AllianceChatSystemMessageReceived) = (null, null, null);
    });

    /// <summary>With the donor and his gift; the ID is empty for any other change.</summary>
    public static event Action<string, AlliancePriceTriple>? AllianceCurrenciesChanged;

    /// <summary>The alliance was founded, or its settings have changed.</summary>
    public static event Action? AllianceInfoChanged;

    /// <summary>A member's role, donations or profile.</summary>
    public static event Action? AllianceMemberInfoChanged;

    public static event Action<string>? AllianceMemberJoined;
    public static event Action<string>? AllianceMemberLeft;

    /// <summary>With the buyer.</summary>
    public static event Action<string>? AllianceOwnedLogoPartsChanged;

    public static event Action? AllianceProjectProgressed;
    public static event Action? AllianceProjectSwitched;

    /// <summary>The task was collected or given up.</summary>
    public static event Action? AllianceTaskChanged;

    public static event Action? AllianceTaskReceived;

    /// <summary>With the applicant.</summary>
    public static event Action<string>? ApplicationsChanged;

    /// <summary>
    /// True if the text passed the check, as for the description and the name.
    /// </summary>
    public static event Action<bool>? ApplicationCheckResultReceived;
    public static event Action? BoostersChanged;
    public static event Action? ClientJoinedAlliance;
    public static event Action<bool>? DescriptionCheckResultReceived;
    public static event Action<bool>? NameCheckResultReceived;
    public static event Action? PerksChanged;
    public static event Action? TaskProgressIncreased;

    /// <summary>With all that were found, then those that are suggested.</summary>
    public static event Action<List<AllianceInfo>, List<AllianceInfo>>? SearchResultReceived;

    public static event Action? AllianceChatSystemMessageReceived;

    public static void NotifyAllianceCurrenciesChanged() => NotifyAllianceCurrenciesChanged("", default);
    public static void NotifyAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount) =>
        AllianceCurrenciesChanged?.Invoke(profileID, amount);
    public static void NotifyAllianceInfoChanged() => AllianceInfoChanged?.Invoke();
    public static void NotifyAllianceMemberInfoChanged() => AllianceMemberInfoChanged?.Invoke();
    public static void NotifyAllianceMemberJoined(string profileID) => AllianceMemberJoined?.Invoke(profileID);
    public static void NotifyAllianceMemberLeft(string profileID) => AllianceMemberLeft?.Invoke(profileID);
    public static void NotifyAllianceOwnedLogoPartsChanged(string profileID) => AllianceOwnedLogoPartsChanged?.Invoke(profileID);
    public static void NotifyAllianceProjectProgressed() => AllianceProjectProgressed?.Invoke();
    public static void NotifyAllianceProjectSwitched() => AllianceProjectSwitched?.Invoke();
    public static void NotifyAllianceTaskChanged() => AllianceTaskChanged?.Invoke();
    public static void NotifyApplicationsChanged(string applicantID) => ApplicationsChanged?.Invoke(applicantID);
    public static void NotifyClientJoinedAlliance() => ClientJoinedAlliance?.Invoke();
    public static void NotifyPerksChanged() => PerksChanged?.Invoke();
    public static void NotifyAllianceChatSystemMessageReceived() => AllianceChatSystemMessageReceived?.Invoke();

    /// <param name="booster">One that has been switched on, so that its end is told as well.</param>
    /// <param name="sandbox">The world whose clock runs for it.</param>
    public static void NotifyBoostersChanged(IAllianceBooster? booster = null, SandboxData? sandbox = null)
    {
        // Subscribers hear of the change before the end is scheduled. With the default arguments
        // nothing is scheduled.
        BoostersChanged?.Invoke();
        if (booster is not null && sandbox is not null) AllianceBoosterTimedEvent.Create(sandbox, booster.End);
    }

    /// <summary>
    /// Counts an action of the player towards his alliance task. It returns silently if there is no
    /// alliance, project or running task, or if the task is of another type, so callers needn't
    /// check that first.
    /// </summary>
    public static void TryIncreaseTaskProgress(SandboxData sandbox, Parameters.AllianceProjectTaskType type, int amount)
    {
        if (sandbox.Player is not { Alliance: not null, AllianceProject: { } project }) return;
        // The task in progress takes precedence over one that was asked for. If the former has
        // expired, the call ends here and doesn't fall back to the latter.
        if ((project.TaskInProgress ?? project.TaskAskedFor) is not { IsExpired: false } task || task.Type != type) return;

        // Adding as long avoids an overflow, and the conversion clips the sum to the range of int:
        // 2147483600 + 100 becomes 2147483647. RequiredAmount is no limit here, so the progress
        // may go beyond it.
        task.CurrentProgress = int.CreateSaturating((long)task.CurrentProgress + amount);
        // The progress is counted on either side, but the event is raised on the client alone.
        if (sandbox.IsClient) TaskProgressIncreased?.Invoke();
        sandbox.LogNoTrace($"Alliance task of type {type} progress successfully increased - it is now {task.CurrentProgress}/{task.RequiredAmount}");
    }

    public static void ReceiveAllianceTask(Parameters.AllianceProjectTaskInfo taskInfo)
    {
        // Subscribers run first, so the request made below doesn't exist yet when they are called.
        // Without a client sandbox or its alliance office, no request is made.
        AllianceTaskReceived?.Invoke();
        if (taskInfo.Type == Parameters.AllianceProjectTaskType.AllianceOfficeRequest) SandboxData.Client?.AllianceOffice?.CreateRequest(0);
    }

    public static void ReceiveApplicationCheckResult(bool valid) => ApplicationCheckResultReceived?.Invoke(valid);
    public static void ReceiveDescriptionCheckResult(bool valid) => DescriptionCheckResultReceived?.Invoke(valid);
    public static void ReceiveNameCheckResult(bool valid) => NameCheckResultReceived?.Invoke(valid);
    public static void ReceiveSearchResult(List<AllianceInfo> all, List<AllianceInfo> suggested) => SearchResultReceived?.Invoke(all, suggested);
}
