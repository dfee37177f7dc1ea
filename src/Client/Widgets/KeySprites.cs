using Engine.Pictures;

namespace Client.Widgets;

/// <summary>The faces of keys. Every move of the pointer changes one, so they are made once.</summary>
internal static class KeySprites
{
    public const int Rest = 0, Over = 1, Down = 2;

    private static readonly Sprite[] All =
        [.. Enum.GetValues<Tone>().SelectMany(tone => new Sprite[] { new($"key/{tone}"), new($"key/{tone}/hover"), new($"key/{tone}/down") })];

    public static Sprite Get(Tone tone, int state) => All[(int)tone * 3 + state];
}
