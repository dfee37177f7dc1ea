/*
 * Checks tweens and sequences: their timing, the order of their callbacks, loops, and how they
 * end. Callbacks made by See write words into _seen, and Take returns and empties them, so an
 * assertion shows just what ran since the last one. Frames are a quarter of a second long, so a
 * tween of one second takes four of them. Nothing moves until Host.Frame is called, except through
 * direct calls such as Complete, Rewind and Replay.
 */
using Engine.Scenes;
using Engine.Tweening;

namespace Engine.Tests.Tweening;

public class TweenTests : EngineTest
{
    private readonly List<string> _seen = [];
    private SceneObject _box = null!;

    [SetUp]
    public void AddBox()
    {
        // A quarter is exact in binary, so sums of frames hit the ends of tweens exactly and
        // values can be compared without tolerance.
        Host.FrameLength = 0.25f;
        // NUnit by default runs all tests of a class on one instance, so the list would carry
        // words over.
        _seen.Clear();
        _box = new SceneObject("box");
    }

    [Test]
    public void NothingRunsInTheCreatingCall()
    {
        var tween = _box.LocalMoveXTo(4, 1).SetEase(Ease.Linear).OnStart(See("start")).OnUpdate(See("update")).OnComplete(See("end"));
        Assert.That((Take(), _box.LocalPosition.X, tween.IsPlaying), Is.EqualTo(("", 0f, true)));

        Host.Frame();
        Assert.That((Take(), _box.LocalPosition.X, tween.Elapsed), Is.EqualTo(("start, update", 1f, 0.25f)));
        tween.Pause();
        Host.Frame();
        Assert.That(_box.LocalPosition.X, Is.EqualTo(1));
        tween.Play();
        // With the first frame these make a full second; the paused frame doesn't count. The last
        // frame reports its update before the end.
        Host.Frame(3);
        Assert.That((Take(), _box.LocalPosition.X, tween.IsActive), Is.EqualTo(("update, update, update, end", 4f, false)));

        // Works on a finished tween: the value jumps back at once, and the callbacks, start
        // included, are heard again. The fifth frame below adds nothing.
        tween.Replay();
        Assert.That(_box.LocalPosition.X, Is.Zero);
        Host.Frame(5);
        Assert.That((Take(), _box.LocalPosition.X), Is.EqualTo(("start, update, update, update, update, end", 4f)));
    }

    [Test]
    public void CompletingRunsAllThatIsLeftAndKillingNothing()
    {
        Sequence Build() => Tweens.Sequence()
            .Append(_box.LocalMoveXTo(3, 1).OnStart(See("move")).OnComplete(See("moved")))
            .AppendCallback(See("between"))
            .Append(Tweens.Sequence().Append(_box.ScaleTo(2, 1).OnComplete(See("grown"))).AppendInterval(5).AppendCallback(See("inner")))
            .OnStart(See("start")).OnComplete(See("end")).OnKill(See("killed"));

        var sequence = Build();
        // Jumps to the end but still runs every callback in order, nested ones too, without
        // waiting for the interval of 5.
        sequence.Complete();
        Assert.That(Take(), Is.EqualTo("start, move, moved, between, grown, inner, end"));
        Assert.That((_box.LocalPosition.X, _box.LocalScale.X, sequence.IsActive), Is.EqualTo((3f, 2f, false)));
        // Completing twice must add nothing; a stray word would show up in the next Take.
        sequence.Complete();

        sequence = Build();
        // After 1.25 seconds the move is over and the nested sequence under way, so Complete runs
        // just the rest.
        Host.Frame(5);
        Assert.That(Take(), Is.EqualTo("start, move, moved, between"));
        sequence.Complete();
        Assert.That(Take(), Is.EqualTo("grown, inner, end"));

        sequence = Build();
        sequence.Kill();
        // 12.5 seconds, well past the 7 that the sequence would last.
        Host.Frame(50);
        Assert.That(Take(), Is.EqualTo("killed"));
    }

    [Test]
    public void AppendingLengthensARunningSequence()
    {
        var sequence = Tweens.Sequence().Append(_box.LocalMoveXTo(2, 1).SetRelative()).OnComplete(See("end"));
        Host.Frame(3);
        // Added at 0.75 seconds, the second move runs from 1 to 2, and the joined one starts with
        // it. Seven frames reach 1.75 without an end; the eighth brings it.
        sequence.Append(_box.LocalMoveXTo(2, 1).SetRelative()).Join(_box.LocalMoveYTo(1, 0.5f));
        Host.Frame(4);
        Assert.That(Take(), Is.Empty);
        Host.Frame();
        Assert.That((Take(), _box.LocalPosition == new Vector3(4, 1, 0)), Is.EqualTo(("end", true)));
    }

    [Test]
    public void LoopsBeginAnewOrComeBack()
    {
        var far = _box.LocalMoveXTo(4, 1).SetEase(Ease.Linear).SetLoops(3, Looping.ToAndFro);
        var rounds = Tweens.Sequence().AppendCallback(See("round")).Append(_box.LocalMoveYTo(4, 0.5f).SetEase(Ease.Linear)).AppendInterval(0.5f).SetLoops(-1);
        // At 1.25 seconds the first tween is a quarter into its way back, 4 - 1 = 3, and the
        // second is halfway up in its second round.
        Host.Frame(5);
        Assert.That((Take(), _box.LocalPosition.X, _box.LocalPosition.Y), Is.EqualTo(("round, round", 3f, 2f)));
        Host.Frame(7);
        Assert.That((_box.LocalPosition.X, far.IsComplete), Is.EqualTo((4f, true)));

        Take();
        // A single long frame spans three rounds of one second, and the callback runs for each
        // instead of once.
        Host.LongFrame(3);
        Assert.That(Take(), Is.EqualTo("round, round, round"));
        // An endless sequence has no last round, so Complete has to stop it without running on.
        rounds.Complete();
        Host.Frame(4);
        Assert.That((Take(), rounds.IsActive), Is.EqualTo(("", false)));
    }

    [Test]
    public void APulseRestsBetweenItsBeats()
    {
        // The delay is waited out once, not before the way back: 1 second of rest, 0.5 up, 0.5
        // down and the interval of 0.5 make a cycle of ten frames.
        var beat = _box.ScaleTo(2, 0.5f).SetEase(Ease.Linear).SetDelay(1).SetLoops(2, Looping.ToAndFro);
        Tweens.Sequence().Append(beat).AppendInterval(0.5f).SetLoops(-1);
        var scales = new List<float>();
        for (var i = 0; i < 20; i++)
        {
            Host.Frame();
            scales.Add(_box.LocalScale.X);
        }
        Assert.That(scales, Is.EqualTo(new[] { 1, 1, 1, 1, 1.5f, 2, 1.5f, 1, 1, 1, 1, 1, 1, 1, 1.5f, 2, 1.5f, 1, 1, 1 }));
    }

    [Test]
    public void ASequenceComesBackTheWayItWent()
    {
        // The way back takes the steps in reverse, y first and then x. The callback at the turning
        // point is heard once, not again on the return.
        Tweens.Sequence().Append(_box.LocalMoveXTo(4, 0.5f).SetEase(Ease.Linear))
            .Append(_box.LocalMoveYTo(4, 0.5f).SetEase(Ease.Linear)).AppendCallback(See("there"))
            .SetLoops(2, Looping.ToAndFro).OnComplete(See("back"));
        var places = new List<Vector2>();
        for (var i = 0; i < 8; i++)
        {
            Host.Frame();
            places.Add(_box.LocalPosition);
        }
        Assert.That(places, Is.EqualTo(new Vector2[] { new(2, 0), new(4, 0), new(4, 2), new(4, 4), new(4, 2), new(4, 0), new(2, 0), new(0, 0) }));
        Assert.That(Take(), Is.EqualTo("there, back"));
    }

    [Test]
    public void HiddenThingsGoOnAndDestroyedOnesAreSkipped()
    {
        var bubble = new SceneObject("bubble");
        Tweens.Sequence().Append(bubble.MoveTo(Vector3.One, 0.5f)).Append(_box.ScaleTo(3, 0.5f)).AppendCallback(See("paid"));
        var glow = bubble.ScaleTo(2, 1).SetLoops(-1, Looping.ToAndFro);
        _box.SetActive(false);
        Host.Frame();
        // The bubble's move is in progress here. The sequence skips it and still scales the box
        // and pays, while the glow, which has no other target, ends.
        bubble.Destroy();
        Host.Frame(3);
        Assert.That((Take(), _box.LocalScale.X, glow.IsActive), Is.EqualTo(("paid", 3f, false)));
    }

    [Test]
    public void CallbacksMayEndTheirOwnTween()
    {
        Sequence sequence = null!;
        // Complete is called from inside the running sequence: what is left runs once, and "first"
        // isn't repeated.
        sequence = Tweens.Sequence().AppendCallback(See("first")).AppendCallback(() => sequence.Complete())
            .AppendCallback(See("second")).AppendInterval(9).OnComplete(See("end"));
        Tween tween = null!;
        tween = _box.LocalMoveXTo(1, 1).OnUpdate(() => tween.Kill()).OnComplete(See("never"));
        // A sequence without content still waits for the first frame before it reports its end.
        var none = Tweens.Sequence().OnComplete(See("nothing to do"));
        Host.Frame();
        Assert.That((Take(), tween.IsActive, none.IsActive), Is.EqualTo(("first, second, end, nothing to do", false, false)));

        _box.LocalPosition = new(5, 0, 0);
        // The goal is 5 + 2 = 7, so the starting value must already be known when OnStart runs.
        tween = _box.LocalMoveXTo(2, 1).SetRelative().OnStart(() => tween.Complete()).OnComplete(See("at once"));
        Host.Frame();
        Assert.That((Take(), _box.LocalPosition.X), Is.EqualTo(("at once", 7f)));
    }

    [Test]
    public void AllTweensOfATargetObeyTogether()
    {
        _box.LocalMoveXTo(1, 1).OnPause(See("paused"));
        _box.ScaleTo(3, 1);
        var other = new SceneObject("other").LocalMoveXTo(1, 1);
        Host.Frame();
        // Rewinding resets both tweens of the box but leaves them active, so they can still be
        // completed.
        Tweens.Rewind(_box);
        Assert.That((_box.LocalPosition.X, _box.LocalScale.X, Tweens.IsTweening(_box)), Is.EqualTo((0f, 1f, true)));
        Tweens.Complete(_box);
        Assert.That((_box.LocalPosition.X, _box.LocalScale.X, Tweens.IsTweening(_box), other.IsPlaying), Is.EqualTo((1f, 3f, false, true)));
        Tweens.KillAll();
        Assert.That(other.IsActive, Is.False);
    }

    [Test]
    public void PunchesShakesAndJumpsEndWhereTheyShould()
    {
        _box.PunchScale(new(0.5f, 0.5f, 0), 1, 6);
        _box.ShakePosition(Vector3.One, 1);
        var ball = new SceneObject("ball");
        ball.JumpTo(new(4, 0, 0), 2, 2, 1);
        var ship = new SceneObject("ship");
        ship.MoveAlong([new(10, 0, 0), new(10, 0, 10)], 1, PathShape.Straight).SetEase(Ease.Linear);

        Host.Frame();
        // Two jumps in one second last half a second each, so a quarter of a second is the top of
        // the first, at a quarter of the way.
        Assert.That(ball.Position == new Vector3(1, 2, 0), $"{ball.Position}");
        Assert.That(_box.LocalScale == Vector3.One || _box.LocalPosition == Vector3.Zero, Is.False);
        Host.Frame();
        // Half of the 20 units of path ends exactly at the corner.
        Assert.That(ship.Position == new Vector3(10, 0, 0), $"{ship.Position}");
        Host.Frame(2);
        Assert.That(ball.Position == new Vector3(4, 0, 0) && _box.LocalScale == Vector3.One && _box.LocalPosition == Vector3.Zero);
    }

    [Test]
    public void WholeNumbersArriveExactly()
    {
        var purse = new Purse();
        // This is 2^53 + 1, which a double can't hold; a final value worked out in floating point
        // would miss it by one.
        Tweens.To(purse, static p => p.Coins, static (p, value) => p.Coins = value, 9_007_199_254_740_993, 1);
        Host.Frame(4);
        Assert.That(purse.Coins, Is.EqualTo(9_007_199_254_740_993));
    }

    [Test]
    public void EveryEaseLeadsFromStartToEnd([Values] Ease ease)
    {
        Assert.That(Easing.Evaluate(ease, 0), Is.Zero);
        // Next to the exact ends the curve must already be close, so no ease may jump there.
        Assert.That(Easing.Evaluate(ease, 0.0001f), Is.EqualTo(0).Within(0.02));
        Assert.That(Easing.Evaluate(ease, 0.9999f), Is.EqualTo(1).Within(0.02));
        Assert.That(Easing.Evaluate(ease, 1), Is.EqualTo(1));
    }

    /// <summary>
    /// An unset ease gives 1 - 0.5² = 0.75, a slowing curve and not a straight line. OutBack goes
    /// past 1 on its way.
    /// </summary>
    [TestCase(Ease.Unset, 0.75f)]
    [TestCase(Ease.InQuad, 0.25f)]
    [TestCase(Ease.InOutCubic, 0.5f)]
    [TestCase(Ease.OutBack, 1.0877f)]
    [TestCase(Ease.OutBounce, 0.7656f)]
    public void EasesBendTheWay(Ease ease, float half) => Assert.That(Easing.Evaluate(ease, 0.5f), Is.EqualTo(half).Within(0.001));

    private sealed class Purse
    {
        public long Coins;
    }

    /// <summary>
    /// The word is added when the callback runs, not when the tween is built.
    /// </summary>
    private Action See(string what) => () => _seen.Add(what);

    private string Take()
    {
        var seen = string.Join(", ", _seen);
        _seen.Clear();
        return seen;
    }
}
