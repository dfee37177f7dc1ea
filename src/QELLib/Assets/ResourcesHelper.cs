using Engine.Storage;

namespace QELLib.Assets;

/// <summary>Text files that came with the game. A missing one is no error here.</summary>
public static class ResourcesHelper
{
    public static string? LoadAssetString(string key) => Resources.Load<TextAsset>(key)?.Text;

    public static T? LoadAssetJson<T>(string key) => LoadAssetString(key) is { Length: > 0 } text ? JSON.From<T>(text) : default;
}
