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
    private readonly CameraView _view = new();
    private readonly SolidList _solids;
    private readonly ThinPainter _thin;

    private Shader _solid = null!, _water = null!;
    private StandingShadows _shadows = null!;
    private GroundShadows _groundShadows = null!;
    private float _lamps = -1, _beams = -1;
    private long _frame;

    public WorldPainter(GL gl, Fineness fineness)
    {
        _gl = gl;
        _meshes = new MeshStore(gl);
        _solids = new SolidList(gl, _meshes);
        _thin = new ThinPainter(gl, _meshes);
        Prepare(fineness);
    }

    /// <summary>In the last frame.</summary>
    public int Triangles { get; private set; }

    /// <summary>Something that the last frame wanted to show is still being made.</summary>
    public bool IsWaiting { get; private set; }

    private static float Greyness => Display.Showcase is null ? Maths.Clamp01(Shading.Globals.GetFloat(Shading.GrayoutFilter)) : 0;
    private static float ShadowStrength => Maths.Clamp01((Sun.Current?.ShadowStrength ?? Sun.FullStrength) / Sun.FullStrength);

    /// <summary>Another quality begins with the next frame.</summary>
    public void Prepare(Fineness fineness)
    {
        string soft = fineness.SoftShadows ? "#define SOFT\n" : "";
        _solid?.Dispose();
        _water?.Dispose();
        _shadows?.Dispose();
        _groundShadows?.Dispose();
        _solid = new Shader(_gl, WorldShaders.Vertex, WorldShaders.Solid, soft);
        _water = new Shader(_gl, WorldShaders.Vertex, WorldShaders.Water, soft + "#define WATER");
        _shadows = new StandingShadows(_gl, _meshes, fineness.ShadowSize);
        _groundShadows = new GroundShadows(_gl, soft);
        _thin.Prepare(soft);
    }

    /// <summary>Draws what all cameras see, one over the other.</summary>
    public void Draw(uint framebuffer, int width, int height)
    {
        (Triangles, IsWaiting) = (0, false);
        var only = Display.Showcase?.Camera;
        var light = only is null ? Daylight.Current : Daylight.Day;
        _lamps = Dim(_lamps, light.Lamps);
        _beams = Dim(_beams, Daylight.HasHeadlights ? light.Lamps : 0);
        Refresh();
        foreach (var camera in Camera.All)
        {
            if (camera != (only ?? camera)) continue;
            _view.Look(camera, height);
            PrepareForSolids();
            if (camera == (only ?? Camera.All[0])) _shadows.Cast(_view, light.Sun);
            Select(camera, light);
            // one for icons only, which belong to the interface
            if (camera.Clear == ClearMode.Nothing && _view.IsEmpty) continue;

            _gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
            _gl.Viewport(0, 0, (uint)width, (uint)height);
            Clear(camera, light);
            Cover(width, height);
            Paint(light);
            Triangles += _solids.Triangles + _thin.Triangles;
            IsWaiting |= _solids.IsWaiting || _thin.IsWaiting;
        }
        _meshes.Tidy();
        if (++_frame % 600 == 0) _batches.Tidy();
    }

    /// <summary>Lets go of all meshes at once. Those that are still shown come back with the next frame.</summary>
    public void Forget()
    {
        _meshes.Clear();
        _batches.Clear();
    }

    /// <summary>Draws what has been selected. The same call again draws the same picture.</summary>
    internal void Paint(in Daylight light)
    {
        PrepareForSolids();
        _solids.Send();
        _shadows.Bind(1);
        Prepare(_solid, light);
        _solids.Draw(Surface.Solid);
        Vector3 foam = Vector3.Lerp(light.Shade, light.Lit, 0.85f) * new Vector3(0.95f, 0.99f, 1);
        Prepare(_water, light).Set("foamLight", foam);
        _solids.Draw(Surface.Water);

        _gl.Enable(EnableCap.Blend);
        _gl.DepthMask(false);
        _gl.ColorMask(true, true, true, false); // alpha keeps the brightness of solid things
        _thin.Finish();
        Prepare(_thin.Shader, light);
        _thin.DrawGround();
        _groundShadows.Draw(_view.Matrix, _shadows.Matrix, light, ShadowStrength);
        _thin.Shader.Use();
        _thin.Draw(_beams);
        _gl.ColorMask(true, true, true, true);
        _gl.DepthMask(true);
        _gl.Disable(EnableCap.Blend);
    }

    /// <summary>Brings every renderer's place and look up to date, once for all cameras.</summary>
    private void Refresh()
    {
        int casters = 0;
        bool hasChange = false;
        foreach (var renderer in Renderer.All)
        {
            if (renderer is ParticleSystem) continue;
            if (renderer.Drawn is not RenderItem item) renderer.Drawn = item = new RenderItem();
            hasChange |= item.Refresh(renderer, _batches);
            if (item.IsStandingCaster) casters++;
        }
        _shadows.Note(casters, hasChange);
    }

    /// <summary>Sorts out what the camera sees, by level of detail.</summary>
    private void Select(Camera camera, in Daylight light)
    {
        _solids.Begin();
        _thin.Begin();
        _groundShadows.Begin();
        foreach (var renderer in Renderer.All)
        {
            if (!Layers.Contains(camera.CullingMask, renderer.Object.Layer)) continue;
            if (renderer is ParticleSystem particles) Select(particles);
            else Select(renderer, (RenderItem)renderer.Drawn!, camera.Replacement, light.Sun);
        }
        _solids.Finish();
        _view.Tighten();
    }

    private void Select(Renderer renderer, RenderItem item, Material? replacement, Vector3 sun)
    {
        if (item.Batch is not { } batch) return;
        if (_beams > 0 && replacement is null && item.FindLight(renderer, _batches) is { } light) SelectLight(light, item);
        float radius = item.Radius > 0 ? item.Radius : UnknownRadius * item.Scale;
        if (!_view.Sees(item.Middle, radius, out float depth)) return;

        _view.Include(depth, radius);
        if (replacement is not null) batch = _batches.Get(new(batch.Shape, replacement, replacement.Texture));
        var place = item.Instance;
        if (replacement is not null) place.Tint = Instance.Pack(replacement.Color);
        if (renderer is WorldSprite { FacesCamera: true }) _view.FaceCamera(ref place, item.Middle);
        Show(batch, place, item.Middle, item.Scale, depth);
        if (renderer is ModelRenderer { IsTravelling: true, CastsShadow: true, Model: { } model })
            _groundShadows.Add(model, renderer.Object.ToWorldMatrix, sun);
    }

    /// <summary>A lamp's light reaches farther than the lamp: from beside the view into it.</summary>
    private void SelectLight(Batch light, RenderItem item)
    {
        var bounds = ((Mesh)light.Shape).Bounds;
        float reach = (bounds.Center.Length + bounds.Extents.Length) * item.Scale + item.Radius;
        if (_view.Sees(item.Middle, reach, out float depth)) _thin.Add(light, item.Instance, item.Middle.Y, depth);
    }

    private void Select(ParticleSystem system)
    {
        if (system.IsOnCanvas) return;
        object shape = system.Model ?? (object)Mesh.Quad;
        var texture = system.Model is null ? system.Sprite : system.Material.Texture;
        if (system.Drawn is not Batch batch || batch.Shape != shape || batch.Material != system.Material || batch.Texture != texture)
            system.Drawn = batch = _batches.Get(new(shape, system.Material, texture));
        foreach (ref readonly var particle in system.Particles)
        {
            float size = particle.Size * system.SizeOverLife.Evaluate(particle.Share);
            if (size <= 0 || !_view.Sees(particle.Position, size, out float depth)) continue;

            _view.Include(depth, size);
            uint tint = Instance.Pack(system.ColorOverLife.Evaluate(particle.Share) * system.Material.Color);
            float turn = particle.Turn / Maths.Degrees;
            var place = Instance.At(Matrix4x4.CreateScale(size)
                * (system.Model is null ? Matrix4x4.CreateRotationZ(turn) : Matrix4x4.CreateRotationY(turn)), tint);
            if (system.Model is null) _view.FaceCamera(ref place, particle.Position);
            else place.MoveTo(particle.Position);
            bool isUsual = system.Model is not null || particle.Sprite is null || particle.Sprite == system.Sprite;
            Show(isUsual ? batch : _batches.Get(new(Mesh.Quad, system.Material, particle.Sprite)), place, particle.Position, size, depth);
        }
    }

    private void Show(Batch batch, in Instance place, Vector3 middle, float scale, float depth)
    {
        if (batch.Material.Surface is Surface.Solid or Surface.Water) _solids.Add(batch, place, batch.LevelFor(_view.PixelsPerMetre(depth) * scale));
        else _thin.Add(batch, place, middle.Y, depth);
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

    private static float Dim(float now, float wanted) => now < 0 ? wanted : Maths.MoveTowards(now, wanted, Clock.UnscaledDelta / LampSeconds);

    private Shader Prepare(Shader shader, in Daylight light) => shader.Use()
        .Set("view", _view.Matrix).Set("sunView", _shadows.Matrix).Set("shadowMap", 1).Set("strength", ShadowStrength)
        .Set("sun", light.Sun).Set("lit", light.Lit).Set("shade", light.Shade).Set("sky", light.Sky).Set("lamps", _lamps)
        .Set("grey", Greyness).Set("time", (float)(Clock.Now % 10000))
        .Set("pulse", 0.05f * (1 - (float)Math.Cos(Clock.Now * 4)));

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
