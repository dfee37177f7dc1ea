using Art.Modelling;
using Art.Models;
using Art.Models.Fleet;
using SkiaSharp;
using static Art.Pictures.Brush;

namespace Art.Pictures;

/// <summary>
/// The picture that greets the player: a lorry on its way out of town, with half the country behind it.
/// X leads away from the viewer, Z to the right.
/// </summary>
internal static class Illustration
{
    private const int Width = 1920, Height = 1080;

    private const float RoadHalf = 3.6f, Verge = 0.9f;
    private const float Lane = 1.75f;
    private const float Shore = 112;

    private static readonly Vector3 Eye = new(0, 7, -17), Target = new(0, 3.3f, 10), Sun = Vector3.Normalize(new(0.2f, 0.85f, -0.8f));
    private static readonly uint[] Greens = [0x8DCB60, 0x7DC159, 0x70B755];
    private static readonly uint[] Walls = [Paint.Blue, Paint.Orange, Paint.Cream, Paint.Teal, Paint.White, Paint.Pink];

    private static readonly KeptPicture Kept = new("illustrations/game.png", Make);

    public static readonly Picture Picture = new((c, box) =>
    {
        if (Kept.Picture is not { } image) return;
        c.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    })
    { Aspect = (float)Width / Height, IsReady = () => Kept.Picture is not null };

    private static SKBitmap Make()
    {
        using var country = new Panorama(Shape.Build(BuildCountry), Width, Height, Eye, Target, 0.62f, Sun).Draw();
        var picture = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(picture);
        DrawSky(canvas);
        using var image = SKImage.FromBitmap(country);
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        return picture;
    }

    private static void DrawSky(SKCanvas c)
    {
        using (var blue = Fade(0, Height * 0.42f, 0x3FA4F2, 0xD2F0FF)) c.DrawRect(SKRect.Create(Width, Height), blue);
        CloudPictures.PaintOne(c, 0, 690, 140, 2.1f);
        CloudPictures.PaintOne(c, 2, 1240, 70, 1.6f);
        CloudPictures.PaintOne(c, 1, 1650, 140, 2.5f);
        CloudPictures.PaintOne(c, 3, 210, 95, 1.9f);
    }

    private static Shape BuildCountry()
    {
        var country = new Shape();
        AddGround(country);
        AddSea(country);
        AddMountains(country);
        AddRoad(country);
        AddTraffic(country);
        AddPlaces(country);
        AddWoods(country);
        return country;
    }

    /// <summary>Where the road lies at a distance from the viewer.</summary>
    private static float Road(float x) => -9 + 15 * MathF.Sin(x * 0.045f) + 0.05f * x;

    /// <summary>How far right of the sea a place lies.</summary>
    private static float FromSea(float x, float z) => z + Shore - 90 * Math.Clamp((x - 30) / 120, 0, 1) + 5 * MathF.Sin(x * 0.11f);

    private static float Altitude(float x, float z)
    {
        var hills = 1 + 2 * MathF.Sin(x * 0.05f + 1) * MathF.Sin(z * 0.06f);
        return MathF.Max(0, hills) * Math.Clamp((MathF.Abs(z - Road(x)) - 10) / 16, 0, 1) * Math.Clamp(FromSea(x, z) / 60, 0, 1);
    }

    private static void Stand(Shape country, Shape thing, float x, float z, float turn = 0, float size = 1) =>
        country.Add(thing, x, Altitude(x, z) - 0.05f, z, turn, size);

    private static void AddGround(Shape country)
    {
        for (float x = -16, step; x < 330; x += step)
        {
            step = x < 50 ? 4 : x < 130 ? 8 : 16;
            for (float z = -240; z < 240; z += step)
            {
                Vector3 a = At(x, z), b = At(x, z + step), c = At(x + step, z + step), d = At(x + step, z);
                Add(a, b, c);
                Add(a, c, d);
            }
        }

        // no corner lies quite where a grid would have it
        Vector3 At(float x, float z)
        {
            float inX = x + MathF.Sin(x * 2.3f + z * 1.7f), inZ = z + MathF.Sin(z * 2.9f + x * 1.1f);
            return new(inX, Altitude(inX, inZ), inZ);
        }

        void Add(Vector3 a, Vector3 b, Vector3 c)
        {
            var middle = (a + b + c) / 3;
            var shore = FromSea(middle.X, middle.Z);
            if (shore < -6) return;
            var patch = MathF.Sin(middle.X * 0.08f) * MathF.Sin(middle.Z * 0.07f + 2) + 0.25f * MathF.Sin(middle.X * 3 + middle.Z * 5);
            country.Tri(a, b, c, shore < 5 ? Paint.Beach : Greens[Math.Clamp((int)(1.5f + patch * 1.6f), 0, 2)]);
        }
    }

    private static void AddSea(Shape country)
    {
        country.Quad(new(20, -0.1f, -900), new(20, -0.1f, 100), new(900, -0.1f, 100), new(900, -0.1f, -900), 0x46BCEB);
        country.Add(Shape.Build(() => Harbour.CargoShip()), 118, -0.6f, -62, 2.6f, 1.6f);
        country.Add(Harbour.Sailboat(), 72, -0.2f, -62, 1, 1.8f);
        country.Add(Harbour.Lighthouse(), 92, 0, -41, 0, 1.8f);
    }

    private static void AddMountains(Shape country)
    {
        foreach (var (x, z, radius, height) in ((float, float, float, float)[])[(330, 60, 75, 62), (300, 125, 60, 44), (345, 190, 90, 74), (340, -20, 55, 36)])
            country.Lathe(x, -1, z, 9, 0x6FA88C, (radius, 0), (radius * 0.62f, height * 0.36f), (radius * 0.3f, height * 0.7f))
                .Lathe(x, -1, z, 9, 0xFFFFFF, (radius * 0.3f, height * 0.7f), (0, height));
    }

    private static void AddRoad(Shape country)
    {
        const float step = 2;
        for (float x = -16; x < 250; x += step)
        {
            Band(x, -RoadHalf - Verge, RoadHalf + Verge, 0.1f, Paint.Verge);
            Band(x, -RoadHalf, RoadHalf, 0.14f, Paint.Asphalt);
            Band(x, -RoadHalf + 0.25f, -RoadHalf + 0.45f, 0.18f, 0xFFFFFF);
            Band(x, RoadHalf - 0.45f, RoadHalf - 0.25f, 0.18f, 0xFFFFFF);
            if ((int)(x + 16) / 2 % 3 == 0) Band(x, -0.13f, 0.13f, 0.18f, 0xFFFFFF);
        }

        void Band(float x, float left, float right, float y, uint colour) =>
            country.Quad(On(x, left, y), On(x, right, y), On(x + step, right, y), On(x + step, left, y), colour);
    }

    /// <summary>A place beside the middle of the road.</summary>
    private static Vector3 On(float x, float side, float y)
    {
        var way = Vector2.Normalize(new(1, Road(x + 0.5f) - Road(x - 0.5f)));
        return new(x - way.Y * side, y, Road(x) + way.X * side);
    }

    private static void AddTraffic(Shape country)
    {
        // who comes towards the viewer keeps to the left of the picture
        Drive(FleetBook.Loaded("squirrel", 3, length => Loads.Crates(length, Paint.Red)), 8.5f, comes: true, 1.75f);
        Drive(FleetBook.Make("bumblebee", 2), 33, comes: true, 1.25f);
        Drive(FleetBook.Make("hippo", 2), 24, comes: false, 1.25f);
        Drive(FleetBook.Make("hare", 2), 52, comes: true, 1.25f);
        Drive(FleetBook.Loaded("dragon", 2, Loads.Logs), 66, comes: false, 1.25f);

        void Drive(Shape vehicle, float x, bool comes, float size)
        {
            var place = On(x, comes ? -Lane : Lane, 0.14f);
            var way = MathF.Atan2(Road(x + 1) - Road(x - 1), 2);
            country.Add(vehicle.BakeShade(), place.X, place.Y, place.Z, -way + (comes ? MathF.PI : 0), size);
        }
    }

    private static void AddPlaces(Shape country)
    {
        for (int i = 0; i < 15; i++) Stand(country, Town.Tower(Walls[i % 6], Paint.White, 8, 8, 4 + i * 7 % 9), 100 + i % 3 * 14, 22 + i / 3 * 13);
        for (int i = 0; i < 8; i++) Stand(country, Town.House(Paint.Cream, i % 2 == 0 ? Paint.Red : Paint.Teal), 74 + i % 2 * 11, 24 + i / 2 * 12, i, 1.4f);
        Stand(country, Shape.Build(Farmstead.Make).BakeShade(), 44, 36, 2.2f, 1.5f);
    }

    private static void AddWoods(Shape country)
    {
        var dice = new Dice(7);
        Shape[] kinds = [Nature.Tree(0), Nature.Tree(1), Nature.Fir(0), Nature.Tree(2), Nature.Tree(3), Nature.Fir(1)];
        for (int i = 0; i < 520; i++)
        {
            float x = dice.Range(4f, 260), z = dice.Range(-130f, 150), size = dice.Range(1.3f, 2.1f);
            var isTaken = MathF.Abs(z - Road(x)) < 9 || FromSea(x, z) < 22 || x < 30 && z > 8 || z > 8 && x is > 20 and < 145;
            if (!isTaken && MathF.Sin(x * 0.09f) + MathF.Sin(z * 0.08f + 1) > 0.1f) Stand(country, kinds[i % kinds.Length], x, z, i, size);
        }
    }
}
