using Server.Worlds;
using Simulation.Protocol.Payloads;

namespace Server.Rules.Services;

/// <summary>Every player may begin anew or leave for good.</summary>
internal static class AccountRules
{
    private const string ResetPhrase = "confirmfreshstart";

    /// <summary>Any other text is a message that lacked its address.</summary>
    public static void ResetOrEnableCheats(World world, FromParam data)
    {
        if (data.From == ResetPhrase) world.Keeper.Replace(world, NewCompany.Create(world.ID, world.Installation, Timestamp.Now), "Player");
        else if (world.Keeper.IsCheatWord(data.From)) EnableCheats(world);
    }

    public static void Delete(World world, FromParam data) => world.Keeper.Delete(world, data);

    private static void EnableCheats(World world)
    {
        Journal.Write($"{world} may cheat from now on");
        world.Player.CheatConsoleEnabled = true;
        world.Sandbox.SendEvent.CheatStatusChanged(true);
    }
}
