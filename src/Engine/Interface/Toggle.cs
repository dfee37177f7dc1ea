/*
 * Keeps a checked state that clicks flip through Activate and code sets directly; both go through
 * IsChecked, which updates the mark before raising Changed.
 */
using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>On or off, changed by a click.</summary>
public sealed class Toggle : Control, IPointerClick
{
    public bool IsChecked
    {
        get;
        set
        {
            // Compared before the field is overwritten, so setting the same value again refreshes
            // the mark but raises nothing.
            var isChange = field != value;
            field = value;
            if (Mark.IsAlive()) Mark.SetActive(value);
            if (isChange) Changed.Raise(value);
        }
    }

    /// <summary>Shown while it is checked.</summary>
    [Optional]
    public SceneObject? Mark
    {
        get;
        set
        {
            field = value;
            // A mark assigned late takes on the present state at once.
            if (value.IsAlive()) value.SetActive(IsChecked);
        }
    }

    public Signal<bool> Changed { get; } = new();

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Primary) Activate();
    }

    internal override void Activate()
    {
        if (IsInteractable) IsChecked = !IsChecked;
    }
}
