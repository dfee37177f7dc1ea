/*
 * Shows a contract's picture, count, stars, time and outcome in a small space. SetData binds a
 * slot and draws everything; after that OnFrame only renews the time and the ribbons, at the pace
 * of a metronome. Progress, count and stars stay as they are until SetData or UpdateProgress is
 * called again, so the owner has to call when the contract moves on.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Localization;

namespace Client.Contracts;

/// <summary>A contract at a glance: its picture, its time, how far it has come and how it has ended.</summary>
public sealed class UIContractElement : Component
{
    public const float UpdateFreqSec = 1;

    public StagePicture Stage = null!;
    public EffectPlayer Effects = null!;
    public Countdown TimeleftText = null!;
    public ContractBar Bar = null!;
    public Pill Count = null!;
    public Ribbon CompletedParent = null!, FailedParent = null!;
    public bool ShowTimeLabel = true;

    /// <summary>
    /// Spares the work of writing the time in every frame.
    /// </summary>
    private Metronome _updateTimer = new(UpdateFreqSec);

    public InGameContractSlot? RelatedSlot { get; private set; }

    public static UIContractElement Create(Spot parent)
    {
        var root = Part.Box(parent, "glance");
        var stage = StagePicture.Create(root, zoom: 0.56f).Filling(bottom: 56);
        Part.Picture(stage, "disc").Covering(0.8f).Object.SiblingIndex = 0;
        return root.Object.Add(new UIContractElement
        {
            Stage = stage,
            Effects = EffectPlayer.Create(stage.Picture),
            TimeleftText = Countdown.Create(stage),
            Count = Pill.Create(stage).At(Alignment.LowerRight, 10, 10),
            CompletedParent = Ribbon.Create(stage, Tone.Green, "Contracts/COMPLETED").At(Alignment.LowerLeft, 10, 10),
            FailedParent = Ribbon.Create(stage, Tone.Red, "Contracts/FAILED").At(Alignment.LowerLeft, 10, 10),
            Bar = ContractBar.Create(root, starSize: 46).Across(Edge.Bottom, 14, 24, 12, 30),
        });
    }

    public void SetData(InGameContractSlot slot, Func<bool> isShown)
    {
        Object.SetActive(isShown());
        // Read before the slot is replaced: the first binding appears quietly, and only later ones
        // pulse.
        var wasBound = RelatedSlot is not null;
        RelatedSlot = slot;
        // The slot is kept even without a contract, but the picture, bar and count are then left
        // as they were.
        if (slot.IgContract is not { Contract: { } terms } contract) return;

        Stage.Show(ContractBar.GetIcon(terms), GetTone(terms.Tier));
        UpdateProgress(contract.Progress);
        // The position of a rating is the index of its star, so there must not be more ratings
        // than the bar has stars.
        foreach (var (star, rating) in terms.GetRatings().Index()) Bar.Light(star, contract.IsRatingMet(rating));
        Count.SetActive(contract.IsAccepted);
        // What was done beyond the goal is not shown: 12 of 10 reads as 10 of 10.
        Count.Text = Term.Of("Utility/OUT_OF_PARAMS_01", Write(Math.Min(contract.CompletedCount, contract.MaxCount)), Write(contract.MaxCount)).Text;
        UpdateTime();
        if (wasBound) Effects.Play(EffectPlayer.Pulse);
    }

    public void UpdateProgress(float fill) => Bar.Progress.Value = fill;

    protected override void OnFrame()
    {
        if (_updateTimer.Advance()) UpdateTime();
    }

    private static string Write(int count) => LocalizationHelper.FormatBig(count, Parameters.Contract.BIG_NUMBER_FORMAT_START_FACTOR);

    private static Tone GetTone(Parameters.Contract.ContractTier tier) => tier switch
    {
        Parameters.Contract.ContractTier.Gold => Tone.Gold,
        Parameters.Contract.ContractTier.Silver => Tone.Blue,
        _ => Tone.Orange,
    };

    private void UpdateTime()
    {
        if (RelatedSlot?.IgContract is not { Contract: { } terms } contract) return;

        // An offer's time has not begun to run, so it shows the whole limit.
        var time = contract.IsAccepted ? contract.RemainingTime : terms.TimeLimit;
        var (isCompleted, hasReward) = (contract.IsCompleted(), contract.AnyCompleted());
        // Time running out is a failure only if no star was earned. With one or two stars the
        // contract counts as completed once its time is up, and with everything done it does so at
        // once. The two ribbons share a corner, and these conditions never show both.
        FailedParent.SetActive(!hasReward && !time.IsPositive);
        CompletedParent.SetActive(isCompleted || (hasReward && !time.IsPositive));
        TimeleftText.SetActive(!isCompleted && ShowTimeLabel);
        TimeleftText.Show(time);
        if (!contract.IsAccepted) TimeleftText.Caption.Color = Color.White;
    }
}
