/*
 * Decides in CheckElementVisibility, through GetOffer, whether a factory's key is shown and
 * whether it may be used, and stores both answers. The click methods rely on the stored
 * IsInteractable and do nothing without it. A key that is shown but not usable gets the level
 * shield, with its text from GetLevelText.
 */
using Client.EntityDialogs;
using Client.Overlays.Elements;
using Client.Placement.Buildings;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Places;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Overlays.Buttons;

/// <summary>An action key under a selected factory. Shortly before the player may use it, it is grey and tells its level.</summary>
public sealed class UIOverlaySubFacilityDialogButton : UIOverlaySubElement<UIOverlayFacility>
{
    public UIDataDialogBase.Context ContextToUse;
    public SceneObject LevelParent = null!;
    public Label LevelText = null!;

    public bool IsInteractable { get; private set; }
    public Button Button => field ??= Get<Button>()!;

    private FacilityData Facility => Overlay.OverlayData.Data;

    /// <summary>
    /// Without a selection, or for a route, the default answer is (false, false), which switches
    /// the shield off as well.
    /// </summary>
    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        (IsVisible, IsInteractable) = Overlay.IsSelected && data.Type != ElementSourceType.Route ? GetOffer() : default;
        Button.Interactable = IsInteractable;
        var isLocked = IsVisible && !IsInteractable;
        LevelParent.SetActive(isLocked);
        if (isLocked) LevelText.Text = GetLevelText(ContextToUse);
    }

    /// <summary>
    /// For a move it is the first upgrade level that is movable with coins; if there is none, the
    /// text stays empty.
    /// </summary>
    public string GetLevelText(UIDataDialogBase.Context context) => context switch
    {
        UIDataDialogBase.Context.Normal => LocalizationHelper.FormatInt(Parameters.Current.FacilityUpgradeAvailableLevel),
        UIDataDialogBase.Context.Move when Facility.GetUpgradeLevelInfos().Find(level => level.MovableWithCoins) is { } first =>
            LocalizationHelper.FormatInt(first.Level),
        _ => "",
    };

    public void OpenDialog()
    {
        if (IsInteractable) UIOverlayManager.Current?.ShowDialog(Overlay.OverlayData, ContextToUse);
    }

    public void MoveFactory()
    {
        if (IsInteractable) OverlayActions.StartMoving(() => Placeable.FacilityRelocate(Facility));
    }

    public void InvestInFactory()
    {
        if (!IsInteractable) return;
        UIOverlayManager.Current?.HideDialog();
        UIFacilityUpgradeDialog.Current?.Open(Facility);
    }

    private (bool IsShown, bool IsUsable) GetOffer()
    {
        var rules = Parameters.Current;
        // Zero or less once the level is reached. Say upgrades begin at level 10 with an offset of
        // 2: at level 7 the result is 3 and the key is hidden, at 8 it is 2 and the key is grey,
        // at 10 it is 0 and the key works.
        var levelsToGo = rules.FacilityUpgradeAvailableLevel - Facility.Sandbox.Player!.LevelInfo.Level;
        return ContextToUse switch
        {
            UIDataDialogBase.Context.Normal => (levelsToGo <= rules.FacilityUpgradeVisibleOffset, levelsToGo <= 0),
            UIDataDialogBase.Context.Remove => (rules.AllowBuildingRemoval, rules.AllowBuildingRemoval),
            UIDataDialogBase.Context.Move => (levelsToGo <= 0, rules.FacilityMovable),
            _ => default,
        };
    }
}
