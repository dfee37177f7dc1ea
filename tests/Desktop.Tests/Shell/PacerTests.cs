/*
 * Checks how many screen refreshes one frame stays up for. The quotient is cut, so 144 / 60 = 2.4
 * gives 2, but 119.88 / 60 = 1.998 still counts as 2. The least is 1, even at a rate of 0.
 */
using Desktop.Shell;

namespace Desktop.Tests.Shell;

public sealed class PacerTests
{
    [TestCase(0, 60, 1)]
    [TestCase(50, 60, 1)]
    [TestCase(59.94f, 60, 1)]
    [TestCase(75, 60, 1)]
    [TestCase(100, 60, 1)]
    [TestCase(119.88f, 60, 2)]
    [TestCase(144, 60, 2)]
    [TestCase(165, 60, 2)]
    [TestCase(240, 60, 4)]
    [TestCase(59.94f, 30, 2)]
    public void AFrameShowsForAsManyWholePicturesAsFitIntoItsTime(float refreshRate, int frameRate, int pictures) =>
        Assert.That(Pacer.CountPictures(refreshRate, frameRate), Is.EqualTo(pictures));
}
