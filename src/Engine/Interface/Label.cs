using Engine.Interface.Quads;
using Engine.Interface.Typesetting;
using Engine.Pictures;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>
/// Text on a canvas, with tags such as &lt;b&gt;, &lt;color=#FFCC00&gt;, &lt;size=80%&gt; and &lt;sprite=1&gt; unless they are switched off.
/// Its sizes are right as soon as the text is set, whether the object is active or not.
/// </summary>
public sealed class Label : Graphic, IWishesSize
{
    private const float SmallestShrink = 0.66f, ShrinkStep = 0.04f;

    private static int _backendStamp;

    private readonly TextBlock _block = new();
    private readonly List<ColoredRange> _ranges = [];
    private TextBlock? _smallerBlock;
    private TextFrame? _frame;
    private bool _isFrameStale;
    private int _shapedStamp = -1;

    public string Text
    {
        get;
        set
        {
            if (field == value) return;
            field = value ?? "";
            _ranges.Clear();
            ShapeChanged();
        }
    } = "";

    /// <summary>Off, tags are shown letter by letter: what players write must never act as tags.</summary>
    public bool ReadsTags { get; set => Set(ref field, value); } = true;

    public Font Font { get; set => Set(ref field, value); } = new("body");
    public float FontSize { get; set => Set(ref field, value); } = 19;
    public bool IsBold { get; set => Set(ref field, value); }
    public bool IsItalic { get; set => Set(ref field, value); }

    /// <summary>Lines are broken to fit the rectangle's width.</summary>
    public bool Wraps { get; set => Set(ref field, value); }
    public Overflow Overflow { get; set => Set(ref field, value); }
    public Alignment Alignment { get; set => Set(ref field, value); }

    /// <summary>The width of an edge around the letters. A material whose name doesn't contain "outline" takes the edge away.</summary>
    public float EdgeWidth { get; set => SetLook(ref field, value); }
    public Color EdgeColor { get; set => SetLook(ref field, value); } = Color.Black;

    /// <summary>Laid over the colour of each letter. Parts that a tag colours keep their own.</summary>
    public TextGradient? Gradient { get; set => SetLook(ref field, value); }

    /// <summary>The text or its size has changed and it's about to be drawn. Listeners may still change sizes.</summary>
    public Signal BeforeDrawing { get; } = new();

    public float PreferredWidth => Shape().NaturalWidth;

    /// <summary>At the rectangle's present width.</summary>
    public float PreferredHeight => Shape().Break(LineWidth);

    public int CharacterCount => Shape().CharacterCount;

    public int LineCount
    {
        get
        {
            Shape().Break(LineWidth);
            return _block.Paragraphs.Sum(paragraph => paragraph.Lines.Count);
        }
    }

    /// <summary>In the order of the text.</summary>
    public IReadOnlyList<TextLink> Links => TextLinks.Find(Shape());

    /// <summary>The text as it is read: without tags and pictures.</summary>
    public string PlainText => string.Join('\n', Shape().Paragraphs.Select(paragraph => paragraph.Text.ToString())).Replace($"{Paragraph.PictureMark}", "");

    /// <summary>Some of the text is left out, because the rectangle has no room for it.</summary>
    public bool IsCut => GetFrame(Rect.Size).IsCut;

    /// <summary>The share of <see cref="FontSize"/> at which the text is shown: less than 1 when it had to shrink, more where the window is small.</summary>
    public float ShownScale => GetFrame(Rect.Size).FontSize / FontSize;

    private float LineWidth => Wraps ? Rect.Width : float.PositiveInfinity;

    public SizeWish GetWish(Axis axis) => new(0, axis == Axis.Horizontal ? PreferredWidth : PreferredHeight);

    /// <summary>The place in <see cref="Links"/> of the link under a pixel, or -1.</summary>
    public int FindLink(Vector2 pixel)
    {
        if (!Rect.TryGetPlanePoint(pixel, out var point)) return -1;
        Vector2 own = Object.ToLocal(point);
        var character = GetFrame(Rect.Size).FindCharacter(new(own.X - Rect.Rect.XMin, Rect.Rect.YMax - own.Y));
        return character < 0
            ? -1
            : TextLinks.Find(Shape()).FindIndex(link => character >= link.FirstCharacter && character < link.FirstCharacter + link.Length);
    }

    /// <summary>Colours some characters until the text changes.</summary>
    public void SetColor(int firstCharacter, int length, Color color)
    {
        _ranges.Add(new(firstCharacter, length, color));
        Redraw();
    }

    public override void Redraw() => _isFrameStale = true;

    protected internal override void OnEnabled() => UiLayout.Announce(this);
    protected internal override void OnResized() => UiLayout.Announce(this);

    /// <summary>The typesetter is another one: all that was shaped is worth nothing.</summary>
    internal static void ForgetShapes() => _backendStamp++;

    internal TextFrame GetFrame(Vector2 size)
    {
        if (_frame is not null && !_isFrameStale && _frame.Size.Equals(size) && _shapedStamp == _backendStamp) return _frame;
        var block = Overflow == Overflow.Visible ? Shape() : Shrink(size);
        _isFrameStale = false;
        return _frame = new(block, size, Alignment, Wraps, Overflow, _frame);
    }

    internal override void Draw(in GraphicPlace place)
    {
        if (Text.Length == 0) return;
        var look = GetLook(place.Rect.Width);
        foreach (var placed in GetFrame(place.Rect.Size).Paragraphs)
        {
            var top = place.Rect.YMax - placed.Top;
            // letters with tails and edges reach a little beyond their lines, unbroken lines far beyond the rectangle
            if (!place.GetBounds(new(-1e6f, top - placed.Height - FontSize, 2e6f, placed.Height + 2 * FontSize)).Overlaps(place.Clip)) continue;
            var mesh = placed.GetMesh(look, _ranges, place.Sharpness);
            place.Write(mesh, new(0, MathF.Round((top - place.Rect.YMin) * place.Sharpness)), Color.A);
        }
    }

    protected override bool Build(QuadMesh mesh, Vector2 size, float scale) => true;

    private TextBlock Shape()
    {
        if (_shapedStamp == _backendStamp) return _block;
        _shapedStamp = _backendStamp;
        _block.Set(Text, GetStyle(GetGrowth()));
        return _block;
    }

    /// <summary>
    /// Sizes go in steps, so that labels of nearly the same size share their letters. What may be cut gives back no more than it has grown.
    /// </summary>
    private TextBlock Shrink(Vector2 size)
    {
        const float hair = 0.01f;
        var smallest = Overflow == Overflow.Shrink ? SmallestShrink : 1;
        var block = Shape();
        for (var scale = GetGrowth(); ;)
        {
            var height = block.Break(Wraps ? size.X : float.PositiveInfinity);
            var fitting = MathF.Min((size.Y + hair) / height, Wraps ? 1 : (size.X + hair) / block.NaturalWidth);
            // players write words of any length, the game doesn't
            var breaksWords = Wraps && ReadsTags && block.Paragraphs.Any(paragraph => paragraph.BreaksWords);
            if ((fitting >= 1 && !breaksWords) || scale <= smallest) return block;

            // a single line can be measured; where lines break anew, only trying helps
            var next = Wraps ? scale - ShrinkStep : MathF.Floor(scale * fitting / ShrinkStep) * ShrinkStep;
            scale = MathF.Max(smallest, MathF.Min(next, scale - ShrinkStep));
            block = _smallerBlock ??= new();
            block.Set(Text, GetStyle(scale));
        }
    }

    // one that only reads a text has no object
    private float GetGrowth() => Object?.GetAbove<UiCanvas>()?.Root.GetGrowth(FontSize) ?? 1;

    private ParagraphStyle GetStyle(float scale) => new(Font, FontSize * scale, ReadsTags, IsBold, IsItalic);

    private TextLook GetLook(float width) => new(
        Color.WithAlpha(1), EdgeColor, Material?.Name.Contains("outline") == false ? 0 : EdgeWidth, width, Alignment.Share(Axis.Horizontal))
    {
        Gradient = Gradient,
    };

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ShapeChanged();
    }

    private void SetLook<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }

    private void ShapeChanged()
    {
        _shapedStamp = -1;
        Redraw();
        UiLayout.ContentChanged();
        UiLayout.Announce(this);
    }
}
