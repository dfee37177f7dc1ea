/*
 * Holds the settings in memory and saves them as one JSON document. Read, Write and Clear work on
 * the memory only; Write and Clear also mark it as changed. Flush saves everything and drops the
 * mark only after the file is replaced, so the next Flush tries again after a refusal. Reload goes
 * the other way.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using Engine.Logs;

namespace Engine.Storage;

/// <summary>Keeps settings in a readable file. It is replaced as a whole, so a crash leaves the old one or the new one; a broken file is set aside.</summary>
public sealed class FileSettings : ISettingsStore
{
    /// <summary>
    /// Respecting the annotations makes a null in place of a whole table a JsonException, so the
    /// file is set aside instead of Read failing later.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true,
        RespectNullableAnnotations = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals, // silence is a volume of minus infinity
    };

    private readonly string _path;
    private Content _content = new();
    private bool _isChanged;

    public FileSettings(string path)
    {
        _path = path;
        Reload();
    }

    public string? BrokenFile { get; private set; }

    public object? Read(string key)
    {
        if (_content.Texts.TryGetValue(key, out var text)) return text;
        if (_content.Numbers.TryGetValue(key, out var number)) return number;
        return _content.Fractions.TryGetValue(key, out var fraction) ? fraction : null;
    }

    public void Write(string key, object? value)
    {
        _isChanged = true;
        // A key lives in one table at most. If 3 stayed in Numbers when 0.5 is written, Read would
        // still find the 3 first. Null matches no case below, so only the removal remains.
        _content.Texts.Remove(key);
        _content.Numbers.Remove(key);
        _content.Fractions.Remove(key);
        switch (value)
        {
            case string text: _content.Texts[key] = text; break;
            case int number: _content.Numbers[key] = number; break;
            case float fraction: _content.Fractions[key] = fraction; break;
        }
    }

    public bool Secure(string key)
    {
        Flush();
        // Flush logs a refusal instead of throwing it; the mark that is left tells of it here.
        return !_isChanged;
    }

    public void Reload()
    {
        if (_isChanged || !File.Exists(_path)) return;
        try
        {
            // The outer catch is for SetAside, whose move the disk may refuse as well. A file that
            // holds just null gives empty settings.
            try { _content = JsonSerializer.Deserialize<Content>(File.ReadAllBytes(_path), Format) ?? new(); }
            catch (Exception e) when (e is JsonException || PrivateFiles.IsRefusal(e)) { SetAside(e); }
        }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { Log.Error($"The settings in {_path} can't be read: {e.Message}"); }
    }

    public void Clear() => (_content, _isChanged) = (new(), true);

    public void Flush()
    {
        if (!_isChanged) return;
        try
        {
            // A bare file name has an empty folder part, for which CreateDirectory would throw an
            // ArgumentException, and that is no refusal.
            if (Path.GetDirectoryName(_path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
            PrivateFiles.Replace(_path, JsonSerializer.SerializeToUtf8Bytes(_content, Format));
            _isChanged = false;
        }
        catch (Exception e) when (PrivateFiles.IsRefusal(e)) { Log.Error($"The settings can't be written to {_path}: {e.Message}"); }
    }

    private void SetAside(Exception fault)
    {
        var broken = BrokenFile = _path + ".broken";
        File.Move(_path, broken, overwrite: true);
        Log.Warning($"The settings in {_path} can't be read and start anew; the old file is now {broken}. {fault.Message}");
    }

    private sealed class Content
    {
        public SortedDictionary<string, string> Texts { get; init; } = new(StringComparer.Ordinal);
        public SortedDictionary<string, int> Numbers { get; init; } = new(StringComparer.Ordinal);
        public SortedDictionary<string, float> Fractions { get; init; } = new(StringComparer.Ordinal);
    }
}
