using Engine.Pointing;

namespace Client.Interface.Navigation;

/// <summary>Hides all of the interface, so that the player sees only the country.</summary>
public static class HideUI
{
    /// <summary>Seconds between two taps on the ground that hide it, or bring it back.</summary>
    public const float DoubleTapThreshold = 0.5f;

    public static void Toggle(PointerEvent tap) { }

    /// <returns>Whether it was hidden and comes back: then the tap was for that.</returns>
    public static bool SafeResume() => false;
}
