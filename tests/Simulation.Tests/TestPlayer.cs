/*
 * Makes a player of a chosen level without a world, and first gives the current Parameters one
 * entry in those level lists that are empty.
 */
using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Tests;

/// <summary>A player under rules that don't care about levels.</summary>
public static class TestPlayer
{
    public static PlayerData OfLevel(int level)
    {
        // Parameters.Current has to be set before the call, and the entries added below stay in
        // it.
        var rules = Parameters.Current;
        if (rules.PlayerLevelInfos.Count == 0) rules.PlayerLevelInfos.Add(new());
        if (rules.HQLevelInfos.Count == 0) rules.HQLevelInfos.Add(new());
        if (rules.GarageLevelInfos.Count == 0) rules.GarageLevelInfos.Add(new());
        return new(new(), isClient: false) { LevelInfo = new() { Level = level, Experience = int.MaxValue } };
    }
}
