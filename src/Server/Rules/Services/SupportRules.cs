/*
 * Passes what players send on to the support store that the world's keeper may have, as JSON under
 * the world's ID. Without a store nothing is kept, yet a message that answers a survey still earns
 * its reward.
 */
using Server.Worlds;
using Simulation.Protocol.Payloads.Account;
using Simulation.Rewards;

namespace Server.Rules.Services;

/// <summary>Messages and uploads from players to whoever runs the server. None of them go into the journal.</summary>
internal static class SupportRules
{
    public static void StoreMessage(World world, SupportParam data)
    {
        var letter = new
        {
            data.MessageContent,
            data.EmailAddress,
            data.GameVersion,
            data.DeviceModel,
            data.OsVersion,
            data.Region,
            data.CurrentNotes,
            data.MaxNotesEver,
        };
        world.Keeper.Support?.Store(world.ID, "message", JSON.To(letter), picture: null);
        if (Surveys.FindAnsweredBy(data.MessageContent) is { } survey) Surveys.Reward(world.Player, survey);
    }

    public static void StoreLog(World world, LogScreenshotParam data)
    {
        var picture = data.Screenshot;
        // The picture goes to the store on its own, so it is taken out before the rest becomes
        // JSON.
        data.Screenshot = null;
        world.Keeper.Support?.Store(world.ID, "log", JSON.To(data), picture);
    }
}
