using Engine.Logs;

namespace Server;

/// <summary>What the server notes of its work: never what somebody says, nor who or what device he is.</summary>
public static class Journal
{
    public static void Note(string line) => Log.Line(line);
}
