namespace Client.Services.Notifications;

/// <summary>Shows notices at the times that they were planned for. Each has a number, and exists at most once.</summary>
public interface INotificationService
{
    /// <summary>The one by which the player came into the game.</summary>
    Notice? OpenedFrom { get; }

    /// <summary>The player is still being asked.</summary>
    bool IsPermissionPending { get; }

    bool HasPermission { get; }

    void Initialize();
    void RegisterChannel(string id, string name, string description);
    void RequestPermission();
    NoticeStatus GetStatus(int id);
    void Schedule(int id, Notice notice, string channel);
    void ReplaceScheduled(int id, Notice notice, string channel);
    void CancelAllScheduled();

    /// <summary>Forgets those that were delivered, so that their numbers can be used again.</summary>
    void CancelAllDisplayed();
}
