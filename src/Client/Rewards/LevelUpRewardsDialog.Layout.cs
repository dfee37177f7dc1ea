/*
 * Builds the level-up celebration out of widgets and offers previews of its stages. Create has
 * Furnish make the parts that reward dialogs share, then adds the place for an area card, the band
 * and the shield. Init writes into these parts, so it must wait until Create has returned. The
 * previews go through ShowLevel, which opens a sample and starts the sequence, and Deal, which
 * skips that sequence forward.
 */
using Client.Samples;
using Client.Sequences;
using Client.Widgets;
using Engine.Application;
using Engine.Drawing;
using Engine.Interface;
using Engine.Running;

namespace Client.Rewards;

public sealed partial class LevelUpRewardsDialog
{
    [Screen(ScreenOrder.Celebrations)]
    public static LevelUpRewardsDialog Create(Spot parent)
    {
        var frame = Frame.Show(parent);
        var dialog = Furnish(frame, new LevelUpRewardsDialog());
        dialog.UnlockDialog = Part.Box(frame.Content, "front").Centered(0, 0).Object;
        dialog.AddBand(frame.Content);
        dialog.AddShield(frame.Content);
        return dialog;
    }

    [Preview("level-up-shield")]
    private static void ShowShield() => ShowLevel(10);

    [Preview("level-up-dealt")]
    private static void ShowBacks() => Deal(ShowLevel(3));

    [Preview("level-up-cards")]
    private static void ShowFaces()
    {
        var dialog = ShowLevel(10);
        Deal(dialog);
        foreach (var card in dialog.Rewards) card.FlipCard();
    }

    private static LevelUpRewardsDialog ShowLevel(int level)
    {
        var dialog = Sample.Screen<LevelUpRewardsDialog>(level);
        GameSequenceManager.Instance.TriggerLevelUpSequence();
        return dialog;
    }

    /// <summary>
    /// Skips steps until the first card has landed, so it needs at least one card and a sequence
    /// that ShowLevel has already started.
    /// </summary>
    private static void Deal(LevelUpRewardsDialog dialog)
    {
        while (!dialog.Rewards[0].OnPlace) GameSequenceManager.Instance.SkipStep(forceSkip: true);
    }

    private void AddBand(Spot content)
    {
        // Stays hidden while the shield is shown, until SetCards lets it grow from nothing.
        var band = Part.Panel(content, "key/gold").At(Alignment.MiddleCenter, 0, -386, 420, 92).Hidden();
        Band = band.Object;
        BandText = (TextStyle.Large with { Size = 52 }).Write(band, alignment: Alignment.MiddleCenter).Edged(Tone.Gold).Filling(44, 44, 0, 8);
        Part.Picture(band, "solid/Star/gold/large").At(Alignment.MiddleLeft, -44, -4, 92, 92);
        Part.Picture(band, "solid/Star/gold/large").At(Alignment.MiddleRight, -44, -4, 92, 92);
    }

    private void AddShield(Spot content)
    {
        // The group sits on the same object that ResetShield puts back, so moving, scaling or
        // fading it takes the rays, stars, shield and caption along.
        var all = Part.Box(content, "shield").Centered(900, 760);
        (ShieldElementsParent, ShieldCanvasGroup) = (all.Object, all.Object.Add<UiGroup>());
        Part.Picture(all, "rays").At(Alignment.MiddleCenter, 0, 25, 900, 900).Tinted(Palette.Sunshine).Turning(-12);
        // Does not play on creation, and ResetShield switches it off, so the stars have to be
        // started once the shield is up.
        ShieldEffectWhite = Part.Box(all, "stars").Centered(0, 0).Object.Add(new ParticleSystem
        {
            Sprite = new("solid/Star/gold"),
            PlaysAtOnce = false,
            Burst = 36,
            Rate = 6,
            Speed = 620,
            Spread = 180,
            Pull = new(0, -300, 0),
            Size = 52,
            Spin = 220,
        });
        var mark = LevelMark.Shield(all, 256).At(Alignment.MiddleCenter, 0, 25);
        (Shield, LevelText) = (mark.Shape, mark.Number);
        (TextStyle.Large with { Size = 72 }).Write(all, "Rewards/LEVEL_REACHED", Alignment.MiddleCenter).Edged(Tone.Gold).Across(Edge.Top, 70, 110);
    }
}
