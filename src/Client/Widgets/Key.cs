using Client.Interface.Tooltips;
using Client.Tutorial;
using Engine.Interface;
using Engine.Pictures;
using Engine.Pointing;
using Engine.Scenes;
using Simulation.Catalog;

namespace Client.Widgets;

/// <summary>
/// The look of something to press. Its tone says what it means, its text, sign or price what it does; all its states look right by themselves.
/// A screen may hold only its <see cref="Button"/> and its <see cref="Caption"/>: the key follows what is done to them.
/// </summary>
public sealed class Key : Component
{
    // the face rises by this under a mouse, and sinks by this share of the height when pressed
    private const float Lift = 2, Sinking = 0.09f, DeepestSinking = 4.9f;

    public Button Button = null!;
    public Image Face = null!;

    /// <summary>Text and sign, which move with the face.</summary>
    public RowLayout Content = null!;
    public Label Caption = null!;
    public Image Sign = null!;

    /// <summary>Around a key that has the keyboard, or waits for its second click.</summary>
    public Image Ring = null!;

    // made when first needed: most keys never do
    [Authored, Optional] private Label? _reason;

    /// <summary>The spinner, made when the key first waits.</summary>
    [Optional] public SceneObject? PendingElementGo;

    [Authored] private string _sign = "";
    [Authored] private bool _isTall;

    public Tone Tone { get; set => Set(ref field, value); }

    /// <summary>The key stays pressed and turns orange, as the shown page's key does.</summary>
    public bool IsChosen { get; set => Set(ref field, value); }

    /// <summary>The key was clicked once and waits for the click that confirms.</summary>
    public bool IsArmed { get; set => Set(ref field, value); }

    /// <summary>The price is more than the player has: it turns red on grey. The key can be pressed all the same, to learn how to earn the rest.</summary>
    public bool IsTooDear
    {
        get;
        set
        {
            if (field != value) Caption.Color = value ? Palette.TooDear : Color.White;
            Set(ref field, value);
        }
    }

    /// <summary>
    /// Why it can't be used yet, such as "Level 28"; it turns grey and shows a lock and this instead of its text. Empty when it isn't locked.
    /// The key is still clicked, so that its listener can explain.
    /// </summary>
    public string LockReason { get; set => Set(ref field, value); } = "";

    /// <summary>The key waits for an answer: a spinner turns in place of its sign, and it takes no clicks.</summary>
    public bool IsPending
    {
        get;
        set
        {
            if (field != value) Button.Interactable = !value;
            Set(ref field, value);
        }
    }

    /// <summary>True if the key, by its look, neither pays nor deletes.</summary>
    internal bool IsHarmless => Tone is not (Tone.Red or Tone.Purple) && !_sign.Contains('/') && !Text.Contains("<sprite", StringComparison.Ordinal);

    public bool IsLocked => LockReason.Length > 0;
    [NotAuthored] public string Text { get => Caption.Text; set => Caption.Text = value; }
    public Signal Clicked => Button.Clicked;

    /// <summary>A key as wide as its place, with a text.</summary>
    public static Key Create(Spot parent, Tone tone, Term? text = null, string sign = "")
    {
        var face = Part.Add<Image>(parent, "key").Stock().Sized(100, 50);
        var key = new Key { Face = face, Button = face.Object.Add<Button>(), Tone = tone, _sign = sign };
        key.Content = Part.Row(face, "content", 7, Alignment.MiddleCenter).Filling().Padded(12, 0);
        key.Sign = Part.Picture(key.Content, "white");
        key.Caption = TextStyle.Key.Write(key.Content, text, Alignment.MiddleCenter);
        key.Ring = Part.Panel(face, "ring").Filling();

        face.Object.Add<PressSound>();
        key.Button.StateChanged.Bind(key.Refresh);
        key.Caption.BeforeDrawing.Bind(key.Refresh);
        key.Refresh();
        // last, when it has all its parts: on a live canvas it wakes at once
        return face.Object.Add(key);
    }

    /// <summary>A square key that a sign alone explains.</summary>
    public static Key CreateSquare(Spot parent, Tone tone, string sign)
    {
        var key = Create(parent, tone, sign: sign);
        key.Content.Padding = default;
        return KeyName.GetUsualTerm(sign) is { } name ? key.WithName(name) : key;
    }

    /// <summary>A large key for one of the main places: the sign above its name.</summary>
    public static Key CreateTall(Spot parent, Tone tone, Term text, string sign)
    {
        var key = Create(parent, tone, text, sign);
        TextStyle.SmallKey.Apply(key.Caption);
        (key._isTall, key.Content.Enabled) = (true, false);
        key.Sign.Filling(top: 6, bottom: 34);
        key.Caption.Across(Edge.Bottom, 9, 26, 4, 4);
        key.Refresh();
        return key;
    }

    /// <summary>Under a chosen thing on the map.</summary>
    public static Key CreateAction(Spot parent, Tone tone, Term text, string sign)
    {
        var key = CreateTall(parent, tone, text, sign).Sized(96, 72);
        key.Caption.FontSize = 17;
        return key;
    }

    /// <summary>A click has bought, asked or opened something. If it was the first half of a double click, the second isn't meant for that.</summary>
    public static void PassOverDoubleClick() => CurrentClick.PassOverNext();

    /// <summary>A click has put another price in place of its own. Whoever clicks on and on hasn't read that yet.</summary>
    /// <param name="calm">In seconds. More, if few want what is offered now.</param>
    public static void PassOverUntilCalm(float calm = 0.8f) => CurrentClick.PassOverNext(calm, untilCalm: true);

    /// <summary>Binds a click to its deed, in every copy.</summary>
    public Key Calling(Action action)
    {
        Clicked.Bind(action);
        return this;
    }

    /// <summary>Takes one of the catalog's looks for keys, which are named after their tones. None leaves it as it is.</summary>
    public void Wear(AnimationController? look)
    {
        if (look is not null) Tone = Enum.Parse<Tone>(look.Name, ignoreCase: true);
    }

    public void ShowSign(string sign) => Set(ref _sign, sign);

    /// <summary>One of the catalog's. A white sign gets the edge of the key's tone.</summary>
    public void ShowSign(Sprite? picture)
    {
        var name = picture?.Name ?? "";
        ShowSign(name.Split('/') is ["sign", var sign] ? sign : name);
    }

    /// <summary>A price. Its currency decides about the tone.</summary>
    /// <param name="money">"coin", "notes" or "ticket".</param>
    /// <param name="amount">As it's to be read.</param>
    /// <param name="canPay">Whether the player has that much.</param>
    public void ShowPrice(string money, string amount, bool canPay = true)
    {
        (Text, Tone, IsTooDear) = (amount, money switch { "notes" => Tone.Purple, "ticket" => Tone.Orange, _ => Tone.Green }, !canPay);
        ShowSign($"thing/{money}");
    }

    /// <summary>The guided start lets no clicks through to it.</summary>
    internal static bool IsOutOfReach(SceneObject? thing) => GameInputManager.AreButtonsOff
        && thing?.GetAbove<UiCanvas>()?.Object is { } canvas && canvas.Get<HitReceiver>() is not { Enabled: true };

    /// <summary>Refreshes keys after a change of what can be clicked.</summary>
    internal static void RefreshAll(IEnumerable<Key> keys)
    {
        foreach (var key in keys) key.Refresh();
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnResized() => Refresh();

    private void Refresh()
    {
        var state = Button.State;
        var isOff = IsLocked || IsOutOfReach(Object) || !Button.Interactable && !IsPending;
        var tone = isOff || IsTooDear ? Tone.Grey : IsChosen ? Tone.Orange : Tone;
        var isDown = state == ControlState.Pressed || IsChosen || IsPending;
        Face.Sprite = KeySprites.Get(tone, isDown ? KeySprites.Down : state == ControlState.Over ? KeySprites.Over : KeySprites.Rest);
        Ring.SetActive(Button.IsFocused || IsArmed);

        var height = Face.Rect.Height;
        var lip = MathF.Min(7, height * 0.13f);
        var rise = isDown ? -MathF.Min(DeepestSinking, height * Sinking) : state == ControlState.Over ? Lift : 0;
        Content.Rect.AnchoredPosition = new(0, lip / 2 + rise);
        ShowWords(tone);
        ShowPicture(tone, height);
        if (IsPending) PendingElementGo ??= CreateSpinner().Object;
        PendingElementGo?.SetActive(IsPending);
    }

    private void ShowWords(Tone tone)
    {
        Caption.EdgeColor = Palette.EdgeOn(IsTooDear ? Tone.Red : tone);
        // an empty text takes no room, but stays awake to tell when it gets one
        Caption.Object.GetOrAdd<LayoutElement>().IsFree = Text.Length == 0;
        if (_reason is null && !IsLocked) return;

        _reason ??= CreateReason();
        _reason.Text = LockReason;
        _reason.SetActive(IsLocked);
        Caption.SetActive(!IsLocked);
    }

    private Label CreateReason()
    {
        var reason = TextStyle.Key.Write(Content, alignment: Alignment.MiddleCenter);
        (reason.FontSize, reason.EdgeColor) = (Caption.FontSize, Palette.EdgeOn(Tone.Grey));
        return _isTall ? reason.Across(Edge.Bottom, 9, 26, 4, 4) : reason;
    }

    private Image CreateSpinner()
    {
        var spinner = Spinner.Create(Content).Centered(28, 28);
        spinner.Object.SiblingIndex = 0;
        return spinner;
    }

    private void ShowPicture(Tone tone, float height)
    {
        var name = IsLocked ? "Lock" : _sign;
        Sign.SetActive(name.Length > 0 && !IsPending);
        if (name.Length == 0) return;

        var isThing = name.Contains('/');
        Sign.Sprite = new(isThing ? name : Part.SignName(name, tone));
        if (_isTall) return;

        // a thing is drawn smaller within its square than a sign is
        var size = IsLocked || Text.Length > 0 ? Caption.FontSize * (isThing ? 1.5f : 1.15f) : height * 0.62f;
        Sign.Sized(size, size);
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Ring is not null) Refresh();
    }
}
