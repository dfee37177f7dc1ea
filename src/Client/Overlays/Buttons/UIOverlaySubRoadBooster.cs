/*
 * Brings the booster pop-up to a selected road and fills it with three offers for that road. Each
 * visibility check of a selected road ends in ShowBooster, which sets the data first and then
 * shows the pop-up here. Subclasses can replace Datas and ShowBooster and keep the check.
 */
using Client.Overlays.Elements;
using Client.Sounds;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Roads;
using Simulation.Sounds;

namespace Client.Overlays.Buttons;

/// <summary>Where the booster for one road stands while that is selected.</summary>
public class UIOverlaySubRoadBooster : UIOverlaySubElement<UIOverlayRoad>
{
    public virtual UIOverlayGenericBooster.BoosterDataElements[] Datas
    {
        get
        {
            var (rules, send) = (Parameters.Current, Road.Sandbox.SendEvent);
            return
            [
                Offer(rules.RoadSpeedBoosterDurationShort, rules.RoadSpeedBoosterNotesPriceShort, send.TryRoadSpeedBoosterPurchaseShort),
                Offer(rules.RoadSpeedBoosterDurationMedium, rules.RoadSpeedBoosterNotesPriceMedium, send.TryRoadSpeedBoosterPurchaseMedium),
                Offer(rules.RoadSpeedBoosterDurationLong, rules.RoadSpeedBoosterNotesPriceLong, send.TryRoadSpeedBoosterPurchaseLong),
            ];
        }
    }

    protected RoadData Road => Overlay.OverlayData.Data;

    /// <summary>
    /// It counts as visible even when unselected; only ContextActive follows the selection.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        (IsVisible, ContextActive) = (true, Overlay.IsSelected);
        if (Overlay.IsSelected && UIOverlayManager.Current is { } overlays) ShowBooster(overlays);
    }

    protected virtual void ShowBooster(UIOverlayManager overlays)
    {
        // Checks can repeat while the pop-up is asking here, and new data would then replace the
        // offer in question.
        if (overlays.Booster.IsAskingAt(this)) return;

        // The pop-up calls these functions later, so they keep the road for which it was opened.
        var road = Road;
        overlays.Booster.SetData(
            Datas, () => road.HasBoostActive, () => road.RemainingBoostInterval.ToStringLocalizedReadable(),
            static () => Texts.Translate("General/ROAD_BOOSTER_NAME"), static () => Texts.Translate("General/ROAD_BOOSTER_DESC"));
        overlays.Booster.Show(this, singleBooster: true);
    }

    private UIOverlayGenericBooster.BoosterDataElements Offer(QelTimespan length, int notes, Func<RoadData, bool> tryBuy) =>
        new(length, () => notes, () =>
    {
        // The sound follows only a purchase that was accepted.
        if (tryBuy(Road)) AudioManager.Current?.PlayOneShot(UIAudioTypes.BoostRoad);
    });
}
