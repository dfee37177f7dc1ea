using Client.Cameras;
using Client.Interface.Dialogs;

namespace Client.Hud;

/// <summary>A list beside the map, for which the HUD's right side makes way and from which the camera follows vehicles.</summary>
public abstract class ManagerPanel<TSelf> : UIDialog<TSelf> where TSelf : ManagerPanel<TSelf>
{
    protected void Leave()
    {
        CameraScript.Current?.StopFollowVehicle();
        ResourceUIHandler.Current?.ReturnRightSide(Tweener!);
    }
}
