/*
 * Gathers the growing geometry in four lists that must stay in step, and copies them whole into
 * the batch mesh each frame.
 */
using Engine.Drawing;
using Engine.Scenes;

namespace Client.Spare;

/// <summary>Shows a developer how long one mesh may get: each frame another copy is added, until it starts anew.</summary>
public sealed class ObjectBatcherScript : Component
{
    private const int MostVertices = 60000;

    private readonly List<Vector3> _vertices = [], _normals = [];
    private readonly List<Vector2> _uv = [];
    private readonly List<int> _indices = [];
    private Mesh? _batchMesh;

    public MeshRenderer Filter = null!;
    [Optional] public Mesh? MeshToBatch { get; set; }

    protected override void OnStart()
    {
        // Without a source there is nothing to copy, so the object switches itself off.
        if (MeshToBatch is null) Object.SetActive(false);
        else Filter.Mesh = _batchMesh = new("Batched mesh");
    }

    protected override void OnFrame()
    {
        if (MeshToBatch is null || _batchMesh is null) return;
        // Checked before a copy is added, so the mesh may exceed the limit by up to one copy. The
        // frame that clears the lists returns early and leaves the last mesh in view.
        if (_vertices.Count > MostVertices)
        {
            _vertices.Clear();
            _normals.Clear();
            _uv.Clear();
            _indices.Clear();
            return;
        }
        // Must run before the vertices are added: with 24 already there, index 3 becomes 27 and
        // points into the new copy.
        foreach (var index in MeshToBatch.Triangles) _indices.Add(index + _vertices.Count);
        _vertices.AddRange(MeshToBatch.Vertices);
        _normals.AddRange(MeshToBatch.Normals);
        _uv.AddRange(MeshToBatch.TextureCoordinates);

        _batchMesh.Clear();
        _batchMesh.Vertices = _vertices.ToArray();
        _batchMesh.Normals = _normals.ToArray();
        _batchMesh.TextureCoordinates = _uv.ToArray();
        _batchMesh.Triangles = _indices.ToArray();
    }
}
