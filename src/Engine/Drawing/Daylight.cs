namespace Engine.Drawing;

/// <summary>
/// The light of one moment. All colours are factors on the painted colour, so a sunlit roof shows as painted.
/// </summary>
/// <param name="Sun">Towards it.</param>
/// <param name="Lit">Where the sun shines.</param>
/// <param name="Shade">Where it doesn't.</param>
/// <param name="Sky">Added to what faces up.</param>
/// <param name="Lamps">0 to 1: windows, headlamps and signs that shine.</param>
public readonly record struct Daylight(Vector3 Sun, Vector3 Lit, Vector3 Shade, Vector3 Sky, float Lamps)
{
    public static readonly Daylight
        Day = new(new Vector3(-0.45f, 1f, -0.62f).Normalized, new(1.07f, 1.05f, 0.99f), new(0.70f, 0.76f, 0.92f), new(0.05f, 0.06f, 0.08f), 0),
        Dusk = new(new Vector3(-0.8f, 0.5f, -0.35f).Normalized, new(1.18f, 1.00f, 0.84f), new(0.48f, 0.46f, 0.72f), new(0.04f, 0.03f, 0.08f), 0.8f),
        Night = new(new Vector3(-0.4f, 0.95f, -0.3f).Normalized, new(0.46f, 0.55f, 0.86f), new(0.24f, 0.29f, 0.54f), new(0.01f, 0.02f, 0.06f), 1),
        Dawn = new(new Vector3(0.7f, 0.5f, -0.5f).Normalized, new(1.12f, 0.99f, 0.88f), new(0.52f, 0.52f, 0.80f), new(0.05f, 0.04f, 0.08f), 0.6f);

    private static readonly int Headlights = Shading.IdOf("_ZTestHeadlight");

    private static readonly (float Hour, Daylight Light)[] Rows =
        [(0, Night), (4.5f, Night), (6, Dawn), (7.5f, Day), (18, Day), (19.5f, Dusk), (21, Night), (24, Night)];

    /// <summary>How far the shade lies from the light towards <see cref="Destination"/>.</summary>
    public const float Amount = 0.6f;

    /// <summary>The sunlit colours over a day, for the global "_Luminosity".</summary>
    public static Gradient Luminosity { get; } = OverDay(light => light.Lit);

    /// <summary>The colour that the shade leans to over a day, for the global "_DestinationColor".</summary>
    public static Gradient Destination { get; } = OverDay(light => light.Lit + (light.Shade - light.Lit) / Amount);

    /// <summary>As the global values, the keywords and the sun say now. Without the keyword "LUM" it is always day.</summary>
    public static Daylight Current
    {
        get
        {
            var sun = Drawing.Sun.Current is { } shining ? -shining.Object.Forward : Day.Sun;
            if (!Shading.IsOn("LUM")) return Day with { Sun = sun };

            var globals = Shading.Globals;
            var lit = globals.GetColor("_Luminosity", Color.White);
            var shade = Color.LerpUnclamped(lit, globals.GetColor("_DestinationColor"), globals.GetFloat("_Amount"));
            // what comes from the sky fades faster than the shade that it lights
            var sky = new Vector3(shade.R * shade.R, shade.G * shade.G, shade.B * shade.B) * 0.09f;
            return new(sun, new(lit.R, lit.G, lit.B), new(shade.R, shade.G, shade.B), sky, Shading.IsOn("WINDOWLIGHTS") ? LampsIn(shade) : 0);
        }
    }

    /// <summary>Vehicles drive with their lamps on, and street lamps light the ground.</summary>
    public static bool HasHeadlights => Shading.Globals.GetFloat(Headlights) > 1;

    public static Daylight At(float hour)
    {
        hour = Maths.Repeat(hour, 24);
        var next = 1;
        while (Rows[next].Hour < hour) next++;
        var (from, to) = (Rows[next - 1], Rows[next]);
        var part = (hour - from.Hour) / (to.Hour - from.Hour);
        return Mix(from.Light, to.Light, part * part * (3 - 2 * part));
    }

    /// <summary>Lets the world look so: what <see cref="Current"/> then reads. The sun itself stays where it is.</summary>
    public void Show()
    {
        Shading.Switch("LUM", true);
        Shading.Switch("WINDOWLIGHTS", Lamps > 0);
        Shading.Globals.Set(Headlights, Lamps > 0 ? 2 : 1);
        Shading.Globals.Set("_Luminosity", Paint(Lit));
        Shading.Globals.Set("_DestinationColor", Paint(Shade));
        Shading.Globals.Set("_Amount", 1);
    }

    // the darker, the more of them are lit: as the rows for dusk, night and dawn have it
    private static float LampsIn(Color shade) => Maths.Clamp01((Day.Shade.Y - shade.G) * 2.6f);

    private static Color Paint(Vector3 v) => new(v.X, v.Y, v.Z);

    private static Gradient OverDay(Func<Daylight, Vector3> color) =>
        new() { Colors = [.. Rows.Select(row => new ColorKey(row.Hour / 24, Paint(color(row.Light))))] };

    private static Daylight Mix(in Daylight a, in Daylight b, float t) => new(
        Vector3.Lerp(a.Sun, b.Sun, t).Normalized, Vector3.Lerp(a.Lit, b.Lit, t), Vector3.Lerp(a.Shade, b.Shade, t),
        Vector3.Lerp(a.Sky, b.Sky, t), Maths.Lerp(a.Lamps, b.Lamps, t));
}
