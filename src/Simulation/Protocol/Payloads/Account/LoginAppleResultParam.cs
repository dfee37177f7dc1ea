using Simulation.Players;

namespace Simulation.Protocol.Payloads.Account;

public sealed class LoginAppleResultParam : ParamBase
{
    /// <summary>The account belongs to another company, which is to be loaded.</summary>
    public bool SwitchProfile;

    public SignInWithAppleManager.User? User;
}
