/*
 * Describes a key that offers a film: IniButton fills a copy of the ad template with the caption,
 * the placement and the click, while QelLibBtnAds on that copy decides when it can be clicked.
 */
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Rewards;

namespace Client.PanelKit;

public sealed class QelLibUIButtonAdParam : QelLibUIParamBase
{
    public Term? ButtonText;
    public RewardedPlacement Placement;

    public override Template GetTemplate() => ObjectParams.Current.ButtonAds!;

    public override void IniButton(SceneObject btn, Action? additionalClickAction)
    {
        var parts = btn.Get<QelLibBtnAds>()!;
        parts.Text.Say(ButtonText);
        parts.Button.Clicked.Add(() => Click(additionalClickAction));
        parts.Placement = Placement;
        Paint(btn);
    }
}
