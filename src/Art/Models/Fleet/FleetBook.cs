using Art.Modelling;

namespace Art.Models.Fleet;

/// <summary>Every lorry and bus: each has the colours, size and temper of the animal it's named after.</summary>
public static class FleetBook
{
    private const uint Ivory = 0xFFF3D6, Bill = 0xFFA62E, Rose = 0xFFB0A0;

    private static readonly Dictionary<string, (Coat Coat, Action<VehicleBuilder> Build)> All = new()
    {
        // all-purpose
        ["haicee"] = (new(0xC77A42, Paint.Cream, 0x5B4636), v => v.Lorry(CabKind.Snub, Bed.Short, 2.75f).Boards().Beak(Bill, 0.6f, 0.5f, 0.7f, 0.1f, 1.36f)),
        ["dora"] = (new(0x9C7556, Paint.Cream, 0x5B4636), v => v.Lorry(CabKind.Round, Bed.Short, 2.8f).Boards().Belly(Paint.Red, 1.62f).Beak(0x6B5142, 0.55f, 0.45f, 0.6f, 0.1f, 1.4f)),
        ["magpie"] = (new(0x33508C, Paint.White, Paint.Dark), v => v.Lorry(CabKind.Flat, Bed.Middle).Boards().Beak(Paint.Dark, 0.7f, 0.5f, 0.6f, 0.1f, 1.4f).Tail(0x33508C, 4, (-0.1f, 1.5f, 0.34f), (1.7f, 2.4f, 0.2f))),
        ["badger"] = (new(0x8598B8, Paint.White, Paint.Dark), v => v.Lorry(CabKind.Snub, Bed.Middle, 2.9f).Boards().Stripe(Paint.White, -0.9f, 0.9f).Stripes(Paint.Dark, 0.25f, 0.66f).RoundEars(Paint.Dark, Paint.White, 0.34f)),
        ["lynx"] = (new(0xEDB062, Paint.Cream, 0x5B4636), v => v.Lorry(CabKind.Wedge, Bed.Middle, 2.9f).Boards().PointedEars(0x5B4636, Paint.Cream, 1.15f, 0.75f).Spots(0x5B4636, (0.3f, 1.3f, 0.14f), (0.75f, 1.05f, 0.17f), (1.2f, 1.32f, 0.13f), (1.7f, 1.1f, 0.15f))),
        ["bison"] = (new(0x8A5632, Ivory, 0x54382C), v => v.Lorry(CabKind.Bonnet, Bed.Middle, 3.2f).Boards(0.65f).Hump(0x54382C, 0.85f, 1.5f).Horns(Ivory, (0.35f, -0.25f, 0.2f, 0.26f), (0.9f, 0.05f, 0.25f, 0.2f), (0.95f, 0.6f, 0.3f, 0.04f))),
        ["stag"] = (new(0xC8642E, Paint.Cream, 0x6B4632), v => v.Lorry(CabKind.Bonnet, Bed.Middle, 3.1f).Boards().Antlers(Ivory)),
        ["mammoth"] = (new(0xA8502E, Paint.Cream, 0x5B3A30), v => v.Lorry(CabKind.Bonnet, Bed.Long, 3.4f).Boards(0.7f).Hump(0x7A3A28, 0.75f, 1.5f).Tusks(Ivory, (0.1f, 0, -0.1f, 0.26f), (0.4f, -0.25f, 0.7f, 0.24f), (0.25f, 0.25f, 1.35f, 0.18f), (-0.1f, 0.9f, 1.4f, 0.03f))),
        ["griffin"] = (new(0xF5B52E, Paint.White, 0x7A4A8C), v => v.Lorry(CabKind.Wedge, Bed.Long, 3.2f).Boards(0.65f).Beak(0xFFE08A, 0.7f, 0.6f, 0.7f, 0.35f, 1.25f).PointedEars(0xF5B52E, 0x7A4A8C, 0.7f).FoldedWings(Paint.White, 0x7A4A8C, 1.1f)),
        ["hare"] = (new(0xE3B27A, Paint.White, 0x8A5A3C), v => v.Lorry(CabKind.Wedge, Bed.Short, 2.7f).Boards().PointedEars(0xE3B27A, Rose, 1.6f, 0.55f, 0.6f).Tail(Paint.White, 8, (-0.05f, 1.75f, 0.15f), (0.1f, 1.75f, 0.4f), (0.4f, 1.75f, 0.4f), (0.6f, 1.75f, 0.1f))),
        ["panther"] = (new(0x3D4470, 0xB79BFF, 0x2F3558), v => v.Lorry(CabKind.Wedge, Bed.Middle, 2.8f).Boards().PointedEars(0x3D4470, 0xB79BFF, 0.65f, 0.7f).Tail(0x3D4470, 6, (-0.1f, 1.4f, 0.15f), (0.8f, 1.5f, 0.14f), (1.2f, 2.2f, 0.13f), (1.0f, 2.9f, 0.15f), (1.3f, 3.2f, 0.05f))),
        ["falcon"] = (new(0x4C78B8, Ivory, 0x33456E), v => v.Lorry(CabKind.Wedge, Bed.Long, 2.9f).Boards().Beak(Paint.Yellow, 0.6f, 0.5f, 0.6f, 0.4f, 1.2f).FoldedWings(0x33456E, Ivory, 1.1f)),
        ["tortoise"] = (new(0x8BC04F, Paint.Cream, 0x8A5A3C), v => v.Lorry(CabKind.Snub, Bed.Middle, 2.5f).Boards().Hump(0x8A5A3C, 1.15f, 1.6f, 1.38f)),
        ["owl"] = (new(0x8A6BB8, Ivory, 0x54407A), v => v.Lorry(CabKind.Round, Bed.Middle, 3.1f).Boards().Eyes(Paint.Yellow, Paint.Dark, 0.5f, 1.55f, 0.56f).PointedEars(0x8A6BB8, 0x54407A, 0.7f).Beak(Bill, 0.4f, 0.5f, 0.35f, 0.3f, 1.2f)),

        // fresh food
        ["squirrel"] = (new(0xE8743A, Paint.Cream, 0x7A3E26), v => v.Lorry(CabKind.Round, Bed.Short, 2.8f).Cooler().PointedEars(0xE8743A, Paint.Cream, 0.65f, 0.6f).Tail(0xE8743A, 8, (0, 1.3f, 0.16f), (0.5f, 1.7f, 0.42f), (0.5f, 2.6f, 0.58f), (0.3f, 3.3f, 0.5f), (0.6f, 3.9f, 0.3f), (1, 3.8f, 0.05f))),
        ["puffin"] = (new(0x3A4878, Paint.White, Paint.Dark), v => v.Lorry(CabKind.Round, Bed.Middle, 3f).Cooler().Stripe(Paint.White, -0.7f, 0.7f).Beak(0xFF7A2E, 1f, 1f, 0.8f, 0.25f, 1.3f)),
        ["swan"] = (new(Paint.White, 0xBFE4FF, Paint.Dark), v => v.Lorry(CabKind.Snub, Bed.Middle, 2.8f).Cooler().Neck(Paint.White, 0xFF8A2E, Paint.Dark, 1.7f, 0.2f).FoldedWings(Paint.White, 0xBFE4FF)),
        ["walrus"] = (new(0xB0705E, Paint.Cream, 0x6B4440), v => v.Lorry(CabKind.Round, Bed.Long, 3.2f).Cooler().Snout(Paint.Cream, 0.35f, 0.6f, 1.5f, 0x6B4440, 1.05f).Tusks(Paint.White, (-0.25f, 0.2f, 0.25f, 0.17f), (-0.22f, -0.35f, 0.35f, 0.15f), (-0.2f, -0.8f, 0.3f, 0.04f))),
        ["snail"] = (new(0xF2B36B, Paint.Cream, 0xB5633E), v => v.Lorry(CabKind.Snub, Bed.Middle, 2.4f).Cooler().Spiral(0xB5633E, 0xFFD9A0, 0.92f)),
        ["polar-bear"] = (new(0xF2F7FC, 0x8FD0F5, 0x4C6A94), v => v.Lorry(CabKind.Flat, Bed.Long, 3.2f).Cooler().RoundEars(0xF2F7FC, 0x8FD0F5, 0.42f).Snout(Paint.White, 0.45f, 0.6f, 1f, 0x4C6A94, 0.95f)),

        // liquids
        ["heron"] = (new(0x6F9CD0, Paint.White, Paint.Dark), v => v.Lorry(CabKind.Snub, Bed.Middle, 2.9f).Tank(0.95f).Beak(Bill, 1.5f, 0.5f, 0.6f, 0, 1.32f)),
        ["pelican"] = (new(0xFFAE3A, Paint.White, 0x6B5142), v => v.Lorry(CabKind.Flat, Bed.Middle, 3f).Tank(1.15f).Beak(0xFFD27A, 1.6f, 0.9f, 1.1f, -0.1f, 1.15f)),
        ["camel"] = (new(0xE5B25E, Paint.Cream, 0x8A5A3C), v => v.Lorry(CabKind.Flat, Bed.Long, 3.1f).Tank(1.15f, 2)),
        ["hippo"] = (new(0x9C84C8, 0xF0D8F0, 0x5E4C86), v => v.Lorry(CabKind.Flat, Bed.Long, 2.9f).Tank(1.3f).Snout(0xB8A2DC, 0.75f, 0.95f, 1.9f, 0x5E4C86, 0.72f).RoundEars(0x9C84C8, 0xFFB0C8, 0.26f)),

        // bulk
        ["mole"] = (new(0x5A5F96, Rose, Paint.Dark), v => v.Lorry(CabKind.Round, Bed.Short, 2.7f).Tipper().Beak(Rose, 0.6f, 0.5f, 0.6f, -0.05f, 1.35f)),
        ["hamster"] = (new(0xFFB04A, Paint.White, 0x9A5B34), v => v.Lorry(CabKind.Round, Bed.Middle, 2.9f).Tipper().Cheeks(Paint.White, 0.62f).RoundEars(0xFFB04A, Rose, 0.42f)),
        ["boar"] = (new(0x86605A, Ivory, 0x4E3A3E), v => v.Lorry(CabKind.Snub, Bed.Middle, 3f).Tipper().Snout(0xF0A08C, 0.5f, 0.6f, 0.8f, 0x4E3A3E, 0.85f).Tusks(Ivory, (0, 0, 0.1f, 0.13f), (0.15f, 0.1f, 0.45f, 0.12f), (0.15f, 0.5f, 0.55f, 0.03f)).Ridge(0x4E3A3E, 0.5f)),
        ["rhino"] = (new(0x8598B8, Paint.Cream, 0x55688A), v => v.Lorry(CabKind.Bonnet, Bed.Long, 3.2f).Tipper().NoseHorn(Ivory, 0.25f, 1.3f).NoseHorn(Ivory, 1f, 0.6f).RoundEars(0x8598B8, 0x55688A, 0.26f)),
        ["blue-whale"] = (new(0x3E7AD0, 0xD8ECFA, 0x2A4F94), v => v.Lorry(CabKind.Round, Bed.Long, 3.3f).Tipper(1.3f).Belly(0xD8ECFA, 1.5f).Fluke(0x3E7AD0)),

        // timber
        ["beaver"] = (new(0x9A5B34, Paint.Cream, 0x5B3A30), v => v.Lorry(CabKind.Snub, Bed.Middle, 3f).Stakes().RoundEars(0x9A5B34, 0x5B3A30, 0.32f).Teeth(Paint.White).Tail(0x5B3A30, 4, (0, 1.1f, 0.2f), (0.5f, 1.1f, 0.5f), (1.3f, 1.2f, 0.5f), (1.6f, 1.25f, 0.2f))),
        ["moose"] = (new(0x6E4A3A, 0xE8B45E, 0x4A3630), v => v.Lorry(CabKind.Flat, Bed.Long, 3.2f).Stakes().Shovels(Ivory)),
        ["bear"] = (new(0xB8752E, Paint.Cream, 0x6B4426), v => v.Lorry(CabKind.Bonnet, Bed.Long, 3.3f).Stakes().RoundEars(0xB8752E, Paint.Cream, 0.5f).Snout(Paint.Cream, 0.35f, 0.55f, 0.95f, 0x6B4426, 1.15f)),

        // wares
        ["silkworm"] = (new(0x9BCF5A, Paint.White, 0x4E7A3C), v => v.Lorry(CabKind.Round, Bed.Middle, 2.9f).Curtains().Feelers(0x4E7A3C)),
        ["peacock"] = (new(0x1FA6A8, 0x9BE8C0, 0x2A5AA0), v => v.Lorry(CabKind.Snub, Bed.Middle, 2.9f).Curtains().Fan(0x2FB87A, 0x1FA6A8, 0x2A5AA0)),
        ["ostrich"] = (new(0x4A5070, Paint.White, 0xF59AA8), v => v.Lorry(CabKind.Flat, Bed.Long, 3f).Curtains().Neck(0xF59AA8, Bill, 0xF59AA8, 2.6f, 0.15f)),

        // machines
        ["ox"] = (new(0xD0643A, Paint.Cream, 0x5B3A30), v => v.Lorry(CabKind.Bonnet, Bed.Middle, 3.2f).Loader().Horns(Ivory, (0, -0.1f, 0, 0.2f), (0.85f, 0.05f, 0.1f, 0.18f), (1.3f, 0.65f, 0.4f, 0.03f))),
        ["buffalo"] = (new(0x5A6A8C, 0xD8C8B0, 0x3A4560), v => v.Lorry(CabKind.Bonnet, Bed.Long, 3.2f).Loader().Horns(0xD8C8B0, (-0.6f, 0.1f, 0, 0.3f), (0.3f, 0.1f, 0, 0.28f), (0.95f, -0.2f, 0, 0.2f), (1.25f, 0.35f, 0, 0.04f))),
        ["elephant"] = (new(0x9AA8D0, Ivory, 0x66749C), v => v.Lorry(CabKind.Bonnet, Bed.Long, 3.4f).Loader().WideEars(0x9AA8D0, Rose).Trunk(0x9AA8D0).Tusks(Ivory, (0, 0, 0, 0.15f), (0.1f, -0.1f, 0.5f, 0.13f), (0.1f, 0.15f, 0.95f, 0.03f))),
        ["dragon"] = (new(0x2FB86A, 0xFFD34A, 0x1F7A5A), v => v.Lorry(CabKind.Bonnet, Bed.Long, 3.2f).Tipper(0.95f).Ridge(0xFFD34A, 0.6f).Horns(0xFFD34A, (0.1f, -0.1f, 0, 0.17f), (0.3f, 0.4f, -0.4f, 0.13f), (0.35f, 0.8f, -1f, 0.03f)).FoldedWings(0x2FB86A, 0xFFD34A, 1.15f)),

        // buses
        ["ladybird"] = (new(0xF0402E, Paint.White, 0x3A3F58), v => v.Bus(5.2f, 3.1f, 0.62f, 0.7f).Dots(0x3A3F58, 0.32f).Feelers(0x3A3F58)),
        ["bumblebee"] = (new(0xFFCB2E, Paint.White, 0x4A4048), v => v.Bus(6f, 3.1f, 0.5f, 0.5f).Bands(0x4A4048, (-2.2f, -1.5f), (-0.6f, 0.1f), (1f, 1.6f)).Feelers(0x4A4048).Wings(Paint.White, 0.2f, 3.14f, 0.15f, 0.1f, 0.12f, 0.5f, 0, 0.5f, 0.6f, -0.3f, 1.2f, -1.3f, 1.2f, -1.5f, 0.6f, -0.9f, 0.1f)),
        ["swift"] = (new(0x3A66B8, Paint.White, 0x2A3F78), v => v.Bus(6.8f, 3f, 0.24f, 1f).Wings(0x2A3F78, 0.9f, 3.0f, 0f, 0.2f, 0.06f, 0.9f, 0, 0.5f, 0.9f, -1.9f, 1.7f, -0.9f, 0.7f, -0.7f, 0).Tail(0x2A3F78, 4, (-0.2f, 2.6f, 0.3f), (0.9f, 2.9f, 0.1f))),
        ["grasshopper"] = (new(0x7CC83A, 0xE8F7A8, 0x3F7A34), v => v.Bus(7.4f, 3f, 0.3f, 0.8f).JumpingLegs(0x3F7A34).Feelers(0x3F7A34)),
        ["kangaroo"] = (new(0xE0904A, Paint.Cream, 0x8A5232), v => v.Bus(7.2f, 4.3f, 0.26f, 0.4f, 2).PointedEars(0xE0904A, Rose, 1f, 0.6f).Tail(0xE0904A, 7, (-0.2f, 1.3f, 0.5f), (0.8f, 0.9f, 0.35f), (1.9f, 0.7f, 0.12f))),
        ["dragonfly"] = (new(0x22B8B8, 0xC8F5F0, 0x5A4CA8), v => v.Bus(9f, 3.1f, 0.3f, 0.7f).Eyes(0x5A4CA8, 0xC8F5F0, 0.5f, 1.45f, 0.8f).Wings(0xC8F5F0, 2f, 3.12f, 0.15f, 0.07f, 0.12f, 0.35f, 0, 0.6f, 2.2f, 0, 2.4f, -0.5f, 2.1f, -0.4f, 0).Wings(0xC8F5F0, 0.6f, 3.12f, 0.15f, 0.07f, 0.12f, 0.35f, 0, 0.3f, 1.9f, -0.3f, 2.1f, -0.8f, 1.8f, -0.5f, 0)),
        ["kingfisher"] = (new(0x1F8FE0, Paint.White, 0x1F4F94), v => v.Bus(7f, 3.1f, 0.3f, 0.9f).Belly(0xFF9A3A, 1.62f).Beak(0x2A3F68, 1.5f, 0.5f, 0.6f, 0, 1.3f)),
    };

    public static IEnumerable<string> Names => All.Keys;

    public static Shape Make(string name, int level) => Build(name, level).Finish();

    public static VehicleBuilder Build(string name, int level)
    {
        var (coat, build) = All[name];
        var vehicle = new VehicleBuilder(coat, level);
        build(vehicle);
        return vehicle;
    }

    /// <summary>With something on it, as it is portrayed.</summary>
    /// <param name="load">Makes it for a bed of some length.</param>
    public static Shape Loaded(string name, int level, Func<float, Shape> load)
    {
        var vehicle = Build(name, level);
        var m = vehicle.Finish();
        return vehicle.Load is { } at ? m.Add(load(vehicle.LoadLength), at.X, at.Y, at.Z) : m;
    }
}
