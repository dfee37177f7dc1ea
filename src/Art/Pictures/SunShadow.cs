using Art.Modelling;

namespace Art.Pictures;

/// <summary>Knows which places of a model the sun reaches. The model lies around the origin.</summary>
internal sealed class SunShadow
{
    private const int Size = 1024;
    private const float Grace = 0.24f; // a face must not shade itself

    private readonly DepthPicture _picture = new(Size, Size);
    private readonly Matrix4x4 _view;
    private readonly float _scale;

    public SunShadow(Corner[] corners, Vector3 sun, float reach)
    {
        _view = Matrix4x4.CreateLookAtLeftHanded(sun * reach * 4, Vector3.Zero, Vector3.UnitY);
        _scale = Size / (2 * reach);
        for (int i = 0; i < corners.Length; i += 3) _picture.Draw(Seen(corners[i].Position), Seen(corners[i + 1].Position), Seen(corners[i + 2].Position));
    }

    /// <summary>0 in the shade, 1 in the sun, something between at the edge.</summary>
    public float Open(Vector3 place)
    {
        var p = Seen(place);
        return (Reaches(p, 0.9f, 0.4f) + Reaches(p, -0.9f, -0.4f) + Reaches(p, -0.4f, 0.9f) + Reaches(p, 0.4f, -0.9f)) / 4;
    }

    private float Reaches(Vector3 p, float x, float y)
    {
        int column = (int)(p.X + x), row = (int)(p.Y + y);
        return (uint)column >= Size || (uint)row >= Size || _picture.Depths[row * Size + column] > p.Z - Grace ? 1 : 0;
    }

    private Vector3 Seen(Vector3 place)
    {
        var p = Vector3.Transform(place, _view);
        return new(p.X * _scale + Size / 2f, p.Y * _scale + Size / 2f, p.Z);
    }
}
