/*
 * Describes a key that bears only a text. A panel copies the template from GetTemplate and hands
 * the copy to IniButton, which writes the text, binds the click and colours the key.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.PanelKit;

public sealed class QelLibUISimpleButtonParam : QelLibUIParamBase
{
    public Term? ButtonText;

    /// <summary>The key takes something away for good, whatever its tone.</summary>
    public bool Deletes;

    public override bool TakesEnter => !Deletes;

    public override Template GetTemplate() => ObjectParams.Current.ButtonText!;

    public override void IniButton(SceneObject btn, Action? additionalClickAction)
    {
        var parts = btn.Get<QelLibBtnText>()!;
        parts.Text.Say(ButtonText);
        // Click runs the key's own deed first and the panel's after it.
        parts.Button.Clicked.Add(() => Click(additionalClickAction));
        Paint(btn);
    }
}
