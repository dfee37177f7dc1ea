namespace World.Tables;

/// <summary>Everything that the person who edits the tables has to mend, so that one run tells it all.</summary>
public sealed class Problems
{
    private readonly List<string> _found = [];

    public IReadOnlyList<string> Found => _found;
    public bool Any => _found.Count > 0;

    public void Add(string place, string what)
    {
        var line = $"{place}: {what}";
        if (!_found.Contains(line)) _found.Add(line);
    }

    public bool Want(bool isTrue, string place, string what)
    {
        if (!isTrue) Add(place, what);
        return isTrue;
    }
}
