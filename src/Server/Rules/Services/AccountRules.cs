using Server.Worlds;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;
using Simulation.Protocol.Payloads.Account;

namespace Server.Rules.Services;

/// <summary>Every player may begin anew or leave for good.</summary>
internal static class AccountRules
{
    private const string ResetPhrase = "confirmfreshstart";

    /// <summary>Any other text is a message that lacked its address.</summary>
    public static void ResetOrEnableCheats(World world, FromParam data)
    {
        if (data.From == ResetPhrase) world.Keeper.Replace(world, NewCompany.Found(world.ID, world.Installation, Timestamp.Now), "Player");
        else if (world.Keeper.IsCheatWord(data.From)) EnableCheats(world);
    }

    /// <summary>The client forgets who it is when it hears the confirmation, so that comes only when nothing is left.</summary>
    public static void Delete(World world, FromParam data)
    {
        if (!world.Keeper.TryDelete(world)) return;
        world.Sandbox.SendEvent.Send(SimulatonDataPacketTypes.DeletePlayer, data);
        world.Expunge();
    }

    private static void EnableCheats(World world)
    {
        Journal.Note($"{world} may cheat from now on");
        world.Player.CheatConsoleEnabled = true;
        world.Sandbox.SendEvent.CheatStatusChanged(true);
    }
}
