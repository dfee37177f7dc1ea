/*
 * Shows the unlock level as a figure and in a tooltip while Overlay.IsUnlockedByLevel is false;
 * CheckElementVisibility keeps that test in ContextActive, and UpdateVisibility joins it with
 * hasContext.
 */
using Client.Interface.Tooltips;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Overlays.Labels;

/// <summary>The level that the player needs before he can do anything here.</summary>
public sealed class UIOverlaySubLevelLocked : UIOverlaySubElement<UIOverlayElementBase>
{
    public Label LevelLabel = null!;
    public GenericTextProvider TextProvider = null!;

    public override bool AllowContinuousUpdate => true;

    public override void Refresh()
    {
        TextProvider.Text = Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", Overlay.LevelUnlock).Text;
        LevelLabel.Text = LocalizationHelper.FormatInt(Overlay.LevelUnlock);
    }

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data) => ContextActive = !Overlay.IsUnlockedByLevel;
    public override void UpdateVisibility(bool hasContext) => SetVisibility(hasContext && ContextActive);

    /// <summary>
    /// Both texts are stored as finished strings, so a change of language has to build them again.
    /// </summary>
    protected override void OnLanguageChanged() => Refresh();
}
