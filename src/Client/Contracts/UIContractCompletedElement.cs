/*
 * Shows one finished contract with a bar that fills from nothing to the contract's progress.
 * SetDataDirect has to come first, as it binds the contract and puts out the stars; then
 * SetProgressInstant or SetProgressAnimated moves the bar. Both go through ShowProgress, which
 * lights each newly reached star with a sound, a punch and sparks.
 */
using Client.Sounds;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Contracts;
using Simulation.Sounds;

namespace Client.Contracts;

/// <summary>The large row of a finished contract. Its stars light up as the bar reaches them.</summary>
public sealed class UIContractCompletedElement : Component
{
    private const float PunchSeconds = 0.2f;

    public Image IconImage = null!;
    public Label NameText = null!;
    public ContractBar Bar = null!;

    /// <summary>One for each star.</summary>
    public List<ParticleSystem> Emitters = [];

    /// <summary>
    /// The tween reads its start from here, so it goes on from wherever the bar stands.
    /// </summary>
    private float _shownProgress;
    /// <summary>
    /// Both the number of stars lit and the index of the next one, which keeps a star from being
    /// lit twice.
    /// </summary>
    private int _litStars;

    public InGameContract? IgContract { get; private set; }

    public static UIContractCompletedElement Create(Spot parent)
    {
        var card = Part.Panel(parent, "plate/chosen");
        var stage = StagePicture.Create(card, Tone.Gold, zoom: 0.56f).Along(Edge.Left, 14, 240, 14, 14);
        // The first sibling is drawn behind the others, so the disc lies under the picture.
        Part.Picture(stage, "disc").Covering(0.8f).Object.SiblingIndex = 0;
        var bar = ContractBar.Create(card, starSize: 96).Across(Edge.Bottom, 58, 40, 286, 72);
        return card.Object.Add(new UIContractCompletedElement
        {
            IconImage = stage.Picture,
            NameText = TextStyle.Large.Write(card).Across(Edge.Top, 36, 56, 286, 30),
            Bar = bar,
            Emitters = bar.Stars.ConvertAll(static star => EffectPlayer.Create(star).Stars),
        });
    }

    public void SetDataDirect(InGameContract contract)
    {
        (IgContract, _litStars) = (contract, 0);
        (IconImage.Sprite, NameText.Text) = (ContractBar.GetIcon(contract.Contract!), contract.GetLocalizedName());
        for (var star = 0; star < Bar.Stars.Count; star++) Bar.Light(star, isAchieved: false);
        ShowProgress(0);
    }

    public void SetProgressInstant() => ShowProgress(IgContract!.Progress);

    public void SetProgressAnimated(float duration, Ease ease) =>
        Tweens.To(this, static row => row._shownProgress, static (row, progress) => row.ShowProgress(progress), IgContract!.Progress, duration)
            .SetEase(ease);

    // Each star has a third of the bar, whatever share of the task it asks for. Only those that were earned light up.
    private void ShowProgress(float progress)
    {
        Bar.Progress.Value = _shownProgress = progress;
        // At 0.5 the bar has reached (int)1.5 = 1 star. At the contract's own progress all three
        // count as reached, and the earned number alone limits them: with 0.6 and two earned, the
        // second lights only at the very end.
        var reached = progress >= IgContract!.Progress ? Bar.Stars.Count : (int)(progress * Bar.Stars.Count);
        while (_litStars < Math.Min(reached, IgContract.CompletedRewardCount())) Light(_litStars++);
    }

    private void Light(int star)
    {
        Bar.Light(star, isAchieved: true);
        AudioManager.Current?.PlayOneShot(UIAudioTypes.SequenceGainStars);
        // Later stars make more of a show: the punch grows from 1 to 1.25 and 1.5, the sparks from
        // 8 to 12 and 16.
        Bar.Stars[star].Object.PunchScale(Vector3.One * (1 + 0.25f * star), PunchSeconds);
        Emitters[star].Emit(8 + 4 * star);
    }
}
