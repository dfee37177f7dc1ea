using Client.Interface.Controls;
using Client.Widgets;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Shopping.Cards;

/// <summary>The key of a card that a video pays for.</summary>
public sealed class UIConfirmElementCard : ConfirmElement
{
    public Key Target = null!;

    public static UIConfirmElementCard Create(Spot card)
    {
        var key = Key.Create(card, Tone.Blue);
        return Attach(key.Button, new UIConfirmElementCard { Target = key });
    }

    /// <summary>A player who has subscribed against videos is promised none.</summary>
    public override void Show()
    {
        base.Show();
        if (PlayerData.Client is not { HasNoAdsSubscription: true }) return;

        Target.Text = Texts.Translate("General/GET_NOW");
        Target.ShowSign("Gift");
    }
}
