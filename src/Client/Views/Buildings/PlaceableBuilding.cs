/*
 * Shows a decoration, which may stand on the map or lie in the player's store. Create makes a view
 * in both cases, but spawns the look only for a decoration that is placed; a stored one stays
 * hidden. UpdateObject fills in a missing look and keeps a living one, so it can be called again
 * after each change. Position and rotation come straight from the data.
 */
using Client.Cameras;
using Client.Country;
using Client.Routes;
using Engine.Pointing;
using Engine.Scenes;
using Simulation;
using Simulation.Catalog;
using Simulation.Model.Entities;
using Simulation.Places;
using Simulation.Sounds;

namespace Client.Views.Buildings;

/// <summary>Shows a decoration while it stands on the map.</summary>
public sealed class PlaceableBuilding : DataChildComponent
{
    private SceneObject? _meshObject;

    [NotAuthored] public PlaceableBuildingData Data { get; private set; } = null!;

    public override bool IsPlaced => Data.IsPlaced;
    public override Vector3 FocusWorldPosition => FocusBeside;

    public static PlaceableBuilding Create(PlaceableBuildingData building)
    {
        var view = ObjectParams.Current.PlaceableBuildingTemplate!.Load()!.Copy(building.Position, building.Rotation, ClientGlobalSceneObjects.PlaceableBuildings).Get<PlaceableBuilding>()!;
        view.Object.Name = building.ToString();
        view.Data = building;
        building.Show(view);
        // A stored decoration gets no mesh here, so whoever places it later has to call
        // UpdateObject.
        if (building.IsPlaced) view.UpdateObject();
        else view.SetVisible(false);
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;

    public void UpdateObject()
    {
        if (!_meshObject.IsAlive())
        {
            // A type without an entry throws, while an entry without a template is logged and
            // leaves the decoration without a look.
            var look = ObjectParams.Current.PlaceableBuildingInfos.Find(look => look.Type == Data.TypeInfo.Type)
                ?? throw new KeyNotFoundException($"Did not find type info for placeable building {Data.TypeInfo.Type}");
            if (look.Template?.Load() is not { } template)
            {
                Logger.LogError("The placeable building", look.Type, "has no template object");
                return;
            }
            _meshObject = Building.Spawn(template, Object, Quaternion.Identity);
        }
        // Set on each call, so that a mesh kept from before also returns to the view's own point.
        Building.SetLocalPos(Vector3.Zero, _meshObject);
        ReapplyGrayout();
    }

    public void UpdatePositionRotation() => (Object.LocalPosition, Object.LocalRotation) = (Data.Position, Data.Rotation);

    public override void OnPointerClick(PointerEvent e)
    {
        if (!IsBlocked(RaycastFlags.PlaceableBuilding) && TakesTap(typeof(UIRouteCreatorPanel))) PointerSelect();
    }

    public override void PointerSelect()
    {
        SelectAlone();
        Presenters.Sounds.Play(UIAudioTypes.SelectGeneric);
    }
}
