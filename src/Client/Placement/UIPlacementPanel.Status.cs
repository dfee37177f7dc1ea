/*
 * Turns the current placement into the words, colours and keys of the strip. ShowStrip sets what
 * holds for the whole placement, such as card and currency, and Refresh sets what changes with its
 * status and price. OnFrame calls Refresh again when the money has come to suffice, and
 * OnLanguageChanged renews only card and texts. All of them work on _placement, and without one
 * Refresh, OnFrame and OnLanguageChanged do nothing.
 */
using Client.Placement.Buildings;
using Client.Placement.Roads;
using Client.Tutorial;
using Client.Widgets;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Catalog;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Places;
using Simulation.Players;
using static Simulation.Places.UIOverlayElementVisibilityData;

namespace Client.Placement;

// The words and keys of the strip.
public sealed partial class UIPlacementPanel
{
    private const float Sliding = 0.18f; // seconds

    public Frame Frame = null!;
    public PlacementCard CurrentBuildCard = null!;
    public Label InfoLabel = null!;
    public Label Hint = null!;
    public Label CostLabel = null!;
    public Image CostIcon = null!;
    public Image ConfirmIconImage = null!;
    public Label ConfirmCaption = null!;
    public Key ConfirmButton = null!;
    public Key CancelButton = null!;
    public Key RotateButton = null!;

    private Tween? _slide;
    /// <summary>
    /// What the last Refresh found, so that OnFrame compares prices only while the strip shows one
    /// as too dear.
    /// </summary>
    private bool _looksTooDear;

    /// <summary>After every change of what is being built.</summary>
    public void Refresh()
    {
        if (_placement is not { } placement) return;

        // Catches up on the slide that ShowStrip leaves out for a building in the guided start, as
        // soon as that building has a status.
        if (!Frame.Object.ActiveSelf && placement.Status != PlacementStatus.None) SlideIn();
        var (sign, tone) = GetLook(placement.Status);
        var isTooDear = placement.IsAllowed && IsTooDear(placement);
        // Too dear only greys the key; it stays clickable as long as the placement is allowed.
        // With status Allowed, a cost of 500 and 400 coins, the check mark stays, green turns to
        // grey and the price gets the TooDear colour.
        if (!placement.IsAllowed || isTooDear) tone = Tone.Grey;
        (ConfirmButton.Tone, ConfirmButton.Button.Interactable) = (tone, placement.IsAllowed);
        ConfirmIconImage.Sprite = new(Part.SignName(sign, tone));
        ConfirmIconImage.SetActive(placement.Status != PlacementStatus.None);
        ConfirmCaption.EdgeColor = Palette.EdgeOn(tone);
        (CostLabel.Color, CostLabel.EdgeColor) = isTooDear ? (Palette.TooDear, Palette.EdgeOn(Tone.Red)) : (Color.White, Palette.EdgeOn(tone));
        _looksTooDear = isTooDear;
        SetTexts(placement);
    }

    // Coins come in all the time.
    protected override void OnFrame()
    {
        // Watches only for the step from too dear to affordable. Refresh then clears
        // _looksTooDear, so this doesn't repeat in the next frame.
        if (_looksTooDear && _placement is { } placement && !IsTooDear(placement)) Refresh();
    }

    protected override void OnLanguageChanged()
    {
        if (_placement is not { } placement) return;

        CurrentBuildCard.Show(placement.Product);
        SetTexts(placement);
    }

    /// <summary>
    /// Measured against notes or coins, whichever the placement is paid in. Having exactly the
    /// price is enough: 100 coins pay for a cost of 100.
    /// </summary>
    private static bool IsTooDear(IPlacementBase placement) =>
        placement.Cost > (placement is Placeable { IsPaidInNotes: true } ? PlayerData.Client!.Notes : PlayerData.Client!.Coins);

    private static (string Sign, Tone Tone) GetLook(PlacementStatus status) => status switch
    {
        PlacementStatus.Allowed => ("CheckBold", Tone.Green),
        PlacementStatus.Warning => ("Alert", Tone.Orange),
        PlacementStatus.Collision or PlacementStatus.OutOfBounds => ("Alert", Tone.Grey),
        PlacementStatus.NotConnected => ("LinkOff", Tone.Orange),
        _ => ("Cancel", Tone.Grey),
    };

    /// <summary>
    /// The first arm that fits wins, so the order is a ranking: refusal by the ground, then the
    /// road tool's own advice, then the call for a first click, then the silence of a lesson. A
    /// road with a draft and no advice, outside a lesson, falls through to the last arm.
    /// </summary>
    private static string GetHint(IPlacementBase placement) => placement switch
    {
        _ when IsRefusedByTheGround(placement) => FindLevelOfClosedLand(placement) is { } level
            ? Texts.Format("General/TOOLTIP_AREA_LOCKED_PARAM_0", level)
            : Texts.Translate("Building/HINT_WATER_OR_ROCKS"),
        RoadBuildNodeTappingScript { Advice: { Length: > 0 } advice } => advice,
        RoadBuildNodeTappingScript { Draft: null } => Texts.Translate(TutorialTrigger.IsActive ? "Building/HINT_CLICKS" : "Building/HINT_FIRST_CLICK"),
        // a lesson knows the place, and nothing can be dragged
        _ when TutorialTrigger.IsActive => "",
        // there is nothing to drag yet
        Placeable { Status: PlacementStatus.None, Placement: var kind } => kind == PlacementType.OnTerrain ? "" : Texts.Translate("Building/HINT_BESIDE_ROAD"),
        Placeable building when ParksLorries(building) => Texts.Translate("Building/HINT_ENDS_ROUTES"),
        Placeable { Placement: PlacementType.OnTerrain } => Texts.Translate("Building/HINT_GROUND"),
        Placeable => Texts.Translate("Building/HINT_ROADSIDE"),
        _ => Texts.Translate("Building/HINT_ROAD"),
    };

    /// <summary>Stops and stations keep their routes when they move.</summary>
    private static bool ParksLorries(Placeable building) => building.Placement == PlacementType.OnTerrain && SandboxData.Client!.Routes.Exists(route =>
        route.Vehicles.Count > 0 && building.IgnoreCollisionWith.Exists(moved => moved == route.Source || moved == route.Destination));

    /// <summary>
    /// Recognised by its wording, so the placement must take its StatusText from this same key.
    /// </summary>
    private static bool IsRefusedByTheGround(IPlacementBase placement) => placement.StatusText == Texts.Translate("General/BUILD_ERROR_OUT_OF_BOUNDS");

    /// <summary>When land in the way isn't the player's yet.</summary>
    private static int? FindLevelOfClosedLand(IPlacementBase placement)
    {
        // A building is checked by its collisions and its position, a road only by the collisions
        // of its draft. With neither, no area can match.
        var (obstacles, place) = placement switch
        {
            Placeable building => (building.CurrentCollision, building.Position),
            RoadBuildNodeTappingScript { Draft: { } road } => (road.Collisions, null),
            _ => (null, (Vector3?)null),
        };
        var closed = SandboxData.Client!.Areas.Find(area => !area.Unlocked
            && (area.AreaColliderObject is { } border && obstacles?.ContainsKey(border) == true || place is { } at && area.Bounds.Contains(at)));
        // The level comes from the first locked area that matches. If it is missing or 0 the
        // answer is null, and GetHint speaks of water or rocks instead.
        return closed?.GetUnlockLevel() is > 0 and var level ? level : null;
    }

    private void ShowStrip(IPlacementBase placement)
    {
        CurrentBuildCard.Show(placement.Product);
        RotateButton.SetActive(placement.SourceType == ElementSourceType.GasStation);

        var money = placement is Placeable { IsPaidInNotes: true } ? IconNames.NoteStack : IconNames.CoinStack;
        CostIcon.Sprite = AssetManager.Instance.Graphic.GetIcon(money);
        // A road costs nothing before it is drawn, yet its price grows later without another
        // ShowStrip, so its icon is shown from the start. A building that is free gets none.
        CostIcon.SetActive(placement.Cost > 0 || placement.SourceType == ElementSourceType.Road);

        // in the guided start a building has nothing to confirm or cancel before the click on its place
        if (placement is not Placeable || !TutorialTrigger.IsActive) SlideIn();
    }

    private void SlideIn()
    {
        Frame.SetActive(true);
        // A slide still running would go on writing the same position, so it is stopped before the
        // strip is put below the edge.
        _slide?.Kill();
        Frame.Mover.AnchoredPosition = new(0, -Frame.Mover.Rect.Height);
        // Runs from minus the height up to zero: a strip 120 high starts at -120. Unscaled, so it
        // doesn't depend on the speed of game time.
        _slide = Tweens.To(Frame.Mover, static strip => strip.AnchoredPosition, static (strip, at) => strip.AnchoredPosition = at, default, Sliding)
            .SetEase(Ease.OutCubic).SetUnscaled();
    }

    /// <summary>
    /// The price label does two jobs. At a cost of 1500 the caption is shown with the number
    /// beneath it; at 0 the caption is hidden and the label itself says to place.
    /// </summary>
    private void SetTexts(IPlacementBase placement)
    {
        // a road of which there is nothing to say
        InfoLabel.Text = placement.StatusText is { Length: > 0 } text ? text : Texts.Translate("Building/ROAD_READY");
        Hint.Text = GetHint(placement);
        ConfirmCaption.SetActive(placement.Cost >= 1); // without a price the key has one word of its own
        CostLabel.Text = placement.Cost < 1 ? Texts.Translate("General/PLACE_TEXT") : LocalizationHelper.FormatInt(placement.Cost);
    }
}
