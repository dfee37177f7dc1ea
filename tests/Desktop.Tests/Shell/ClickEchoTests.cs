/*
 * Plays presses and releases at given moments to a ClickEcho and counts those it doesn't take for
 * repetitions.
 */
using Desktop.Shell;
using SDL;

namespace Desktop.Tests.Shell;

public class ClickEchoTests
{
    /// <summary>Milliseconds at which the button goes down and up in turn.</summary>
    [TestCase(1, new[] { 0, 0, 1, 1 }, Description = "a very short click that comes twice")]
    [TestCase(2, new[] { 0, 0, 7, 7, 90, 91, 92, 93 }, Description = "two of them")]
    [TestCase(1, new[] { 0, 1, 34, 34 }, Description = "one whose repetition comes with the next frame")]
    [TestCase(2, new[] { 0, 30, 70, 100 }, Description = "a fast double click")]
    [TestCase(2, new[] { 0, 66, 66, 132 }, Description = "a double click in slow frames")]
    [TestCase(1, new[] { 0, 50 }, Description = "an ordinary click")]
    public void AClickCountsOnce(int clicks, int[] moments)
    {
        // One instance hears the whole sequence, because an event can only be judged by those
        // before it.
        var echo = new ClickEcho();
        var heard = 0;
        for (var i = 0; i < moments.Length; i++)
        {
            var isDown = i % 2 == 0;
            // SDL counts timestamps in nanoseconds. Button and position never change, so only time
            // and direction tell events apart.
            var e = new SDL_MouseButtonEvent { button = 1, down = isDown, x = 141, y = 462, timestamp = (ulong)moments[i] * 1_000_000 };
            // A press counts 1 and a release 100, so one sum checks both: two clicks give 202, and
            // a lost release would leave 102.
            if (!echo.Contains(e)) heard += isDown ? 1 : 100;
        }
        Assert.That(heard, Is.EqualTo(clicks * 101), "each goes down once and up once");
    }
}
