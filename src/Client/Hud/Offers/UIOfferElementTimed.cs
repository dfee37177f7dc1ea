using Client.Hud.Icons;
using Client.Shopping;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Shopping;

namespace Client.Hud.Offers;

/// <summary>Counts down the time in which notes come doubled.</summary>
public sealed class UIOfferElementTimed : OfferSlot
{
    public const float UpdateFreqSec = 1;

    private static readonly Sprite Icon = new(Part.SignName("Numeric2BoxMultiple", Tone.Orange));

    public TimePlate Timer = null!;

    private OfferData? _offer;
    private Metronome _updateTimer = new(UpdateFreqSec);

    public static UIOfferElementTimed Create(Spot column)
    {
        var slot = Create<UIOfferElementTimed>(column, "Hud/DOUBLE_OFFER");
        // near the window's edge, a long time has room on its left only
        slot.Timer = TimePlate.Create(slot).At(Alignment.LowerRight, -12, -17);
        slot.Timer.SetActive(true);
        slot.IconImage.At(Alignment.MiddleCenter, 0, -3, 38, 38);
        return slot;
    }

    public static void OnElementTapped()
    {
        if (PlayerData.Client?.Offers.IsActive(Parameters.OfferType.DoublePurchaseValue) == true)
            ResourceUIHandler.ShowTab(CardType.HC, "HardCurrencyHUD");
    }

    public void SetData(OfferData? offer)
    {
        _offer = offer;
        if (offer is null) Clear();
        else Fill(Icon, id: "", OnElementTapped);
        Draw();
    }

    protected override void OnLanguageChanged() => Draw();

    // Only the tick asks for a refresh: at exactly zero the offer still counts as active, and would be drawn without end.
    protected override void OnFrame()
    {
        if (!_updateTimer.Advance()) return;

        Draw();
        if (_offer is null || _offer.Remaining().IsPositive) return;

        UIGameShop.Current?.Refresh();
        ResourceUIHandler.Current?.Refresh();
    }

    private void Draw()
    {
        if (_offer is not null) Timer.Write(_offer.Remaining());
    }
}
