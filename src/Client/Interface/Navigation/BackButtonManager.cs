namespace Client.Interface.Navigation;

/// <summary>Leads back from screen to screen. There are none yet.</summary>
public static class BackButtonManager
{
    /// <summary>Closes what is open on top, unless it is of the same kind.</summary>
    /// <returns>Whether anything was closed: then the tap was for that.</returns>
    public static bool AllowTransitionOrEscape(Type? handler = null) => false;
}
