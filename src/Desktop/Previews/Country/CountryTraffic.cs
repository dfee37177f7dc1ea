using Art.Country;
using Art.Modelling;
using Engine.Drawing;
using Engine.Pictures;
using Engine.Scenes;

namespace Desktop.Previews.Country;

/// <summary>What is on its way: vehicles on all roads, cars around a block of the town, a sailing boat, and arrows along a chosen route.</summary>
internal sealed class CountryTraffic(CountryBuilder country, CountryRoads roads, Vector3 town)
{
    private const float Lane = 0.92f; // from the middle of the road
    private const float OnRoad = LandShape.Ground + 0.1f;

    public void Start()
    {
        // ways to drive are lanes joined together
        Track main = roads.Main, north = roads.North, south = roads.South, harbour = roads.Harbour;
        float turnOff = Enumerable.Range(0, (int)main.Length).MinBy(m => Vector2.DistanceSquared(main.At(m).At, harbour.Points[0]));
        Track east = Track.Join(main.Lane(Lane)), west = Track.Join(main.Lane(Lane, main.Length, 0));
        var toHarbour = Track.Join(main.Lane(Lane, 0, turnOff - 2), harbour.Lane(Lane, 2), harbour.Lane(Lane, harbour.Length, 2), main.Lane(Lane, turnOff - 3, 0));
        var fromNorth = Track.Join(north.Lane(Lane, north.Length, 2), south.Lane(Lane, 2));
        var fromSouth = Track.Join(south.Lane(Lane, south.Length, 2), north.Lane(Lane, 2));

        var traffic = new SceneObject("Traffic", country.Root).Add<Traffic>();
        traffic.Through(toHarbour, OnRoad, "lorry", "tanker");
        traffic.Through(east, OnRoad, "lorry", "van", "cooler");
        traffic.Through(west, OnRoad, "bus", "cooler", "van");
        traffic.Through(fromNorth, OnRoad, "timber", "van", "coach");
        traffic.Through(fromSouth, OnRoad, "van", "lorry", "timber");
        traffic.Through(east, OnRoad, "bus", "timber");
        traffic.Through(west, OnRoad, "coach", "lorry");
        traffic.Through(fromSouth, OnRoad, "bus", "cooler");
        traffic.Round(AroundTheBlock(), 2.2f, 0.5f, LandShape.Ground + 0.15f, "car red", "car white", "car yellow");

        SetSail();
        ShowRoute(Track.Join(main.Lane(0, turnOff - 12, turnOff - 1.5f), harbour.Lane(0.2f, 1.5f)));
    }

    private Track AroundTheBlock()
    {
        const float half = TownBuilder.Cell / 2;
        var turned = Matrix3x2.CreateRotation(0.12f) * Matrix3x2.CreateTranslation(town.X, town.Z);
        var corners = Polygon.Chamfer(Polygon.Chamfer(Polygon.Rect(-half, -half, half, half), 1.2f), 0.5f);
        return new Track([.. corners.Select(p => Vector2.Transform(p, turned))], true);
    }

    private void SetSail()
    {
        var corners = Polygon.Of(-39.5f, -31, -44, -37, -43, -46, -32, -52, -24, -48, -30, -41, -37, -37.5f);
        var boat = country.Stand("sailboat", default, 0, 0.62f);
        boat.Get<ModelRenderer>()!.IsTravelling = true;
        boat.Add<Sailing>().Way = new Track(Polygon.Chamfer(Polygon.Chamfer(corners, 3), 1.5f), true);
    }

    /// <summary>Arrow heads that run along it.</summary>
    private void ShowRoute(Track way)
    {
        const float half = 0.95f, gap = 2, fade = 3;
        var strip = new Mesh("route");
        int rows = (int)(way.Length / 0.5f) + 1;
        var places = new Engine.Values.Vector3[rows * 2];
        var texture = new Engine.Values.Vector2[rows * 2];
        var colours = new Color32[rows * 2];
        var triangles = new List<int>();
        for (int i = 0; i < rows; i++)
        {
            float metres = way.Length * i / (rows - 1);
            var (at, heading) = way.At(metres);
            var right = new Vector2(MathF.Cos(heading), -MathF.Sin(heading)) * half;
            var alpha = (byte)(255 * Math.Clamp(MathF.Min(metres, way.Length - metres) / fade, 0, 1));
            (places[2 * i], places[2 * i + 1]) = (new(at.X - right.X, OnRoad + 0.04f, at.Y - right.Y), new(at.X + right.X, OnRoad + 0.04f, at.Y + right.Y));
            (texture[2 * i], texture[2 * i + 1]) = (new(0, metres / gap), new(1, metres / gap));
            colours[2 * i] = colours[2 * i + 1] = new(255, 255, 255, alpha);
            if (i > 0) triangles.AddRange([2 * i - 2, 2 * i, 2 * i - 1, 2 * i - 1, 2 * i, 2 * i + 1]);
        }
        strip.Vertices = places;
        strip.TextureCoordinates = texture;
        strip.Colors = colours;
        strip.Triangles = triangles.ToArray();

        var arrows = new Material("route") { Surface = Surface.Ink, Texture = new Sprite("ground/arrows") };
        arrows.Values.Set("_Scroll", 0.75f);
        var renderer = new SceneObject("Route", country.Root).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material) = (strip, arrows);
    }
}
