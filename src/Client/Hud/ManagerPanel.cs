using Client.Cameras;
using Client.Interface.Dialogs;

namespace Client.Hud;

/// <summary>A list beside the map, for which the HUD's right side makes way and from which the camera follows vehicles.</summary>
public abstract class ManagerPanel<TSelf> : UIDialog<TSelf> where TSelf : ManagerPanel<TSelf>
{
    public override void Show(bool visualize = true)
    {
        if (IsShowingDialog || Tweener!.IsTweening) return;

        base.Show(visualize);
        ResourceUIHandler.Current?.MoveRightSide(Tweener);
    }

    public override void Hide(bool visualize = true)
    {
        // whoever closes it just in case must not take the HUD from another side
        if (!IsVisible || Tweener!.IsTweening) return;

        base.Hide(visualize);
        Leave();
    }

    public override void InstantHide(bool visualize = true)
    {
        base.InstantHide(visualize);
        Leave();
    }

    private void Leave()
    {
        CameraScript.Current?.StopFollowVehicle();
        ResourceUIHandler.Current?.ReturnRightSide(Tweener!);
    }
}
