using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>Depth as the sun sees it. Only what stands still casts into it, so it's drawn anew only when the view or the sun has moved on.</summary>
internal sealed unsafe class ShadowMap
{
    private const float Highest = 60; // metres towards the sun from where things still cast shadows into the view

    private readonly GL _gl;
    private readonly uint _size, _texture, _framebuffer;
    private Vector3 _low, _high, _sun;

    public ShadowMap(GL gl, int size)
    {
        (_gl, _size) = (gl, (uint)size);
        _texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, _texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, _size, _size, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        // comparing while filtering gives soft edges in one look-up
        foreach (var (name, value) in new[]
        {
            (TextureParameterName.TextureMinFilter, GLEnum.Linear), (TextureParameterName.TextureMagFilter, GLEnum.Linear),
            (TextureParameterName.TextureCompareMode, GLEnum.CompareRefToTexture),
            (TextureParameterName.TextureWrapS, GLEnum.ClampToBorder), (TextureParameterName.TextureWrapT, GLEnum.ClampToBorder),
        }) gl.TexParameter(TextureTarget.Texture2D, name, (int)value);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureBorderColor, [1f, 1f, 1f, 1f]);
        _framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, _texture, 0);
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    public Matrix4x4 Matrix { get; private set; }

    public void Dispose()
    {
        _gl.DeleteTexture(_texture);
        _gl.DeleteFramebuffer(_framebuffer);
    }

    public void Bind(int unit)
    {
        _gl.ActiveTexture(TextureUnit.Texture0 + unit);
        _gl.BindTexture(TextureTarget.Texture2D, _texture);
        _gl.ActiveTexture(TextureUnit.Texture0);
    }

    /// <summary>Makes the map cover these places. True when it has to be drawn: then it's bound and clear.</summary>
    public bool Cover(Vector3 sun, ReadOnlySpan<Vector3> places, bool anyway)
    {
        var turned = Matrix4x4.CreateLookAtLeftHanded(sun, Vector3.Zero, Vector3.UnitY);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var p in places)
        {
            var q = Vector3.Transform(p, turned);
            (low, high) = (Vector3.Min(low, q), Vector3.Max(high, q));
        }
        bool inside = low.X >= _low.X && low.Y >= _low.Y && high.X <= _high.X && high.Y <= _high.Y;
        bool fine = (high - low).AsVector2().LengthSquared() > (_high - _low).AsVector2().LengthSquared() * 0.4f;
        if (!anyway && inside && fine && Vector3.Dot(sun, _sun) > 0.99996f) return false;

        var spare = (high - low) * 0.06f; // small steps of the view then need no new map
        (_low, _high, _sun) = (low - spare, high + spare, sun);
        Matrix = turned * Matrix4x4.CreateOrthographicOffCenterLeftHanded(_low.X, _high.X, _low.Y, _high.Y, _low.Z - Highest, _high.Z) * Shader.DepthForGl;
        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, _framebuffer);
        _gl.Viewport(0, 0, _size, _size);
        _gl.Clear((uint)ClearBufferMask.DepthBufferBit);
        return true;
    }
}
