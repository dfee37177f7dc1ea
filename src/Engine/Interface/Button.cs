using Engine.Pointing;
using Engine.Scenes;
using Engine.Typing;

namespace Engine.Interface;

public sealed class Button : Control, IPointerClick, ITextInput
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

    void ITextInput.OnKey(KeyPress press)
    {
        if (IsFocused && !press.IsRepeat && press.Key is Key.Enter or Key.Space) Click();
    }

    void ITextInput.OnText(string text) { }
    void ITextInput.OnComposing(string text) { }
}
