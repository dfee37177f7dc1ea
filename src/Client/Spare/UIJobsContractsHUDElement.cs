/*
 * Builds and runs a HUD key that shows the state of contracts and opens the jobs and contracts
 * panel. Create wires the key and the plate of its tip to TapElement, and Init shows the object,
 * listens for job progress and calls Refresh. Refresh takes a ContractSummary and hands it to
 * SetContractProgress, which stores a closure that OnFrame runs whenever the metronome has
 * advanced. The subscription made by Init lasts until OnDestroyed.
 */
using Client.Hud;
using Client.Hud.Icons;
using Client.Interface.Controls;
using Client.Interface.Tooltips;
using Client.Jobs;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Goals;
using Simulation.Localization;
using Simulation.Players;
using State = Simulation.Contracts.ContractUtility.State;

namespace Client.Spare;

/// <summary>A key for jobs and contracts that can stand on any screen. It never turns grey, and has a bar only while there are contracts.</summary>
public sealed class UIJobsContractsHUDElement : Component, IRestrictedUIElement
{
    public const float UpdateFreqSec = 1;

    public TimePlate TimeLeftParent = null!;
    public Badge TagParent = null!;
    public SceneObject ActiveParent = null!;
    public Slider ProgressImage = null!;
    public ParticleSystem ActiveParticleSystem = null!;
    public UIJobsContractsHUDTipElement TipElement = null!;

    /// <summary>
    /// Rewrites the time left with the total and the source of the latest SetContractProgress. It
    /// is null until then, and OnFrame skips it.
    /// </summary>
    private Action? _doTimedUpdate;
    private Metronome _updateTimer = new(UpdateFreqSec);

    /// <summary>
    /// Without a client player the level is null, the comparison yields false and the key counts as
    /// unrestricted.
    /// </summary>
    public bool IsRestricted => PlayerData.Client?.LevelInfo.Level < AllowedLevel;
    public int AllowedLevel => Parameters.Current.PlayerGoalsUnlockLevel;
    public string RestrictedName => Texts.Translate("General/GOALS_TEXT");

    /// <summary>Adds a key that fills its place, and is hidden until <see cref="Init"/>.</summary>
    public static UIJobsContractsHUDElement Create(Spot place)
    {
        var root = Part.Box(place, "jobs and contracts").Filling().Hidden();
        var element = new UIJobsContractsHUDElement { TipElement = UIJobsContractsHUDTipElement.Create(root) };
        element.TipElement.Plate.Clicked.Bind(element.TapElement);
        var key = Key.CreateSquare(root, Tone.Blue, "ClipboardCheck").Filling().WithName("General/GOALS_TEXT").Calling(element.TapElement);
        element.ProgressImage = RestrictedHUDIcon.AddBar(key);
        (element.ActiveParent, element.ActiveParticleSystem) = (element.ProgressImage.Object, Sparks.Create(element.ProgressImage));
        (element.TimeLeftParent, element.TagParent) = (TimePlate.Create(key), Badge.Create(key));
        return root.Object.Add(element);
    }

    public void Init()
    {
        Object.SetActive(true);
        // Removing first keeps a second Init from subscribing twice, which would emit two sparks
        // for one event. Removing a handler that is not there does nothing.
        GoalManager.OnJobProgressEvent -= HighlightProgress;
        GoalManager.OnJobProgressEvent += HighlightProgress;
        Refresh();
    }

    public void Refresh()
    {
        var contracts = ContractSummary.Take();
        // Remaining goes in as a function, so it is read again at each timed update and not just
        // once here.
        SetContractProgress(contracts.Total, () => contracts.Remaining, contracts.State, contracts.NotifyCount);
        TipElement.SetActive(!IsRestricted);
        if (!IsRestricted) TipElement.Refresh();
    }

    public void SetContractProgress(QelTimespan total, Func<QelTimespan> timeLeft, State state, int notifyCount)
    {
        TimeLeftParent.SetActive(state == State.OnGoing);
        ActiveParent.SetActive(state != State.None);
        // The fill comes from a summary taken here, not from the arguments.
        ProgressImage.Value = ContractSummary.Take().Fill;
        _doTimedUpdate = () => UpdateTime(total, timeLeft());
        // Run once right away, so that the plate does not show an old time until the metronome
        // next advances.
        _doTimedUpdate();
        UpdateTag(notifyCount);
    }

    public void UpdateTag(int contractNotifyCount) => ContractSummary.Mark(TagParent, contractNotifyCount);
    public void UpdateTime(QelTimespan total, QelTimespan remaining) => TimeLeftParent.Write(remaining, total);
    public void HighlightProgress(GoalSystem.Goals jobs, int level) => ActiveParticleSystem.Emit(1);

    public void TapElement()
    {
        if (!IsRestricted) UIJobsContractsPanel.Current?.Show();
    }

    protected override void OnFrame()
    {
        if (_updateTimer.Advance()) _doTimedUpdate?.Invoke();
    }

    /// <summary>
    /// The event would otherwise keep a reference to this element and go on calling it after its
    /// destruction.
    /// </summary>
    protected override void OnDestroyed() => GoalManager.OnJobProgressEvent -= HighlightProgress;
}
