/*
 * Checks when routines start, wait, go on and end, and how repeating calls differ from them. Most
 * tests start Steps on the owner, a new object for each test; it writes its progress into _seen,
 * and Take reads and empties that after each frame. The owner's Witness also lets a test act in
 * the middle of a frame through Doing.
 */
using Engine.Running;
using Engine.Scenes;

namespace Engine.Tests.Running;

public class RoutineTests : EngineTest
{
    private readonly List<string> _seen = [];
    private Witness _owner = null!;

    [SetUp]
    public void AddOwner()
    {
        _seen.Clear();
        _owner = new SceneObject("owner").Add<Witness>();
    }

    [Test]
    public void ItRunsToItsFirstWaitInTheStartingCall()
    {
        // The brackets matter: a bare null would be taken for the whole array, and Steps would
        // fail on its length.
        var routine = _owner.StartRoutine(Steps([null]));
        Assert.That(Take(), Is.EqualTo("begun"));
        Host.Frame();
        Assert.That((Take(), routine.IsRunning), Is.EqualTo(("over", false)));
    }

    [Test]
    public void SecondsNeverEndInTheFrameInWhichTheyBegan()
    {
        _owner.StartRoutine(Steps(Wait.Seconds(0.001f)));
        // This one starts during the frame, so even a wait of 0 seconds ends only in the next. The
        // "over" of the first frame belongs to the routine begun before it.
        _owner.Doing = moment => { if (moment == "start") _owner.StartRoutine(Steps(Wait.Seconds(0))); };
        Host.Frame();
        Assert.That(Take(), Is.EqualTo("begun, begun, over"));
        Host.Frame();
        Assert.That(Take(), Is.EqualTo("over"));
    }

    [Test]
    public void TheEndOfAFrameComesOnceInAFrame()
    {
        for (var i = 0; i < 2; i++) _owner.StartRoutine(Steps(Wait.EndOfFrame, Wait.EndOfFrame));
        Take();
        Host.Frame();
        // Each routine goes straight into its second wait here, and that must not end in the same
        // frame.
        Assert.That(Take(), Is.EqualTo("step, step"));
        Host.Frame();
        Assert.That(Take(), Is.EqualTo("over, over"));
    }

    [Test]
    public void ItWaitsForOthersTasksAndConditions()
    {
        var isOpen = false;
        var task = new TaskCompletionSource();
        // The inner routine is an argument and so begins first. The outer one waits for it and
        // then for the task.
        _owner.StartRoutine(Steps(_owner.StartRoutine(Steps(Wait.Until(() => isOpen))), task.Task));
        Host.Frame(3);
        Assert.That(Take(), Is.EqualTo("begun, begun"));
        isOpen = true;
        Host.Frame();
        Assert.That(Take(), Is.EqualTo("over, step"), "the waiting routine goes on in the same frame");

        // A failed task still ends the wait; its error is logged, and the routine goes on.
        task.SetException(new FormatException("bad answer"));
        Host.Frame();
        Assert.That(Take(), Is.EqualTo("over"));
        Assert.That(Host.TakeLines().Single().Text, Does.Contain("bad answer"));
    }

    [Test]
    public void DeactivationEndsRoutinesButNotRepeatingCalls()
    {
        var routine = _owner.StartRoutine(Steps([null]));
        var calls = 0;
        var repeating = _owner.Repeat(() => calls++, 0.5f, 1);
        _owner.Object.SetActive(false);
        // Calls come at 0.5, 1.5 and 2.5 seconds, which makes 3.
        Host.Run(2.75f);
        Assert.That((Take(), routine.IsRunning, calls), Is.EqualTo(("begun, let go", false, 3)));

        Assert.That(_owner.StartRoutine(Steps([null])).IsRunning, Is.False);
        Assert.That(Host.TakeLines().Single().Text, Does.Contain("inactive"));
        // No "begun" either: the body of a routine that is refused is never entered.
        Assert.That(Take(), Is.Empty);

        repeating.Cancel();
        Host.Run(2);
        Assert.That((calls, repeating.IsScheduled), Is.EqualTo((3, false)));

        calls = 0;
        var slow = _owner.Repeat(() => calls++, 1, 1);
        // Five calls would be due, but one is made, and the next is more than 0.75 seconds away.
        Host.LongFrame(5);
        Host.Run(0.75f);
        Assert.That(calls, Is.EqualTo(1), "a long frame isn't made up");
        slow.Cancel();

        calls = 3;
        var late = _owner.Repeat(() => calls++, 0, 1);
        // The call at 0 still comes and makes 4; the one at 1 second finds the owner gone.
        _owner.Object.Destroy(0.5f);
        Host.Run(3);
        Assert.That((calls, late.IsScheduled), Is.EqualTo((4, false)));
    }

    [Test]
    public void ItMayBeStoppedByWhatItCalls()
    {
        Routine? routine = null;
        routine = _owner.StartRoutine(StopMyself());
        Host.Frame(3);
        Assert.That((Take(), routine.IsRunning), Is.EqualTo(("last words", false)));

        IEnumerator<Wait?> StopMyself()
        {
            // Without this wait the body would run inside StartRoutine, before the variable is
            // set. Stop doesn't break off the running code: it goes on to its next yield and is
            // not resumed.
            yield return null;
            routine!.Stop();
            _seen.Add("last words");
            yield return null;
            _seen.Add("never");
        }
    }

    /// <summary>
    /// Writes "begun", a "step" between two waits, and "over" at the end. If the routine is ended
    /// at a wait, the iterator is disposed and only the finally block runs, which then writes "let
    /// go".
    /// </summary>
    private IEnumerator<Wait?> Steps(params Wait?[] waits)
    {
        var isOver = false;
        _seen.Add("begun");
        try
        {
            for (var i = 0; i < waits.Length; i++)
            {
                if (i > 0) _seen.Add("step");
                yield return waits[i];
            }
            isOver = true;
            _seen.Add("over");
        }
        finally
        {
            if (!isOver) _seen.Add("let go");
        }
    }

    private string Take()
    {
        var seen = string.Join(", ", _seen);
        _seen.Clear();
        return seen;
    }
}
