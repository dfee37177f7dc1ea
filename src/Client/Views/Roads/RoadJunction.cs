/*
 * Shows one junction with a view from the pool. Create binds the view to its data, places and
 * paves it, and makes it known to the tutorial; Delete strips it of its listener and gives it
 * back. Whenever the roads change, Pave leads to UpdateVisuals, which takes size and paint from
 * the best road and has RoadPaving lay the outline anew.
 */
using Client.Country;
using Client.Tutorial;
using Client.Tutorial.Targets;
using Engine.Drawing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model.Entities;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Covers the place where roads meet, as wide and as smooth as the best of them.</summary>
public sealed class RoadJunction : DataChildComponent, ITutorial
{
    public MeshRenderer Renderer = null!;
    public RoadPaving Paving = null!;

    [NotAuthored] public RoadJunctionData Data { get; private set; } = null!;

    public static RoadJunction Create(RoadJunctionData junction)
    {
        var thing = FPool.GetObject(ObjectParams.Current.RoadJunctionTemplate!.Load(), trackObject: false)!;
        thing.SetParent(ClientGlobalSceneObjects.Junctions);
        var view = thing.Get<RoadJunction>()!;
        view.Data = junction;
        junction.Show(view);
        // Data must be set by now, and the place comes before the paving: RoadPaving turns world
        // points into local ones, so a later move would carry the paving along.
        view.UpdatePosition();
        view.UpdateVisuals();
        TutorialTrigger.EntityDatabase.AddEntityToDb(junction.ID.ToString(System.Globalization.CultureInfo.InvariantCulture), view, true);
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;
    public object GetObject() => this;
    public void AssignListener(Action action) => OnPointerClickAction = action;

    /// <summary>Nobody selects a junction.</summary>
    public override void PointerSelect() { }

    public void UpdatePosition() => Object.Position = Data.Position with { Y = RoadMeshGenerator.JunctionYOffset };

    public override void Pave() => UpdateVisuals();

    public void UpdateVisuals()
    {
        // If no best road is found, size, paint and paving stay as they were.
        if (RoadPaving.FindBest(Data) is not { } best) return;
        UpdateSize(best);
        UpdateMaterial(best);
        Paving.LayJunction(Data);
    }

    public void UpdateSize(Parameters.RoadLevelInfo level)
    {
        var size = level.HalfRoadWidth * ObjectParams.Current.RoadJunctionSizeMod;
        // Only the ground plane is scaled; the height stays 1.
        Renderer.Object.LocalScale = new(size, 1, size);
    }

    public void UpdateMaterial(Parameters.RoadLevelInfo level) => Paving.Paint(level);

    /// <summary>Roads come and go; their junctions wait for the next one.</summary>
    public void Delete()
    {
        IncludeGrayout();
        // The same view may serve another junction next, whose clicks must not reach this
        // listener.
        OnPointerClickAction = null;
        FPool.ReleaseObject(Object);
    }
}
