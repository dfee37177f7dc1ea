namespace Engine.Interface.Typesetting;

/// <summary>A whole text as paragraphs. When it changes, those that were there before are kept as they are: a log that grows by a line costs a line.</summary>
internal sealed class TextBlock
{
    // a log drops old lines at its start while it grows at its end
    private const int SearchedAhead = 64;

    private readonly record struct Source(string Text, TextState Start);

    private List<Paragraph> _paragraphs = [], _spare = [];
    private List<Source> _sources = [], _spareSources = [];
    private ParagraphStyle _style;

    public IReadOnlyList<Paragraph> Paragraphs => _paragraphs;
    public float FontSize => _style.Size;
    public float NaturalWidth { get; private set; }

    /// <summary>Without tags; each line end that the text brought along counts as one.</summary>
    public int CharacterCount { get; private set; }

    public void Set(ReadOnlySpan<char> text, in ParagraphStyle style)
    {
        if (style != _style) _sources.Clear();
        _style = style;
        (_paragraphs, _spare, _sources, _spareSources) = (_spare, _paragraphs, _spareSources, _sources);
        _paragraphs.Clear();
        _sources.Clear();

        var state = TextState.Plain;
        var known = 0;
        foreach (var range in text.Split('\n'))
        {
            state = Add(text[range], state, ref known);
        }
        (NaturalWidth, CharacterCount) = (0, _paragraphs.Count - 1);
        foreach (var paragraph in _paragraphs)
        {
            NaturalWidth = MathF.Max(NaturalWidth, paragraph.NaturalWidth);
            CharacterCount += paragraph.Text.Length;
        }
    }

    /// <summary>Breaks the lines at a width, and tells how high they are together.</summary>
    public float Break(float width)
    {
        float height = 0;
        foreach (var paragraph in _paragraphs)
        {
            paragraph.Break(width);
            height += paragraph.Height;
        }
        return height;
    }

    private TextState Add(ReadOnlySpan<char> text, TextState start, ref int known)
    {
        for (var i = known; i < Math.Min(_spareSources.Count, known + SearchedAhead); i++)
        {
            if (!text.SequenceEqual(_spareSources[i].Text) || start != _spareSources[i].Start) continue;
            known = i + 1;
            _sources.Add(_spareSources[i]);
            _paragraphs.Add(_spare[i]);
            return _spare[i].EndState;
        }
        var paragraph = new Paragraph(text, start, _style);
        _sources.Add(new(text.ToString(), start));
        _paragraphs.Add(paragraph);
        return paragraph.EndState;
    }
}
