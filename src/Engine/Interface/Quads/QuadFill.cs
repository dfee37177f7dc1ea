/*
 * Rebuilds a mesh in place so that only the filled share of its rectangle is left. Each
 * four-cornered piece is loaded into one reused polygon, cut by one straight line, or by up to two
 * for each half turn, and written back as new pieces. Bounds aren't updated here, so Measure has
 * to run afterwards.
 */
namespace Engine.Interface.Quads;

/// <summary>Leaves only a part of a mesh, as a progress picture shows it.</summary>
internal static class QuadFill
{
    public static void Apply(QuadMesh mesh, Rect at, FillMethod method, float fill)
    {
        // A copy, because the pieces added below overwrite the same array.
        var whole = mesh.Vertices.ToArray();
        mesh.Clear();
        Polygon piece = new(stackalloc UiVertex[Polygon.MostCorners], stackalloc UiVertex[Polygon.MostCorners]);
        for (var i = 0; i < whole.Length; i += 4)
        {
            var corners = whole.AsSpan(i, 4);
            if (method is FillMethod.Clockwise or FillMethod.CounterClockwise)
                AddSector(mesh, ref piece, corners, at.Center, fill, method == FillMethod.Clockwise ? 1 : -1);
            else
            {
                var (inwards, limit) = GetSide(at, method, fill);
                piece.Set(corners);
                piece.Cut(inwards, limit);
                Add(mesh, piece);
            }
        }
    }

    /// <summary>
    /// Cut keeps points whose dot product with Inwards is at least Limit, so upper bounds are
    /// negated: FromLeft at 0.25 of a width of 100 keeps x up to at.X + 25.
    /// </summary>
    private static (Vector2 Inwards, float Limit) GetSide(Rect at, FillMethod method, float fill) => method switch
    {
        FillMethod.FromLeft => (new(-1, 0), -(at.X + at.Width * fill)),
        FillMethod.FromRight => (new(1, 0), at.XMax - at.Width * fill),
        FillMethod.FromBottom => (new(0, -1), -(at.Y + at.Height * fill)),
        _ => (new(0, 1), at.YMax - at.Height * fill),
    };

    /// <summary>The half turn that begins at the top, then the other one: each is a wedge between two lines.</summary>
    private static void AddSector(QuadMesh mesh, ref Polygon piece, ReadOnlySpan<UiVertex> corners, Vector2 middle, float fill, int way)
    {
        for (var half = 0; half < 2; half++)
        {
            // Clockwise at 0.75, the first half turns by π and keeps the whole right side; the
            // second turns by π/2 and keeps the lower left quarter.
            var turned = Math.Clamp(fill * 2 - half, 0, 1) * MathF.PI;
            if (turned == 0) return;
            Vector2 side = new(half == 0 ? way : -way, 0);
            piece.Set(corners);
            piece.Cut(side, Vector2.Dot(middle, side));
            if (turned < MathF.PI)
            {
                // from the half's beginning the hand turns away from its side
                var (sin, cos) = MathF.SinCos(turned);
                Vector2 before = new(-cos * side.X, (half == 0 ? 1 : -1) * sin);
                piece.Cut(before, Vector2.Dot(middle, before));
            }
            Add(mesh, piece);
        }
    }

    private static void Add(QuadMesh mesh, in Polygon piece)
    {
        // The count is checked first because AddPiece enlarges the mesh before TryGetPart runs; an
        // empty polygon would otherwise leave an unfilled piece.
        for (var from = 1; from + 1 < piece.Count;) piece.TryGetPart(ref from, mesh.AddPiece());
    }
}
