using Engine.Logs;

namespace Engine.Running;

/// <summary>
/// Puts back what classes keep in static members, which would outlive the scenes that they speak of. A class enlists from its
/// static constructor: <c>static Doors() => Statics.AtReload(static () => OnOpened = null);</c>
/// </summary>
public static class Statics
{
    private static readonly List<(Action Reset, bool AtReload)> All = [];

    /// <summary>Resets a value that belongs to the loaded world, when that is unloaded and at the end of a test.</summary>
    public static void AtReload(Action reset) => Enlist(reset, atReload: true);

    /// <summary>Resets a value that lasts as long as the program. That happens only where one process runs it several times, as tests do.</summary>
    public static void AtEnd(Action reset) => Enlist(reset, atReload: false);

    public static void ResetForReload() => Reset(all: false);
    public static void ResetAll() => Reset(all: true);

    private static void Enlist(Action reset, bool atReload)
    {
        // Static constructors run on whichever thread comes first.
        lock (All) All.Add((reset, atReload));
    }

    private static void Reset(bool all)
    {
        (Action Reset, bool AtReload)[] enlisted;
        lock (All) enlisted = [.. All];
        foreach (var (reset, atReload) in enlisted)
        {
            if (!all && !atReload) continue;
            try { reset(); }
            catch (Exception e) { Log.Exception(e, reset.Method.DeclaringType); }
        }
    }
}
