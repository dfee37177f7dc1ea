namespace Engine.Drawing;

/// <summary>Values for the programs that draw, each under a name or its number. Reading, changing one and writing back keeps the others.</summary>
public sealed class MaterialValues
{
    private readonly List<(int Id, Color Value)> _values = [];

    /// <summary>Another number after each change.</summary>
    public int Version { get; private set; }

    public bool IsEmpty => _values.Count == 0;

    public bool Has(int id) => IndexOf(id) >= 0;
    public float GetFloat(int id, float missing = 0) => IndexOf(id) is >= 0 and var at ? _values[at].Value.R : missing;
    public Color GetColor(int id, Color missing = default) => IndexOf(id) is >= 0 and var at ? _values[at].Value : missing;
    public float GetFloat(string name, float missing = 0) => GetFloat(Shading.IdOf(name), missing);
    public Color GetColor(string name, Color missing = default) => GetColor(Shading.IdOf(name), missing);

    public void Set(int id, float value) => Set(id, new Color(value, 0, 0, 0));

    public void Set(int id, Color value)
    {
        var at = IndexOf(id);
        if (at < 0) _values.Add((id, value));
        else if (_values[at].Value.Equals(value)) return;
        else _values[at] = (id, value);
        Version++;
    }

    public void Set(string name, float value) => Set(Shading.IdOf(name), value);
    public void Set(string name, Color value) => Set(Shading.IdOf(name), value);

    public void Clear()
    {
        _values.Clear();
        Version++;
    }

    public void CopyFrom(MaterialValues other)
    {
        if (other == this) return;
        _values.Clear();
        _values.AddRange(other._values);
        Version++;
    }

    private int IndexOf(int id)
    {
        for (var i = 0; i < _values.Count; i++)
            if (_values[i].Id == id) return i;
        return -1;
    }
}
