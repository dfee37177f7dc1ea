using Engine.Drawing;
using Engine.Pictures;

namespace Desktop.Drawing;

/// <summary>Everything that shows the same shape in the same material, and where this frame shows it, by degree of detail.</summary>
internal sealed class Batch(BatchKey key)
{
    private readonly List<Instance>[] _places = [[], [], []];
    private readonly (int First, int Count)[] _moved = new (int, int)[Model.Levels];

    public object Shape => key.Shape;
    public Material Material => key.Material;
    public Sprite? Texture => key.Texture;

    /// <summary>Metres from its middle.</summary>
    public float Radius { get; set; }

    public int LevelFor(float pixelsPerMetre) => (key.Shape as Model)?.LevelFor(pixelsPerMetre) ?? 0;

    /// <summary>None while the mesh is still being made.</summary>
    public Mesh? GetMesh(int level) => key.Shape as Mesh ?? ((Model)key.Shape).Get(level);

    /// <summary>True for the first in this frame.</summary>
    public bool Add(in Instance place, int level)
    {
        var first = _places[0].Count + _places[1].Count + _places[2].Count == 0;
        _places[level].Add(place);
        return first;
    }

    /// <summary>Moves the places into the buffer that all share.</summary>
    public void MoveTo(List<Instance> buffer)
    {
        for (int i = 0; i < _places.Length; i++)
        {
            _moved[i] = (buffer.Count, _places[i].Count);
            buffer.AddRange(_places[i]);
            _places[i].Clear();
        }
    }

    /// <summary>Where they lie in it.</summary>
    public (int First, int Count) Places(int level) => _moved[level];
}
