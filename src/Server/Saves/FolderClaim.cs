using System.Globalization;
using Engine.Storage;
using Simulation.Protocol;

namespace Server.Saves;

/// <summary>Two servers would write over each other's saves. So the first one holds the folder, and notes there where it listens.</summary>
internal sealed class FolderClaim : IDisposable
{
    /// <summary>The number is part of the name: an empty file fits on a full disk.</summary>
    private const string PortNote = "port-";

    /// <summary>How Linux, macOS and Windows say that somebody else holds a file.</summary>
    private static readonly int[] HeldByAnother = [11, 35, unchecked((int)0x80070020)];

    private readonly string _folder;
    private readonly FileStream _lock;

    public FolderClaim(string folder)
    {
        _folder = folder;
        try
        {
            if (!Directory.Exists(folder)) PrivateFiles.CreateFolder(folder);
            _lock = PrivateFiles.Open(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileShare.None);
            RemovePort();
            NoteUnsaved(false);
        }
        catch (Exception e) when (PrivateFiles.IsRefusal(e))
        {
            _lock?.Dispose();
            throw new TroubleException(HeldByAnother.Contains(e.HResult) ? TroubleKind.FolderInUse : TroubleKind.FolderRefuses, folder, e);
        }
    }

    /// <summary>The port of the server that holds a folder; none while that is still starting.</summary>
    public static int? FindPort(string folder) => Directory.GetFiles(folder, PortNote + "*") is [var note]
        && int.TryParse(Path.GetFileName(note).AsSpan(PortNote.Length), CultureInfo.InvariantCulture, out var port) ? port : null;

    public void WritePort(int port) => Write($"{PortNote}{port}");

    /// <summary>Whoever comes from now on waits for the next server.</summary>
    public void RemovePort() => Remove(PortNote + "*");

    /// <summary>For windows that don't read the server's output.</summary>
    public void NoteUnsaved(bool isUnsaved)
    {
        if (isUnsaved) Write(ServerTrouble.UnsavedNote);
        else Remove(ServerTrouble.UnsavedNote);
    }

    public void Dispose()
    {
        RemovePort();
        _lock.Dispose();
    }

    private void Write(string note)
    {
        try { PrivateFiles.Open(Path.Combine(_folder, note), FileMode.Create).Dispose(); }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { Journal.Write($"other windows won't find the note {note}"); }
    }

    private void Remove(string notes)
    {
        try
        {
            foreach (var note in Directory.GetFiles(_folder, notes)) File.Delete(note);
        }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { }    // the next server does it
    }
}
