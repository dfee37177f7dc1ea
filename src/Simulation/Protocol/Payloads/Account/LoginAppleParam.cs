/*
 * Carries the authorization code, identity token and user of a sign-in with Apple, none of which
 * may be left out.
 */
using Simulation.Players;

namespace Simulation.Protocol.Payloads.Account;

public sealed class LoginAppleParam : ParamBase
{
    public required string AuthorizationCode;
    public required string IdentityToken;
    public required SignInWithAppleManager.User User;
}
