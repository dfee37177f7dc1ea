/*
 * Signs the player in with an account of the system and reports it to the server as an event.
 * Initialize must come before Login: it sets the service, without which the sign-in calls do
 * nothing. Login checks the user ID kept from last time, or tries a silent sign-in if there is
 * none; both fall back to the dialog that asks the player. A new credential ends in
 * ReceiveCredential, which keeps the ID for the next time.
 */
using System.Text;
using Engine.Running;
using Simulation.Model;
using Simulation.Players;

namespace Client.Services.Platform;

/// <summary>The player's side of <see cref="SignInWithAppleManager"/>: links the company to an account, where the system has any.</summary>
public static class ClientSignIn
{
    /// <summary>The user's ID at the last sign-in on this device.</summary>
    private static readonly PrefsEntry<string> AppleUserID = new("AppleUserID");

    /// <summary>None where it is not supported.</summary>
    private static ISignInService? _appleAuthManager;

    static ClientSignIn() => Statics.AtEnd(static () => _appleAuthManager = null);

    extension(SignInWithAppleManager)
    {
        public static bool IsSupported() => OutsideServices.SignIn.IsSupported;

        public static void Initialize()
        {
            if (!SignInWithAppleManager.IsSupported()) return;

            _appleAuthManager = OutsideServices.SignIn;
            _appleAuthManager.Start(CredentialsRevoked);
            // The service runs its callbacks inside Update, so without this hook no sign-in would
            // ever be answered.
            MainThreadUtils.UpdateHook.AddUnique(_appleAuthManager.Update);
        }

        public static void Login()
        {
            if (AppleUserID.Value is { Length: > 0 } userId) CheckCredentials(userId);
            else QuickLogin();
        }
    }

    private static void CheckCredentials(string userId) => _appleAuthManager?.GetCredentialState(
        userId,
        state =>
        {
            // A lost credential needs a new sign-in. An authorized one is reported by its ID
            // alone, with empty token and code, since this check yields neither. Transferred leads
            // to nothing.
            if (state is CredentialState.Revoked or CredentialState.NotFound) LoginWithApple();
            else if (state is CredentialState.Authorized) SandboxData.Client?.SendEvent.AccountAppleLogin(new() { UserID = userId }, "", "");
        },
        static error => Note("CheckCredentials error", error));

    /// <summary>
    /// Failure is expected here, for instance when the player has never signed in, so it leads on
    /// to the dialog and not to an error.
    /// </summary>
    private static void QuickLogin() => _appleAuthManager?.QuickLogin(ReceiveCredential, static _ =>
    {
        Note("QuickLogin did not succeed");
        LoginWithApple();
    });

    private static void LoginWithApple() => _appleAuthManager?.Login(ReceiveCredential, static error => Note("LoginWithApple error", error));

    private static void ReceiveCredential(Credential credential)
    {
        AppleUserID.Value = credential.UserId;
        var user = new SignInWithAppleManager.User { UserID = credential.UserId, Email = credential.Email ?? "" };
        // The short name is sent empty when it equals the default: "Ann" and "Ann" give "Ann" and
        // "". Without a person's name the three fields keep their initial values.
        if (credential.PersonName is { } name)
            (user.Name, user.NameAbbr, user.NameShort) = (name.Default, name.Abbreviated, name.Short == name.Default ? "" : name.Short);

        var (token, code) = (Encoding.UTF8.GetString(credential.IdentityToken), Encoding.UTF8.GetString(credential.AuthorizationCode));
        SandboxData.Client?.SendEvent.AccountAppleLogin(user, token, code);
    }

    /// <summary>
    /// Tells the server of the logout and forgets the kept ID, so that the next Login starts with
    /// the silent sign-in and doesn't check a revoked user.
    /// </summary>
    private static void CredentialsRevoked(string reason)
    {
        Note("CredentialsRevoked", reason);
        SandboxData.Client?.SendEvent.AccountAppleLogout();
        AppleUserID.DeleteKey();
    }

    private static void Note(params object?[] values) => Logger.LogNoTrace(nameof(SignInWithAppleManager), values);
}
