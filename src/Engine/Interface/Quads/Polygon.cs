namespace Engine.Interface.Quads;

/// <summary>A piece of a mesh while it's being cut.</summary>
internal ref struct Polygon(Span<UiVertex> corners, Span<UiVertex> spare)
{
    // four, and one more for each cut; nobody cuts more often than a mask with its four sides
    public const int MostCorners = 8;

    private readonly Span<UiVertex> _corners = corners;
    private readonly Span<UiVertex> _spare = spare;

    public int Count { get; private set; }

    public readonly UiVertex this[int i] => _corners[i];

    public void Set(ReadOnlySpan<UiVertex> piece)
    {
        piece.CopyTo(_corners);
        Count = piece.Length;
    }

    /// <summary>Keeps what lies on one side of a line.</summary>
    /// <param name="inwards">Points to the side that stays.</param>
    /// <param name="limit">The product of that way and any point on the line.</param>
    public void Cut(Vector2 inwards, float limit)
    {
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var a = ref _corners[i];
            ref readonly var b = ref _corners[(i + 1) % Count];
            float insideA = Vector2.Dot(a.Position, inwards) - limit, insideB = Vector2.Dot(b.Position, inwards) - limit;
            if (insideA >= 0) _spare[kept++] = a;
            if (insideA >= 0 != insideB >= 0) _spare[kept++] = Blend(a, b, insideA / (insideA - insideB));
        }
        _spare[..kept].CopyTo(_corners);
        Count = kept;
    }

    /// <summary>Any number of corners as pieces of four, all from the first corner on.</summary>
    public readonly bool TryGetPart(ref int from, Span<UiVertex> part)
    {
        if (from + 1 >= Count) return false;
        (part[0], part[1], part[2], part[3]) = (_corners[0], _corners[from], _corners[from + 1], _corners[Math.Min(from + 2, Count - 1)]);
        from += 2;
        return true;
    }

    private static UiVertex Blend(in UiVertex a, in UiVertex b, float t) => a with
    {
        Position = a.Position + (b.Position - a.Position) * t,
        Texture = a.Texture + (b.Texture - a.Texture) * t,
        Color = a.Color == b.Color ? a.Color : Color.LerpUnclamped(a.Color, b.Color, t),
    };
}
