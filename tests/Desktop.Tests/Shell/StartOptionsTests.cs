/*
 * Checks that command line options are read in any order and that malformed ones end in a
 * FormatException.
 */
using Desktop.Shell;

namespace Desktop.Tests.Shell;

public class StartOptionsTests
{
    [Test]
    public void OptionsStandInAnyOrder()
    {
        var options = StartOptions.Read(["--shot", "a.png", "--offscreen", "--after", "2.5", "--size", "800x600", "--preview", "world"]);

        Assert.That((options.Shot, options.IsOffscreen, options.After, options.Size, options.Preview),
            Is.EqualTo(("a.png", true, 2.5, ((int, int)?)(800, 600), "world")));
    }

    /// <summary>
    /// The cases cover an unknown option, a missing or empty value, an option standing where a
    /// value belongs, a time that is no number or negative, and sizes that lack a side or are out
    /// of range.
    /// </summary>
    [TestCase("--shott", "a.png")]
    [TestCase("--shot")]
    [TestCase("--shot", "--offscreen")]
    [TestCase("--data", "")]
    [TestCase("--after", "soon")]
    [TestCase("--after", "-1")]
    [TestCase("--size", "1280")]
    [TestCase("--size", "0x720")]
    [TestCase("--size", "99999x99999")]
    public void ASlipIsExplained(params string[] words) => Assert.That(() => StartOptions.Read(words), Throws.TypeOf<FormatException>());
}
