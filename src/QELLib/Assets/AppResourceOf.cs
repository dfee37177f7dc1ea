/*
 * Turns the stored path into an asset through Load, which a subclass overrides when its assets
 * come from elsewhere than Resources.
 */
using Engine.Storage;

namespace QELLib.Assets;

public abstract class AppResource<T> : AppResource where T : class
{
    /// <summary>None when there is no path, or nothing there.</summary>
    public T? Resource
    {
        get
        {
            // An unset path gives null silently; only a failed load is logged.
            if (string.IsNullOrEmpty(Path)) return null;
            var asset = Load(Path);
            if (asset is null) Logger.LogErrorNoTrace("AppResource unable to load resource", Path, "GUID", Guid);
            return asset;
        }
    }

    protected virtual T? Load(string path) => Resources.Load<T>(path);
}
