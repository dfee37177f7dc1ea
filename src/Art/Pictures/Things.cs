using Art.Models;
using SkiaSharp;

namespace Art.Pictures;

/// <summary>Pictures of things, taken from their models: which shows which, and from where.</summary>
public static class Things
{
    private static readonly Pose
        Upright = new(Line: 0.03f),
        Coined = new(1.2f, 0.2f, 0.03f),
        Talking = new(MathF.PI / 2 - 0.3f, 0.1f, 0.012f, 0.4f),
        Face = new(MathF.PI / 2 - 0.32f, 0.12f, 0.014f, 0.4f),
        OnTheRoad = new(0.66f, 0.42f, 0.011f, High: 0.72f);

    private static readonly (string Name, Look Look, Tone Back)[] Cast =
    [
        ("Mira", new(0xFFCFA3, 0x8A4A2C, 0x3E8EF0, 0xFFB52E, Hat.Headset, LongHair: true), Tone.Teal),
        ("Otto", new(0xF4B98C, 0x5A4034, 0xE0604C, 0x2F6FC8, Hat.Cap, Beard: true), Tone.Gold),
        ("Ada", new(0xA96B45, 0x2E2A33, 0xFF9A2E, 0xFFD23F, Hat.Helmet, Glasses: true), Tone.Blue),
        ("Pepe", new(0xE2A473, 0xB97A48, 0x5CB85C, 0xE0604C, Hat.Straw), Tone.Green),
        ("Lin", new(0xFFD9B5, 0x2B2F45, 0x5A6FA8, 0xFFFFFF, Glasses: true), Tone.Purple),
    ];

    private static readonly Dictionary<string, Thing> All = new()
    {
        ["wood"] = new("wood", Goods.Logs),
        ["sofa"] = new("sofa", Goods.Sofa),
        ["grain"] = new("grain", Goods.Grain),
        ["people"] = new("people", People.Passengers, new Pose(1.15f)),

        ["coin"] = new("coin", Goods.Coin, Coined),
        ["notes"] = new("notes", Goods.Notes, Upright),
        ["driver"] = new("driver", People.Driver, new Pose(1.1f, 0.2f, 0.03f)),
        ["ticket"] = new("ticket", Goods.Ticket, new Pose(0.4f, 0.5f, 0.03f)),
        ["gift"] = new("gift", Goods.Gift),
        ["trophy"] = new("trophy", Goods.Trophy, new Pose(1.15f)),
        ["crown"] = new("crown", Goods.Crown),

        ["coin-2"] = new("coin-2", Goods.CoinStack),
        ["coin-3"] = new("coin-3", Goods.CoinPile),
        ["coin-4"] = new("coin-4", Goods.CoinChest),
        ["notes-2"] = new("notes-2", Goods.NoteStack),
        ["notes-3"] = new("notes-3", Goods.NotePile),
        ["notes-fan"] = new("notes-fan", Goods.NoteFan),
        ["notes-case"] = new("notes-case", Goods.NoteCase),
        ["notes-safe"] = new("notes-safe", Goods.NoteSafe),
        ["notes-pile"] = new("notes-3", Goods.NotePile),
        ["gift-2"] = new("gift-2", Goods.TwoGifts),
        ["gift-3"] = new("gift-3", Goods.GiftPile),
        ["fuel-2"] = new("fuel-2", Goods.FuelCans),
        ["fuel-3"] = new("fuel-3", Goods.FuelBarrels),
        ["ticket-2"] = new("ticket-2", Goods.TicketFan, new Pose(0.4f, 0.5f, 0.03f)),
        ["ticket-3"] = new("ticket-3", Goods.TicketPile, new Pose(0.4f, 0.5f, 0.03f)),
        ["voyage-token"] = new("voyage-token", Goods.VoyageToken, Coined),
        ["voyage-token-2"] = new("voyage-token-2", Goods.VoyageTokens, Coined),
        ["voyage-token-3"] = new("voyage-token-3", Goods.VoyageTokenPile, Coined),
    };

    static Things()
    {
        foreach (var (name, exhibit) in ModelBook.Exhibits) All[name] = new Thing(name, exhibit.Portrait ?? exhibit.Make, exhibit.Pose, exhibit.PictureSize);
        foreach (var (name, make) in ModelBook.Vehicles) All[name] = new Thing(name, make, OnTheRoad, 380);
        foreach (var (name, look) in Speakers.All)
            foreach (var gesture in Enum.GetValues<Gesture>())
            {
                var picture = $"{name}-{gesture.ToString().ToLowerInvariant()}";
                All[picture] = new Thing(picture, () => Speakers.Make(look, gesture), Talking, 480);
            }
        foreach (var (name, look, back) in Cast)
            All[name] = new Thing(name, () => People.Bust(look), Face, 360, bust => Portraits.Frame(bust, back));
    }

    public static IReadOnlyCollection<string> Names => All.Keys;

    /// <summary>Those that cards show and that the disk doesn't have yet. First levels come first, as they do in the game.</summary>
    public static IEnumerable<Thing> ListUnmade() =>
        from entry in All
        where ModelBook.Exhibits.GetValueOrDefault(entry.Key) is not { IsScenery: true } && !entry.Value.IsKept
        orderby entry.Key.LastOrDefault(char.IsAsciiDigit, '1')
        select entry.Value;

    /// <param name="silhouette">In this one colour: a thing that isn't known yet.</param>
    public static Picture? Find(string name, uint silhouette = 0)
    {
        if (!All.TryGetValue(name, out var thing)) return null;
        return new Picture((c, box) =>
        {
            if (thing.Picture is not { } image) return;
            using var paint = new SKPaint();
            if (silhouette != 0) paint.ColorFilter = SKColorFilter.CreateBlendMode(Brush.Rgb(silhouette), SKBlendMode.SrcIn);
            c.DrawImage(image, box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
        })
        { IsReady = () => thing.Picture is not null };
    }
}
