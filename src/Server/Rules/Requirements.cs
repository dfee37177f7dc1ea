using Server.Worlds;

namespace Server.Rules;

/// <summary>What several kinds of events must have in common to be possible.</summary>
internal static class Requirements
{
    /// <summary>The player reaches a level before he tells, and may use at once what it opens.</summary>
    private const int LevelsAhead = 1;

    public static void RequireLevel(World world, int unlockLevel)
    {
        if (world.Player.LevelInfo.Level + LevelsAhead < unlockLevel) throw new RefusalException("the player's level doesn't allow it yet");
    }

    /// <summary>The client numbers what it builds. Two things with one number would be taken for each other.</summary>
    public static void RequireNew(World world, int id)
    {
        if (id <= 0 || world.Sandbox.DataChildEntityDictionary.ContainsKey(id)) throw new RefusalException("the number is taken");
    }

    /// <summary>Far outside of the country, lengths and colliders would grow without end.</summary>
    public static void RequireOnMap(World world, Vector3 position)
    {
        if (!world.Sandbox.Colliders.Tree.Root.AABB.CollidesWith(position)) throw new RefusalException("there is no such place");
    }

    public static void RequireGain(int amount)
    {
        if (amount < 0) throw new RefusalException("a gain below zero");
    }
}
