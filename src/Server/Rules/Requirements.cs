using Server.Worlds;

namespace Server.Rules;

/// <summary>Checks that several kinds of events share.</summary>
internal static class Requirements
{
    /// <summary>The player reaches a level before he tells, and may use at once what it opens.</summary>
    private const int LevelsAhead = 1;

    /// <summary>As many as the client has numbers for.</summary>
    private const int MostThings = 20_000;

    /// <summary>Where the client chooses the keys. The game has a few dozen for each such list.</summary>
    private const int MostKeys = 500;

    private const int LongestKey = 100;

    public static void RequireLevel(World world, int unlockLevel)
    {
        if (world.Player.LevelInfo.Level + LevelsAhead < unlockLevel) throw new RefusalException("the player's level doesn't allow it yet");
    }

    /// <summary>The client numbers what it builds. Two things with one number would be taken for each other.</summary>
    public static void RequireNew(World world, int id)
    {
        if (id <= 0 || world.Sandbox.DataChildEntityDictionary.ContainsKey(id)) throw new RefusalException("the number is taken");
        if (world.Sandbox.DataChildEntityDictionary.Count >= MostThings) throw new RefusalException("the world is full");
    }

    /// <summary>Far outside of the country, lengths and colliders would grow without end.</summary>
    public static void RequireOnMap(World world, Vector3 position)
    {
        if (!world.Sandbox.Colliders.Tree.Root.AABB.CollidesWith(position)) throw new RefusalException("there is no such place");
    }

    /// <summary>Checks a stored list whose keys the client names. Gives true, so that it can be the whole check of a rule.</summary>
    public static bool RequireRoom<T>(Dictionary<string, T> stored, string key)
    {
        if (key.Length > LongestKey || (stored.Count >= MostKeys && !stored.ContainsKey(key))) throw new RefusalException("there is no room for it");
        return true;
    }

    public static void RequireGain(int amount)
    {
        if (amount < 0) throw new RefusalException("a gain below zero");
    }
}
