using Art.Pictures;
using Engine.Pictures;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Desktop.Drawing;

/// <summary>Pictures of the gallery as textures for the world: of roads, markings, smoke.</summary>
internal sealed class WorldTextures
{
    private const int Height = 256;

    private readonly GL _gl;
    private readonly Dictionary<string, uint> _textures = [];
    private readonly uint _white;

    public WorldTextures(GL gl)
    {
        _gl = gl;
        _white = Make(1, 1, c => c.Clear(SKColors.White));
    }

    /// <summary>Plain white for none; nothing while a picture is still being made.</summary>
    public uint? Find(Sprite? sprite)
    {
        if (sprite is null) return _white;
        return _textures.TryGetValue(sprite.Name, out uint known) ? known : Make(sprite.Name);
    }

    private uint? Make(string name)
    {
        if (Gallery.Find(name) is not { } picture) return _textures[name] = _white;
        if (!picture.IsReady()) return null;
        int width = Math.Max(1, (int)(Height * picture.Aspect));
        return _textures[name] = Make(width, Height, c => picture.Paint(c, SKRect.Create(width, Height)));
    }

    private unsafe uint Make(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            // the first row of a texture is its lowest
            canvas.Scale(1, -1, 0, height / 2f);
            paint(canvas);
        }
        uint texture = _gl.GenTexture();
        _gl.BindTexture(TextureTarget.Texture2D, texture);
        _gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)bitmap.GetPixels());
        _gl.GenerateMipmap(TextureTarget.Texture2D);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        _gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        return texture;
    }
}
