using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models;

/// <summary>Houses and street furniture.</summary>
public static class Town
{
    public static Shape House(uint wall, uint roof)
    {
        var m = new Shape();
        var body = new Shape();
        body.Extrude(Of(-1.9f, 0, 1.9f, 0, 1.9f, 2.4f, 0, 4, -1.9f, 2.4f), -2.3f, 2.3f, wall, 0.06f);
        body.Extrude(Of(-2.3f, 2.2f, 0, 4.05f, 2.3f, 2.2f, 2.3f, 2.5f, 0, 4.42f, -2.3f, 2.5f), -2.6f, 2.6f, roof, 0.06f);
        body.Panes(-1.5f, 1.5f, 0.9f, 1.9f, 2.3f, 2, 1, Paint.Glass, 0.4f);
        m.Add(body, 0, 0, 0, MathF.PI / 2);
        m.Panes(-2.1f, 2.1f, 0.85f, 1.85f, 1.9f, 3, 1, Paint.Glass, 0.42f);
        m.Box(0, 0, 1.92f, 0.85f, 1.6f, 0.14f, Paint.Wood, 0.04f);
        m.Box(1.2f, 2.8f, -0.9f, 0.55f, 1.6f, 0.55f, Paint.Brick, 0.05f);
        return m;
    }

    public static Shape Tower(uint wall, uint trim, float width, float depth, int floors)
    {
        var m = new Shape();
        float h = floors * 1.35f;
        m.Box(0, 0, 0, width + 0.5f, 1.5f, depth + 0.5f, trim, 0.1f).Box(0, 1.4f, 0, width, h, depth, wall, 0.12f);
        m.Box(0, 1.4f + h - 0.05f, 0, width + 0.3f, 0.35f, depth + 0.3f, trim, 0.1f)
            .Box(width * 0.15f, 1.7f + h, 0, width * 0.4f, 0.7f, depth * 0.4f, Paint.White, 0.08f);
        int across = Math.Max(2, (int)(width / 1.15f)), deep = Math.Max(2, (int)(depth / 1.15f));
        m.Panes(-width / 2 + 0.25f, width / 2 - 0.25f, 1.75f, 1.35f + h, depth / 2, across, floors, Paint.Glass, 0.38f);
        var side = new Shape().Panes(-depth / 2 + 0.25f, depth / 2 - 0.25f, 1.75f, 1.35f + h, width / 2, deep, floors, Paint.Glass, 0.38f);
        m.Add(side, 0, 0, 0, MathF.PI / 2);
        m.Panes(-width / 2, width / 2, 0.25f, 1.15f, depth / 2 + 0.25f, across, 1, 0xBFE9FF, 0.25f, 0.95f);
        return m;
    }

    public static Shape Fountain()
    {
        var m = new Shape();
        m.Lathe(0, 0, 0, 12, Paint.Stone, (2.3f, 0), (2.3f, 0.6f), (1.95f, 0.6f), (1.95f, 0.3f));
        m.Lathe(0, 0.42f, 0, 12, Paint.Shallow, (1.96f, 0), (0, 0));
        m.Lathe(0, 0.3f, 0, 8, Paint.White, (0.4f, 0), (0.26f, 1.1f), (1.05f, 1.4f), (0.95f, 1.55f), (0, 1.5f))
            .Lathe(0, 1.7f, 0, 8, Paint.Shallow, (0.12f, 0), (0.22f, 0.7f), (0, 1.1f));
        return m;
    }
}
