/*
 * Shows one reward, holds back its grant until the reveal, and then lets it fly off. Create builds
 * the tile, and SetData fills it and stores the grant as a pending action. The dialog then plays
 * RewardTweener, whose start runs DoReceive, and calls Fly when that tween completes. A tile can
 * be filled again for the next display, which arms it anew.
 */
using Client.Rewards.Flights;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Sounds;

namespace Client.Rewards;

/// <summary>The tile of one received reward.</summary>
public sealed class UIReceivedItemElement : Component
{
    /// <summary>
    /// This is what the bottom row leaves for text: 224 for the tile, less 12 at either side, 6
    /// between the parts and 38 for the icon, makes 156. Change it together with those sizes in
    /// Create.
    /// </summary>
    private const float WidestTextBesideIcon = 156;

    public Image ItemImage = null!;
    public Image ItemIcon = null!;
    public Label ItemText = null!;
    public SceneObject ExtraParent = null!;
    public Label ExtraValue = null!;
    public ParticleAttractorEvents PAEvents = null!;
    public SceneObject Glow = null!;
    public Vector3 PunchScale = new(0.3f, 0.3f, 0);
    public float Elasticity = 1;
    public int Vibrato = 1;

    private ReceivedItem? _item;
    private Action? _receivedAct;
    private float _stepDuration = 0.25f;

    /// <summary>From its filling until it is revealed.</summary>
    public bool HasData => _receivedAct is not null;

    /// <param name="parent">The row of tiles.</param>
    /// <param name="dialog">Stays awake for what is still flying when the dialog closes.</param>
    public static UIReceivedItemElement Create(Spot parent, Spot dialog)
    {
        var box = Part.Box(parent, "received").Sized(224, 250);
        var glow = Part.Picture(box, "rays").Centered(400, 400).Tinted(Palette.Of(Tone.Gold)).Turning(14).Hidden();
        Part.Plate(box, "chosen").Filling();
        var stage = StagePicture.Create(box, Tone.Gold).Filling(8, 8, 8, 76);
        var badge = LevelMark.Star(stage, 60, hasRim: true).At(Alignment.LowerLeft, 2, 2);
        var bottom = Part.Row(box, "bottom", 6, Alignment.MiddleCenter).Across(Edge.Bottom, 8, 66, 12, 12);
        return box.Object.Add(new UIReceivedItemElement
        {
            ItemImage = stage.Picture,
            ItemText = TextStyle.Heading.WriteLines(bottom, alignment: Alignment.MiddleCenter).High(66),
            ItemIcon = Part.Slot(bottom).Wide(38).High(38),
            ExtraParent = badge.Object,
            ExtraValue = badge.Number,
            Glow = glow.Object,
            PAEvents = ParticleAttractorEvents.Create(dialog),
        });
    }

    /// <summary>
    /// The text has to be set before the icon is decided on, because PreferredWidth measures the
    /// new text. A width of exactly 156 still keeps the icon; anything wider hides it, though its
    /// sprite stays set for the flight.
    /// </summary>
    public void SetData(ReceivedItem item, float stepDuration)
    {
        (_item, _stepDuration) = (item, stepDuration);
        (ItemImage.Sprite, ItemIcon.Sprite, ItemText.Text, ExtraValue.Text) = (item.Illustration, item.Icon, item.Text, item.Badge ?? "");
        // a whole sentence needs the icon's room
        ItemIcon.SetActive(item.Icon is not null && ItemText.PreferredWidth <= WidestTextBesideIcon);
        ExtraParent.SetActive(ExtraValue.Text.Length > 0);
        // The action is set even if the item has no Receive, so a reward that is only shown still
        // counts as HasData and gets its turn in the reveal.
        _receivedAct = () =>
        {
            if (item.Clip != UIAudioTypes.None) AudioManager.Current?.PlayOneShot(item.Clip);
            item.Receive?.Invoke();
        };
    }

    /// <summary>Once for each filling.</summary>
    public void DoReceive()
    {
        (var receive, _receivedAct) = (_receivedAct, null);
        // The field is already empty here, so a second call, or one from within the action itself,
        // grants nothing more.
        receive?.Invoke();
    }

    /// <summary>
    /// The grant hangs on the start of the punch and not on its end, so it comes before the flight.
    /// </summary>
    public Tween RewardTweener() => ItemImage.Object.PunchScale(PunchScale, _stepDuration, Vibrato, Elasticity).SetUnscaled().OnStart(DoReceive);

    public void Fly()
    {
        // The setup tells PAEvents what to spawn, so it has to run before the spawn.
        _item?.SetupFlight?.Invoke(this);
        PAEvents.SpawnEventReward();
    }

    /// <summary>A resource flies as its icon, anything else as its picture.</summary>
    public Sprite? GetFlyingSprite(bool isResource) => isResource ? ItemIcon.Sprite : ItemImage.Sprite;

    public void Toggle(bool state) => Object.SetActive(state);
}
