using Engine.Cameras;
using Engine.Scenes;

namespace Engine.Sound;

/// <summary>Where the player hears from, and what plays for him.</summary>
public static class Ears
{
    public static ISpeaker Speaker { get; set; } = new SilentSpeaker();

    /// <summary>The first camera, unless somebody else listens.</summary>
    public static SceneObject? At
    {
        get => field.IsAlive() ? field : Camera.All.Count > 0 ? Camera.All[0].Object : null;
        set;
    }

    internal static void Reset() => (Speaker, At) = (new SilentSpeaker(), null);
}
