using Client.Interface.Controls;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.PanelKit;

/// <summary>A key with a price in notes, which wants two clicks. Its tone is that of the money.</summary>
public sealed class QelLibUIButtonIAPParam : QelLibUIParamBase
{
    public Term? ButtonTextKey;
    public int Price;

    public override Template GetTemplate() => ObjectParams.Current.ButtonIAP!;

    public override void IniButton(SceneObject btn, Action? additionalClickAction)
    {
        var element = btn.Get<UIIAPElement>()!;
        element.LabelText.Say(ButtonTextKey);
        OnButtonClick += additionalClickAction;
        element.SetElement(OnButtonClick, Price);
    }
}
