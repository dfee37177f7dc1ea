using Client.Interface.Dialogs;
using Client.Overlays;
using Client.PanelKit;
using Client.Tutorial;
using Engine.Interface;
using Engine.Typing;

namespace Client.Flows;

// Escape is a step back, and the way out of the game where there is none.
public sealed partial class BackButtonManager
{
    // As it was at the end of the last frame: a field lets go of the keyboard as soon as Escape goes down.
    private bool _wasTyping;
    private bool _escapeLeavesField;

    protected override void OnFrame()
    {
        if (Keyboard.IsPressed(KeyboardKey.Escape)) _escapeLeavesField = _wasTyping;
        if (ComeBack() || !Keyboard.IsReleased(KeyboardKey.Escape) || _escapeLeavesField || TutorialTrigger.IsActive) return;

        // a second step in a row is for the next screen, and never the way out
        if (Top is UIDialog closing && closing.TryEndHide() && Top is null) return;
        if (NavigateBack() || Top is not null || HideUI.SafeResume()) return;
        // some picks on the map open no panel, and Mira speaks over the bare map, too
        if (QelLibUIManager.Instance?.DialogPanel.GoOn() != true && UIOverlayManager.Current?.ForgetPick() != true) ExitGame();
    }

    // Not the selection: a field that doesn't work may be selected, but takes no keys.
    protected override void OnAfterWorld() => _wasTyping = TextField.Edited is not null;
}
