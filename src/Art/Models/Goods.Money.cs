using Art.Modelling;

namespace Art.Models;

// A little of it, more, and a lot: what the shop sells and gifts hold.
public static partial class Goods
{
    public static Shape CoinStack()
    {
        var m = new Shape();
        Coins(m, -0.4f, -0.3f, 5);
        return m.Add(Coin(), Matrix4x4.CreateTranslation(0, -1.2f, 0) * Matrix4x4.CreateRotationZ(0.25f) * Matrix4x4.CreateRotationY(-0.35f) * Matrix4x4.CreateTranslation(1.15f, 1.1f, 0.75f));
    }

    public static Shape CoinPile()
    {
        var m = new Shape();
        foreach (var (x, z, high) in new[] { (-1.5f, -1.2f, 7), (0.8f, -1.5f, 5), (-1.7f, 1.2f, 3), (-0.35f, 0.1f, 9), (1.6f, 0.5f, 4), (0.5f, 1.7f, 2) })
            Coins(m, x, z, high);
        return m;
    }

    public static Shape CoinChest()
    {
        var m = new Shape();
        m.Box(0, 0, 0, 2.4f, 1.5f, 3.6f, 0xB9703A, 0.1f).Box(0, 1.35f, 0, 2.5f, 0.22f, 3.7f, 0x8A4E28, 0.05f);
        foreach (var z in (ReadOnlySpan<float>)[-1.3f, 1.3f]) m.Box(0, -0.02f, z, 2.5f, 1.6f, 0.36f, 0xFFC62B, 0.04f);
        m.Box(1.2f, 0.75f, 0, 0.2f, 0.7f, 0.7f, 0xFFE072, 0.06f);
        var lid = new Shape().Extrude([.. Enumerable.Range(0, 7).Select(i => new Vector2(-MathF.Cos(i * MathF.PI / 6) * 1.25f, MathF.Sin(i * MathF.PI / 6) * 0.95f))], -1.85f, 1.85f, 0xB9703A, 0.08f);
        m.Add(lid, Matrix4x4.CreateTranslation(1.25f, 0, 0) * Matrix4x4.CreateRotationZ(1.15f) * Matrix4x4.CreateTranslation(-1.25f, 1.5f, 0));
        m.Add(new Shape().Lathe(0, 0, 0, 10, 0xFFC62B, (1, 0), (0.8f, 0.45f), (0.4f, 0.75f), (0, 0.8f)), Matrix4x4.CreateScale(1.1f, 1, 1.65f) * Matrix4x4.CreateTranslation(0, 1.5f, 0));
        for (int i = 0; i < 9; i++)
        {
            float a = i * 2.4f, r = 0.25f * MathF.Sqrt(i);
            m.Add(new Shape().Lathe(0, 0, 0, 12, i % 2 == 0 ? 0xFFE072u : 0xFFB92Au, (0.42f, 0), (0.42f, 0.14f), (0, 0.14f)),
                Matrix4x4.CreateRotationX(MathF.Sin(a) * 0.5f) * Matrix4x4.CreateRotationZ(-MathF.Cos(a) * 0.5f) * Matrix4x4.CreateTranslation(MathF.Cos(a) * r, 2.28f - r * 0.45f, MathF.Sin(a) * r * 1.6f));
        }
        return m;
    }

    public static Shape NoteStack() => new Shape().Add(Notes(), 0, 0, -1.5f).Add(Notes(), 0.1f, 0, 1.5f, 0.12f);

    public static Shape NotePile() => NoteStack().Add(Notes(), 0.05f, 1.2f, 0, 0.2f);

    public static Shape NoteFan()
    {
        var m = new Shape();
        for (int i = 0; i < 3; i++)
        {
            var note = new Shape().Box(0, 0, 0, 1.5f, 0.1f, 2.7f, 0x63C552, 0.03f).Box(0, 0.02f, 0, 1.2f, 0.1f, 2.4f, 0x8FDD7C, 0.02f).Lathe(0, 0.1f, 0, 14, 0x2F8A34, (0.42f, 0), (0.42f, 0.05f), (0, 0.05f));
            m.Add(note, i * 0.25f, i * 0.17f, i * 0.8f - 0.8f, 0.45f - i * 0.45f);
        }
        return m;
    }

    public static Shape NoteCase()
    {
        var m = new Shape().Box(0, 0, 0, 2.5f, 0.8f, 4, 0xA9683C, 0.1f).Box(1.3f, 0.3f, 0, 0.3f, 0.22f, 1.1f, 0xFFC62B, 0.05f);
        var lid = new Shape().Box(1.25f, 0, 0, 2.5f, 0.4f, 4, 0xB9703A, 0.1f).Box(1.25f, -0.04f, 0, 2.1f, 0.1f, 3.6f, 0xFFE9C4, 0.02f);
        m.Add(lid, Matrix4x4.CreateRotationZ(1.8f) * Matrix4x4.CreateTranslation(-1.2f, 0.85f, 0));
        for (int i = 0; i < 6; i++) m.Add(Bundle(), 0, 0.6f + i / 3 * 0.3f, (i % 3 - 1) * 1.22f, MathF.PI / 2 + i / 3 * 0.05f, 0.78f);
        return m;
    }

    public static Shape NoteSafe()
    {
        var m = new Shape().Box(-0.3f, 0, 0, 2.4f, 3.2f, 3, 0x5A6FA8, 0.12f).Box(0.86f, 0.3f, 0, 0.1f, 2.6f, 2.4f, 0x2B3558, 0.02f);
        var door = new Shape().Box(0, 0, 1.3f, 0.3f, 2.9f, 2.6f, 0x7D93CF, 0.08f).Rod(new(0.1f, 1.5f, 1.3f), new(0.3f, 1.5f, 1.3f), 0.5f, 0xFFC62B, 12, 0xFFE072);
        m.Add(door, Matrix4x4.CreateRotationY(1.9f) * Matrix4x4.CreateTranslation(1, 0.15f, -1.35f));
        for (int i = 0; i < 5; i++) m.Add(Bundle(), 0.75f, 0.32f + i * 0.34f, i % 2 * 0.08f, 0, 0.8f);
        return m.Add(Notes(), 2.2f, 0, 0.9f, 0.5f, 0.8f);
    }

    public static Shape TwoGifts() => new Shape().Add(Gift(0x3E8EF0, 0x6BAEFF), -0.5f, 0, -1).Add(Gift(), 0.7f, 0, 1, 0.3f, 0.75f);

    public static Shape GiftPile() => TwoGifts().Add(Gift(0x8A5BD6, 0xA97CF0), -0.5f, 1.75f, -1, 0.4f, 0.7f).Add(Gift(0x2FB28A, 0x55D3AC), -1.4f, 0, 1.3f, -0.2f, 0.9f);

    public static Shape FuelCans() => new Shape().Add(Fuel(), -0.2f, 0, -0.75f).Add(Fuel(), 0.25f, 0, 0.75f, 0.1f);

    public static Shape FuelBarrels()
    {
        var m = new Shape();
        foreach (var (x, z) in new[] { (-1.1f, -1.2f), (-1.1f, 1.2f) })
        {
            m.Lathe(x, 0, z, 12, 0xF0503C, (0, 0), (1.05f, 0), (1.05f, 2.7f), (0.9f, 2.7f), (0, 2.6f));
            foreach (float y in (ReadOnlySpan<float>)[0.05f, 0.9f, 1.75f, 2.55f])
                m.Lathe(x, y, z, 12, 0xFF7A62, (1.05f, 0), (1.13f, 0.04f), (1.13f, 0.14f), (1.05f, 0.18f));
        }
        return m.Add(Fuel(), 0.75f, 0, 0.1f, 0.15f);
    }

    public static Shape TicketFan() => Tickets(3);

    public static Shape TicketPile() => Tickets(5);

    /// <summary>A green piece with an anchor: what a voyage brings.</summary>
    public static Shape VoyageToken()
    {
        var m = new Shape();
        m.Rod(new(-0.16f, 1.2f, 0), new(0.16f, 1.2f, 0), 1.2f, 0x158A80, 10, 0x2FC8B6).Rod(new(0.1f, 1.2f, 0), new(0.2f, 1.2f, 0), 0.98f, 0x5FE0CF, 10, 0x22B3A4);
        var anchor = new Shape().Box(0, -0.6f, 0, 0.17f, 1.1f, 0.16f, 0xFFF6DC, 0.03f).Box(0, 0.2f, 0, 0.7f, 0.16f, 0.16f, 0xFFF6DC, 0.03f)
            .Extrude(Polygon.Ring(0, 0.62f, 0.21f, 8), -0.08f, 0.08f, 0xFFF6DC, 0.03f);
        foreach (var s in (ReadOnlySpan<float>)[-1, 1])
            anchor.Tube(0xFFF6DC, 5, (0, -0.58f, 0, 0.1f), (s * 0.38f, -0.48f, 0, 0.1f), (s * 0.6f, -0.12f, 0, 0.04f));
        return m.Add(anchor, Matrix4x4.CreateRotationY(MathF.PI / 2) * Matrix4x4.CreateTranslation(0.26f, 1.2f, 0));
    }

    public static Shape VoyageTokens() => new Shape().Add(VoyageToken(), -0.45f, 0, -0.95f).Add(VoyageToken(), 0.4f, 0, 0.75f, 0.1f);

    public static Shape VoyageTokenPile() => VoyageTokens().Add(VoyageToken(), -0.6f, 1.35f, 0.05f).Add(VoyageToken(), 1.1f, 0, -0.65f, -0.15f);

    private static Shape Bundle()
    {
        var m = new Shape().Box(0, 0, 0, 1.5f, 0.34f, 2.7f, 0x63C552, 0.04f).Box(0, 0.02f, 0, 1.54f, 0.34f, 0.62f, 0xFFF3D0, 0.03f);
        foreach (float y in (ReadOnlySpan<float>)[0.06f, 0.2f]) m.Box(0, y, 0, 1.56f, 0.05f, 2.72f, 0x3F9A38, 0);
        return m;
    }

    private static void Coins(Shape m, float x, float z, int high)
    {
        for (int i = 0; i < high; i++)
            m.Lathe(x + i * 7 % 3 * 0.06f, i * 0.3f, z + i * 5 % 3 * 0.06f, 14, i % 2 == 0 ? 0xFFB92Au : 0xF0A11Cu, (1, 0), (1, 0.28f))
                .Lathe(x + i * 7 % 3 * 0.06f, i * 0.3f + 0.28f, z + i * 5 % 3 * 0.06f, 14, 0xFFE072, (1, 0), (0.72f, 0.01f), (0, 0.01f));
    }

    private static Shape Tickets(int count)
    {
        var m = new Shape();
        for (int i = 0; i < count; i++)
            m.Add(Ticket(), Matrix4x4.CreateTranslation(0, 1.6f, 0) * Matrix4x4.CreateRotationZ((i - (count - 1) / 2f) * -0.34f) * Matrix4x4.CreateTranslation(0, 0, i * 0.34f));
        return m;
    }
}
