/*
 * Writes save files of grown companies into a server's folder, so that a match can start with one.
 * Write gets the text for a level from Find, which keeps finished ones on disk, then puts in the
 * wanted id and lets the caller arrange the world. Both building and changing run inside Save,
 * which sets up a host, assets and clock for the time of the work and clears the shared client
 * state afterwards.
 */
using System.Security.Cryptography;
using System.Text;
using Client.Samples;
using Engine.Running;
using Engine.Storage;
using Server.Saves;
using Simulation.Model;
using Simulation.Players;
using Simulation.Protocol;

namespace Player.Piloting;

/// <summary>Grown companies as the server saves them. Each is worked out once for each build of the game and its data.</summary>
public static class CompanySaves
{
    private static readonly string Shelf = Path.Combine(AppContext.BaseDirectory, "companies");

    /// <summary>
    /// The save holds the SHA-256 of this text, while the match hands the text itself to the
    /// client, so both must be made here.
    /// </summary>
    public static string InstallationOf(string id) => $"the-installation-of-{id}";

    /// <summary>Before the game starts: this needs the engine for itself.</summary>
    public static void Write(string serverFolder, string id, int level, Timestamp now, Action<SandboxData>? arrange)
    {
        var text = Find(level, now).Replace(GrownCompany.ID, id, StringComparison.Ordinal);
        // Another id needs this pass even without an arrangement: replacing the id in the text
        // leaves the installation's hash as it was, and Save works it out anew.
        if (arrange is not null || id != GrownCompany.ID) text = Save(now, () => Change(text, arrange));
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(serverFolder, "players")).FullName, id + ".json"), text);
    }

    private static string Find(int level, Timestamp now)
    {
        var file = Path.Combine(Directory.CreateDirectory(Shelf).FullName, $"{level}-{now.Milliseconds}.json");
        var build = DescribeBuild();
        // The first line names the build and the rest is the save. If the builds differ, the
        // company is founded again and the file overwritten.
        if (File.Exists(file) && File.ReadAllText(file).Split('\n', 2) is [var made, var kept] && made == build) return kept;

        var text = Save(now, () => GrownCompany.Found(level));
        // Another process may be reading or writing the same.
        var draft = $"{file}.{Environment.ProcessId}";
        File.WriteAllText(draft, $"{build}\n{text}");
        // Moving the finished draft into place keeps half-written text out of the shared file; the
        // process id keeps drafts of different processes apart.
        File.Move(draft, file, overwrite: true);
        return text;
    }

    private static string DescribeBuild()
    {
        // A module's version id changes when it is compiled anew with changes, and the newest
        // write time stands for the data files.
        Type[] code = [typeof(GrownCompany), typeof(SandboxData), typeof(PlayerSave)];
        var data = Directory.EnumerateFiles(Path.Combine(AssetFolder.Find()!.Root, "data")).Max(File.GetLastWriteTimeUtc);
        return $"{string.Join(' ', code.Select(type => type.Module.ModuleVersionId))} {data.Ticks}";
    }

    private static SandboxData Change(string text, Action<SandboxData>? arrange)
    {
        var save = JSON.From<PlayerSave>(text)!;
        var world = new SandboxData(save.Sandbox!, new PlayerData(save.Player!, isClient: false), isClient: false);
        arrange?.Invoke(world);
        return world;
    }

    /// <summary>
    /// The world comes as a function because it must be built after the host, assets and clock are
    /// in place, and turned into text before they are taken away.
    /// </summary>
    private static string Save(Timestamp now, Func<SandboxData> build)
    {
        using var host = new TestHost { UtcNow = DateTime.UnixEpoch.AddMilliseconds(now.Milliseconds) };
        var assets = AssetFolder.Find()!;
        Resources.Sources.Add(assets);
        Timekeeper.ResetAndStartPhysicsFrom(now, isClient: true);
        try
        {
            var form = PlayerSandboxSerialized.FromSandbox(build());
            return JSON.To(new PlayerSave
            {
                Player = form.Player,
                Sandbox = form.Sandbox,
                Installation = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(InstallationOf(form.Player!.ID!)))),
                Version = SimulatorProtocol.SimulationVersion,
                Saved = now,
            });
        }
        finally
        {
            (SandboxData.Client, PlayerData.Client) = (null, null);
            Resources.Sources.Remove(assets);
        }
    }
}
