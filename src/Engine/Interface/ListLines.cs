namespace Engine.Interface;

/// <summary>How long the lines of a list are, and where each begins. Those that were never shown are guessed.</summary>
internal sealed class ListLines
{
    private readonly List<float> _lengths = [];
    private readonly List<float> _starts = [];
    private int _settled;

    public int Count => _lengths.Count;

    /// <summary>The length of lines that nobody has seen yet.</summary>
    public float Guess { get; set; } = 100;

    public float Total => GetStart(Count);

    public float this[int line]
    {
        get => _lengths[line];
        set
        {
            _lengths[line] = value;
            _settled = Math.Min(_settled, line);
        }
    }

    public void Clear()
    {
        _lengths.Clear();
        _settled = 0;
    }

    public void SetCount(int count)
    {
        if (count < Count) _lengths.RemoveRange(count, Count - count);
        while (Count < count) _lengths.Add(Guess);
        _settled = Math.Min(_settled, count);
    }

    /// <summary>The start of the line after the last is the end of all.</summary>
    public float GetStart(int line)
    {
        while (_starts.Count <= line) _starts.Add(0);
        for (; _settled < line; _settled++) _starts[_settled + 1] = _starts[_settled] + _lengths[_settled];
        return _starts[line];
    }

    /// <summary>The line at a place; the nearest one beside the list.</summary>
    public int Find(float place)
    {
        int low = 0, high = Math.Max(0, Count - 1);
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            if (GetStart(middle) <= place) low = middle;
            else high = middle - 1;
        }
        return low;
    }
}
