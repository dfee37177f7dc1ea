using System.Runtime.InteropServices;
using Engine.Application;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Time;
using Silk.NET.OpenGL;

namespace Desktop.Drawing;

/// <summary>
/// Draws the world as the cameras see it: everything of one kind by one call, near things in more detail,
/// nothing that lies beside the view or behind a panel.
/// </summary>
public sealed class WorldPainter
{
    private const float UnknownRadius = 12; // metres, until a model's first mesh has arrived
    private const float LampSeconds = 3; // that windows take to light up

    private readonly GL _gl;
    private readonly MeshStore _meshes;
    private readonly BatchBook _batches = new();
    private readonly WorldTextures _textures;
    private readonly ThinPainter _thin;
    private readonly uint _instances;
    private readonly List<Instance> _buffer = [];
    private readonly List<Batch> _shown = [];
    private readonly CameraView _view = new(), _sunView = new();

    private ShadowMap _shadows = null!;
    private GroundShadows _groundShadows = null!;
    private Shader _solid = null!, _water = null!, _depth = null!;
    private int _casters;
    private bool _shadowsChanged = true;
    private float _lamps = -1;
    private long _frame;

    public WorldPainter(GL gl, Fineness fineness)
    {
        _gl = gl;
        _meshes = new MeshStore(gl);
        _textures = new WorldTextures(gl);
        _thin = new ThinPainter(gl, _textures);
        _instances = gl.GenBuffer();
        Prepare(fineness);
    }

    /// <summary>Drawn since the start of the frame.</summary>
    public int Triangles { get; private set; }

    /// <summary>Something that the last frame wanted to show is still being made.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>Another quality begins with the next frame.</summary>
    public void Prepare(Fineness fineness)
    {
        string soft = fineness.SoftShadows ? "#define SOFT\n" : "";
        _solid?.Dispose();
        _water?.Dispose();
        _depth?.Dispose();
        _shadows?.Dispose();
        _solid = new Shader(_gl, WorldShaders.Vertex, WorldShaders.Solid, soft);
        _water = new Shader(_gl, WorldShaders.Vertex, WorldShaders.Water, soft + "#define WATER");
        _depth = new Shader(_gl, WorldShaders.DepthVertex, WorldShaders.DepthFragment);
        _shadows = new ShadowMap(_gl, fineness.ShadowSize);
        _groundShadows = new GroundShadows(_gl, soft);
        _thin.Prepare(soft);
        _shadowsChanged = true;
    }

    /// <summary>Draws what all cameras see, one over the other.</summary>
    public void Draw(uint framebuffer, int width, int height)
    {
        Triangles = 0;
        IsWaiting = false;
        var light = Daylight.Current;
        FadeLamps(light.Lamps);
        Refresh();
        foreach (var camera in Camera.All) Draw(camera, light, framebuffer, width, height);
        _meshes.Tidy();
        if (++_frame % 600 == 0) _batches.Tidy();
    }

    private void Draw(Camera camera, in Daylight light, uint framebuffer, int width, int height)
    {
        _view.Look(camera, height);
        if (camera == Camera.All[0]) CastShadows(light);
        Select(camera, light);
        _view.Tighten();

        _gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        _gl.Viewport(0, 0, (uint)width, (uint)height);
        Clear(camera, light);
        Cover(width, height);
        Paint(light);
    }

    /// <summary>Draws what has been selected. The same call again draws the same picture.</summary>
    internal void Paint(in Daylight light)
    {
        PrepareForSolids();
        Send();
        _shadows.Bind(1);
        Prepare(_solid, light);
        Put(Surface.Solid);
        Vector3 foam = Vector3.Lerp(light.Shade, light.Lit, 0.85f) * new Vector3(0.95f, 0.99f, 1);
        Prepare(_water, light).Set("foamLight", foam);
        Put(Surface.Water);

        _gl.Enable(EnableCap.Blend);
        _gl.DepthMask(false);
        _gl.ColorMask(true, true, true, false); // alpha keeps the brightness of solid things
        _groundShadows.Draw(_view.Matrix, _shadows.Matrix, light, Strength);
        Prepare(_thin.Shader, light);
        Triangles += _thin.Draw(_meshes, _instances, _lamps);
        _gl.ColorMask(true, true, true, true);
        _gl.DepthMask(true);
        _gl.Disable(EnableCap.Blend);
    }

    /// <summary>Whoever drew before has left things as he needed them.</summary>
    private void PrepareForSolids()
    {
        _gl.Enable(EnableCap.DepthTest);
        _gl.DepthFunc(DepthFunction.Lequal);
        _gl.Enable(EnableCap.CullFace);
        _gl.FrontFace(FrontFaceDirection.CW); // the world is left-handed
        _gl.Disable(EnableCap.Blend);
    }

    private static float Strength => Maths.Clamp01((Sun.Current?.ShadowStrength ?? Sun.FullStrength) / Sun.FullStrength);

    /// <summary>Brings every renderer's place and look up to date, once for all cameras.</summary>
    private void Refresh()
    {
        int casters = 0;
        foreach (var renderer in Renderer.All)
        {
            if (renderer is ParticleSystem) continue;
            if (renderer.Drawn is not RenderItem item) renderer.Drawn = item = new RenderItem();
            if (item.Refresh(renderer, _batches)) _shadowsChanged = true;
            if (item.IsStandingCaster) casters++;
        }
        if (casters != _casters) _shadowsChanged = true;
        _casters = casters;
    }

    /// <summary>Sorts out what the camera sees, by level of detail.</summary>
    private void Select(Camera camera, in Daylight light)
    {
        _shown.Clear();
        _groundShadows.Clear();
        _thin.Begin();
        foreach (var renderer in Renderer.All)
        {
            if (!Layers.Contains(camera.CullingMask, renderer.Object.Layer)) continue;
            if (renderer is ParticleSystem particles)
            {
                if (!particles.IsOnScreen) Select(particles);
                continue;
            }
            var item = (RenderItem)renderer.Drawn!;
            if (item.Batch is not { } batch) continue;
            float radius = item.Radius > 0 ? item.Radius : UnknownRadius * item.Scale;
            if (!_view.Sees(item.Middle, radius, out float depth)) continue;

            var place = item.Instance;
            if (renderer is WorldSprite { FacesCamera: true }) _view.FaceCamera(ref place, item.Middle);
            _view.Include(depth, radius);
            if (camera.Replacement is { } replacement) _thin.Add(_batches.Get(new(batch.Shape, replacement, replacement.Texture)), place, item.Middle.Y, depth);
            else if (batch.Material.Surface is Surface.Solid or Surface.Water)
            {
                if (batch.Add(place, Model.LevelFor(_view.PixelsPerMetre(depth) * item.Scale))) _shown.Add(batch);
            }
            else _thin.Add(batch, place, item.Middle.Y, depth);
            if (renderer is { IsTravelling: true, CastsShadow: true } and ModelRenderer { Model: { } model }) _groundShadows.Add(model.Bounds, renderer.Object.ToWorldMatrix, light.Sun);
        }
        // small things first: what they hide of the ground costs no light
        _shown.Sort(static (a, b) => a.Radius.CompareTo(b.Radius));
        Gather();
    }

    private void Select(ParticleSystem system)
    {
        object shape = system.Model ?? (object)Mesh.Quad;
        var texture = system.Model is null ? system.Sprite : system.Material.Texture;
        if (system.Drawn is not Batch batch || batch.Shape != shape || batch.Material != system.Material || batch.Texture != texture)
            system.Drawn = batch = _batches.Get(new(shape, system.Material, texture));
        foreach (ref readonly var particle in system.Particles)
        {
            float size = particle.Size * system.SizeOverLife.Evaluate(particle.Share);
            if (size <= 0 || !_view.Sees(particle.Position, size, out float depth)) continue;
            Color32 colour = system.ColorOverLife.Evaluate(particle.Share) * system.Material.Color;
            uint tint = colour.R | (uint)colour.G << 8 | (uint)colour.B << 16 | (uint)colour.A << 24;
            if (system.Model is not null)
            {
                var turned = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(particle.Turn / Maths.Degrees);
                turned.Translation = particle.Position;
                if (system.Material.Surface != Surface.Solid) _thin.Add(batch, Instance.At(turned, tint), particle.Position.Y, depth);
                else if (batch.Add(Instance.At(turned, tint), 1)) _shown.Add(batch);
                continue;
            }
            var own = particle.Sprite is null || particle.Sprite == system.Sprite ? batch : _batches.Get(new(Mesh.Quad, system.Material, particle.Sprite));
            var place = Instance.At(Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationZ(particle.Turn / Maths.Degrees), tint);
            _view.FaceCamera(ref place, particle.Position);
            _thin.Add(own, place, particle.Position.Y, depth);
        }
    }

    private void CastShadows(in Daylight light)
    {
        Span<Vector3> places = stackalloc Vector3[8];
        _view.GroundCorners(places);
        if (!_shadows.Cover(light.Sun, places, _shadowsChanged)) return;
        _shadowsChanged = false;

        _shown.Clear();
        PrepareForSolids();
        _sunView.Look(_shadows.Matrix);
        foreach (var renderer in Renderer.All)
            if (renderer.Drawn is RenderItem { IsStandingCaster: true } item && _sunView.Sees(item.Middle, item.Radius, out _) && item.Batch!.Add(item.Instance, 1)) _shown.Add(item.Batch);
        Gather();
        Send();
        _depth.Use().Set("view", _shadows.Matrix);
        _gl.Disable(EnableCap.CullFace);
        foreach (var batch in _shown)
            if (batch.Places(1) is { Count: > 0 } copies && batch.GetMesh(1) is { } mesh) _meshes.Get(mesh).Draw(_instances, copies.First, copies.Count);
        _gl.Enable(EnableCap.CullFace);
    }

    private void Gather()
    {
        _buffer.Clear();
        foreach (var batch in _shown) batch.MoveTo(_buffer);
    }

    private void Send()
    {
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _instances);
        _gl.BufferData<Instance>(BufferTargetARB.ArrayBuffer, CollectionsMarshal.AsSpan(_buffer), BufferUsageARB.StreamDraw);
    }

    private void Put(Surface surface)
    {
        foreach (var batch in _shown)
        {
            if (batch.Material.Surface != surface) continue;
            for (int level = 0; level < Model.Levels; level++)
            {
                if (batch.Places(level) is not { Count: > 0 } places) continue;
                if (batch.Shape is Model { IsWaiting: true }) IsWaiting = true;
                if (batch.GetMesh(level) is not { } source)
                {
                    IsWaiting = true;
                    continue;
                }
                var mesh = _meshes.Get(source);
                mesh.Draw(_instances, places.First, places.Count);
                Triangles += mesh.Triangles * places.Count;
            }
        }
    }

    private Shader Prepare(Shader shader, in Daylight light) => shader.Use()
        .Set("view", _view.Matrix).Set("sunView", _shadows.Matrix).Set("shadowMap", 1).Set("strength", Strength)
        .Set("sun", light.Sun).Set("lit", light.Lit).Set("shade", light.Shade).Set("sky", light.Sky).Set("lamps", _lamps)
        .Set("grey", Maths.Clamp01(Shading.Globals.GetFloat(Shading.GrayoutFilter))).Set("time", (float)(Clock.Now % 10000));

    private void FadeLamps(float wanted) => _lamps = _lamps < 0 ? wanted : Maths.MoveTowards(_lamps, wanted, Clock.UnscaledDelta / LampSeconds);

    private void Clear(Camera camera, in Daylight light)
    {
        if (camera.Clear == ClearMode.Nothing) return;
        var mask = ClearBufferMask.DepthBufferBit;
        if (camera.Clear == ClearMode.Everything)
        {
            // without a colour of its own the world ends in the open sea
            var sea = new Vector3(0.17f, 0.65f, 0.88f) * Vector3.Lerp(light.Shade, light.Lit, 0.8f);
            if (camera.Background.A > 0) sea = new(camera.Background.R, camera.Background.G, camera.Background.B);
            _gl.ClearColor(sea.X, sea.Y, sea.Z, 1);
            mask |= ClearBufferMask.ColorBufferBit;
        }
        _gl.Clear((uint)mask);
    }

    /// <summary>Depth 0 under a panel: every pixel there fails the first test and costs next to nothing.</summary>
    private void Cover(int width, int height)
    {
        var covered = Display.Covered;
        if (covered.Width <= 0 || covered.Height <= 0) return;
        var screen = Engine.Running.Screen.Size;
        float across = width / screen.X, up = height / screen.Y;
        _gl.Enable(EnableCap.ScissorTest);
        _gl.Scissor((int)(covered.X * across), (int)(covered.Y * up), (uint)(covered.Width * across), (uint)(covered.Height * up));
        _gl.ClearDepth(0);
        _gl.Clear((uint)ClearBufferMask.DepthBufferBit);
        _gl.ClearDepth(1);
        _gl.Disable(EnableCap.ScissorTest);
    }
}
