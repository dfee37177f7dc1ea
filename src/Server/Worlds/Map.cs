using Server.Rules;

namespace Server.Worlds;

/// <summary>Where somebody can build at all. Far outside of it, lengths and colliders would grow without end.</summary>
internal static class Map
{
    private const float Size = 1100;

    public static void RequireInside(Vector3 position)
    {
        if (!(position.X >= -Size && position.X <= Size && position.Y >= -Size && position.Y <= Size && position.Z >= -Size && position.Z <= Size))
            throw new RefusalException("there is no such place");
    }
}
