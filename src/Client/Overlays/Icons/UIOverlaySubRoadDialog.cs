/*
 * Puts a key for one dialog context under the selected road, with a shield that shows the level
 * needed while the key is locked. CheckElementVisibility works out the lock and stores it, and
 * OpenDialog relies on that stored result.
 */
using Client.EntityDialogs;
using Client.Overlays.Elements;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Places;

namespace Client.Overlays.Icons;

/// <summary>A key under the selected road. The country's own roads can be removed only from the level that its shield shows.</summary>
public sealed class UIOverlaySubRoadDialog : UIOverlaySubElement<UIOverlayRoad>
{
    public UIDataDialogBase.Context ContextToUse;
    public Button Button = null!;
    public SceneObject LevelParent = null!;
    public Label LevelText = null!;

    /// <summary>
    /// False until the first check on a selected road, so a click before that opens nothing.
    /// </summary>
    [NotAuthored] public bool IsInteractable { get; private set; }

    public static UIOverlaySubRoadDialog Create(Spot keys, UIDataDialogBase.Context context)
    {
        var key = OverlayTemplates.CreateActionKey(keys, context);
        var shield = OverlayLayout.LevelLock(key);
        var part = new UIOverlaySubRoadDialog { ContextToUse = context, Button = key.Button, LevelParent = shield.Object, LevelText = shield.Number };
        return key.Calling(part.OpenDialog).Object.Add(part);
    }

    /// <summary>
    /// Only Remove can be locked; every other context is open on any road.
    /// </summary>
    public static bool GetInteractable(UIOverlayRoad road, UIDataDialogBase.Context context) =>
        context != UIDataDialogBase.Context.Remove || road.OverlayData.Data.IsRemovable;

    /// <summary>
    /// Empty when the key is usable, since the shield is hidden then.
    /// </summary>
    public static string GetLevelText(UIOverlayRoad road, UIDataDialogBase.Context context) =>
        GetInteractable(road, context) ? "" : LocalizationHelper.FormatInt(road.OverlayData.Data.LevelInfo.UnlockPlayerLevel);

    public override void CheckElementVisibility(UIOverlayElementVisibilityData data)
    {
        IsVisible = Overlay.IsSelected;
        // An unselected road keeps its old key state, which is worked out again once it is
        // selected.
        if (!IsVisible) return;

        Button.Interactable = IsInteractable = GetInteractable(Overlay, ContextToUse);
        LevelParent.SetActive(!IsInteractable);
        LevelText.Text = GetLevelText(Overlay, ContextToUse);
    }

    public void OpenDialog()
    {
        if (!IsInteractable) return;

        var manager = UIOverlayManager.Instance;
        // Both booster elements are switched off before the dialog opens.
        manager.Booster.ToggleElements(false);
        manager.AllBooster.ToggleElements(false);
        manager.ShowDialog(Overlay.OverlayData, ContextToUse);
    }
}
