namespace Simulation.Players;

public static class SignInWithAppleManager
{
    /// <summary>An account outside the game that a player has signed in with. What it doesn't tell is empty.</summary>
    public class User
    {
        public string Email = "";
        public string Name = "";
        public string NameAbbr = "";
        public string NameShort = "";
        public string UserID = "";
    }
}
