/*
 * Writes a tutorial module while it runs, so that a test can try one step at a time. The
 * constructor takes over an existing module, swaps its steps for enabled, empty ones and starts
 * it. The static factories return Side delegates that each fill in one component of a step; Step
 * applies them to the slot that StateID names, regenerates the tutorial and moves on into that
 * slot. EndsBy and AssertEnded then compare StateID with the index that Step kept. Module and
 * StateID are static, so two lessons would share them.
 */
using Client.Cameras;
using Client.Tutorial;
using Client.Tutorial.Modules;
using Client.Tutorial.Pointers;
using Engine.Running;
using Simulation.Catalog;

namespace Play.Tests.Tutorial;

/// <summary>A running module whose steps a test writes one at a time. The step after each is empty, and waits for ever.</summary>
public sealed class Lesson
{
    private const string Name = "Events";
    /// <summary>
    /// Counts the empty slots and is also the index that End jumps to. Slots are used up by steps
    /// that end as well as by steps that are written, and Steps[_step] throws from index 200 on.
    /// </summary>
    private const int MostSteps = 200;

    private readonly Pilot _pilot;
    private int _step;

    public Lesson(Pilot pilot)
    {
        _pilot = pilot;
        TutorialTrigger.ResetModule(Name);
        TutorialTrigger.TutorialHandler.InitModule(Name, 0, ForceSpecialStage.Entry);
        Steps.Clear();
        Steps.AddRange(Enumerable.Range(0, MostSteps).Select(_ => new StepContainer { Enable = true }));
        TutorialTrigger.TutorialHandler.GenerateTutorial();
        pilot.Play(0.5);
    }

    /// <summary>One side of a step.</summary>
    public delegate void Side(StepContainer step);

    public static bool IsPointing => TutorialHand.Instance!.Element is not null;

    /// <summary>Since the last step that the test wrote began.</summary>
    public int StepsEnded => TutorialExecutionManager.StateID - 1 - _step;

    private static Steps Steps => TutorialTrigger.TutorialHandler.Module!.Steps;

    public static Side Wait(string action, string? target = null) => step => step.Step = new WaitForAction { ActionID = action, TargetID = target };
    public static Side Trigger(string action, string? target = null) => step => step.Step = new ActionTrigger { ActionID = action, TargetID = target };

    public static Side Point(string action, string? target = null, float delay = 0) =>
        step => Open<Indicator>(step.IndicatorComponent).Datas.Add(new() { ActionID = action, TargetID = target, Delay = delay });

    public static Side Turn(string action, params object[] values) =>
        step => Open<State>(step.StateComponent).Datas.Add(new() { ActionID = action, Params = values });

    public static Side Change(string action, Database.DatabaseEntity? entity = null) =>
        step => Open<Database>(step.DatabaseComponent).Datas.Add(new() { ActionID = action, Entity = entity });

    public static Side Look(string action, string? target = null, Vector3 place = default) => step => Open<Camera>(step.CameraComponent).Datas.Add(
        new() { ActionID = action, TargetID = target, TargetPosition = place, MovementTypeValue = 40, Behaviour = CameraBehaviour.Freeze });

    public static Side LookAt(Vector3 place) => Look("MoveToWorldPosition", place: place);

    public static Side Say(string action, bool requireInput, params string[] terms) => step =>
    {
        var dialog = Open<Dialog>(step.DialogComponent);
        dialog.Settings = new() { ActionID = action, RequireInput = requireInput };
        dialog.Datas.AddRange(terms.Select(term => new Dialog.DialogData { Key = term, Character = Character.Amy }));
    };

    /// <summary>Leaves the step that runs, and begins this one.</summary>
    public Lesson Step(params Side[] sides)
    {
        // Taken before NextState, which raises StateID by one. With _step at 3, StateID is 4 while
        // the step runs, so StepsEnded is 4 - 1 - 3 = 0, and it becomes 1 once the module moves on
        // to 5.
        _step = TutorialExecutionManager.StateID;
        foreach (var side in sides) side(Steps[_step]);
        TutorialTrigger.TutorialHandler.GenerateTutorial();
        TutorialExecutionManager.NextState();
        _pilot.Play(0.7);
        return this;
    }

    /// <summary>The step waits for this deed, and ends once.</summary>
    public void EndsBy(Action deed)
    {
        // Proves that the step did not end by itself before the deed.
        AssertEnded(0);
        deed();
        _pilot.Play(0.2);
        AssertEnded(1);
    }

    public void EndsByClick() => EndsBy(Follow);

    public void AssertEnded(int steps) => Assert.That(StepsEnded, Is.EqualTo(steps), (Steps[_step].Step as TriggerStep)?.ActionID);

    /// <summary>Clicks where the hand points.</summary>
    public void Follow()
    {
        var target = TutorialHand.Instance!.Element?.Rect ?? throw _pilot.Fail("The hand points at nothing");
        // The hand's rectangle and the click count Y from opposite edges: on a screen 1000 high,
        // 300 becomes 700.
        _pilot.Click(new Vector2(target.X, Screen.Size.Y - target.Y));
    }

    /// <summary>Goes to the module's exit.</summary>
    public void End()
    {
        // One past the last slot, whose index is 199.
        TutorialExecutionManager.StateID = MostSteps;
        TutorialExecutionManager.NextState();
        _pilot.PlayUntil(() => !TutorialTrigger.IsActive, mostSeconds: 1);
    }

    /// <summary>
    /// Reuses a component that is already there, so two Point sides in one step add to the same
    /// Datas.
    /// </summary>
    private static T Open<T>(ComponentContainer container) where T : StepComponent, new()
    {
        container.Enabled = true;
        return (T)(container.Component ??= new T());
    }
}
