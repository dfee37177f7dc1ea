using Client.Cameras;
using Client.EntityDialogs;
using Client.Flows;
using Client.Views.Roads;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Vehicles;

namespace Client.Overlays;

// The small dialogs of things on the map. That of a view class X is a copy of the template "dialog/X", made when it's first needed.
public sealed partial class UIOverlayManager
{
    private const int RoadSpots = 20;
    private const float PlaqueAbove = 100;

    /// <summary>The size of a plaque with a margin.</summary>
    private static readonly Vector2 PlaqueRoom = new(800, 600);

    private readonly Dictionary<Type, UIDataDialogBase> _dialogTemplatePairs = [];
    private UIDataDialogBase? _dataDialog;

    private static UiRect DialogParent => UIManager.Instance.DataDialogParent;

    /// <summary>Beside the thing, which the player wants to see while he decides.</summary>
    public void ShowDialog(IOverlayData data, UIDataDialogBase.Context context) =>
        ShowDialog(data, FindPlaceBeside(data), Vector2.One, null, null, null, context);

    /// <summary>In the part of the screen that ends at an anchor.</summary>
    public void ShowDialog(
        IOverlayData data, Vector2 position, Vector2 anchorMax, Action? onHide, Action? action1, Action? action2, UIDataDialogBase.Context context) =>
        ShowDialog(data.GetType(), dialog => dialog.SetData(data), position, anchorMax, (onHide, action1, action2), context);

    /// <summary>The same for the offer to trade a repaired vehicle in.</summary>
    public void ShowBrokenVehicleUpgradeDialog(
        RepairedVehicleUIVehicleData data, Vector2 position, Vector2 anchorMax, Action? onHide, Action? action1, Action? action2,
        UIDataDialogBase.Context context) =>
        ShowDialog(data.GetType(), dialog => dialog.SetOffer(data), position, anchorMax, (onHide, action1, action2), context);

    /// <returns>Whether one was closed that keeps the selection as it is.</returns>
    public bool HideDialog()
    {
        var dialog = _dataDialog;
        _dataDialog = null;
        if (dialog is not { IsVisible: true }) return false;

        var blocksDeselection = dialog.BlockDeselectIfVisible;
        dialog.Hide();
        return blocksDeselection;
    }

    public void RefreshDialog()
    {
        if (_dataDialog is { IsVisible: true }) _dataDialog.Refresh();
    }

    /// <summary>The server has answered what the dialog of a view class asked. One that is closed is written anew when it's next opened.</summary>
    public void ReleasePending(Type type)
    {
        if (!_dialogTemplatePairs.TryGetValue(type, out var dialog)) return;
        dialog.StopPending();
        if (dialog.IsVisible) dialog.Refresh();
    }

    public UIDataDialogBase? DetermineDialogTemplate(Type type)
    {
        if (_dialogTemplatePairs.TryGetValue(type, out var known)) return known;
        if (Templates.Load($"dialog/{type.Name}") is { } template)
            return _dialogTemplatePairs[type] = template.Copy(DialogParent.Object).Get<UIDataDialogBase>()!;

        Logger.LogError("There is no dialog for", type.Name);
        return null;
    }

    /// <summary>In the middle, or at the side where least of the thing lies behind the dialog.</summary>
    private static Vector2 FindPlaceBeside(IOverlayData data)
    {
        if (CameraScript.Current?.MainCamera is not { } camera) return Vector2.Zero;

        var scale = DialogParent.Canvas!.ScaleFactor;
        IEnumerable<Vector3> spots = data is RoadSpline road
            ? Enumerable.Range(0, RoadSpots + 1).Select(spot => road.GetWorldPoint((float)spot / RoadSpots))
            : [data.WorldPosition];
        var points = spots.Select(spot => (WorldToScreenPointProjected(camera, spot) - Screen.Size / 2) / scale)
            .Where(point => MathF.Abs(point.X) < Screen.Size.X / 2 / scale && MathF.Abs(point.Y) < Screen.Size.Y / 2 / scale).ToList();
        var aside = Screen.Size.X / 2 / scale - PlaqueRoom.X / 2;
        float[] places = [0, aside, -aside];
        return new(places.MinBy(CountHidden), 0);

        int CountHidden(float place) => points.Count(point =>
            MathF.Abs(point.X - place) < PlaqueRoom.X / 2 && MathF.Abs(point.Y - PlaqueAbove) < PlaqueRoom.Y / 2);
    }

    private void ShowDialog(
        Type type, Action<UIDataDialogBase> fill, Vector2 position, Vector2 anchorMax, (Action?, Action?, Action?) callbacks, UIDataDialogBase.Context context)
    {
        HideDialog();
        if (DetermineDialogTemplate(type) is not { } dialog) return;

        UIManager.Instance.Object.ToFront();
        dialog.SetPosition(position);
        dialog.SetContext(context);
        fill(dialog);
        (dialog.OnHide, dialog.Action1, dialog.Action2) = callbacks;
        dialog.Show();
        (DialogParent.AnchorMax, DialogParent.SizeDelta) = (anchorMax, Vector2.Zero);
        _dataDialog = dialog;
    }
}
