using Client.Views.Roads;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Client.Views.Buildings;

/// <summary>Shows a place where vehicles stop: its look, and the yard between it and its road.</summary>
public abstract class Building<T> : DataChildComponent where T : SandboxDataChildFacility
{
    private int _lastLevel = -1;

    [NotAuthored] public T Data { get; protected set; } = null!;

    public override Vector3 FocusWorldPosition => FocusBeside;

    public override SandboxDataChildEntity GetData() => Data;
    public override void PointerSelect() { }

    public virtual void UpdateLoadingStation() => UpdateLoadingStation(1);

    /// <param name="level">How many vehicles can stop there at once.</param>
    public void UpdateLoadingStation(int level)
    {
        if (level == _lastLevel && LoadingStation.IsAlive())
        {
            Pave();
            return;
        }
        _lastLevel = level;
        if (Data.RoadConnections.Count == 0) return;

        DestroyLoadingStation();
        LoadingStation = RoadLoadingStation.Take(level);
        UpdateLoadingStationTransform();
        Pave();
        GrayoutHelper.ResetRenderers();
    }

    /// <summary>How it is turned is up to its road.</summary>
    public virtual void UpdatePositionRotation() => Object.LocalPosition = Data.Position;

    public void Delete() => Object.Destroy();

    /// <summary>A copy of the view's template, for a thing of the model.</summary>
    protected static TView Create<TView>(Template? template, T data, SceneObject? parent, string name) where TView : Building<T>
    {
        var view = template!.Load()!.Copy(data.Position, Quaternion.Identity, parent).Get<TView>()!;
        view.Object.Name = name;
        view.Data = data;
        data.Show(view);
        return view;
    }

    /// <summary>The building turns its back to the road, and its yard lies between them.</summary>
    private void UpdateLoadingStationTransform()
    {
        var connection = Data.RoadConnections[0];
        RoadHelpers.CalculateTransformation(
            connection.Road.Spline, connection.RoadPosition, Object.Position, connection.RoadPosition > 0.5f,
            out _, out var parkingLot, out var facilityRotation, out var parkingLotRotation);
        (LoadingStation!.Object.Position, LoadingStation.Object.Rotation) = (parkingLot, parkingLotRotation);
        Object.Rotation = facilityRotation;
    }
}
