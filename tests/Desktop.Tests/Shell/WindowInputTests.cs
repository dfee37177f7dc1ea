/*
 * Puts made-up SDL events into the queue and checks what the pointer reports after one frame.
 * Every test has its own hidden window, since the queue is read by the host during the frame.
 */
using Desktop.Shell;
using Engine.Pointing;
using Engine.Running;
using SDL;

namespace Desktop.Tests.Shell;

/// <summary>What the system reports of other hands than a plain mouse.</summary>
public sealed unsafe class WindowInputTests
{
    private TestHost _engine = null!;
    private GameHost _host = null!;

    [SetUp]
    public void OpenWindow() => (_engine, _host) = (new TestHost(), new GameHost(320, 180, hidden: true));

    [TearDown]
    public void CloseWindow()
    {
        _host.Dispose();
        _engine.Dispose();
    }

    [TestCase(7ul, true)]
    [TestCase((ulong)SDL3.SDL_PEN_TOUCHID, false, Description = "a pen, which comes as a mouse as well")]
    public void AFingerCountsUnlessItIsAPen(ulong device, bool counts)
    {
        // Finger positions run from 0 to 1 across the window, so this is its middle.
        Push(new() { tfinger = new() { type = SDL_EventType.SDL_EVENT_FINGER_DOWN, touchID = (SDL_TouchID)device, x = 0.5f, y = 0.5f } });
        Assert.That(Pointer.IsPressed(PointerButton.Primary), Is.EqualTo(counts));
    }

    [Test]
    public void TheWheelTurnsAsThePlayerHasSetItForAllPrograms([Values] SDL_MouseWheelDirection direction)
    {
        // The same y must give the same turn for every direction value, so a flipped wheel is not
        // turned back.
        Push(new() { wheel = new() { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, y = 1, direction = direction } });
        Assert.That(Pointer.WheelOverWorld, Is.EqualTo(1));
    }

    private void Push(SDL_Event e)
    {
        // SDL copies the event into its queue, so the pointer to the parameter need only last for
        // this call.
        SDL3.SDL_PushEvent(&e);
        _engine.Frame();
    }
}
