using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>Something to press. Its tone says what it means, its text, sign or price what it does; all its states look right by themselves.</summary>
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

    /// <summary>Around a key that has the keyboard.</summary>
    public Image Ring = null!;

    [Authored] private string _sign = "";

    public Tone Tone { get; set => Set(ref field, value); }

    public string Text { get; set => Set(ref field, value); } = "";

    /// <summary>It stays pressed and turns orange, as the shown page's key does.</summary>
    public bool IsChosen { get; set => Set(ref field, value); }

    /// <summary>The price is more than the player has. It can be pressed all the same, to learn how to earn the rest.</summary>
    public bool IsTooDear { get; set => Set(ref field, value); }

    /// <summary>Why it can't be used yet, such as "Level 28"; it shows a lock and this instead of its text. Empty when it isn't locked.</summary>
    public string LockReason { get; set => Set(ref field, value); } = "";

    /// <summary>It was pressed while it worked.</summary>
    public Signal Clicked { get; } = new();

    /// <summary>It was pressed although it's locked: the player wants to know more.</summary>
    public Signal LockClicked { get; } = new();

    private bool IsLocked => LockReason.Length > 0;

    /// <summary>A key as wide as its place, with a text.</summary>
    public static Key Create(Spot parent, Tone tone, string text = "", string sign = "")
    {
        var face = Part.Add<Image>(parent, "key");
        var key = new Key { Face = face, Button = face.Object.Add<Button>() };
        key.Ring = Part.Picture(face, "ring").Filling();
        key.Ring.KeepsAspect = false;
        key.Content = Part.Row(face, "content", 7, Alignment.MiddleCenter).Filling();
        key.Content.Padding = new(12, 12, 0, 0);
        key.Sign = Part.Picture(key.Content, "sign");
        key.Caption = TextStyle.Key.Write(key.Content, text, Alignment.MiddleCenter);
        (key.Tone, key._sign, key.Text) = (tone, sign, text);
        key.Button.StateChanged.Bind(key.Refresh);
        key.Button.Clicked.Bind(key.Click);
        // last, when it has all its parts: on a live canvas it wakes at once
        face.Object.Add(key);
        return key;
    }

    /// <summary>A square key that a sign alone explains.</summary>
    public static Key CreateSquare(Spot parent, Tone tone, string sign)
    {
        var key = Create(parent, tone, sign: sign);
        key.Content.Padding = default;
        return key;
    }

    /// <summary>A large key for one of the main places: the sign above its name.</summary>
    public static Key CreateTall(Spot parent, Tone tone, string text, string sign)
    {
        var key = Create(parent, tone, text, sign);
        TextStyle.SmallKey.Apply(key.Caption);
        key.Content.Enabled = false;
        key.Sign.Filling(top: 4, bottom: 32);
        key.Caption.Across(Edge.Bottom, 9, 24, 6, 6);
        key.Refresh();
        return key;
    }

    public void ShowSign(string sign) => Set(ref _sign, sign);

    /// <summary>A price. Its currency decides about the tone.</summary>
    /// <param name="money">"coin" or "notes".</param>
    /// <param name="amount">As it's to be read.</param>
    /// <param name="canPay">Whether the player has that much.</param>
    public void ShowPrice(string money, string amount, bool canPay = true)
    {
        (Text, Tone, IsTooDear) = (amount, money == "notes" ? Tone.Purple : Tone.Green, !canPay);
        ShowSign($"thing/{money}");
    }

    protected override void OnEnabled() => Refresh();
    protected override void OnResized() => Refresh();

    private void Click()
    {
        if (IsLocked) LockClicked.Raise();
        else Clicked.Raise();
    }

    private void Refresh()
    {
        var state = Button.State;
        var isOff = IsLocked || !Button.Interactable;
        var tone = isOff ? Tone.Grey : IsChosen ? Tone.Orange : Tone;
        var isDown = state == ControlState.Pressed || IsChosen;
        Face.Sprite = KeySprites.Get(tone, isDown ? KeySprites.Down : state == ControlState.Over ? KeySprites.Over : KeySprites.Rest);
        Ring.Object.SetActive(Button.IsFocused);

        var height = Face.Rect.Height;
        var lip = MathF.Min(7, height * 0.13f);
        Content.Rect.AnchoredPosition = new(0, lip / 2 + (isDown ? -MathF.Min(DeepestSinking, height * Sinking) : state == ControlState.Over ? Lift : 0));
        ShowCaption(tone);
        ShowPicture(tone, height);
    }

    private void ShowCaption(Tone tone)
    {
        var text = IsLocked ? LockReason : Text;
        Caption.Object.SetActive(text.Length > 0);
        (Caption.Text, Caption.EdgeColor, Caption.Color) = (text, Palette.EdgeOn(tone), IsTooDear ? Palette.TooDear : Color.White);
    }

    private void ShowPicture(Tone tone, float height)
    {
        var name = IsLocked ? "Lock" : _sign;
        Sign.Object.SetActive(name.Length > 0);
        if (name.Length == 0) return;
        var isThing = name.Contains('/');
        Sign.Sprite = new(isThing ? name : Part.SignName(name, tone));
        if (!Content.Enabled) return;
        // a thing is drawn smaller within its square than a sign is
        var size = Caption.Object.ActiveSelf ? Caption.FontSize * (isThing ? 1.5f : 1.15f) : height * 0.62f;
        Sign.Sized(size, size);
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Ring is not null) Refresh();
    }
}
