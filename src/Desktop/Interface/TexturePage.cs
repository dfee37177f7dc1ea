using SkiaSharp;
using Silk.NET.OpenGL;

namespace Desktop.Interface;

/// <summary>
/// One texture for glyphs, signs, panels and pictures together: the whole interface then goes out in one draw call.
/// Skia draws straight into its memory. When it's full it starts anew, and Generation tells all who keep regions.
/// </summary>
public sealed unsafe class TexturePage
{
    private readonly GL _gl;
    private readonly byte[] _pixels;
    private readonly int[] _filled; // how far down each column of four pixels is taken
    private int _dirtyFrom, _dirtyTo;

    public int Size { get; }
    public uint Texture { get; }
    public int Generation { get; private set; }

    /// <summary>The middle of a white spot: plain rectangles are pictures of it.</summary>
    public const float White = 2;

    public TexturePage(GL gl, int size)
    {
        (_gl, Size) = (gl, size);
        _filled = new int[size / 4];
        _pixels = GC.AllocateUninitializedArray<byte>(size * size * 4, pinned: true);
        Texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)size, (uint)size, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        foreach (var name in new[] { TextureParameterName.TextureMinFilter, TextureParameterName.TextureMagFilter }) gl.TexParameter(TextureTarget.Texture2D, name, (int)GLEnum.Linear);
        Clear();
    }

    /// <summary>Finds room and lets Skia draw there; 0, 0 is the region's own corner.</summary>
    public Region Draw(int width, int height, Action<SKCanvas> paint, int left = 0, int top = 0)
    {
        if (!Place(width, height, out int x, out int y))
        {
            Clear();
            if (!Place(width, height, out x, out y)) throw new ArgumentException($"A picture of {width} x {height} is larger than the page");
        }
        var r = new Region((short)x, (short)y, (short)width, (short)height, (short)left, (short)top);
        (_dirtyFrom, _dirtyTo) = (Math.Min(_dirtyFrom, r.Y), Math.Max(_dirtyTo, r.Y + height));
        fixed (byte* p = _pixels)
        {
            var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, (nint)(p + (r.Y * Size + r.X) * 4), Size * 4);
            surface.Canvas.Clear(SKColors.Transparent);
            paint(surface.Canvas);
        }
        return r;
    }

    /// <summary>Sends what is new to the graphics card.</summary>
    public void Update()
    {
        if (_dirtyTo <= _dirtyFrom) return;
        _gl.BindTexture(TextureTarget.Texture2D, Texture);
        fixed (byte* p = _pixels)
            _gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, _dirtyFrom, (uint)Size, (uint)(_dirtyTo - _dirtyFrom), PixelFormat.Rgba, PixelType.UnsignedByte, p + _dirtyFrom * Size * 4);
        (_dirtyFrom, _dirtyTo) = (Size, 0);
    }

    /// <summary>The highest place where it fits, a pixel away from its neighbours.</summary>
    private bool Place(int width, int height, out int x, out int y)
    {
        int columns = (width + 4) / 4, best = int.MaxValue, at = 0;
        for (int i = 0; i + columns <= _filled.Length; i++)
        {
            int top = 0;
            for (int k = i; k < i + columns && top < best; k++) top = Math.Max(top, _filled[k]);
            if (top < best) (best, at) = (top, i);
        }
        (x, y) = (at * 4, best);
        if (best == int.MaxValue || best + height + 1 > Size) return false;
        _filled.AsSpan(at, columns).Fill(best + height + 1);
        return true;
    }

    private void Clear()
    {
        Array.Clear(_pixels);
        Array.Clear(_filled);
        _filled.AsSpan(0, 2).Fill(6);
        for (int y = 0; y < 4; y++) _pixels.AsSpan(y * Size * 4, 16).Fill(255);
        (_dirtyFrom, _dirtyTo) = (0, Size);
        Generation++;
    }
}
