using Client.Garage;
using Client.Harbour;
using Client.Overlays;
using Client.Overlays.Icons;
using Client.Overlays.Labels;
using Client.Routes;
using Client.Shopping;
using Client.Views;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Places;

namespace Client.Tutorial.Targets;

/// <summary>Finds the targets that have no key of their own. Each is none while it isn't there.</summary>
internal static class TutorialTargets
{
    /// <summary>The factories that need ingredients begin on this shelf.</summary>
    private const int SecondTier = 1;

    public static UILoopListVehicleSelectorButtonHolder? VehicleCard => UIVehicleSelectorPanel.Current?.LoopList.CurrentSelectedInfo?.ButtonHolder;
    public static UILoopListVehicleSelectorButtonHolder? ShipCard => UIShipSelectorPanel.Current?.LoopList.CurrentSelectedInfo?.ButtonHolder;
    public static Button? FacilityTier => UIGameShop.Current?.tierButtons[SecondTier].Button;
    public static Button? FirstAcceptableDeal => UISeaportPanel.Current?.GetFirstAvailableTD()?.ElementButton.Get<Button>();
    public static Button? SelectedDealAccept => UISeaportPanel.Current?.GetSelectedTD()?.AcceptButton.Get<Button>();

    /// <summary>The first factory that needs anything is the juicery.</summary>
    public static TutorialElementEntity? FirstIngredient => TutorialTrigger.EntityDatabase.UITutorialElements.Values
        .FirstOrDefault(element => element.GetAsSceneObject.IsAlive() && element.GetAsSceneObject.Get<UIOverlaySubIngredient>() is not null);

    /// <summary>In the list of routes.</summary>
    public static Button? AppleRouteStatus => UIRoutesPanel.Current?.LoopList.LoopListView.Shown
        .Select(item => item.Get<UILoopListItemRoute>())
        .FirstOrDefault(row => row?.Data?.Data?.TransportableInfo.Type.Contains("Apples") == true)?.StatusBackground.Button;

    /// <summary>The warning over a factory at which lorries wait for goods. It is a button for this step alone.</summary>
    public static TutorialElementEntity? LendPickUpProblem()
    {
        var warning = UIOverlayManager.Current?.Canvas.Object.GetBelow<UIOverlaySubFacilityProblem>()
            .Find(problem => problem is { IsActiveAndEnabled: true, Problem: FactoryProblem.PickUp });
        if (warning?.Touchable.Object.GetOrAdd<Button>() is not { } button) return null;

        TutorialTrigger.AssignCallBackOnNextStageRemove(button.Destroy);
        return new(button);
    }

    public static TutorialElementEntity? Find(string key) => TutorialTrigger.EntityDatabase.GetDbEntity(key);
    public static TutorialElementEntity? FindByID(string? targetID) => Find(TutorialUtils.IDFromStringKey(targetID));
    public static TutorialElementEntity? FindByName(string? targetID) => Find(TutorialUtils.GetPart(targetID, 1));
    public static TutorialElementEntity? Wrap(Button? button) => button is null ? null : new(button);

    public static Views.Vehicles.Vehicle? FindVehicle(string? targetID) =>
        TutorialTrigger.EntityDatabase.GetDbVehicle(TutorialUtils.GetVehicleKey(targetID))?.ClientScript;

    /// <summary>The key that the target's first part names, or what holds it where the card says so.</summary>
    public static SceneObject? FindKey(UILoopListVehicleSelectorButtonHolder? card, string? targetID) =>
        card?.GetDictBtn(TutorialUtils.GetPart(targetID, 0)) is not { } entry ? null : entry.NotHierarchy ? entry.Btn.Object.Parent : entry.Btn.Object;

    /// <summary>Passes it on, and says so when there is none.</summary>
    public static T? OrComplain<T>(this T? target, string complaint) where T : class
    {
        if (target is null) Logger.LogError(complaint);
        return target;
    }
}
