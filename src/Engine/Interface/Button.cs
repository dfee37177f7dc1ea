using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Interface;

public sealed class Button : Control, IPointerClick
{
    public Signal Clicked { get; } = new();

    /// <summary>As if it had been clicked; nothing happens while it doesn't work.</summary>
    public void Click()
    {
        if (IsInteractable) Clicked.Raise();
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Primary) Click();
    }

    internal override void Activate() => Click();
}
