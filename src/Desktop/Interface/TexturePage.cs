using SkiaSharp;

namespace Desktop.Interface;

/// <summary>The pixels of one page, and what is still free on it.</summary>
internal sealed unsafe class TexturePage
{
    private const int Size = TexturePages.Size, ColumnWidth = 4, WhiteSpot = 4;

    // how far down each column is taken
    private readonly int[] _filled = new int[Size / ColumnWidth];
    private int _changedFrom, _changedTo;

    public TexturePage() => Clear();

    public byte[] Pixels { get; } = GC.AllocateUninitializedArray<byte>(Size * Size * 4, pinned: true);

    public void Clear()
    {
        Array.Clear(Pixels);
        Array.Clear(_filled);
        _filled.AsSpan(0, 2).Fill(WhiteSpot + 2);
        for (var y = 0; y < WhiteSpot; y++) Pixels.AsSpan(y * Size * 4, WhiteSpot * 4).Fill(255);
        MarkAll();
    }

    /// <summary>The highest place where it fits, a pixel away from its neighbours.</summary>
    public bool TryPlace(int width, int height, out int x, out int y)
    {
        int columns = (width + ColumnWidth) / ColumnWidth, best = int.MaxValue, at = 0;
        for (var i = 0; i + columns <= _filled.Length; i++)
        {
            var top = 0;
            for (var k = i; k < i + columns && top < best; k++) top = Math.Max(top, _filled[k]);
            if (top < best) (best, at) = (top, i);
        }
        (x, y) = (at * ColumnWidth, best);
        if (best == int.MaxValue || best + height + 1 > Size) return false;
        _filled.AsSpan(at, columns).Fill(best + height + 1);
        return true;
    }

    public void Draw(int x, int y, int width, int height, Action<SKCanvas> paint)
    {
        (_changedFrom, _changedTo) = (Math.Min(_changedFrom, y), Math.Max(_changedTo, y + height));
        fixed (byte* pixels = Pixels)
        {
            using var surface = SKSurface.Create(
                new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)(pixels + (y * Size + x) * 4), Size * 4);
            surface.Canvas.Clear(SKColors.Transparent);
            paint(surface.Canvas);
        }
    }

    public void MarkAll() => (_changedFrom, _changedTo) = (0, Size);

    /// <summary>The rows that have changed since the last call.</summary>
    public bool TakeChanges(out int from, out int rows)
    {
        (from, rows) = (_changedFrom, _changedTo - _changedFrom);
        (_changedFrom, _changedTo) = (Size, 0);
        return rows > 0;
    }
}
