/*
 * Shows the price still open for a ruin and pays it on a click. SetOverlay sets the tone, sign and
 * text from the price, and CheckElementVisibility decides when the key is seen.
 */
using Client.Flows;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Places;
using Simulation.Players;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Buttons;

/// <summary>The coins that are still to be paid for the ruin.</summary>
public sealed class UIOverlaySubPriceEntityContainer : UIOverlaySubElement<UIOverlayEntityContainer>
{
    private const int DigitsInFull = 5;

    public Key Key = null!;
    public Label CurrencyLabel = null!;

    private EntityContainerData Ruin => Overlay.OverlayData.Data;

    public override void SetOverlay(UIOverlayEntityContainer overlay)
    {
        var price = Ruin.RequiredPrice;
        Key.Tone = price.Currency == Currency.Notes ? Tone.Purple : Tone.Green;
        // A price without a sprite gives an empty name, not a null.
        Key.ShowSign(price.GetSprite()?.Name ?? "");
        CurrencyLabel.Say(Term.Of("Harbour/CLEAR_SITE_PARAM_0", Term.Of(() => LocalizationHelper.FormatBigLong(price.Amount, DigitsInFull))));
    }

    /// <summary>
    /// An amount of 0 hides the key, so it goes once nothing is left to pay. It also needs the
    /// unlocking level, no placement under way and an undefined source type.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => IsVisible = ContextActive =
        Ruin.RequiredPrice.Amount > 0 && Overlay.IsUnlockedByLevel && !UIManager.IsPlacementActive && data.Type == ElementSourceType.Undefined;

    public void OnElementClick() => Ruin.PayRequirement();
}
