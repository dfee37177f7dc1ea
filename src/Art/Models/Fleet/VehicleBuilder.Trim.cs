using Art.Modelling;
using static Art.Modelling.Polygon;

namespace Art.Models.Fleet;

// The signs of each level: a stripe, lamps on the roof, pipes and steel, gold.
public sealed partial class VehicleBuilder
{
    private void Trim()
    {
        if (level >= 2) Band(level == 5 ? Gold : coat.Light);
        if (level >= 3) RoofLamps();
        if (level >= 4) Pipes();
        if (level >= 5) Stars();
    }

    private void Band(uint colour)
    {
        float from = _back + 0.12f, to = _nose - 0.1f;
        Both(s => _m.Box((from + to) / 2, 1.28f, s * HalfWidth, to - from, 0.2f, 0.07f, colour, 0.01f));
        if (_front < _nose)
            Both(s => _m.Box((_tail + _front) / 2, Deck - 0.26f, s * 1.2f, _front - _tail, 0.2f, 0.12f, level == 5 ? Gold : coat.Strong, 0.02f));
    }

    private void RoofLamps()
    {
        float x = _brow - 0.18f;
        _m.Box(x, _roof - 0.02f, 0, 0.3f, 0.16f, 1.9f, level == 5 ? Gold : coat.Dark, 0.03f);
        _m.Glowing(1, g => { foreach (var z in (ReadOnlySpan<float>)[-0.69f, -0.23f, 0.23f, 0.69f]) g.Box(x + 0.05f, _roof + 0.1f, z, 0.28f, 0.24f, 0.34f, Paint.Yellow, 0.05f); });
    }

    private void Pipes()
    {
        uint metal = level == 5 ? Gold : Paint.Stone;
        Both(s => _m.Lathe(_back - 0.02f, 1.2f, s * 1.02f, 8, metal, (0.15f, 0), (0.15f, _roof - 0.95f), (0.2f, _roof - 0.8f), (0, _roof - 0.9f)));
    }

    private void Stars() => Both(s => _m.Extrude(Star(_back + 0.85f, 1.38f, 0.34f, 0.15f), s > 0 ? HalfWidth : -HalfWidth - 0.09f, s > 0 ? HalfWidth + 0.09f : -HalfWidth, Gold, 0.02f, 0xFFF0B0));
}
