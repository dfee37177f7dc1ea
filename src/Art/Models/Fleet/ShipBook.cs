using Art.Modelling;

namespace Art.Models.Fleet;

/// <summary>The ships of the trading fleet, from the small tern to the leviathan.</summary>
public static class ShipBook
{
    public const int Levels = 4;

    private const uint Bill = 0xFF8A2E;

    private static readonly Dictionary<string, (Coat Coat, Action<ShipBuilder> Build)> All = new()
    {
        ["maru"] = (new(Paint.White, 0xFFE3B0, 0xE8503C), s => s.Hull(10.5f, 4.8f, 1.9f, 0.7f).Bridge(1, 2.6f).Funnel(1.2f, 0.55f).Containers(2, 2, 2).Spear(Bill, 1.5f, 0.5f, 0)),
        ["gannet"] = (new(0xFFD04A, Paint.White, 0x3A4560), s => s.Hull(12, 5.2f, 2, 0.7f).Bridge(2, 2.6f).Funnel(1.2f, 0.6f).Tanks(2, 0.62f).Holds(1, 0xE8B878).Spear(0x8FB6D8, 1.7f, 0.5f, 0)),
        ["cormorant"] = (new(0x2A8A70, 0xBFE8D2, 0x2A3F58), s => s.Hull(13.5f, 5.6f, 2.1f, 0.6f).Bridge(2, 2.8f).Funnel(1.3f, 0.6f).Holds(2, 0x4A5474, 0xFFE09A).Crane(0.9f, 3, Paint.Yellow).Spear(Paint.Yellow, 1.6f, 0.45f, 0.1f)),
        ["pufferfish"] = (new(0xFFB53A, Paint.White, 0xB8642E), s => s.Hull(11, 7.2f, 2.8f, 1).Spikes(0xFFF3D6, 1.1f).Cabins(2, 0.9f).Funnel(1.3f, 0.8f).Eyes(Paint.White, 0x2B3350, 0.75f).Tail(0xFFE07A, 1.8f, true)),
        ["dolphin"] = (new(0x4CB0EE, Paint.White, 0x2A6FB0), s => s.Hull(14.5f, 5.6f, 2.3f, 0.4f).Bridge(2, 3).FinOnBridge(0x4CB0EE, 2.6f, 2.3f).Containers(3, 2, 3).Spear(0x4CB0EE, 1.5f, 0.7f, 0).Eyes(Paint.White, 0x2B3350, 0.48f).Tail(0x4CB0EE, 1.9f, true)),
        ["manatee"] = (new(0x9A8CC0, 0xE8E0F5, 0x5E5488), s => s.Hull(15, 7.6f, 2, 1).Bridge(2, 3).Funnel(1.1f, 0.7f).Tanks(2, 0.45f).Holds(1, 0xFFCF45).Tail(0x9A8CC0, 2.6f, false).Eyes(Paint.White, 0x2B3350, 0.45f)),
        ["narwhal"] = (new(0x6A8FC8, 0xE4F0FF, 0x33507F), s => s.Hull(16, 6.4f, 2.4f, 0.5f).Bridge(3, 3).Funnel(1.4f, 0.65f).Containers(3, 2, 3).Spear(0xFFF3D6, 4.6f, 0.55f, 0.2f, 0xE0A860).Eyes(Paint.White, 0x2B3350, 0.5f).Tail(0x6A8FC8, 2, true)),
        ["orca"] = (new(0x34405E, Paint.White, 0x25304A), s => s.Hull(18, 7.4f, 2.7f, 0.7f).Bridge(3, 3.4f).FinOnBridge(0x34405E, 3, 3.6f).Containers(4, 3, 3).Eyes(Paint.White, 0x34405E, 0.95f).Tail(0x34405E, 2.6f, true)),
        ["marlin"] = (new(0x2F6FE0, 0xBFE6FF, 0x1F3F8C), s => s.Hull(18, 5.4f, 2.3f, 0.1f).Cabins(2, 0.95f).Fin(0x5A9CFF, -0.6f, 4.3f, 7, 3, 0.3f).Spear(0x1F3F8C, 4.6f, 0.45f, 0.08f).Eyes(Paint.White, 0x2B3350, 0.45f).Tail(0x2F6FE0, 2.4f, true)),
        ["leviathan"] = (new(0x7A4AB8, 0xD8F57A, 0x3F2A70), s => s.Hull(20.5f, 8.6f, 3.1f, 0.8f).Bridge(4, 3.8f).Funnel(2, 0.75f, 0.8f, 2).Containers(4, 4, 4).Spikes(0xD8F57A, 1.3f).Eyes(0xFFE25A, 0x3F2A70, 0.95f).Tail(0x7A4AB8, 1.9f, true)),
    };

    public static IEnumerable<string> Names => All.Keys;

    public static Shape Make(string name, int level)
    {
        var (coat, build) = All[name];
        var ship = new ShipBuilder(coat, level);
        build(ship);
        return ship.Finish();
    }
}
