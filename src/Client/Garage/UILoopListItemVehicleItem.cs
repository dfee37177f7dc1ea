/*
 * Shows a vehicle in a strip and ties its selection to the map. Selecting it opens the context
 * menu, then marks the route and lets the camera follow the vehicle if it has one; deselecting
 * undoes this.
 */
using Client.Cameras;
using Client.Overlays;
using Client.Tutorial;
using Client.Views;
using Engine.Scenes;

namespace Client.Garage;

/// <summary>A vehicle in a strip, without its name.</summary>
public sealed partial class UILoopListItemVehicleItem : UILoopListItemVehicleBase
{
    public SceneObject EmptyParentGo = null!, ActiveParentGo = null!;

    public void InitItem(UIVehicleData item, Action<UILoopListItemVehicleBase> onTapped)
    {
        InitItem(item);
        OnTapped = onTapped;
    }

    public override void SetItemData(UIVehicleData item, int index)
    {
        base.SetItemData(item, index);
        ActiveParentGo.SetActive(item.Data is not null);
        EmptyParentGo.SetActive(item.Data is null);
    }

    public override void UpdateSelection(UIVehicleData item, bool visualize)
    {
        base.UpdateSelection(item, visualize);
        // The tutorial's state is read just here, so the button changes with the next selection
        // update.
        Button.Interactable = !TutorialTrigger.IsActive;
    }

    public override void Select(bool visualize)
    {
        // Registering comes before the check, so the back key also clears the selection of an
        // empty place.
        Register(visualize);
        if (Data?.Data is not { } vehicle) return;

        DoContextMenu?.Invoke(Data, this);
        // a parked vehicle is nowhere on the map
        if (vehicle.Route is not { } route) return;
        UIOverlayManager.Current?.SelectRoute(route, vehicle, playSound: false);
        if (vehicle.ClientScript is { } view) CameraScript.Current?.StartFollowVehicle(view.Object);
    }

    public override void Deselect(bool visualize)
    {
        Unregister(visualize);
        RemoveContextMenu?.Invoke();
        CameraScript.Current?.StopFollowVehicle();
        // The route stays selected, but with null in place of the vehicle.
        if (Data?.Route is { } route) UIOverlayManager.Current?.SelectRoute(route, null, playSound: false);
    }
}
