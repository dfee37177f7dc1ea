/*
 * Holds notices in one Content object and writes it to a local file after changes. When its time
 * has come, a notice leaves Scheduled; its number goes to Delivered and the notice itself to
 * Unseen. Update, run by the update hook, posts the unseen ones through FloatingNotices once the
 * game is loaded. Initialize has to come first, as it replaces the content in memory.
 */
using Client.Services.Platform.Local;
using Client.Startup;

namespace Client.Services.Notifications;

/// <summary>Keeps planned notices in a file. Nothing runs while the game is closed: what fell due meanwhile is shown after the next load.</summary>
internal sealed class NoticeFile : INotificationService
{
    public const string FileName = "notifications.json";

    /// <summary>A notice that was missed by more is no news.</summary>
    private static readonly QelTimespan LongestDelay = QelTimespan.FromDays(1);

    private Content _content = new();
    /// <summary>
    /// Until the file has been read, Save does nothing, so empty content cannot overwrite it.
    /// </summary>
    private bool _isInitialized;

    public Notice? OpenedFrom => null;
    public bool IsPermissionPending => false;
    public bool HasPermission => true;

    public void Initialize()
    {
        (_content, _isInitialized) = (LocalFiles.Load<Content>(FileName, read => read.IsWhole()), true);
        // Before anybody plans anew, which would move them into the future.
        DeliverDue();
        MainThreadUtils.UpdateHook.AddUnique(Update);
    }

    public void RegisterChannel(string id, string name, string description) { }
    public void RequestPermission() { }

    public NoticeStatus GetStatus(int id)
    {
        // Without this, a notice that has just fallen due would still count as scheduled.
        DeliverDue();
        // Asked first, so a number that was delivered and then planned again is Scheduled.
        if (_content.Scheduled.ContainsKey(id)) return NoticeStatus.Scheduled;
        return _content.Delivered.Contains(id) ? NoticeStatus.Delivered : NoticeStatus.Unknown;
    }

    public void Schedule(int id, Notice notice, string channel)
    {
        _content.Scheduled[id] = notice;
        Save();
    }

    public void ReplaceScheduled(int id, Notice notice, string channel) => Schedule(id, notice, channel);

    public void CancelAllScheduled()
    {
        _content.Scheduled.Clear();
        _content.Unseen.Clear();
        Save();
    }

    public void CancelAllDisplayed()
    {
        if (_content.Delivered.Count == 0) return;
        _content.Delivered.Clear();
        Save();
    }

    private void Update()
    {
        DeliverDue();
        if (_content.Unseen.Count == 0 || GameLoader.State != GameLoader.LoadingState.Loaded) return;

        // One that is 23 hours late is shown, one that is 25 hours late is dropped. Both leave
        // Unseen below.
        foreach (var notice in _content.Unseen.Values.Where(notice => Timestamp.Now - notice.FireTime < LongestDelay))
            FloatingNotices.Post(notice.Text);
        _content.Unseen.Clear();
        Save();
    }

    private void DeliverDue()
    {
        // Removing entries from a Dictionary during its enumeration is allowed in current .NET;
        // adding to Scheduled here would throw.
        foreach (var (id, notice) in _content.Scheduled)
        {
            if (notice.FireTime > Timestamp.Now) continue;
            _content.Scheduled.Remove(id);
            _content.Delivered.Add(id);
            _content.Unseen[id] = notice;
            Save();
        }
    }

    private void Save()
    {
        if (_isInitialized) LocalFiles.Save(FileName, _content);
    }

    private sealed class Content
    {
        public Dictionary<int, Notice> Scheduled = [];
        public HashSet<int> Delivered = [];

        /// <summary>Due, but the player has not been in the world since.</summary>
        public Dictionary<int, Notice> Unseen = [];

        /// <summary>
        /// Reading JSON can leave null in fields declared as not nullable.
        /// </summary>
        public bool IsWhole() => this is { Scheduled: not null, Delivered: not null, Unseen: not null }
            && Scheduled.Values.Concat(Unseen.Values).All(notice => notice is { Title: not null, Text: not null });
    }
}
