using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Settings for its object and everything below. Groups inside groups add up.</summary>
public sealed class UiGroup : Component
{
    /// <summary>Multiplied with that of each graphic.</summary>
    public float Alpha { get; set => field = Maths.Clamp01(value); } = 1;

    /// <summary>Off, buttons and other controls don't work. Pointer handlers still hear events.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (Object is null) return;
            foreach (var control in Object.GetBelow<Control>().ToArray()) control.RefreshState();
        }
    } = true;

    /// <summary>Off, pointers go through to what lies behind.</summary>
    public bool BlocksHits { get; set; } = true;

    /// <summary>Whether controls on an object work, as far as groups above have a say.</summary>
    internal static bool AllowsControls(SceneObject at)
    {
        for (var above = at; above is not null; above = above.Parent)
            if (above.Get<UiGroup>() is { Interactable: false, Enabled: true }) return false;
        return true;
    }
}
