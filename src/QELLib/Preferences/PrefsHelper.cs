using Engine.Running;
using Engine.Scenes;
using Engine.Storage;

namespace QELLib.Preferences;

/// <summary>
/// Small things that the device remembers, each as its JSON text.
/// They reach the disk together, a while after the first change, and at the latest when the program is paused or ends.
/// </summary>
public static class PrefsHelper
{
    public const float SaveIntervalSeconds = 40;

    private static Routine? _pendingSave;

    public static void Set(string key, object? value)
    {
        Settings.Set(key, JSON.To(value));
        TrySave();
    }

    /// <summary>Reads a value. One that can't be read gives the default, without a word.</summary>
    public static T? Get<T>(string key, T? defaultValue)
    {
        var text = Settings.GetText(key);
        if (text.Length == 0) return defaultValue;
        try { return JSON.From<T>(text); }
        catch { return defaultValue; }
    }

    public static void DeleteKey(string key)
    {
        Settings.Delete(key);
        TrySave();
    }

    public static void TrySave()
    {
        if (_pendingSave is { IsRunning: true }) return;
        if (MainThreadUtils.Instance.IsAlive()) _pendingSave = MainThreadUtils.Instance.StartRoutine(SaveLater());
        // tools and the first moments of the program have nobody who could wait
        else Settings.Flush();
    }

    private static IEnumerator<Wait?> SaveLater()
    {
        yield return Wait.RealSeconds(SaveIntervalSeconds);
        Settings.Flush();
    }
}
