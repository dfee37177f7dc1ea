/*
 * Builds a tab from a row with two grounds, a sign, a caption and a focus ring, and repaints it as
 * its state changes. The owner sets IsChosen, which swaps the grounds; a click only raises
 * Clicked. Refresh does the painting, called by that setter, by the button's StateChanged, by
 * OnEnabled, and by OnAfterWorld when the look is out of date.
 */
using Engine.Interface;
using Engine.Scenes;
using Simulation.Sounds;

namespace Client.Widgets;

/// <summary>Leads to one of several pages. The chosen one is an orange key that stays pressed, the others are paper.</summary>
public sealed class Tab : Component
{
    public Button Button = null!;

    // Its two grounds. The one that shows says whether it is chosen.
    public Image IdleFace = null!;
    public Image ChosenFace = null!;

    public Image Sign = null!;
    public Label Caption = null!;
    public Image Ring = null!;

    [Authored] private string _sign = "";
    /// <summary>
    /// What Refresh painted last. OnAfterWorld compares it with the present state, because no
    /// signal is bound here that tells when a lesson puts the tab out of reach.
    /// </summary>
    private bool _looksChosen, _looksDead;

    [NotAuthored] public string Text { get => Caption.Text; set => Caption.Text = value; }

    public bool IsChosen
    {
        // There is no field for this: the active ground is the state, so switching ChosenFace
        // elsewhere also changes the answer.
        get => ChosenFace.Object.ActiveSelf;
        set
        {
            IdleFace.SetActive(!value);
            ChosenFace.SetActive(value);
            Refresh();
        }
    }

    public Signal Clicked => Button.Clicked;

    /// <summary>A lesson lets no clicks through to it. The chosen one has nothing to do anyway.</summary>
    public bool IsDead => !IsChosen && Key.IsOutOfReach(Object);

    /// <summary>As wide as its text needs it, for a row of tabs.</summary>
    public static Tab Create(Spot parent, Term? text, string sign = "")
    {
        var row = Part.Row(parent, "tab", 6, Alignment.MiddleCenter).Stock();
        row.Padding = new(14, 18, 0, 3);
        row.Object.Add<Touchable>();
        var tab = new Tab { Button = row.Object.Add<Button>(), IdleFace = AddFace(row, "plate/tab") };
        tab.ChosenFace = AddFace(row, "key/orange/flat").Hidden();
        tab.Ring = Part.Picture(row, "ring").Filling();
        tab.Ring.KeepsAspect = false;
        // Free of the row's layout, the ring covers the whole tab instead of taking a place beside
        // sign and caption.
        tab.Ring.Object.Add<LayoutElement>().IsFree = true;
        tab.Sign = Part.Picture(row, "white").Sized(28, 28);
        tab.Caption = TextStyle.Tab.Write(row, text);
        tab._sign = sign;
        row.Object.Add<PressSound>().Sound = UIAudioTypes.Tap;
        tab.Button.StateChanged.Bind(tab.Refresh);
        tab.Refresh();
        row.Object.Add(tab);
        // TabBar.Add fetches this element to set a fixed width and relies on its being there.
        row.Object.Add<LayoutElement>().MinHeight = 46;
        return tab;
    }

    protected override void OnEnabled() => Refresh();

    protected override void OnAfterWorld()
    {
        if (_looksChosen != IsChosen || _looksDead != IsDead) Refresh();
    }

    private static Image AddFace(Spot row, string sprite)
    {
        var face = Part.Panel(row, sprite).Filling();
        face.Object.Add<LayoutElement>().IsFree = true;
        return face;
    }

    private void Refresh()
    {
        (_looksChosen, _looksDead) = (IsChosen, IsDead);
        // Only the idle look fades, as a chosen tab is never dead.
        var strength = _looksDead ? 0.4f : 1;
        var isOver = Button.State is ControlState.Over or ControlState.Pressed;
        IdleFace.Color = Color.White.WithAlpha(strength);
        IdleFace.Sprite = new(isOver ? "plate/tabover" : "plate/tab");
        Sign.SetActive(_sign.Length > 0);
        // The chosen sign has a picture of its own for orange and stays untinted; the idle one is
        // tinted below.
        if (_sign.Length > 0) Sign.Sprite = new(Part.SignName(_sign, IsChosen ? Tone.Orange : null));
        Sign.Color = IsChosen ? Color.White : Palette.SoftSign.WithAlpha(strength);
        Caption.Color = IsChosen ? Color.White : Palette.SoftInk.WithAlpha(strength);
        (Caption.EdgeWidth, Caption.EdgeColor) = (IsChosen ? 1.6f : 0, Palette.EdgeOn(Tone.Orange));
        Ring.Object.SetActive(Button.IsFocused);
    }
}
