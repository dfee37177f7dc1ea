using System.Runtime.CompilerServices;
using Engine.Interface.Quads;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Desktop.Interface;

/// <summary>
/// Letters, signs, panels and pictures together on a few large pages of one texture array, so that the whole interface goes out in one draw call.
/// Skia draws straight into their memory. When all are full they start anew, and the generation tells everybody who has kept patches.
/// </summary>
public sealed unsafe class TexturePages(GL gl)
{
    public const int Size = 2048;

    private const int MostPages = 4;

    private readonly List<TexturePage> _pages = [];
    private uint _texture;
    private int _sentPages;

    /// <summary>A larger picture must be drawn smaller and stretched.</summary>
    public static int LargestPicture => Size - 8;

    public int Generation { get; private set; }

    /// <summary>Every page has a white spot in its corner.</summary>
    public static Patch White => new(0, 1, 1, 1, 1);

    /// <summary>Finds room and lets Skia draw there; 0, 0 is the picture's own corner.</summary>
    public Patch Draw(int width, int height, Action<SKCanvas> paint)
    {
        // no page will ever have room for it; letters right before the camera are endlessly large, which overflows to less than nothing
        if (width <= 0 || height <= 0 || width > LargestPicture || height > LargestPicture) return default;

        for (var i = 0; ; i++)
        {
            if (i == MostPages)
            {
                foreach (var full in _pages) full.Clear();
                Generation++;
                i = 0;
            }
            if (i == _pages.Count) _pages.Add(new());
            if (!_pages[i].TryPlace(width, height, out var x, out var y)) continue;
            _pages[i].Draw(x, y, width, height, paint);
            return new(i, x, y, width, height);
        }
    }

    /// <summary>Sends what is new to the graphics card, and makes the pages the texture in use.</summary>
    public void Bind()
    {
        if (_texture == 0) Create();
        gl.BindTexture(TextureTarget.Texture2DArray, _texture);
        if (_sentPages < _pages.Count)
        {
            // an array can't grow: a larger one takes its place, and gets everything anew
            _sentPages = _pages.Count;
            gl.TexImage3D(TextureTarget.Texture2DArray, 0, InternalFormat.Rgba8, Size, Size, (uint)_sentPages, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
            foreach (var page in _pages) page.MarkAll();
        }
        for (var i = 0; i < _pages.Count; i++)
            if (_pages[i].TakeChanges(out var from, out var rows))
                fixed (byte* pixels = _pages[i].Pixels)
                    gl.TexSubImage3D(TextureTarget.Texture2DArray, 0, 0, from, i, Size, (uint)rows, 1, PixelFormat.Rgba, PixelType.UnsignedByte, Unsafe.Add<byte>(pixels, from * Size * 4));
    }

    private void Create()
    {
        _texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2DArray, _texture);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2DArray, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
    }
}
