using Engine.Drawing;

namespace Engine.Interface.Quads;

/// <summary>Draws sparks and confetti among the graphics of a canvas.</summary>
internal static class CanvasParticles
{
    // pictures are made for a few sizes only, though each particle has its own
    private const int SizeStep = 16;

    /// <param name="mesh">On a screen canvas in pixels, which the world's positions are there.</param>
    /// <param name="system">The owner of the particles.</param>
    /// <param name="isWorld">The canvas stands in the world: the mesh lies in the plane of the system's own object, and counts in its units.</param>
    public static void Build(QuadMesh mesh, ParticleSystem system, bool isWorld)
    {
        var unit = isWorld ? system.Object.Scale.Y : 1;
        mesh.Clear();
        if (unit <= 0) return;
        foreach (ref readonly var particle in system.Particles)
        {
            var size = particle.Size / unit * system.SizeOverLife.Evaluate(particle.Share);
            if (size <= 0 || (particle.Sprite ?? system.Sprite) is not { } sprite) continue;

            var drawn = (int)(MathF.Ceiling(particle.Size / unit / SizeStep) * SizeStep);
            if (!UiBackend.Pictures.TryGet(sprite, drawn, drawn, 1, out var patch) || patch.IsEmpty) continue;
            var middle = isWorld ? system.Object.ToLocal(particle.Position) : particle.Position;
            Add(mesh, patch, middle, size, particle.Turn, system.ColorOverLife.Evaluate(particle.Share) * system.Material.Color);
        }
        mesh.Measure();
    }

    private static void Add(QuadMesh mesh, in Patch patch, Vector2 middle, float size, float turn, Color32 color)
    {
        var (sin, cos) = MathF.SinCos(turn / Maths.Degrees);
        Vector2 x = new Vector2(cos, sin) * (size / 2), y = new Vector2(-sin, cos) * (size / 2);
        var corners = mesh.AddPiece();
        corners.Fill(new UiVertex { Color = color, Page = (byte)patch.Page });
        (corners[0].Position, corners[0].Texture) = (middle - x - y, new(patch.U, patch.V + patch.Height));
        (corners[1].Position, corners[1].Texture) = (middle - x + y, new(patch.U, patch.V));
        (corners[2].Position, corners[2].Texture) = (middle + x + y, new(patch.U + patch.Width, patch.V));
        (corners[3].Position, corners[3].Texture) = (middle + x - y, new(patch.U + patch.Width, patch.V + patch.Height));
    }
}
