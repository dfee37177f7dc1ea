/*
 * Checks the order in which sign-in tries its ways, and what the server is told about each result.
 * A scripted account service answers at once and notes each request in a string, while a client
 * connected to a test server collects the packets. Three logins and one revocation are run, and
 * then both records are compared.
 */
using Client.Services.Platform;
using Client.Tests.Connection;
using Engine.Storage;
using Simulation.Players;
using Simulation.Protocol.Payloads.Account;

namespace Client.Tests.Services;

public sealed class SignInTests
{
    [Test]
    public void TheSilentWaysAreTriedBeforeThePlayerIsAsked()
    {
        using var client = new ClientWithDouble();
        var service = new Accounts();
        // The service is in place before the client plays, since Revoke stays null until Start
        // hands over the callback.
        OutsideServices.SignIn = service;
        client.Play();

        // With nobody known, the quick way fails and the player is asked. The second login finds
        // m1 still authorized and only checks; the third finds it revoked and asks again.
        SignInWithAppleManager.Login();
        SignInWithAppleManager.Login();
        service.State = CredentialState.Revoked;
        SignInWithAppleManager.Login();
        service.Revoke("by its owner");

        // The logout is caused last, so waiting for it gives the earlier login packets time to
        // arrive.
        client.WaitFor(() => client.Server.Events.Exists(packet => packet.Type == "AccountAppleLogout"));
        var logins = client.Server.Events.Where(packet => packet.Type == "AccountAppleLogin").Select(packet => packet.GetData<LoginAppleParam>());
        Assert.That(service.Calls, Is.EqualTo("quick ask check(m1) check(m1) ask "));
        // The middle login rests on the remembered id alone, so its name and token are empty.
        Assert.That(logins.Select(login => $"{login.User.UserID}/{login.User.Name}/{login.User.NameShort}/{login.IdentityToken}"),
            Is.EqualTo(new[] { "m1/Mira//token", "m1///", "m1/Mira//token" }));
        Assert.That(Settings.Has("AppleUserID"), Is.False);
    }

    private sealed class Accounts : ISignInService
    {
        public string Calls { get; private set; } = "";
        public CredentialState State { get; set; } = CredentialState.Authorized;
        public Action<string> Revoke { get; private set; } = null!;
        public bool IsSupported => true;

        public void Start(Action<string> credentialsRevoked) => Revoke = credentialsRevoked;
        public void Update() { }

        public void GetCredentialState(string userId, Action<CredentialState> answer, Action<string> failure)
        {
            Calls += $"check({userId}) ";
            answer(State);
        }

        public void QuickLogin(Action<Credential> success, Action<string> failure)
        {
            Calls += "quick ";
            failure("nobody is known");
        }

        public void Login(Action<Credential> success, Action<string> failure)
        {
            Calls += "ask ";
            success(new("m1") { IdentityToken = [.. "token"u8], PersonName = ("Mira", "M", "Mira") });
        }
    }
}
