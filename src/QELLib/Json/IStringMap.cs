namespace QELLib.Json;

/// <summary>The part of a map that <see cref="StringMapConverter"/> needs, whatever its values are.</summary>
internal interface IStringMap
{
    List<string> Keys { get; }
    Type ValueType { get; }
    object? this[string key] { get; set; }
}
