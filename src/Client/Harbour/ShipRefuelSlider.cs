/*
 * Lets the player choose an amount of fuel on the shared slider panel and sends it as a refuel
 * event. Show fills the panel for the whole missing amount, FollowSlider rewrites the price and
 * the voyage text as the slider moves, and Refuel sends the chosen amount, hides the panel and
 * tells the caller.
 */
using Client.Hud;
using Client.PanelKit;
using Client.Sounds;
using Client.Widgets;
using Simulation.Catalog;
using Simulation.Catalog.Designs;
using Simulation.Harbour;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Harbour;

/// <summary>Asks how much fuel a ship takes on board, and tells what that means for its voyage.</summary>
public sealed class ShipRefuelSlider(ShipData ship, Action onRefuelled)
{
    private static QelLibUISliderPanel Panel => QelLibUIManager.Instance.SliderPanel;

    public void Show()
    {
        // This is the slider's upper end and its starting value, so the texts are first written
        // for a full tank.
        var missing = ship.MaxFuel - ship.CurrentFuel;
        Panel.SetData(new()
        {
            TitleKey = Term.Of("General/REFUEL_TARGET_PARAM_0", Term.Of(ship.TypeInfo.GetLocalizedName)),
            HeaderKey = "General/REFUEL_SLIDER_INFO",
            SubHeaderKey = DescribeVoyage(missing),
            SliderMin = 1,
            SliderMax = missing,
            SliderDefValue = missing,
            SliderPaddleIcon = ObjectParams.Current.GetButtonSliderPaddle(UniversalButtonType.Purple),
            SimpleButtonLeft = new()
            {
                ButtonText = DescribeKey(missing),
                Animator = ObjectParams.Current.GetButtonAnimator(UniversalButtonType.Purple),
                OnButtonClick = Refuel,
            },
        });
        // The panel is shared, so its handler is set at each showing to follow this ship.
        Panel.OnSliderValueUpdate = FollowSlider;
        Panel.Show(HUDFlags.ResourcesWithTokens, HUDDisplayInfo.State.ShownAlt);
    }

    private static Term DescribeKey(int amount) =>
        Term.Of("General/REFUEL_AMOUNT_PARAM_0", LocalizationHelper.GetPriceWithIcon(Price.NewFuelPrice(amount)));

    /// <summary>
    /// Null, when the ship has no voyage to a trade city, leaves the line without a text.
    /// </summary>
    private Term? DescribeVoyage(int amount)
    {
        if (ship.Voyage?.TradeCity is not { } city) return null;

        // Positive means too little, negative means spare. With 50 required and 20 on board,
        // adding 30 gives 0 and the need is met, 40 gives -10 and tells of 10 extra, and 10 gives
        // 20 still missing.
        var lacking = city.FuelRequirement - ship.CurrentFuel - amount;
        if (lacking == 0) return "General/REFUEL_TRADE_DEAL_REQ_MET";
        return lacking < 0
            ? Term.Of("General/REFUEL_TRADE_DEAL_EXTRA_PARAM_0", -lacking)
            : Term.Of("General/REFUEL_TRADE_DEAL_REQ_MISS_PARAMS_01", lacking, Term.Of(city.GetLocalizedName));
    }

    private void FollowSlider()
    {
        var amount = Panel.GetCurrentValue;
        // The pitch rises with the amount, 50 giving 0.5, and the sounds are limited to 20 a
        // second while the slider is dragged.
        AudioManager.Current?.BufferAudioEvent("Tap", pitch: amount / 100f, eventsPerSec: 20);
        Panel.ButtonLeftText.Say(DescribeKey(amount));
        Panel.SubHeader.Say(DescribeVoyage(amount));
    }

    private void Refuel()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.ShipRefuel);
        // The value is read from the panel before it is hidden.
        ship.Sandbox.SendEvent.ShipRefuel(ship, Panel.GetCurrentValue);
        Panel.Hide();
        onRefuelled();
    }
}
