using Client.Widgets;
using Simulation.Localization;

namespace Client.Interface.Controls;

/// <summary>The small red key that empties a shelf of a warehouse.</summary>
public sealed class ClearConfirmElement : ConfirmElement
{
    public override string TooltipText => Texts.Translate("General/WAREHOUSE_SLOT_CONFIRM_CLEAR_TEXT");

    public static ClearConfirmElement Create(Spot parent) =>
        Attach(Key.CreateSquare(parent, Tone.Red, "Delete").Sized(36, 34).Button, new ClearConfirmElement());
}
