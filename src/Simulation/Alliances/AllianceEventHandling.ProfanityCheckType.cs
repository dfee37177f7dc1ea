namespace Simulation.Alliances;

public static partial class AllianceEventHandling
{
    /// <summary>The text whose words the server is to check.</summary>
    public enum ProfanityCheckType { Application, Description, Name }
}
