/*
 * Wraps a key that stands for a channel and remembers whether it is marked; SetData gives it text,
 * action and mark, and may be called again for other contents.
 */
using Client.Interface.ContextMenus;
using Client.Widgets;
using Engine.Scenes;

namespace Client.Chat;

/// <summary>The key of one channel.</summary>
public sealed class UIChatLanguageButton : Component
{
    public Key Btn = null!;

    private bool _selectedState;

    public static UIChatLanguageButton Create(Spot parent, string sign = "")
    {
        var key = Key.Create(parent, Tone.Blue, sign: sign);
        return key.Object.Add(new UIChatLanguageButton { Btn = key });
    }

    public void SetData(string text, Action onClick, bool selected)
    {
        Btn.Text = text;
        SetSelectedState(selected);
        UIContextMenuBase.ActionToButton(Btn.Button, () =>
        {
            // The action goes first, because it may clear the marks of all keys, this one
            // included.
            onClick();
            SetSelectedState(true);
        });
    }

    public void SetSelectedState(bool state)
    {
        _selectedState = state;
        UpdateAppearance();
    }

    public void UpdateAppearance() => Btn.IsChosen = _selectedState;
}
