/*
 * Puts the alliance's office on the map. Create copies the template, takes the rotation from the
 * data, loads the look for the level and then asks for the yard. SetLevelInfo drops the old mesh
 * so that UpdateObject spawns another, while UpdateObject called alone keeps a living one.
 */
using Client.Cameras;
using Client.Flows;
using Client.Routes;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Places;

namespace Client.Views.Buildings;

/// <summary>Shows the office of the alliance.</summary>
public sealed class AllianceOffice : Building<AllianceOfficeData>
{
    private SceneObject? _meshObject;

    public static AllianceOffice Create(AllianceOfficeData office)
    {
        var view = Create<AllianceOffice>(ObjectParams.Current.AllianceOfficeTemplate, office, null, office.ToString());
        view.Object.Rotation = office.Rotation;
        view.SetLevelInfo();
        view.UpdateLoadingStation();
        return view;
    }

    public void SetLevelInfo()
    {
        GrayoutHelper.ResetRenderers();
        _meshObject?.Destroy();
        _meshObject = null;
        UpdateObject();
        InitRenderers(Object);
    }

    public void UpdateObject()
    {
        // Levels count from 1 and the list from 0, so level 1 reads entry 0. If no template loads,
        // the office stays without a mesh and the next call tries again.
        if (!_meshObject.IsAlive() && ObjectParams.Current.AllianceOfficeLevelInfos[Data.Level - 1].Template?.Load() is { } template)
            _meshObject = Building.Spawn(template, Object, Quaternion.Identity);
        GrayoutHelper.ResetRenderers();
        ReapplyGrayout();
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (IsBlocked(RaycastFlags.Facility) || UIManager.IsPlacementActive || !TakesTap(typeof(UIRouteCreatorPanel))) return;

        if (Building.CheckVehicleOverlap(e) is { } vehicle) vehicle.OnPointerClick(e);
        else PointerSelect();
    }

    public override void PointerSelect()
    {
        SelectAlone();
        ReapplyGrayout();
    }
}
