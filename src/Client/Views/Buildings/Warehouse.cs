/*
 * Builds and refreshes the scene object of a warehouse, whose mesh depends on level and category.
 * Create copies the common template, turns it and calls SetLevelInfo, which rebuilds everything
 * that depends on the level and can be called again when that changes. A tap that passes the
 * checks goes to UIManager as a selection.
 */
using Client.Cameras;
using Client.Flows;
using Client.Routes;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Places;

namespace Client.Views.Buildings;

/// <summary>Shows a warehouse.</summary>
public sealed class Warehouse : Building<WarehouseData>
{
    private SceneObject? _meshObject;

    public static Warehouse Create(WarehouseData warehouse)
    {
        var view = Create<Warehouse>(ObjectParams.Current.WarehouseTemplate, warehouse, null, warehouse.ToString());
        view.Object.Rotation = warehouse.Rotation;
        view.SetLevelInfo();
        return view;
    }

    public void SetLevelInfo()
    {
        // UpdateObject keeps a mesh that is still alive, so the old one must go first or the new
        // level would never appear.
        _meshObject?.Destroy();
        _meshObject = null;
        UpdateObject();
        UpdateLoadingStation();
        // Must follow the new mesh: it collects the renderers and resets the last count, so that
        // UpdateAnimation writes its value even for zero routes.
        InitRenderers(Object);
        UpdateAnimation();
    }

    public void UpdateObject()
    {
        if (!_meshObject.IsAlive())
        {
            var category = Data.TypeInfo.Category;
            if (ObjectParams.Current.WarehouseLevelInfos[Data.Level - 1]
                .Templates.First(look => look.Category == category).Template?.Load() is not { } template)
            {
                Logger.LogError("There is no look for the warehouse", category, "at level", Data.Level);
                return;
            }
            _meshObject = Building.Spawn(template, Object, Quaternion.Identity);
        }
        Building.SetLocalPos(Vector3.Zero, _meshObject);
        ReapplyGrayout();
    }

    public override void UpdateAnimation() => UpdateAnimation(Data.RouteCount);

    public override void OnPointerClick(PointerEvent e)
    {
        if (!IsBlocked(RaycastFlags.Warehouse) && TakesTap(typeof(UIRouteCreatorPanel))) PointerSelect();
    }

    public override void PointerSelect() => UIManager.Current?.WarehouseSelected(this);
}
