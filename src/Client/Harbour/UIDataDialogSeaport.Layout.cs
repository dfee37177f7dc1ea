/*
 * Builds the seaport dialog's template and its previews. Build makes the shared layout, adds a
 * line for each of the three figures that SetLevelInfos fills later, and returns the root. The
 * previews open it for a sample company, one of them at level 16 with the unlock key already
 * clicked.
 */
using Client.Hud;
using Client.Interface.Navigation;
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Harbour;

public sealed partial class UIDataDialogSeaport
{
    [Preview("harbour-seaport")] private static void ShowUpgrade() => Sample.DataDialog(Sample.Company().Seaports[0], Context.Normal);

    /// <summary>With the longest question before an unlock.</summary>
    [Preview("harbour-seaport-locked")]
    private static void ShowUnlock() =>
        ((UIDataDialogSeaport)Sample.DataDialog(Sample.Company(level: 16).Seaports[0], Context.Normal)).UnlockLevelElement.Button.Click();

    [Template("dialog/Seaport")]
    private static SceneObject Build()
    {
        var dialog = new UIDataDialogSeaport();
        // This also sets the visible counters in GameUIState, but the assignment further down
        // replaces that whole state, so the later value is the one that holds.
        var layout = dialog.CreateLayout("Anchor", dialog.Upgrade, zoom: 0.94f);
        dialog.ShipCapacityField = layout.AddLine("Anchor", Tone.Blue);
        dialog.TradeDealsField = layout.AddLine("MapMarkerRadius", Tone.Teal);
        dialog.MaximumVoyageTokensField = layout.AddLine("TreasureChest", Tone.Orange);
        layout.AddNote().Say("Harbour/SEAPORT_NOTE");

        // The dialog lies over the seaport's panel, which must not be worked meanwhile.
        dialog.GameUIState = GameState.Modal with { VisibleUI = HUDFlags.TopPanelWithTokens };
        // A click beside the dialog hides it.
        layout.Frame.AddBeside(isDimmed: true).Get<Button>()!.Clicked.Bind(dialog.Hide);
        return layout.Root;
    }
}
