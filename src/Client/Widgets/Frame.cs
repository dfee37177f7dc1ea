using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Typing;

namespace Client.Widgets;

/// <summary>
/// Where a screen stands and what is around it. Its own object covers the whole window and is hidden at first;
/// showing it, hiding it and what its keys do are the business of a dialog on its <see cref="Holder"/>.
/// </summary>
public sealed partial class Frame : Component
{
    /// <summary>The tone of every key that leaves a question unanswered.</summary>
    public const Tone CancelTone = Tone.Gold;

    public const float Gap = 18;

    private static readonly List<Frame> Open = [];

    public FrameKind Kind;
    public UiGroup Group = null!;

    /// <summary>The part that grows or slides in. It rests at zero.</summary>
    public UiRect Mover = null!;

    /// <summary>None for a frame that grows.</summary>
    public Edge? SlidesFrom;

    /// <summary>Between tabs and foot. In a sheet and a question it's a column, and its children make it high.</summary>
    public UiRect Content = null!;

    /// <summary>None for a strip, a carousel and a show.</summary>
    [Optional] public DialogFrame? Window;
    [Optional] public Key? CloseKey;

    /// <summary>All around the frame; none where the map stays usable.</summary>
    [Optional] public Button? Beside;

    /// <summary>Enter presses it.</summary>
    [Optional] public Key? MainKey;

    [Authored, Optional] private RowLayout? _foot;
    [Authored] private float _footHeight = 56, _keyWidth;
    [Authored] private Alignment _footAlignment = Alignment.MiddleCenter;

    /// <summary>Those on the screen just now, for whatever must not cover them.</summary>
    public static IReadOnlyList<Frame> Shown => Open;

    /// <summary>Always active: the place for the screen's own component.</summary>
    public SceneObject Holder => Object.Parent!;

    public Label Title => Framed.Title;
    public RowLayout HeadExtra => Framed.HeadExtra;

    /// <summary>The line below the content. It takes no room until it's asked for.</summary>
    public RowLayout Foot => _foot ??= Part.Row(Framed.Body, "foot", 14, _footAlignment).High(_footHeight);

    private DialogFrame Framed => Window ?? throw new InvalidOperationException($"{Holder} has a frame without a window");

    /// <summary>A line of tabs above the content.</summary>
    /// <param name="tabWidth">0 lets them share the line.</param>
    public TabBar AddTabs(float tabWidth = 0)
    {
        var tabs = TabBar.Create(Framed.Body, tabWidth);
        tabs.Object.SiblingIndex = 0;
        return tabs;
    }

    /// <summary>In the foot, right of those that are there.</summary>
    public Key AddKey(Tone tone, Term? text = null, string sign = "")
    {
        var key = Key.Create(Foot, tone, text, sign).High(_footHeight);
        if (_keyWidth > 0) key.Object.Get<LayoutElement>()!.PreferredWidth = _keyWidth;
        else key.Wide(0).Stretching();
        return key;
    }

    /// <summary>The green key that Enter presses too. One that pays or deletes is added as any other.</summary>
    public Key AddMainKey(Term? text = null, string sign = "") => MainKey = AddKey(Tone.Green, text, sign);

    /// <summary>Leaves a question unanswered.</summary>
    public Key AddCancelKey() => AddKey(CancelTone, "General/CANCEL_TEXT");

    /// <summary>The blue "?" in the head.</summary>
    public Key AddHelpKey() => Key.CreateSquare(HeadExtra, Tone.Blue, "Help").Sized(52, 50);

    protected override void OnEnabled() => Open.Add(this);
    protected override void OnDisabled() => Open.Remove(this);

    protected override void OnFrame()
    {
        if (!Keyboard.IsPressed(KeyboardKey.Enter) || KeyboardFocus.HasAnswered || MainKey is not { IsHarmless: true }) return;
        if (Selection.Current?.Get<TextField>() is { IsMultiline: true } || !KeyboardFocus.IsReachable(MainKey.Button)) return;

        KeyboardFocus.Activate(MainKey.Button);
    }
}
