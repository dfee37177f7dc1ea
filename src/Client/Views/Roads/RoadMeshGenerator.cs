/*
 * Builds a strip mesh along a spline and shows it through Renderer, and to pointers too if
 * SetCollider is set. Owners set the spline and its measures and call UpdateRoad, which goes on to
 * UpdateMesh only if a watched value differs from _previous or Dirty is set. StartBuildEffect
 * hides the triangles of a finished mesh, and a routine brings them back one by one from _indices.
 * The lists therefore have to outlive each rebuild, and the mesh has to be built before the effect
 * starts.
 */
using System.Runtime.InteropServices;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Running;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Roads;

namespace Client.Views.Roads;

/// <summary>Keeps one strip along a road up to date, and lets a new road grow from its start.</summary>
public sealed class RoadMeshGenerator : Component
{
    public const float JunctionYOffset = 0.11f, EffectYOffset = 0.1f, LoadingStationYOffset = 0.1f, BuilderYOffset = 0.1f;
    public const int MinimumRoadResolution = 20, MinimumRoadCollisionResolution = 5;

    private const float YStepOffset = 0.001f, YStepOffsetCeil = 0.1f, EffectDestroyDelay = 1, Same = 1e-4f, OverGround = 0.01f;

    /// <summary>
    /// Shared by all strips, so that each new one gets another height than the one before.
    /// </summary>
    private static float _currentOffset;

    private readonly List<Vector3> _vertices = [];
    private readonly List<Vector2> _uv = [];
    private readonly List<int> _indices = [];
    private readonly Mesh _mesh = new("Generated Road");
    /// <summary>
    /// No resolution in use is -1, so the first UpdateRoad builds the mesh.
    /// </summary>
    private (int Resolution, float Width, float Length, float Offset) _previous = (-1, -1, -1, -1);
    private bool _buildEffectActive;
    private int _buildEffectIndex;
    private ParticleSystem? _smokeEffect;
    private Routine? _updateBuildEffectEachFrame;

    [NotAuthored] public Spline? Spline { get; set; }

    /// <summary>From edge to edge.</summary>
    public float Width { get; set; }

    /// <summary>Samples along the road.</summary>
    public int Resolution { get; set; }
    /// <summary>
    /// A floor for Resolution: with 20 here and 12 there, 20 is used.
    /// </summary>
    public int MinResolution { get; set; }

    /// <summary>Rows have a point in the middle too.</summary>
    public bool UseVertexCount3 { get; set; }
    public float YOffset { get; set; }
    public float YOffsetEnds { get; set; } = -0.1f;

    /// <summary>Round ends.</summary>
    public bool DoCaps { get; set; }

    /// <summary>Pointers hit the strip.</summary>
    public bool SetCollider { get; set; }

    /// <summary>
    /// Set it after changing what UpdateRoad does not compare, such as DoCaps, UseVertexCount3,
    /// MinResolution, YOffsetEnds or the bends of a spline whose length stays the same.
    /// </summary>
    [NotAuthored] public bool Dirty { get; set; }

    public MeshRenderer Renderer = null!;
    public Mesh Surface => _mesh;

    /// <summary>Strips that cross must not lie at the same height. After a hundred of them it begins anew.</summary>
    public static float GetNext()
    {
        _currentOffset += YStepOffset;
        // The 99th call gives 0.099 and the 100th gives 0. Half a step of slack keeps the rounding
        // of the sums from deciding when it starts over.
        if (_currentOffset >= YStepOffsetCeil - YStepOffset / 2) _currentOffset = 0;
        return _currentOffset;
    }

    public void SetMaterial(Material material) => Renderer.Material = material;
    /// <summary>
    /// The working list itself, not a copy: the next UpdateMesh works on it again.
    /// </summary>
    public List<Vector3> GetVertices() => _vertices;
    /// <summary>
    /// The lists and _previous stay, so UpdateRoad leaves the mesh empty until a watched value
    /// changes or Dirty is set.
    /// </summary>
    public void ClearMesh() => _mesh.Clear();

    /// <summary>Does nothing while nothing has changed.</summary>
    public void UpdateRoad()
    {
        // A way needs at least two knots; with fewer, the old mesh stays.
        if (Spline is not { Knots.Count: > 1 }) return;
        var (resolution, width, length, offset) = _previous;
        if (!Dirty && resolution == Resolution && MathF.Abs(width - Width) < Same
            && MathF.Abs(length - Spline.Length) < Same && MathF.Abs(offset - YOffset) < Same) return;

        UpdateMesh(YOffset, YOffsetEnds, DoCaps);
        _previous = (Resolution, Width, Spline.Length, YOffset);
        // UpdateMesh has just put all triangles back, so a road that is still growing must be cut
        // to its grown part again in the same frame. This also moves the growth on by one
        // triangle.
        if (_buildEffectActive) UpdateBuildEffect();
    }

    /// <summary>
    /// Rebuilds without asking whether anything changed. Spline must be set, and _previous is left
    /// alone, since only UpdateRoad records what it built.
    /// </summary>
    public void UpdateMesh(float yOffset, float yOffsetEnds, bool doCaps)
    {
        RoadHelpers.CalculateMeshData(Spline!, Width, Math.Max(MinResolution, Resolution), _vertices, _uv, _indices, UseVertexCount3, Vector3.Zero, yOffset, yOffsetEnds, doCaps);
        _mesh.Clear();
        _mesh.Vertices = CollectionsMarshal.AsSpan(_vertices);
        _mesh.TextureCoordinates = CollectionsMarshal.AsSpan(_uv);
        _mesh.Triangles = CollectionsMarshal.AsSpan(_indices);
        _mesh.RecalculateNormals();
        Dirty = false;
    }

    /// <summary>From nothing, one triangle in each frame, with smoke where it grows.</summary>
    public void StartBuildEffect()
    {
        (_buildEffectIndex, _buildEffectActive) = (0, true);
        // Only the mesh loses its triangles; _indices keeps them for the growth to draw on.
        _mesh.Triangles = [];
        _smokeEffect?.Object.Destroy();
        _smokeEffect = ObjectParams.Current.RoadBuildSmokeEffectTemplate?.Load()?.Copy(Spline!.GetWorldPoint(0), Quaternion.Identity).Get<ParticleSystem>();
        _smokeEffect?.Play();
        // Two routines at once would let the road grow twice as fast.
        _updateBuildEffectEachFrame?.Stop();
        _updateBuildEffectEachFrame = StartRoutine(GrowEachFrame());
    }

    public void UpdateBuildEffect()
    {
        // By now every triangle is shown: either the last step did it, or a rebuild gave fewer
        // indices and UpdateMesh has set them all.
        if (_buildEffectIndex >= _indices.Count)
        {
            EndBuildEffect();
            return;
        }
        _buildEffectIndex += 3;
        // The grown part is always the first indices of the list: 3 after the first step, 6 after
        // the second.
        _mesh.Triangles = CollectionsMarshal.AsSpan(_indices)[.._buildEffectIndex];
        if (!_smokeEffect.IsAlive()) return;

        Vector3 a = _vertices[_indices[_buildEffectIndex - 3]], b = _vertices[_indices[_buildEffectIndex - 2]], c = _vertices[_indices[_buildEffectIndex - 1]];
        // The middle of the newest triangle, moved by the spline's position and raised a little
        // above the road.
        _smokeEffect.Object.Position = (a + b + c) / 3 + Spline!.SplinePosition + new Vector3(0, EffectYOffset, 0);
    }

    /// <summary>
    /// SetCollider has to be set before this runs, as it is read only here. Both offsets are
    /// overwritten, whatever they were before.
    /// </summary>
    protected override void OnCreated()
    {
        // a straight road has nothing but its ends, and clicks would hit the ground in the same height
        (YOffset, YOffsetEnds) = SetCollider ? (OverGround, OverGround) : (GetNext(), 0);
        Renderer.Mesh = _mesh;
        // The collider shares the mesh that is drawn.
        if (SetCollider) Object.GetOrAdd<MeshCollider>().Mesh = _mesh;
    }

    /// <summary>
    /// The smoke is an object of its own, so it is removed here if the road goes while still
    /// growing.
    /// </summary>
    protected override void OnDestroyed()
    {
        _updateBuildEffectEachFrame?.Stop();
        if (_smokeEffect.IsAlive()) _smokeEffect.Object.Destroy();
    }

    /// <summary>
    /// A strip of 300 indices takes 100 frames to grow, and one more to end the effect, if no
    /// rebuild hurries it on.
    /// </summary>
    private IEnumerator<Wait?> GrowEachFrame()
    {
        while (_buildEffectActive)
        {
            UpdateBuildEffect();
            yield return null;
        }
    }

    private void EndBuildEffect()
    {
        _buildEffectActive = false;
        if (!_smokeEffect.IsAlive()) return;
        _smokeEffect.Stop();
        // The delay lets the last smoke fade. The reference is dropped at once, so that a new
        // effect does not touch this one.
        _smokeEffect.Object.Destroy(EffectDestroyDelay);
        _smokeEffect = null;
    }
}
