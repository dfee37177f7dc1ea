using System.Security.Cryptography;
using System.Text;
using Server.Saves;
using Simulation.Protocol;
using Simulation.Protocol.Payloads;

namespace Server.Worlds;

/// <summary>Companies that end: another takes their place, or none.</summary>
public sealed partial class WorldKeeper
{
    /// <summary>Whoever sends it may cheat from then on. Without one, nobody new may.</summary>
    public string? CheatWord { private get; init; }

    /// <summary>Without one, what is sent to the support is dropped.</summary>
    public SupportFolder? Support { get; init; }

    public bool IsCheatWord(string? text) =>
        CheatWord is { Length: > 0 } && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(text ?? ""), Encoding.UTF8.GetBytes(CheatWord));

    /// <summary>Gives none if there is no such player, or the save can't be read.</summary>
    public PlayerSave? CopyOf(string id)
    {
        if (Find(id) is { } world) return JSON.From<PlayerSave>(JSON.To(world.Write()));
        try { return saves.ReadLabel(id) is { } label ? saves.Peek(id, text => SaveFolder.Parse(text, label.Installation)) : null; }
        catch (TroubleException) { return null; }
    }

    /// <summary>The player goes on with another company, under the same ID. It is loaded like any other when the client comes for it.</summary>
    public void Replace(World world, PlayerSave successor, string reason)
    {
        var player = successor.Player!;
        (player.ID, successor.Installation, successor.CoinsWhenLeft) = (world.ID, world.Installation, null);
        player.ProgressResetCounter = world.Player.ProgressResetCounter + 1;
        player.CheatConsoleEnabled = world.Player.CheatConsoleEnabled;
        saves.Write(world.ID, JSON.To(successor));
        End(world, SimulatonDataPacketTypes.PlayerResetProgress, new FromParam { From = reason });
    }

    /// <summary>The client forgets who it is when it hears the confirmation, so that comes only when nothing is left on the disk.</summary>
    public void Delete(World world, FromParam confirmation)
    {
        saves.Delete(world.ID);
        Support?.Forget(world.ID);
        saves.Finish();
        if (saves.IsBehind) world.SaveSoon();
        else End(world, SimulatonDataPacketTypes.DeletePlayer, confirmation);
    }

    private void End(World world, SimulatonDataPacketTypes lastWord, ParamBase data)
    {
        Journal.Write($"{world} ends with {lastWord}");
        world.Sandbox.SendEvent.Send(lastWord, data);
        world.Expunge();
        _worlds.Remove(world.ID);
        world.Society.Forget(world.ID, isForGood: lastWord == SimulatonDataPacketTypes.DeletePlayer);
    }
}
