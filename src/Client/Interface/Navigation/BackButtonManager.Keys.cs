using Client.Interface.Dialogs;
using Client.Tutorial;
using Engine.Interface;
using Engine.Pointing;
using Engine.Typing;

namespace Client.Interface.Navigation;

// Escape is a step back, Enter the answer to the dialog on top.
public sealed partial class BackButtonManager
{
    // What had the keyboard at the end of the last frame: a field lets go of it as soon as Escape or Enter goes down.
    private bool _wasTyping, _wasFocused;
    private bool _escapeLeavesField;

    protected override void OnFrame()
    {
        if (Keyboard.IsPressed(Key.Escape)) _escapeLeavesField = _wasTyping;
        if (Keyboard.IsReleased(Key.Escape) && !_escapeLeavesField) Escape();
        if (Keyboard.IsPressed(Key.Enter) && !_wasTyping && !_wasFocused) (Top as UIDialog)?.PressMainButton();
    }

    protected override void OnAfterWorld() =>
        (_wasTyping, _wasFocused) = (Selection.Current?.Get<ITextInput>() is not null, Selection.Current?.Get<Control>() is { IsFocused: true });

    private void Escape()
    {
        if (!TutorialTrigger.IsActive && !NavigateBack() && Top is null) ExitGame();
    }
}
