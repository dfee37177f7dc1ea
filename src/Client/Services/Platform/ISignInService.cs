namespace Client.Services.Platform;

/// <summary>An account outside the game. Its callbacks run inside <see cref="Update"/>; those for a failure get its description.</summary>
public interface ISignInService
{
    bool IsSupported { get; }

    void Start(Action<string> credentialsRevoked);
    void Update();
    void GetCredentialState(string userId, Action<CredentialState> answer, Action<string> failure);

    /// <summary>Asks the player nothing.</summary>
    void QuickLogin(Action<Credential> success, Action<string> failure);

    /// <summary>Asks the player, also for e-mail address and name.</summary>
    void Login(Action<Credential> success, Action<string> failure);
}
