using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;

namespace Client.Widgets;

/// <summary>A reward on a stage, with its amount below. When it's ready the amount stands on a green key; to take the click, make the tile clickable.</summary>
public sealed class RewardTile : Component
{
    public Image Rays = null!;
    public Image Paper = null!;
    public StagePicture Stage = null!;
    public Label Amount = null!;
    public Image KeyFace = null!;
    public Marker Tick = null!;

    private bool _looksReady;

    public RewardState State
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>A reward doesn't call for a click that a lesson keeps from it.</summary>
    private bool IsReady => State == RewardState.Ready && !Key.IsOutOfReach(Object);

    public void Show(Sprite? picture, string amount, RewardState state = RewardState.ToCome) =>
        (Stage.Picture.Sprite, Amount.Text, State) = (picture, amount, state);

    /// <summary>Puts its words on a key, until the state is set again.</summary>
    public void ShowKey(Tone tone)
    {
        KeyFace.Sprite = new($"key/{tone}");
        KeyFace.SetActive(Amount.Object.ActiveSelf);
        Amount.Edged(tone);
    }

    public static RewardTile Create(Spot parent) => Create(parent, new(160, 178), 54, TextStyle.Heading);

    public static RewardTile CreateSmall(Spot parent) => Create(parent, new(120, 112), 32, TextStyle.CardName);

    /// <summary>A small one that is all picture.</summary>
    public static RewardTile CreateBare(Spot parent) => Create(parent, new(120, 112), 0, TextStyle.CardName);

    private static RewardTile Create(Spot parent, Vector2 size, float below, TextStyle style)
    {
        var box = Part.Box(parent, "reward").Stock().Sized(size.X, size.Y);
        var tile = new RewardTile
        {
            Rays = Part.Picture(box, "rays").Centered(size.X * 1.9f, size.X * 1.9f).Tinted(Palette.Of(Tone.Gold)).Turning(14),
            Paper = Part.Plate(box, "card").Filling(),
            Stage = StagePicture.Create(box).Filling(6, 6, 6, 6 + below),
            KeyFace = Part.Panel(box, "key/green").Across(Edge.Bottom, 8, MathF.Max(0, below - 9), 9, 9),
            Amount = style.Write(box, alignment: Alignment.MiddleCenter).Across(Edge.Bottom, 6, below, 12, 12),
            Tick = Marker.Create(box, Tone.Green, "CheckBold").At(Alignment.UpperRight, -4, -4, 32, 32),
        };
        tile.Amount.SetActive(below > 0);
        tile.Refresh();
        return box.Object.Add(tile);
    }

    protected override void OnAfterWorld()
    {
        if (_looksReady != IsReady) Refresh();
    }

    private void Refresh()
    {
        var isReady = _looksReady = IsReady;
        Stage.Tone = State switch { RewardState.Ready when isReady => Tone.Gold, RewardState.Taken => Tone.Green, RewardState.Missed => Tone.Grey, _ => Tone.Blue };
        Stage.Picture.Alpha = State == RewardState.Missed ? 0.55f : 1;
        Paper.Sprite = new(isReady ? "plate/chosen" : "plate/card");
        Rays.SetActive(isReady);
        KeyFace.SetActive(false);
        Tick.SetActive(State == RewardState.Taken);
        if (isReady) ShowKey(Tone.Green);
        else (Amount.Color, Amount.EdgeWidth) = (State == RewardState.ToCome ? Palette.Ink : Palette.SoftInk, 0);
        // nor do its words: "Collect" would be read as a key
        Amount.Alpha = State == RewardState.Ready && !isReady ? 0 : 1;
    }
}
