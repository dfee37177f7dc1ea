/*
 * Puts a named place from the map's data into the scene so that steps can find it and point at it.
 * Create copies the template, fills in data, name and position, links the view to its data and
 * registers it in the entity database. A marker can be looked up like other targets, but it has no
 * object to hand out and takes no clicks.
 */
using Client.Country;
using Client.Views;
using Client.Widgets;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Client.Tutorial.Targets;

/// <summary>An unseen spot on the map that steps point at.</summary>
public sealed class TutorialMarker : DataChildComponent, ITutorial
{
    [NotAuthored] public TutorialMarkerData Data { get; private set; } = null!;

    /// <summary>A marker has no icons over it.</summary>
    public override bool IsPlaced => false;

    public static TutorialMarker Create(TutorialMarkerData marker)
    {
        var view = ObjectParams.Current.MarkerTemplate!.Load()!.Copy(ClientGlobalSceneObjects.Markers, keepWorld: true).Get<TutorialMarker>()!;
        (view.Data, view.Object.Name, view.Object.Position) = (marker, $"Marker_{marker.Name}", marker.Position);
        marker.Show(view);
        // Has to follow the naming above, because the key is cut from the object's name.
        view.AssignToDatabase();
        return view;
    }

    public void AssignToDatabase() => TutorialTrigger.EntityDatabase.AddEntityToDb(TutorialUtils.GetPart(Object.Name, 1), this, forceAdd: false);
    public string GetName() => Data.Name;
    public Vector3 GetDataPosition() => Data.Position;
    public Vector3 GetObjectPosition() => Object.Position;
    public override SandboxDataChildEntity GetData() => Data;
    public override void PointerSelect() { }
    /// <summary>
    /// Because of this the typed getters of TutorialElementEntity throw for a marker; its scene
    /// object and position can still be used.
    /// </summary>
    public object GetObject() => throw new NotSupportedException("A marker is only a place");
    /// <summary>
    /// TutorialElementEntity.AssignRaycastListener ends here for a marker, so a step mustn't wait
    /// for a click on one.
    /// </summary>
    public void AssignListener(Action action) => throw new NotSupportedException("Nobody can click a marker");

    [Template("view/Marker")] private static SceneObject CreateTemplate() => new SceneObject("Marker").Add<TutorialMarker>().Object;
}
