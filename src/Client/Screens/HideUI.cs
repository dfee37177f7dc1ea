namespace Client.Screens;

/// <summary>Hides all of the interface, so that the player sees only the country.</summary>
public static class HideUI
{
    /// <returns>Whether it was hidden and comes back: then the tap was for that.</returns>
    public static bool SafeResume() => false;
}
