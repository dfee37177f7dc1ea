namespace QELLib.Json;

/// <summary>What <see cref="StringMapConverter"/> needs of a map, whatever its values are.</summary>
internal interface IStringMap
{
    List<string> Keys { get; }
    Type ValueType { get; }
    object? this[string key] { get; set; }
}
