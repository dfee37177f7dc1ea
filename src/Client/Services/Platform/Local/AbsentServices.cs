/*
 * Answers at once and without side effects, so that callers need no special case for a desktop.
 * Each answer steers its caller to an ordinary way out: IsSupported keeps ClientSignIn from
 * starting the service, and NotAvailable makes AppUpdater open the about page instead.
 */
namespace Client.Services.Platform.Local;

/// <summary>
/// Stands for services without a counterpart on a desktop:
/// nobody times frames, sells ads, signs players in, brings updates or takes reviews.
/// </summary>
internal sealed class AbsentServices : IFrameTimeReporter, IAdvertiserSettings, ISignInService, IAppUpdateService, IReviewService
{
    private const string NoAccounts = "this computer has no accounts to sign in with";

    public bool IsSupported => false;

    public int Start() => 0;

    public void SetAdvertiserTracking(bool isAllowed) { }
    public void SetDataProcessingOptions(string[] options, int country, int state) { }

    public void Start(Action<string> credentialsRevoked) { }
    public void Update() { }
    /// <summary>
    /// Whoever asks still gets an answer. The failure is called before the method returns, not
    /// inside Update, which does nothing here.
    /// </summary>
    public void GetCredentialState(string userId, Action<CredentialState> answer, Action<string> failure) => failure(NoAccounts);
    public void QuickLogin(Action<Credential> success, Action<string> failure) => failure(NoAccounts);
    public void Login(Action<Credential> success, Action<string> failure) => failure(NoAccounts);

    public (UpdateAvailability Availability, bool IsImmediateAllowed) GetUpdateInfo() => (UpdateAvailability.NotAvailable, false);
    public bool StartImmediateUpdate(int requestCode) => false;

    /// <summary>
    /// A ticket must not be null, as that would mean an error. With this one the review runs
    /// through to its end and shows nothing.
    /// </summary>
    public Task<string?> RequestReviewFlow() => Task.FromResult<string?>("review");
    public Task<bool> LaunchReviewFlow(string ticket) => Task.FromResult(true);
}
