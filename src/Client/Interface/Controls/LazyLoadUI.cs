using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Fades in once it has its pictures.</summary>
public class LazyLoadUI : Component
{
    protected const float FadeSeconds = 0.1f;

    public UiGroup canvasGroup = null!;

    public void FadeIn()
    {
        if (IsAssigned(canvasGroup, "CanvasGroup")) canvasGroup.FadeTo(1, FadeSeconds);
    }

    /// <summary>Logs what the layout forgot.</summary>
    protected static bool IsAssigned(Component? part, string name)
    {
        if (part.IsAlive()) return true;
        Logger.LogError($"{name} is not assigned in the inspector!");
        return false;
    }
}
