using Art.Modelling;

namespace Art.Models;

/// <summary>Those who explain the game, down to the belt and with hands to talk with.</summary>
public static class Speakers
{
    private const float Shoulder = 1.12f;

    public static readonly IReadOnlyDictionary<string, Look> All = new Dictionary<string, Look>
    {
        ["irwin"] = new(0xF4B98C, 0x8A5A3C, 0xE0604C, 0x2F6FC8, Hat.Cap, Beard: true),
        ["amy"] = new(0xFFCFA3, 0xB8562E, 0x2FB8A6, 0xFFCB3D, Hat.Headset, LongHair: true),
        ["allison"] = new(0xA96B45, 0x2E2A33, 0xFF9A2E, 0xFFD23F, Hat.Helmet, Glasses: true),
        ["captain"] = new(0xEFB38A, 0xF4F7FA, 0x2C4A86, 0xF8FAFC, Hat.Cap, Beard: true),
    };

    public static Shape Make(Look look, Gesture gesture)
    {
        var m = People.Bust(look);
        m.AddStretched(new Shape().Lathe(0, 0, 0, 14, look.Shirt, (1.12f, 0), (1.2f, 0.9f), (1.28f, 1.9f), (1.3f, 2.1f)), new(0.72f, 1, 1.1f), new(0, -2, 0))
            .AddStretched(new Shape().Lathe(0, 0, 0, 14, 0x5B4636, (1.17f, 0), (1.17f, 0.34f)), new(0.74f, 1, 1.1f), new(0, -1.95f, 0));
        m.Box(0.86f, -1.98f, 0, 0.14f, 0.42f, 0.5f, 0xFFCB3D, 0.05f);
        foreach (var y in (ReadOnlySpan<float>)[-0.2f, -0.9f]) m.Ball(0.93f, y, 0, 0.1f, look.Accent, 6);
        Arm(m, look, 1, gesture);
        Arm(m, look, -1, gesture);
        return m;
    }

    /// <summary>Side 1 is on the viewer's left. Who points means the text, which stands on the right.</summary>
    private static void Arm(Shape m, Look look, int side, Gesture gesture)
    {
        Vector3 from = new(0, Shoulder - 0.25f, 1.2f), elbow = new(0.1f, -0.5f, 1.75f), hand = new(0.5f, -1.7f, 1.6f);
        switch (gesture)
        {
            case Gesture.Basic: (elbow, hand) = (new(0.1f, -0.45f, 2f), new(0.75f, -1.35f, 1.15f)); break;
            case Gesture.Relaxed: (elbow, hand) = (new(0.2f, -0.5f, 1.7f), new(1.15f, -0.55f, side * 0.35f + 0.25f)); break;
            case Gesture.Celebrating: (elbow, hand) = (new(0.1f, 1.1f, 2.2f), new(0.2f, 2.7f, 2.25f)); break;
            case Gesture.Greeting when side > 0: (elbow, hand) = (new(0.2f, 0.35f, 2.15f), new(0.4f, 1.95f, 2.5f)); break;
            case Gesture.Thinking when side > 0: (elbow, hand) = (new(0.9f, -0.5f, 1.6f), new(1.4f, 1.35f, 0.45f)); break;
            case Gesture.Thinking: (elbow, hand) = (new(0.4f, -0.75f, 1.6f), new(1.2f, -0.75f, -0.7f)); break;
            case Gesture.Pointing when side < 0: (elbow, hand) = (new(0.5f, 0.25f, 2.1f), new(0.8f, 0.75f, 3.3f)); break;
        }
        m.Tube(look.Shirt, 9, At(from, 0.42f), At(elbow, 0.36f), At(Vector3.Lerp(elbow, hand, 0.72f), 0.32f))
            .Tube(look.Accent, 9, At(Vector3.Lerp(elbow, hand, 0.68f), 0.37f), At(Vector3.Lerp(elbow, hand, 0.82f), 0.36f));
        m.Ball(hand.X, hand.Y, hand.Z * side, 0.34f, look.Skin, 9);
        if (gesture == Gesture.Pointing && side < 0) m.Tube(look.Skin, 6, At(hand, 0.14f), At(hand + new Vector3(0.1f, 0.1f, 0.75f), 0.12f));
        if (gesture is Gesture.Greeting or Gesture.Celebrating && hand.Y > 1.5f)
            for (int i = -1; i <= 1; i++) m.Tube(look.Skin, 6, At(hand, 0.13f), At(hand + new Vector3(0, 0.58f - MathF.Abs(i) * 0.08f, i * 0.26f), 0.11f));
        else m.Tube(look.Skin, 6, At(hand, 0.12f), At(hand + new Vector3(0.2f, 0.3f, -0.12f), 0.11f));

        (float, float, float, float) At(Vector3 place, float thick) => (place.X, place.Y, place.Z * side, thick);
    }
}
