namespace Engine.Storage;

/// <summary>A text or data file that came with the game.</summary>
public sealed record TextAsset(string Name, byte[] Bytes) : IAsset
{
    public string Text => field ??= System.Text.Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');
}
