using Engine.Drawing;

namespace Art.Modelling;

/// <summary>
/// The light that a model throws around itself at night, found by its glowing parts. The paint of a lamp tells its kind:
/// headlamps shine on the road ahead, a beacon across the sea, all other lamps and windows on the ground below them.
/// </summary>
public static class LampLight
{
    private const float Floor = 0.2f; // metres, just above that of a yard
    private const float LampGap = 0.7f, WindowGap = 3; // lamps and windows that are nearer to each other shine as one
    private const float FewWindows = 0.4f; // square metres that light up nothing

    private static readonly Color32 Warm = new(0xFF, 0xB6, 0x5C), Beam = new(0xFF, 0xC4, 0x6A);

    public static Mesh? Of(Mesh model) => Of(model, Floor);

    /// <summary>None when it stays dark.</summary>
    public static Mesh? Of(Mesh model, float ground)
    {
        var light = new LightMesh();
        AddBeams(light, model, ground);
        foreach (var lamp in Find(model, LampGap, ink => IsLamp(ink, Paint.Lamp)))
            light.AddPool(lamp.Middle with { Y = ground }, 0.4f, 1 + lamp.Middle.Y * 1.5f, Warm, 0.64f);
        foreach (var front in Find(model, WindowGap, IsWindow))
        {
            float core = MathF.Max(front.Size.X, front.Size.Z) / 2;
            if (front.Area > FewWindows) light.AddPool(front.Middle with { Y = ground }, core, core + 4.5f, Warm, MathF.Min(0.46f, 0.2f + front.Area * 0.03f));
        }
        return light.Finish(model.Name);
    }

    /// <summary>The light of a thing that hangs high above the ground: only the lamps that shine far.</summary>
    public static Mesh? BeamsOf(Mesh model)
    {
        var light = new LightMesh();
        AddBeams(light, model, Floor);
        return light.Finish(model.Name);
    }

    /// <summary>The choice for things that are switched off.</summary>
    public static Mesh? None(Mesh model) => null;

    private static void AddBeams(LightMesh light, Mesh model, float ground)
    {
        foreach (var lamp in Find(model, LampGap, ink => IsLamp(ink, Paint.Headlamp)))
            light.AddBeam(new(lamp.Middle.X, ground, lamp.High.Z), 0, 13, 0.2f, Beam, 0.8f);
        foreach (var lamp in Find(model, LampGap, ink => IsLamp(ink, Paint.Beacon)))
        {
            var heading = lamp.Size.X > lamp.Size.Z ? MathF.PI / 2 : 0;
            foreach (var turn in (ReadOnlySpan<float>)[0, MathF.PI]) light.AddBeam(lamp.Middle, heading + turn, 42, 0.12f, Beam, 0.78f);
        }
    }

    private static bool IsLamp(Color32 ink, uint paint) => ink.A == 0 && (uint)(ink.R << 16 | ink.G << 8 | ink.B) == paint;

    private static bool IsWindow(Color32 ink) => ink.A < 90 && !IsLamp(ink, Paint.Headlamp) && !IsLamp(ink, Paint.Beacon) && !IsLamp(ink, Paint.Lamp);

    private static List<Spot> Find(Mesh model, float gap, Predicate<Color32> shines)
    {
        ReadOnlySpan<Engine.Values.Vector3> places = model.Vertices;
        ReadOnlySpan<Color32> colours = model.Colors;
        ReadOnlySpan<int> triangles = model.Triangles;
        List<Spot> spots = [];
        for (int i = 0; i + 2 < triangles.Length && colours.Length > 0; i += 3)
        {
            if (!shines(colours[triangles[i]])) continue;
            var pane = Spot.Of(places[triangles[i]], places[triangles[i + 1]], places[triangles[i + 2]]);
            // it may close the gap between several
            for (int k = spots.Count - 1; k >= 0; k--)
            {
                if (!pane.IsNear(spots[k], gap)) continue;
                pane = pane.With(spots[k]);
                spots.RemoveAt(k);
            }
            spots.Add(pane);
        }
        return spots;
    }

    /// <summary>Something that shines, and the room that it takes.</summary>
    private readonly record struct Spot(Vector3 Low, Vector3 High, float Area)
    {
        public Vector3 Middle => (Low + High) / 2;
        public Vector3 Size => High - Low;

        public static Spot Of(Vector3 a, Vector3 b, Vector3 c) =>
            new(Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)), Vector3.Cross(b - a, c - a).Length() / 2);

        public Spot With(Spot other) => new(Vector3.Min(Low, other.Low), Vector3.Max(High, other.High), Area + other.Area);

        /// <summary>Seen from above: the light of all floors falls on the same ground.</summary>
        public bool IsNear(Spot other, float gap) =>
            Low.X - gap < other.High.X && other.Low.X - gap < High.X && Low.Z - gap < other.High.Z && other.Low.Z - gap < High.Z;
    }
}
