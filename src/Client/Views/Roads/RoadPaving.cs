using Engine.Drawing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Client.Views.Roads;

/// <summary>The surface that joins roads to each other, to a town's ring or to a yard: one without lines, and a pale verge around it.</summary>
public sealed class RoadPaving : Component
{
    /// <summary>The shares of a road's width from its middle, as its shoulders are painted.</summary>
    private const float SurfaceShare = 0.445f, VergeShare = 0.5f;
    private const float VergeWidth = 0.36f, Height = 0.02f; // metres; higher up it would seem to lie beside the roads

    public MeshRenderer Surface = null!;
    public MeshRenderer Verge = null!;

    public static RoadPaving Create(SceneObject parent)
    {
        var paving = new SceneObject("paving", parent).Add<RoadPaving>();
        paving.Surface = ViewTemplates.AddFlat(paving.Object, "surface", null, RoadLooks.Verge);
        paving.Verge = ViewTemplates.AddFlat(paving.Object, "verge", null, RoadLooks.Verge);
        return paving;
    }

    /// <summary>The best of the roads that meet at a place; the first wins among equals.</summary>
    public static Parameters.RoadLevelInfo? FindBest(SandboxDataChildNode node) =>
        node.RoadConnections.Select(connection => connection.Road.LevelInfo).MaxBy(level => level.Level);

    public void Paint(Parameters.RoadLevelInfo? level) =>
        Surface.Material = RoadLooks.Junction(ObjectParams.Current.RoadLevelInfos[(level?.Level ?? 1) - 1].Junction!);

    public void LayJunction(SandboxDataChildNode node)
    {
        var arms = RoadArm.Of(node);
        Lay((share, _) => [PavingOutline.OfJunction(arms, share)]);
    }

    /// <param name="node">The town.</param>
    /// <param name="radius">The radius of the ring in its middle.</param>
    public void LayRoundabout(SandboxDataChildNode node, float radius)
    {
        var (arms, middle) = (RoadArm.Of(node), Object.Position.XZ());
        Paint(FindBest(node));
        Lay((share, verge) =>
            [PavingOutline.OfRing(middle, radius + verge), .. arms.Select(arm => PavingOutline.OfMouth(arm, middle, radius + verge, share))]);
    }

    /// <param name="node">The building, which lies ahead.</param>
    /// <param name="size">The size of the bays: from side to side, and from their middle to the building.</param>
    public void LayYard(SandboxDataChildNode node, Vector2 size)
    {
        Vector2 middle = Object.Position.XZ(), ahead = Object.Forward.XZ();
        var widest = node.RoadConnections.Max(connection => RoadSpline.GetWholeWidth(connection.Road));
        var arms = RoadArm.Of(node, new(metres => middle + ahead * metres, size.Y, widest) { IsBare = true });
        Paint(FindBest(node));
        Lay((share, verge) => [PavingOutline.OfJunction(arms, share), Bays(size.X / 2 + verge, size.Y * 0.7f + verge)]);

        List<Vector2> Bays(float half, float behind)
        {
            const float cut = 0.8f;
            Vector2[] corners =
                [new(half, size.Y), new(-half, size.Y), new(-half, cut - behind), new(cut - half, -behind), new(half - cut, -behind), new(half, cut - behind)];
            return [.. corners.Select(corner => Object.ToWorld(corner.X0Y()).XZ())];
        }
    }

    /// <param name="outlines">Draws the outlines for a share of the roads' widths, and for metres beyond all else.</param>
    private void Lay(Func<float, float, List<List<Vector2>>> outlines)
    {
        Fill(Surface, outlines(SurfaceShare, 0));
        Fill(Verge, outlines(VergeShare, VergeWidth));
    }

    /// <summary>All of each outline can be seen from the middle, so fans from there cover it.</summary>
    private static void Fill(MeshRenderer renderer, List<List<Vector2>> outlines)
    {
        List<Vector3> corners = [Vector3.Zero];
        List<int> triangles = [];
        foreach (var outline in outlines)
        {
            var first = corners.Count;
            corners.AddRange(outline.Select(place => renderer.Object.ToLocal(place.X0Y()) with { Y = Height - renderer.Object.Position.Y }));
            for (var i = 0; i < outline.Count; i++) triangles.AddRange([0, first + (i + 1) % outline.Count, first + i]);
        }
        renderer.Mesh = new("paving")
        {
            Vertices = corners.ToArray(),
            TextureCoordinates = corners.ConvertAll(_ => Vector2.One / 2).ToArray(),
            Triangles = triangles.ToArray(),
        };
    }
}
