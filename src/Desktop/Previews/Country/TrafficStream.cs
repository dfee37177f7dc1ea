using Art.Country;
using Art.Models;
using Engine.Drawing;
using Engine.Scenes;

namespace Desktop.Previews.Country;

/// <summary>Vehicles that follow each other on one way, one every so many seconds. Where they are follows from the time alone.</summary>
internal sealed class TrafficStream
{
    private const float HalfLength = 2.2f;

    private readonly Track _way;
    private readonly float _start, _every, _speed, _scale, _height;
    private readonly SceneObject[] _vehicles;

    public TrafficStream(SceneObject parent, Track way, float start, float every, float speed, float scale, float height, string[] models)
    {
        (_way, _start, _every, _speed, _scale, _height) = (way, start, every, speed, scale, height);
        // as many as are ever on the way; a multiple of the models, so that each vehicle keeps its own
        int count = (int)(way.Length / speed / every + 1.5f);
        count = models.Length == 0 ? 0 : (count + models.Length - 1) / models.Length * models.Length;
        _vehicles = new SceneObject[count];
        for (int i = 0; i < count; i++)
        {
            _vehicles[i] = new SceneObject(models[i % models.Length], parent) { LocalScale = Engine.Values.Vector3.One * scale };
            var renderer = _vehicles[i].Add<ModelRenderer>();
            (renderer.Model, renderer.IsTravelling) = (ModelBook.Find(models[i % models.Length]), true);
        }
    }

    public void Drive(float time)
    {
        foreach (var vehicle in _vehicles) vehicle.LocalPosition = new(0, -50, 0);
        for (int number = FirstNumber(time); MetresOf(number, time) is var metres && metres < _way.Length - 0.01f; number--)
        {
            int place = number % _vehicles.Length;
            var (nose, tail) = Ends(metres);
            _vehicles[place].LocalPosition = new((nose.X + tail.X) / 2, _height, (nose.Y + tail.Y) / 2);
            _vehicles[place].LocalRotation = CountryBuilder.Turn(MathF.Atan2(nose.X - tail.X, nose.Y - tail.Y));
        }
    }

    /// <summary>Adds where all its vehicles have their ends at a time.</summary>
    public void AddEnds(float time, List<(Vector2 Nose, Vector2 Tail)> ends)
    {
        for (int number = FirstNumber(time); MetresOf(number, time) is var metres && metres < _way.Length - 0.01f; number--) ends.Add(Ends(metres));
    }

    // the first one left long ago, so that the way is full from the start
    private int FirstNumber(float time) => (int)((time - _start) / _every + 1000);
    private float MetresOf(int number, float time) => (time - _start - (number - 1000) * _every) * _speed;

    // both ends stay on the line: long vehicles cut corners as real ones do
    private (Vector2 Nose, Vector2 Tail) Ends(float metres)
    {
        if (!_way.Closed) metres = Math.Clamp(metres, (HalfLength + 0.1f) * _scale, _way.Length - (HalfLength + 0.1f) * _scale);
        return (_way.At(metres + HalfLength * _scale).At, _way.At(metres - HalfLength * _scale).At);
    }
}
