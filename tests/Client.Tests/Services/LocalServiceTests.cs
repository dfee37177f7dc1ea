/*
 * Checks which launch links the local service accepts, and how its log files turn over and recover
 * from a missing folder. Log text has to be brought to disk with LocalFiles.Finish before a file
 * is looked at, which DataFolder does inside Read.
 */
using System.Text;
using Client.Services.Platform;
using Client.Services.Platform.Local;
using Engine.Application;
using Engine.Running;

namespace Client.Tests.Services;

public sealed class LocalServiceTests
{
    /// <summary>
    /// A link counts as a whole or not at all: a foreign scheme, an unknown or repeated name, an
    /// empty type, a trailing line break, a path as referrer, a &lt; in the reason or a value of
    /// 200 letters makes it count for nothing.
    /// </summary>
    [TestCase("velora://invite?referrer=AB12CD34&type=invite", "invitation")]
    [TestCase("velora://open?DeepLink=events&Reason=D30&Variant=PN_D30_1", "events D30 PN_D30_1")]
    [TestCase("velora://open?Reason=D30", "D30")]
    [TestCase("velora://invite?referrer=../../x&type=invite", "")]
    [TestCase("velora://invite?referrer=AB12CD34&type=", "")]
    [TestCase("velora://invite?referrer=AB12CD34&type=invite\n", "")]
    [TestCase("other://invite?referrer=AB12CD34&type=invite", "")]
    [TestCase("velora://open?Reason=a&Reason=b", "")]
    [TestCase("velora://open?Reason=<b>", "")]
    [TestCase("velora://open?Coins=5", "")]
    [TestCase("velora://open?Reason=LONG", "")]
    public void OnlyTheGamesOwnLinksCount(string link, string heard)
    {
        using var host = new TestHost();
        App.LaunchAddress = link.Replace("LONG", new string('a', 200));
        var what = "";

        OutsideServices.Links.ListenForMessages(_ => what = "invitation", message => what = string.Join(' ', message!.Data.Values), _ => { });

        // A refused link must also leave LaunchAddress empty, so that later readers do not meet
        // it.
        Assert.That((what, OutsideServices.Links.LaunchAddress), Is.EqualTo((heard, heard == "" ? "" : link)));
        Assert.That(host.Lines.Select(line => line.Text), Has.None.Contains("AB12"));
    }

    [Test]
    public void AFullLogMakesPlaceAndLeavesOneOlderFile()
    {
        using var folder = new DataFolder();
        var log = new LogFile("test.log");
        // The letter takes two bytes in UTF-8, so a limit counted in characters would let the file
        // grow past MostBytes. The 1500 entries come to about 3 MB.
        var filling = new string('ä', 1000);

        for (var i = 1; i <= 1500; i++) log.Append($"{i} {filling}");

        var (newer, older) = (folder.Read("test.log"), folder.Read("test.log.old"));
        Assert.That(new[] { newer, older }.Select(Encoding.UTF8.GetByteCount), Has.All.LessThanOrEqualTo(LogFile.MostBytes));
        // With the older file read first, the numbers must still rise; 1500 is there and 1 is
        // gone, so the oldest text is given up.
        Assert.That((older + newer).Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => int.Parse(line.Split(' ')[0], null)),
            Is.Ordered.And.Contains(1500).And.Not.Contains(1));
        Assert.That(Directory.GetFiles(App.DataFolder), Has.Length.EqualTo(2));
    }

    [Test]
    public void ALogGoesOnWhenItsFolderIsBack()
    {
        using var folder = new DataFolder();
        var log = new LogFile("later/test.log");
        log.Append("lost");
        // Forces the first write while the folder is still missing; otherwise it could happen
        // after the folder is made, and the text would not be lost.
        LocalFiles.Finish();

        Directory.CreateDirectory(folder.PathOf("later"));
        log.Append("kept");

        Assert.That(folder.Read("later/test.log"), Is.EqualTo("kept\n"));
    }
}
