/*
 * Draws the preview of a road as three flat strips laid over one another: edges, band and centre
 * line. Create builds them hidden; each call of UpdateMesh gives them the same spline and shows
 * them once it is long enough, while ClearMesh empties them. The band's spline is also the source
 * of length and price, so those follow whatever was drawn last.
 */
using Client.Views.Roads;
using Engine.Drawing;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Roads;

namespace Client.Placement.Roads;

/// <summary>The coloured band that shows where a road would run. Clicks and drags on it don't reach the ground.</summary>
public sealed class RoadBuilder : Component, IPointerClick, IDragBegin
{
    /// <summary>Metres.</summary>
    private const float EdgeWidth = 0.7f, LineWidth = 0.25f, Shortest = 0.01f;

    public RoadMeshGenerator MeshGenerator = null!, Edges = null!, Line = null!;

    public Spline? Spline => MeshGenerator.Spline;

    /// <summary>Only whole kilometres are paid for.</summary>
    public int LengthKm => (int)((Spline?.Length ?? 0) * Parameters.Current.RoadLengthScale);

    public int Cost => Parameters.Current.RoadLevelInfos[0].CumulativeCostKm * LengthKm;

    public static RoadBuilder Create(SceneObject parent)
    {
        var preview = new SceneObject("preview", parent);
        preview.SetActive(false);
        // Only the edges take the pointer: they are the widest strip, so their collider covers the
        // other two as well.
        return preview.Add(new RoadBuilder
        {
            Edges = AddStrip(preview, "edges", order: 2, takesPointer: true),
            MeshGenerator = AddStrip(preview, "band", order: 3, takesPointer: false),
            Line = AddStrip(preview, "line", order: 4, takesPointer: false),
        });
    }

    public void Show() => Object.SetActive(true);
    public void Hide() => Object.SetActive(false);

    public void ClearMesh()
    {
        foreach (var strip in (ReadOnlySpan<RoadMeshGenerator>)[Edges, MeshGenerator, Line])
        {
            // Dropping the spline brings LengthKm and Cost back to 0, which clearing the mesh
            // alone would not do.
            strip.Spline = null;
            strip.ClearMesh();
        }
    }

    /// <summary>Shows it, unless it's only a point so far.</summary>
    public void UpdateMesh(Spline spline)
    {
        // Set before the length check, so LengthKm and Cost fit the new spline even while the
        // preview stays hidden.
        MeshGenerator.Spline = spline;
        if (spline.Length <= Shortest)
        {
            Hide();
            return;
        }

        Show();
        var (width, resolution) = (Parameters.GetMaxHalfRoadWidth(), RoadHelpers.GetResolution(spline, Parameters.Current.RoadResolutionFactor));
        Draw(Edges, width);
        // Narrower by an edge on either side: if the edges are 5 wide, the band is 3.6 and 0.7
        // shows left and right.
        Draw(MeshGenerator, width - 2 * EdgeWidth);
        Draw(Line, LineWidth);

        void Draw(RoadMeshGenerator strip, float stripWidth)
        {
            (strip.Spline, strip.Width, strip.Resolution) = (spline, stripWidth, resolution);
            strip.UpdateMesh(RoadMeshGenerator.BuilderYOffset, RoadMeshGenerator.BuilderYOffset, doCaps: true);
        }
    }

    /// <summary>
    /// Tints the band alone; edges and line keep the white they were made with.
    /// </summary>
    public void UpdateMaterial(Color color) => MeshGenerator.Renderer.Values.Set(Shading.Color, color);

    public void OnPointerClick(PointerEvent e) { }

    public void OnDragBegin(PointerEvent e)
    {
        // A drag that isn't building is passed on to the ground, since the strip has caught it.
        if (!e.IsBuilding()) BuildSite.HandToGround(e);
    }

    private static RoadMeshGenerator AddStrip(SceneObject preview, string name, int order, bool takesPointer)
    {
        var renderer = PlacementScene.AddFlat(preview, name, null, PlacementScene.Ink($"road preview {name}", Color.White, order));
        renderer.Object.Layer = BuildSite.Layer;
        return renderer.Object.Add(new RoadMeshGenerator
        {
            Renderer = renderer,
            SetCollider = takesPointer,
            UseVertexCount3 = true,
            MinResolution = RoadMeshGenerator.MinimumRoadResolution,
        });
    }
}
