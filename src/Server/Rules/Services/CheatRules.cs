using System.Net;
using Server.Society;
using Server.Worlds;
using Simulation.Protocol.Payloads.Account;
using Simulation.Protocol.Payloads.Shopping;

namespace Server.Rules.Services;

internal static class CheatRules
{
    public static void AddResources(World world, AssetsParam data)
    {
        world.Player.AddPrice(data.Amount);
        world.Player.Experience += data.Experience;
    }

    public static void UnclaimGift(World world, DeveloperGiftParam data) => world.Player.DeveloperGiftsClaimed[data.DeveloperGift] = false;

    /// <summary>The new company passes each level, so that it has the land and the drivers that belong to the last.</summary>
    public static void BeginAgain(World world, ResetDataParam data)
    {
        var fresh = new World(world.ID, NewCompany.Create(world.ID, world.Installation, Timestamp.Now), world.Stamp, new SocietyKeeper());
        var player = fresh.Player;
        while (player.LevelInfo.Level < data.Level && player.LevelInfo.NextLevel is not null)
        {
            player.LevelUp();
            player.Experience = 0;
            foreach (var area in fresh.Sandbox.Areas) area.CheckUnlock();
        }
        (player.Coins, player.Notes, player.Fuel) = (Math.Max(0, data.Coins), Math.Max(0, data.Notes), Math.Max(0, data.Fuel));
        world.Keeper.Replace(world, fresh.Write(), "Cheat");
    }

    /// <summary>Only for whoever sits at the server's own machine, and could read the other's file as well.</summary>
    public static void CopyCompany(World world, StateSetParam data)
    {
        if (!IPAddress.IsLoopback(world.Link!.Line.LocalAddress)) throw new RefusalException("only the server's operator may copy a company");

        if (world.Keeper.CopyOf(data.PlayerID) is { } copy) world.Keeper.Replace(world, copy, "StateSet");
        else Journal.Write($"{world} finds no such company to copy");
    }
}
